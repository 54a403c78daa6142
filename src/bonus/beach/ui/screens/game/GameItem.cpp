#include "bonus/beach/ui/screens/game/GameItem.h"

#include "bonus/beach/ui/screens/Lettering.h"

namespace bonus::beach::ui::screens::game {

namespace {

constexpr double REVEAL_DELAY = 0.3;  // seconds

}  // namespace

void GameItem::setUp() {
    PickItem::setUp();
    _mound = addPicture("GameItem");
}

void GameItem::runClickResult(const Entry& entry) {
    play("GameDig");
    _timeline.fadeOut(_mound, 0.3);
    _timeline.popUp(addPicture("GamePrize" + std::to_string(entry.id)), 0.5);
    addAmount(entry.value, beachy(40, SUN), 120, {0, 92}, 60);  // it comes to rest below the treasure
    _timeline.wait(REVEAL_DELAY).call(this, &GameItem::revealedH);
}

void GameItem::revealedH() {
    play("GameReveal");
    signalRevealed.dispatch();
}

}  // namespace bonus::beach::ui::screens::game
