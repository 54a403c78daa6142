/*
 * Shows one heap of sand, and what lies below once it is dug. The heap idles in a loop until
 * runClickResult() sends it to its fall, lays hole, treasure and edge beneath it and adds the
 * amount. After 0.3 seconds revealedH() plays its sound and dispatches signalRevealed.
 */
#include "bonus/beach/ui/screens/game/GameItem.h"

#include "bonus/beach/ui/screens/Lettering.h"

namespace bonus::beach::ui::screens::game {

namespace {

constexpr double REVEAL_DELAY = 0.3;  // seconds
constexpr double DEPTH = 18;          // at which a treasure stands in its hole
constexpr double BURIED = 0.3;        // its size, hidden by the heap

}  // namespace

void GameItem::setUp() {
    PickItem::setUp();
    _display->setTounchBounds(Rectangle{-72, -50, 144, 98});
    addPicture("GameItem");
    _heap = _screen.resources().createAnimation("GameItem" + std::to_string(_number), false);
    // Keeps the heap in its idle loop. The lambda holds a plain reference, as a shared pointer to
    // the animation inside its own callback would keep it alive.
    _heap->setLabelCallback("waitEnd", _heap.get(), [&heap = *_heap] { heap.gotoAndPlay(0); });
    _display->addChild(_heap);
}

void GameItem::tick(double dt) {
    _heap->tick(dt);
    PickItem::tick(dt);
}

void GameItem::runClickResult(const Entry& entry) {
    play("GameDig");
    const auto hole = addPicture("GameHole");
    const auto treasure = addPicture("GamePrize" + std::to_string(entry.id), {0, DEPTH});
    const auto edge = addPicture("GameHoleEdge");
    // The pictures were added after the heap, which has to cover them while it falls.
    _display->raiseChild(_heap);
    _heap->gotoAndPlay(_heap->getLabelFrameId("fall"));
    _timeline.fadeIn(hole, 0.2);
    _timeline.fadeIn(edge, 0.2);
    treasure->setScale(BURIED, BURIED);
    _timeline.scale(treasure, 1, 0.5, TweenFcn::outBack);
    addAmount(entry.value, beachy(40, SUN), 120, {0, 97}, 60);  // it comes to rest below the treasure
    // Runs beside the growth of the treasure, which takes 0.5 seconds, so the signal comes before
    // that has ended.
    _timeline.wait(REVEAL_DELAY).call(this, &GameItem::revealedH);
}

void GameItem::revealedH() {
    play("GameReveal");
    signalRevealed.dispatch();
}

}  // namespace bonus::beach::ui::screens::game
