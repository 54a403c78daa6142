#include "bonus/circus/ui/screens/game/stage2/WheelItem.h"

#include "bonus/circus/ui/screens/Lettering.h"

namespace bonus::circus::ui::screens::game::stage2 {

namespace {

constexpr std::uint32_t BLUE = 0x0033FF;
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
            _offsetclip->addChild(_props.picture("WheelHat", {70, 0}));
            return addValue(20);
        case SymbolData::Type::NUMBER:
            return addValue(22);
    }
}

void WheelItem::addWords(const std::string& words, double towardsHub) {
    _offsetclip->setX(towardsHub);
    _offsetclip->addChild(_props.label(words, kabel(22, BLUE, {glow(WHITE, 3)}), 135));
}

void WheelItem::addValue(double size) {
    const auto add = [&](std::uint32_t glowColor) {
        const auto label =
            _props.label(std::to_string(_symbol.value), kabel(size, BLUE, {glow(WHITE, 3), glow(glowColor, 5, 2)}), 90);
        _offsetclip->addChild(label);
        return label;
    };
    _offsetclip->setX(10);
    add(0xFF9900);
    _glowText = add(0xFFFF00);
    _glowText->alpha(0);
}

void WheelItem::tick(double dt) {
    if (!_pulseTime) return;
    const bool wasFirstSwelling = *_pulseTime < HALF_PULSE;
    *_pulseTime += dt;
    const double level = 1 - std::abs(std::fmod(*_pulseTime / HALF_PULSE, 2) - 1);
    _offsetclip->setScale(1 + SWELLING * level, 1 + SWELLING * level);
    if (_glowText) _glowText->alpha(level);
    if (wasFirstSwelling && *_pulseTime >= HALF_PULSE) signalAnimFinished.dispatch();
}

void WheelItem::reset() {
    _pulseTime.reset();
    _offsetclip->setScale(1, 1);
}

}  // namespace bonus::circus::ui::screens::game::stage2
