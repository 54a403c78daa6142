#pragma once
#include "machine/fountain/HomingItem.h"

namespace machine::fountain {

// A symbol on a background that bounces before it flies home. What it is worth is its subclass's matter.
class MachineFountainPrize : public HomingItem {
public:
    virtual void processHit() {}  // against a wall; inside the world's step, so it may only take note

protected:
    MachineFountainPrize(MachineFountainOverlay& overlay, std::shared_ptr<CoreTexture> background,
                         std::shared_ptr<CoreTexture> symbol);

    // As a square; a coordinate of 0 is the middle of the screen.
    void toss(FountainWorld& world, Point position, double halfSideMetres);
    void arrive() override;

private:
    double _scale = 1;  // that of the open machine
};

}  // namespace machine::fountain
