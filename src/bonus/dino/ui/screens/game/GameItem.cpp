/*
 * Draws one egg through its states: closed and rocking, cracked with its dinosaur, and shining.
 * stir() repeats itself on the timeline until hatch() clears it, and both a tap and the final
 * reveal go through hatch(). The kind that hatch() stores is what highlightType() later compares.
 */
#include "bonus/dino/ui/screens/game/GameItem.h"

#include "base/Random.h"
#include "bonus/dino/ui/screens/Lettering.h"
#include "main/Core.h"

namespace bonus::dino::ui::screens::game {

namespace {

constexpr double AMOUNT_WIDTH = 104;
constexpr Point AMOUNT{0, 34};  // on the shell, below whoever looks out of it
constexpr double RISE = 60;
constexpr double WIN_ABOVE = 100;

}  // namespace

void GameItem::setUp() {
    PickItem::setUp();
    _display->addChild(_egg);
    addToEgg("GameEgg");
    stir();
}

std::shared_ptr<Quad2d> GameItem::addToEgg(const std::string& picture) {
    const auto quad = _screen.resources().createQuad(picture);
    _egg->addChild(quad);
    return quad;
}

// Somebody in there wants to get out.
void GameItem::stir() {
    // The random part of the wait keeps the eggs from rocking in step. The last turn ends upright,
    // so each round starts from 0.
    constexpr double LEAN = 0.13;
    _timeline.wait(1 + 7 * base::random())
        .turn(_egg, LEAN, 0.08)
        .turn(_egg, -LEAN, 0.16)
        .turn(_egg, LEAN / 2, 0.12)
        .turn(_egg, 0, 0.08)
        .call(this, &GameItem::stir);
}

void GameItem::hatch(const Entry& entry) {
    _kind = entry.id;
    // Ends the rocking, which would otherwise go on for ever. It may be cut off in mid-lean, hence
    // the rotation back to 0.
    _timeline.clear();
    _egg->setRotation(0);
    _egg->removeChildren();
    addToEgg("GameEggCracked");
    _timeline.popUp(addToEgg("GameDino" + std::to_string(_kind)));
}

void GameItem::runClickResult(const Entry& entry) {
    hatch(entry);
    addAmount(entry.value, toonish(22, ORANGE), AMOUNT_WIDTH, {AMOUNT.x, AMOUNT.y + RISE}, RISE);
    _timeline.wait(0.2).call(this, [this] { signalRevealed.dispatch(); });
}

void GameItem::revealResult(const Entry& entry) {
    if (entry.isStrike()) return;  // nobody is left for it
    hatch(entry);
    addAmount(entry.value, toonish(20), AMOUNT_WIDTH, AMOUNT);
}

void GameItem::showWin() {
    // Starts at 34 + 60 - 100 = -6 and rises to -66, the same 60 as the amount below it.
    const auto words = _screen.label(Core::localString->load("Win!"), toonish(32, ORANGE), AMOUNT_WIDTH,
                                     {AMOUNT.x, AMOUNT.y + RISE - WIN_ABOVE});
    _display->addChild(words);
    _timeline.fadeIn(words, 0.5, TweenFcn::linear);
    _timeline.move(words, {AMOUNT.x, AMOUNT.y - WIN_ABOVE}, 0.5, TweenFcn::linear);
}

void GameItem::highlightType(std::int64_t kind) {
    if (_kind != kind) return;
    // The glowing pictures take the place of the plain ones, egg first and dinosaur over it.
    _egg->removeChildren();
    addToEgg("GameEggGlow");
    _timeline.popUp(addToEgg("GameDinoGlow" + std::to_string(kind)));
}

}  // namespace bonus::dino::ui::screens::game
