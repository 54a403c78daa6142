/*
 * Shows a sack that stirs now and then until it is picked or revealed, and then what it holds.
 * stir calls itself through the timeline without end, so both results clear the timeline before
 * they add steps of their own. Only a picked sack dispatches signalRevealed.
 */
#include "bonus/ashtaria/ui/screens/game/GameItem.h"

#include "base/Random.h"
#include "bonus/ashtaria/ui/screens/Lettering.h"
#include "bonus/pick/Amount.h"

namespace bonus::ashtaria::ui::screens::game {

namespace {

constexpr double RISE = 100;
constexpr double SECONDS = 0.5;
constexpr double AMOUNT_BELOW = 60;
constexpr double AMOUNT_WIDTH = 112;

}  // namespace

void GameItem::setUp() {
    PickItem::setUp();
    _display->addChild(_sack);
    _sack->addChild(_screen.resources().createQuad("GameSack"));
    stir();
}

void GameItem::stir() {
    constexpr double LEAN = 0.07;
    // The random part of the wait keeps the sacks from leaning in step.
    _timeline.wait(1 + 5 * base::random())
        .turn(_sack, LEAN, 0.09)
        .turn(_sack, -LEAN, 0.16)
        .turn(_sack, LEAN / 2, 0.13)
        .turn(_sack, 0, 0.09)
        .call(this, &GameItem::stir);
}

void GameItem::runClickResult(const Entry& entry) {
    _timeline.clear();
    // The timeline may have been cleared in the middle of a lean, which would leave the sack
    // askew.
    _sack->setAngle(0);
    if (entry.value == 0) {
        showSkull();
    } else {
        const auto prize = create<Container2d>();
        prize->addChild(_screen.resources().createQuad("GamePrize" + std::to_string(_page)));
        prize->addChild(_screen.label(pick::amountText(entry.value), ornate(50), AMOUNT_WIDTH, {0, AMOUNT_BELOW}));
        _display->addChild(prize);
        _timeline.fadeIn(prize, SECONDS, TweenFcn::linear);
        _timeline.move(prize, {0, -RISE}, SECONDS, TweenFcn::linear);
    }
    // Runs beside the fade and the rise, and as both last SECONDS, the signal comes when they are
    // done, for a skull as for a prize.
    _timeline.wait(SECONDS).call(this, [this] { signalRevealed.dispatch(); });
}

void GameItem::revealResult(const Entry& entry) {
    _timeline.clear();
    _sack->setAngle(0);
    if (entry.value == 0) return showSkull();
    addAmount(entry.value, ornate(42, WHITE), AMOUNT_WIDTH, {0, 10});
}

void GameItem::showSkull() {
    _timeline.fadeIn(addPicture("GameSkull"), SECONDS, TweenFcn::linear);
}

}  // namespace bonus::ashtaria::ui::screens::game
