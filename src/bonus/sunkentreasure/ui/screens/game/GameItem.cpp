/*
 * Runs one balloon from its swaying to its burst. A tap starts the knife's movie, and frames of
 * that movie call popH(), hitH() and landedH(). The last of these signals that the result is out.
 * A balloon that was not picked skips all this and has its worth faded in over it by
 * revealResult().
 */
#include "bonus/sunkentreasure/ui/screens/game/GameItem.h"

#include "base/Random.h"
#include "bonus/pick/Amount.h"
#include "bonus/sunkentreasure/ui/screens/Lettering.h"

namespace bonus::sunkentreasure::ui::screens::game {

namespace {

constexpr double MOVIE_FPS = 30;
constexpr int POP_FRAME = 3;
constexpr int HIT_FRAME = 5;
constexpr double HANGS_AT = 50;
constexpr double VALUE_WIDTH = 120;
constexpr double SWAY = 0.1;  // radians

}  // namespace

void GameItem::setUp() {
    PickItem::setUp();
    _display->setTounchBounds(Rectangle{-42, 2, 84, 112});
    _display->addChild(_balloon);
    _balloon->setPosition(0, HANGS_AT);
    _balloon->addChild(_screen.resources().createQuad("GameBalloon" + std::to_string(_color)));
    _swaying.wait(0.1).call(this, &GameItem::sway);
}

void GameItem::sway() {
    // Each swing ends by asking for the next, so the swaying goes on until _swaying is cleared. A
    // random 0.75 gives an angle of 0.05 radians, and the range is -0.1 to 0.1.
    _swaying.turn(_balloon, SWAY * (2 * base::random() - 1), 1, TweenFcn::linear).call(this, &GameItem::sway);
}

void GameItem::runClickResult(const Entry& entry) {
    _knife = _screen.resources().createMovie("GameKnife", MOVIE_FPS);
    // The worth is copied into the callback, because entry is only a reference and the frame comes
    // after this method has returned.
    _knife->setFrameCallback(POP_FRAME, this, [this, value = entry.value] { popH(value); });
    _knife->setFrameCallback(HIT_FRAME, this, &GameItem::hitH);
    // Frames count from 0, so the last one is the count less one.
    _knife->setFrameCallback(_knife->getFrameCount() - 1, this, &GameItem::landedH);
    _display->addChild(_knife);
}

void GameItem::popH(std::int64_t value) {
    play(base::random() > 0.5 ? "GamePop1" : "GamePop2");
    _value->addChild(_screen.label(pick::amountText(value), bubbly(40, GOLD), VALUE_WIDTH));
    // The worth starts small at y = 80, and landedH() grows it to full size while it rises to y =
    // 20.
    _value->setPosition(0, HANGS_AT + 30);
    _value->setScale(0.4, 0.4);
    _display->addChild(_value);
}

void GameItem::hitH() {
    play("GameKnifeHit");
    // Otherwise the swings would go on calling each other for a balloon that is no longer on
    // display.
    _swaying.clear();
    _balloon->removeSelf();
}

void GameItem::landedH() {
    _timeline.scale(_value, 1, 0.3, TweenFcn::linear);
    _timeline.move(_value, {0, HANGS_AT - 30}, 0.3, TweenFcn::linear);
    // Sent at once, while the worth is still growing and rising.
    signalRevealed.dispatch();
}

void GameItem::revealResult(const Entry& entry) {
    const auto amount = _screen.label(pick::amountText(entry.value), bubbly(28), VALUE_WIDTH, {0, HANGS_AT});
    _display->addChild(amount);
    _timeline.fadeIn(amount, 0.3, TweenFcn::linear);
}

void GameItem::tick(double dt) {
    _swaying.tick(dt);
    // There is no knife until the balloon has been tapped.
    if (_knife) _knife->tick(dt);
    PickItem::tick(dt);
}

}  // namespace bonus::sunkentreasure::ui::screens::game
