#pragma once
#include "bonus/BonusResources.h"
#include "zel/anim/Timeline.h"

namespace bonus::beach::ui::screens::game {

// The metal detector that the player has chosen. It sweeps over each spot that he digs, and waits beside his picks.
class Detector : public Object {
public:
    Detector(const BonusResources& resources, int kind);

    void sweep(Point over);  // at once, also from another spot
    void tick(double dt) { _timeline.tick(dt); }
    const std::shared_ptr<Container2d>& getDisplay() const { return _display; }

private:
    void beep();

    const std::shared_ptr<Container2d> _display = create<Container2d>();
    const std::shared_ptr<Quad2d> _beep;
    Timeline _timeline;
};

}  // namespace bonus::beach::ui::screens::game
