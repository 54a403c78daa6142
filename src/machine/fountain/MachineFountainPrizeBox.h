#pragma once
#include "machine/fountain/HomingItem.h"

namespace machine::fountain {

// A prize box on its way from the middle of the screen to its slot in the tray.
class MachineFountainPrizeBox : public HomingItem {
public:
    static constexpr double PRIZE_BOX_FLYING_TO_TRAY_TIME = 0.8;  // seconds

    MachineFountainPrizeBox(MachineFountainOverlay& overlay, std::shared_ptr<CoreTexture> texture)
        : HomingItem(overlay, PRIZE_BOX_FLYING_TO_TRAY_TIME) {
        const Point centre = FountainWorld::screenCentre();
        addPicture(std::move(texture));
        _display->setPosition(centre.x, centre.y);
    }

protected:
    void setUp() override { startFlight(); }
    std::optional<Point> destinationOn(const IPrizeScreen& screen) const override {
        return screen.getAwardedBoxPoint();
    }
};

}  // namespace machine::fountain
