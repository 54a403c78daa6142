#pragma once
#include "machine/fountain/MachineFountainPrize.h"

namespace machine::fountain {

// A sticker on its way to the quest cards. It is only shown: nothing is awarded when it arrives.
class MachineFountainNewPrize : public MachineFountainPrize {
public:
    MachineFountainNewPrize(MachineFountainOverlay& overlay, FountainWorld& world,
                            std::shared_ptr<CoreTexture> background, std::shared_ptr<CoreTexture> sticker,
                            Point position)
        : MachineFountainPrize(overlay, std::move(background), std::move(sticker)) {
        _display->setScale(SCALE, SCALE);
        toss(world, position, HALF_SIDE_METRES);
    }

protected:
    std::optional<Point> destinationOn(const IPrizeScreen& screen) const override {
        return screen.getCardButtonPoint();
    }

private:
    static constexpr double SCALE = 1.3;
    static constexpr double HALF_SIDE_METRES = 1.7;
};

}  // namespace machine::fountain
