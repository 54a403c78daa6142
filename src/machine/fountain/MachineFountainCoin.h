#pragma once
#include "machine/fountain/CoinFlyIconRaster.h"
#include "machine/fountain/MachineFountainItem.h"

namespace machine::fountain {

// A coin that turns as it tumbles, its body narrowing with its picture. It books its amount when it reaches the HUD.
class MachineFountainCoin : public MachineFountainItem {
public:
    MachineFountainCoin(const CoinFlyIconRaster& frames, std::int64_t amount, double scale);

    void toss(FountainWorld& world, Point position, Point velocity);
    void flyDirectly();  // from the middle of the screen

    void tick(double dt) override;
    std::int64_t removeCoinAmount();  // for who books it early: the coin flies on, empty

protected:
    void tweenDestination(zel::anim::DisplayTween& flight) override;
    void arrive() override;

private:
    Quad2d& quad() const { return static_cast<Quad2d&>(*_display); }
    void turnWithBody();

    const CoinFlyIconRaster& _frames;
    const b2PolygonShape* _shapes = nullptr;  // one for each frame
    std::int64_t _amount;
    bool _addToBalance = true;
};

}  // namespace machine::fountain
