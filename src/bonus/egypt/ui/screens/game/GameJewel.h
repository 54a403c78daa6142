#pragma once
#include "bonus/pick/PickScript.h"
#include "bonus/ui/screens/BaseScreen.h"

namespace bonus::egypt::ui::screens::game {

// What a ghost leaves. It floats for a moment, and falls to the floor, where it tells its worth `above` itself.
class GameJewel : public Object {
public:
    GameJewel(const BaseScreen& screen, const pick::PickScript::Entry& entry, Point from, double above);

    Signal<> signalLand;

    void tick(double dt) { _timeline.tick(dt); }
    const std::shared_ptr<Container2d>& getDisplay() const { return _display; }

protected:
    void setUp() override;

private:
    const BaseScreen& _screen;
    const std::int64_t _value;
    const double _above;
    const std::shared_ptr<Container2d> _display = create<Container2d>();
    Timeline _timeline;
};

}  // namespace bonus::egypt::ui::screens::game
