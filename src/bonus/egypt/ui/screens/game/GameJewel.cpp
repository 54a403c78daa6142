/*
 * Shows one jewel from the moment it appears until its worth is written on the floor, as a single
 * chain on _timeline. The owner has to call tick(), or nothing moves and signalLand is never sent.
 */
#include "bonus/egypt/ui/screens/game/GameJewel.h"

#include "bonus/egypt/ui/screens/Lettering.h"
#include "bonus/pick/Amount.h"

namespace bonus::egypt::ui::screens::game {

namespace {

constexpr int JEWELS = 4;
constexpr double FLOOR = 200;

}  // namespace

GameJewel::GameJewel(const BaseScreen& screen, const pick::PickScript::Entry& entry, Point from, double above)
    : _screen(screen), _value(entry.value), _above(above) {
    _display->setPosition(from.x, from.y);
    // The ids wrap around the four pictures: 6 % 4 + 1 gives GameJewel3.
    _display->addChild(screen.resources().createQuad("GameJewel" + std::to_string(entry.id % JEWELS + 1)));
}

void GameJewel::setUp() {
    const auto [x, y] = _display->getPosition();
    // The label is made now but joins the display only after the landing. A negative _above puts
    // it below the jewel.
    const auto amount = _screen.label(pick::amountText(_value), carved(34, GOLD), 120, {0, -_above});
    _timeline.fadeIn(_display, 0.5, TweenFcn::linear);
    // It sinks by 20 and rises again within a second, then falls for another, so it lands after 2
    // seconds. The small hop of 6 comes after the signal.
    _timeline.move(_display, {x, y + 20}, 0.5, TweenFcn::linear)
        .move(_display, {x, y}, 0.5, TweenFcn::linear)
        .move(_display, {x, FLOOR}, 1, TweenFcn::inQuad)
        .call(this, [this] { signalLand.dispatch(); })
        .move(_display, {x, FLOOR - 6}, 0.2, TweenFcn::outQuad)
        .call(this, [this, amount] { _display->addChild(amount); })
        .move(_display, {x, FLOOR}, 0.2, TweenFcn::inQuad)
        .wait(3)
        .fade(amount, 0.5, 0.4, TweenFcn::linear);
}

}  // namespace bonus::egypt::ui::screens::game
