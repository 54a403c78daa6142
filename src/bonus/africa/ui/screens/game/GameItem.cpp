/*
 * Takes one crate through its pick. A tap plays the opening movie, whose last frame hands the
 * value to openedH; there the mask rises, comes down in front, and maskLandedH shows the amount or
 * dispatches signalShaman. The movie moves on only through tick, so the chain stands still when
 * the item is not ticked. revealResult goes without movie and mask.
 */
#include "bonus/africa/ui/screens/game/GameItem.h"

#include "bonus/africa/ui/screens/Lettering.h"

namespace bonus::africa::ui::screens::game {

namespace {

constexpr double MOVIE_FPS = 15;
constexpr double MASK_AT = -30;  // hidden by the front of the crate, and later before it
constexpr double MASK_RISE = 150;
constexpr double MASK_SECONDS = 0.7;  // up, and as long down
constexpr double AMOUNT_AT = -150;
constexpr double AMOUNT_WIDTH = 200;

}  // namespace

void GameItem::setUp() {
    PickItem::setUp();
    _display->setTounchBounds(Rectangle{-106, -120, 212, 152});
    _display->addChild(_crate);
    _crate->addChild(_screen.resources().createQuad("GameCrateIdle"));
}

void GameItem::runClickResult(const Entry& entry) {
    _crate->removeChildren();
    _opening = _screen.resources().createMovie("GameCrateOpening", MOVIE_FPS);
    _crate->addChild(_opening);
    // The callback holds its own copy of the value, as entry is only a reference and the movie
    // ends long after this call.
    _opening->setFrameCallback(_opening->getFrameCount() - 1, this, [this, value = entry.value] { openedH(value); });
}

// The mask looks out of the crate, and then hangs on it.
void GameItem::openedH(std::int64_t value) {
    _crate->removeChildren();
    _crate->addChild(_screen.resources().createQuad("GameCrateOpen"));
    _crate->addChild(_mask);
    _crate->addChild(_screen.resources().createQuad("GameCrateFront"));
    _mask->addChild(_screen.resources().createQuad(_maskId));
    _mask->setPosition(0, MASK_AT);
    _mask->setScale(0.7, 0.7);
    _timeline.scale(_mask, 0.8, MASK_SECONDS).scale(_mask, 0.9, MASK_SECONDS, TweenFcn::inQuad);
    // From -30 up to -180 and back. At the top the mask is raised above the crate's front, so it
    // comes down before it. The scaling runs beside this for the same 1.4 seconds.
    _timeline.move(_mask, {0, MASK_AT - MASK_RISE}, MASK_SECONDS)
        .call(this, [this] { _crate->raiseChild(_mask); })
        .move(_mask, {0, MASK_AT}, MASK_SECONDS, TweenFcn::inQuad)
        .call(this, &GameItem::maskLandedH, value);
}

void GameItem::maskLandedH(std::int64_t value) {
    if (value != 0) {
        addAmount(value, carved(50, EARTH, CREAM), AMOUNT_WIDTH, {0, AMOUNT_AT}, 0, 0.1);
    } else {
        // The mask goes first, because the listener puts a dancer with the same mask in this
        // place.
        _mask->removeSelf();
        signalShaman.dispatch();
    }
    signalRevealed.dispatch();
}

void GameItem::revealResult(const Entry& entry) {
    if (entry.value == 0) return fade();
    addAmount(entry.value, carved(44), AMOUNT_WIDTH, {0, AMOUNT_AT});
}

void GameItem::fade() {
    _timeline.fade(_crate, 0.6, 0.5, TweenFcn::linear);
}

void GameItem::tick(double dt) {
    if (const auto opening = _opening) opening->tick(dt);
    PickItem::tick(dt);
}

}  // namespace bonus::africa::ui::screens::game
