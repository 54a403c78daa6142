/*
 * Holds the wheel's parts and the state of a roll, which rollTo() starts and tick() carries to
 * signalWheelSpun.
 */
#pragma once
#include "bonus/circus/ui/screens/game/stage2/WheelItem.h"

namespace bonus::circus::ui::screens::game::stage2 {

// The prize wheel on its stand. Its pointer is on the left.
class Wheel : public Container2d {
public:
    static constexpr const char* ID = "Wheel";

    Wheel(const Props& props, const std::vector<SymbolData>& slots) : _props(props), _slots(slots) {}

    Signal<> signalWheelSpun;  // it rests, and its slot has swollen

    // `slot` must be below the number of slots, and the wheel must have been set up.
    void rollTo(std::size_t slot);
    void tick(double dt);

protected:
    void setUp() override;

private:
    // Needs at least one slot; 8 of them give 45 degrees each.
    double slotDegrees() const { return 360.0 / static_cast<double>(_slots.size()); }
    void roll(double dt);

    const Props _props;
    // A reference, so the vector must outlive the wheel and keep its size, as slotDegrees() has to
    // match _items.
    const std::vector<SymbolData>& _slots;
    const std::shared_ptr<Container2d> _disc = create<Container2d>();
    const std::shared_ptr<Quad2d> _pointer = _props.picture("WheelPointer");
    const std::shared_ptr<Quad2d> _stars = _props.picture("WheelStars");
    const std::shared_ptr<Quad2d> _light = _props.picture("WheelLight");
    const std::shared_ptr<AtlasAnimation2d> _lamps = _props.resources.createAnimation("WheelLamps");
    std::vector<std::shared_ptr<WheelItem>> _items;
    // Points into _items, which owns it; null until the first roll.
    WheelItem* _focused = nullptr;
    std::optional<GameTween> _roll;
    // No sector of a forward turn is -1, so the first tick of the first roll clicks.
    int _sector = -1;
};

}  // namespace bonus::circus::ui::screens::game::stage2
