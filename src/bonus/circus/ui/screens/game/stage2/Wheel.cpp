/*
 * Turns the disc until a chosen slot is at the pointer, then has that slot pulse. rollTo() picks
 * the slot and sets up the turn, and roll() derives the disc's angle, the clicks, the stars and
 * the pointer from the one tween. When it ends, the focused item takes over, and its signal goes
 * out as signalWheelSpun.
 */
#include "bonus/circus/ui/screens/game/stage2/Wheel.h"

#include <numbers>

namespace bonus::circus::ui::screens::game::stage2 {

namespace {

constexpr double SLOT_RADIUS = 175;
constexpr double POINTER_RADIUS = 240;  // of its hinge
constexpr double POINTER_FLICK = -24;   // degrees
constexpr int TURNS = 5;
constexpr double ROLL_SECONDS = 7;

}  // namespace

void Wheel::setUp() {
    setId(ID);
    addChild(_props.picture("WheelStand"));
    addChild(_disc);
    _disc->addChild(_props.picture("Wheel"));
    for (const SymbolData& symbol : _slots) {
        // The number of items so far is the index of this one. Slot 0 is at the top and the rest
        // follow anticlockwise: with 8 slots, slot 1 has 45 degrees and is at the upper left.
        const double degrees = 90 - static_cast<double>(_items.size()) * slotDegrees();
        const double towardsHub = degrees * std::numbers::pi / 180;
        const auto item = _items.emplace_back(create<WheelItem>(_props, symbol));
        item->setPosition(-SLOT_RADIUS * std::cos(towardsHub), -SLOT_RADIUS * std::sin(towardsHub));
        item->setRotation(degrees);
        item->signalAnimFinished.add(this, [this] { signalWheelSpun.dispatch(); });
        _disc->addChild(item);
    }
    addChild(_light);
    addChild(_props.picture("WheelRim"));
    addChild(_lamps);
    addChild(_pointer);
    addChild(_stars);
    _pointer->setX(-POINTER_RADIUS);
    _light->visible(false);
    _stars->visible(false);
}

void Wheel::rollTo(std::size_t slot) {
    // The last winner pulses until it is reset here.
    if (_focused) _focused->reset();
    _focused = _items[slot].get();
    _light->visible(false);
    const double atPointer = static_cast<double>(slot) * slotDegrees() - 90;
    const double from = _disc->rotation();
    // The second number is the distance to turn. With 8 slots, from 45 degrees to slot 1 it is -45
    // + 1800 - 45 = 1710, which ends at 1755, the same angle as -45.
    _roll.emplace(from, atPointer + TURNS * 360 - std::fmod(from, 360), ROLL_SECONDS, TweenFcn::easeOutSine);
}

void Wheel::tick(double dt) {
    _lamps->tick(_roll ? 3 * dt : dt);
    if (_roll) roll(dt);
    if (_focused) _focused->tick(dt);
}

void Wheel::roll(double dt) {
    _roll->tick(dt);
    _disc->setRotation(_roll->getValue());

    const double slotsPassed = _disc->rotation() / slotDegrees();
    // The sector changes halfway between whole slots, as at 2.5, and each change plays the next
    // click in turn.
    if (const auto sector = static_cast<int>(slotsPassed - 0.5); std::exchange(_sector, sector) != sector) {
        _props.sfx.wheelClicks[static_cast<std::size_t>(sector) % _props.sfx.wheelClicks.size()]->play();
    }
    // A peg passes the pointer in the middle third of the way from slot to slot.
    const double onPeg = std::max(1 - 6 * std::abs(std::fmod(slotsPassed, 1) - 0.5), 0.0);
    _stars->visible(onPeg > 0 && !_roll->isComplete());
    // At 2.5 slots the flick is the full -24 degrees, at 2.4 it is -9.6, and at 2.3 it is over.
    _pointer->setRotation(POINTER_FLICK * onPeg);
    if (!_roll->isComplete()) return;

    _roll.reset();
    _light->visible(true);
    _focused->animate();
}

}  // namespace bonus::circus::ui::screens::game::stage2
