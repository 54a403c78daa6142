/*
 * Builds the face of one slot, words or a number, and makes it pulse. All of it hangs on
 * _offsetclip, so one scale swells the whole face. _pulseTime is both clock and switch: while it
 * is empty tick() does nothing, and once set it runs on until reset().
 */
#include "bonus/circus/ui/screens/game/stage2/WheelItem.h"

#include "bonus/circus/ui/screens/Lettering.h"
#include "main/Core.h"

namespace bonus::circus::ui::screens::game::stage2 {

namespace {

constexpr double VALUE_WIDTH = 84;
constexpr double HALF_PULSE = 0.5;  // seconds
constexpr double SWELLING = 0.1;

}  // namespace

void WheelItem::setUp() {
    addChild(_offsetclip);
    switch (_symbol.getType()) {
        case SymbolData::Type::COLLECT:
            return addWords(base::text::toUpper(Core::localString->load("Collect")), 30);
        case SymbolData::Type::SPIN_AGAIN:
            return addWords(Core::localString->load("SPIN AGAIN"), 40);
        case SymbolData::Type::HAT:
            _offsetclip->addChild(_props.picture("WheelHat", {68, 0}));
            return addValue(26);
        case SymbolData::Type::NUMBER:
            return addValue(28);
    }
}

void WheelItem::addWords(const std::string& words, double towardsHub) {
    // The wheel rotates each item so that its x axis points to the hub, so a positive x moves the
    // words inwards.
    _offsetclip->setX(towardsHub);
    _offsetclip->addChild(_props.label(words, kabel(24), 130));
}

void WheelItem::addValue(double size) {
    const std::string value = std::to_string(_symbol.value);
    _glowText = _props.label(value, kabel(size, GOLDEN), VALUE_WIDTH);
    _offsetclip->setX(14);
    _offsetclip->addChild(_props.label(value, kabel(size), VALUE_WIDTH));
    // The golden copy lies on the plain one, and raising its opacity turns the number to gold
    // without a new text.
    _offsetclip->addChild(_glowText);
    _glowText->alpha(0);
}

void WheelItem::tick(double dt) {
    if (!_pulseTime) return;
    const bool wasFirstSwelling = *_pulseTime < HALF_PULSE;
    *_pulseTime += dt;
    // Rises and falls evenly: 0.5 at 0.25 seconds, 1 at 0.5 with scale 1.1, and 0 again at 1.
    const double level = 1 - std::abs(std::fmod(*_pulseTime / HALF_PULSE, 2) - 1);
    _offsetclip->setScale(1 + SWELLING * level, 1 + SWELLING * level);
    // Slots with words have no golden copy.
    if (_glowText) _glowText->alpha(level);
    // Signals in the one tick that reaches the first peak, however long the tick is, though the
    // pulse goes on.
    if (wasFirstSwelling && *_pulseTime >= HALF_PULSE) signalAnimFinished.dispatch();
}

void WheelItem::reset() {
    _pulseTime.reset();
    _offsetclip->setScale(1, 1);
}

}  // namespace bonus::circus::ui::screens::game::stage2
