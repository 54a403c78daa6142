/*
 * Lifts a picked gem and then lets it vanish with its amount shown, or drop back and topple. Both
 * ways begin from the top of the rise, and signalRevealed goes out as they begin, not when they
 * end.
 */
#include "bonus/ashtaria2/ui/screens/game/GameItem.h"

#include "bonus/ashtaria2/ui/screens/Lettering.h"

namespace bonus::ashtaria2::ui::screens::game {

namespace {

constexpr double RISE = 100;
constexpr double RISE_TIME = 0.7;

}  // namespace

void GameItem::setUp() {
    PickItem::setUp();
    _gem->addChild(_screen.resources().createQuad("GamePrize" + std::to_string(_number)));
    _display->addChild(_gem);
}

void GameItem::runClickResult(const Entry& entry) {
    _timeline.move(_gem, {0, -RISE}, RISE_TIME, TweenFcn::outQuad).call(this, [this, coins = entry.value] {
        coins != 0 ? vanish(coins) : fallBack();
        signalRevealed.dispatch();
    });
}

void GameItem::vanish(std::int64_t coins) {
    // Goes on from -100 to -250 while the gem fades over the same 0.7 seconds.
    _timeline.move(_gem, {0, -2.5 * RISE}, RISE_TIME, TweenFcn::inQuad);
    _timeline.fade(_gem, 0, RISE_TIME, TweenFcn::inQuad);
    addAmount(coins, chronicled(34, GOLD), 104, {0, 0});
}

void GameItem::fallBack() {
    // Index 0 puts the glow behind the gem.
    _gem->addChild(_screen.resources().createQuad("GameBadGlow"), 0);
    _timeline.move(_gem, {0, 0}, 0.5, TweenFcn::inQuad)
        .move(_gem, {0, -5}, 0.3, TweenFcn::outQuad)
        .move(_gem, {0, 0}, 0.2, TweenFcn::inQuad);
    // Runs beside the fall, with the same steps of 0.5, 0.3 and 0.2 seconds, so each turn fits a
    // fall or bounce.
    _timeline.turn(_gem, 0.2, 0.5, TweenFcn::linear)
        .turn(_gem, 0.7, 0.3, TweenFcn::linear)
        .turn(_gem, 1.7, 0.2, TweenFcn::linear);
}

}  // namespace bonus::ashtaria2::ui::screens::game
