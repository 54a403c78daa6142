#pragma once
#include "machine/fountain/IPrizeScreen.h"
#include "machine/fountain/MachineFountainItem.h"

namespace machine::fountain {

class MachineFountainOverlay;

// An item that flies straight to a place of the screen in front, and follows that if it moves.
class HomingItem : public MachineFountainItem {
public:
    Signal<> signalAnimFinished;  // it has arrived

    void tick(double dt) override;

protected:
    HomingItem(MachineFountainOverlay& overlay, double flightSeconds)
        : MachineFountainItem(create<Container2d>()), _overlay(overlay), _flightSeconds(flightSeconds) {}

    // Around the item's middle, wherever the picture's own origin is.
    void addPicture(std::shared_ptr<CoreTexture> texture, double scale = 1);

    virtual std::optional<Point> destinationOn(const IPrizeScreen& screen) const = 0;
    void tweenDestination(zel::anim::DisplayTween& flight) override;
    void arrive() override { signalAnimFinished.dispatch(); }

    MachineFountainOverlay& _overlay;

private:
    Point findDestination() const;
    void aim(zel::anim::DisplayTween& flight, double seconds);

    const double _flightSeconds;
    Point _destination;
};

}  // namespace machine::fountain
