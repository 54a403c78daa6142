/*
 * Plays the digging up of one mound as a chain on its timeline. runClickResult() throws the loot
 * up and lets it fall, landedH() reports it and sends its worth after it, and tellWin() adds a
 * word for the winner. The loot and the words hang in _overlay and _cheer, apart from the mound,
 * so that they can be placed above other things. A mound that is merely revealed at the end skips
 * this chain and stays closed.
 */
#include "bonus/dog/ui/screens/game/GameItem.h"

#include "base/Random.h"
#include "bonus/dog/ui/screens/Lettering.h"
#include "bonus/pick/Amount.h"
#include "main/Core.h"

namespace bonus::dog::ui::screens::game {

namespace {

struct KindColor {
    std::uint32_t value;
    bool isDeep;  // hard to read on the earth
};

// Indexed by kind, so an id has to lie between 0 and 4.
constexpr KindColor KIND_COLORS[] = {
    {0xFF0000, true}, {0x00CC00, true}, {0xFFFF00, false}, {0x00CCFF, false}, {0xFF8800, false}};
constexpr double RISE = 70;
constexpr double ON_TOP = -16;  // where the loot lies on its mound
constexpr double BELOW = 22;    // where its worth comes to rest
constexpr double AMOUNT_WIDTH = 130;

}  // namespace

void GameItem::setUp() {
    PickItem::setUp();
    _display->setTounchBounds(Rectangle{-64, -42, 128, 84});
    _display->addChild(_mound);
    _mound->addChild(_screen.resources().createQuad("GameMoundClosed0"));
    _overlay->addChild(_prize);
    _prize->setPosition(0, ON_TOP);
    stir();
}

// Something is down there.
void GameItem::stir() {
    // Two hops, the second lower, and then the next round. It goes on until runClickResult()
    // clears the timeline.
    _timeline.wait(1 + 8 * base::random())
        .move(_mound, {0, -6}, 0.08)
        .move(_mound, {0, 0}, 0.1, TweenFcn::inQuad)
        .move(_mound, {0, -4}, 0.07)
        .move(_mound, {0, 0}, 0.09, TweenFcn::inQuad)
        .call(this, &GameItem::stir);
}

// Valid only once runClickResult() has stored a kind; before that, _kind is no index into the
// table.
TextStyle GameItem::getTextStyle(double size) const {
    const auto& [color, isDeep] = KIND_COLORS[_kind];
    return isDeep ? rimmed(size, color) : comic(size, color, pick::THICK);
}

void GameItem::runClickResult(const Entry& entry) {
    _kind = entry.id;
    _timeline.clear();
    // The clear may have stopped a hop in mid-air, so the mound is put back.
    _mound->setPosition(0, 0);
    _mound->removeChildren();
    _mound->addChild(_screen.resources().createQuad("GameMoundOpen0"));
    _prize->addChild(_screen.resources().createQuad("GamePrize" + std::to_string(_kind)));
    _prize->setScale(0.8, 0.8);
    _timeline.fadeIn(_prize, 0.5, TweenFcn::linear);
    // Half a second up from -16 to -86 and half a second down, so landedH() comes after one
    // second. The fade runs beside the way up.
    _timeline.move(_prize, {0, ON_TOP - RISE}, 0.5)
        .call(this, [this] { signalStart.dispatch(); })
        .move(_prize, {0, ON_TOP}, 0.5, TweenFcn::inQuad)
        .call(this, &GameItem::landedH, entry.value);
}

void GameItem::landedH(std::int64_t value) {
    signalLand.dispatch();
    // Sent on landing, ahead of the worth: that takes another 0.6 + 0.6 seconds, so signalEnd
    // follows 1.2 seconds later.
    signalRevealed.dispatch();
    const auto amount = _screen.label(pick::amountText(value), getTextStyle(36), AMOUNT_WIDTH, {0, BELOW});
    _overlay->addChild(amount);
    _timeline.fadeIn(amount, 0.6, TweenFcn::linear);
    _timeline.move(amount, {0, BELOW - RISE}, 0.6)
        .call(this, &GameItem::tellWin)
        .move(amount, {0, BELOW}, 0.6, TweenFcn::inQuad)
        .call(this, [this] { signalEnd.dispatch(); });
}

void GameItem::tellWin() {
    if (!_isWinner) return;
    constexpr double WIDTH = 92;
    const auto words = _screen.label(Core::localString->load("WIN!"), getTextStyle(40), WIDTH, {0, ON_TOP + RISE});
    _cheer->addChild(words);
    // Rises from -16 + 70 = 54 to -16 while the amount sinks back, and both take 0.6 seconds.
    _timeline.fadeIn(words, 0.6, TweenFcn::linear);
    _timeline.move(words, {0, ON_TOP}, 0.6, TweenFcn::linear);
}

void GameItem::highlightType(std::int64_t kind) {
    if (_kind != kind) return;
    // Only the picture inside is changed, so the loot keeps its place on the mound.
    _prize->removeChildren();
    _prize->addChild(_screen.resources().createQuad("GamePrizeGlow" + std::to_string(kind)));
    _timeline.popUp(_prize);
}

// The mound stays closed.
void GameItem::revealResult(const Entry& entry) {
    if (entry.isStrike()) return;  // nothing is left for it
    play("GameRevealS");
    // _kind is left alone here, so highlightType() passes over loot that nobody dug up. For the
    // same reason the amount has a fixed grey and not getTextStyle().
    _prize->addChild(_screen.resources().createQuad("GamePrize" + std::to_string(entry.id)));
    _prize->setScale(0.6, 0.6);
    const auto amount =
        _screen.label(pick::amountText(entry.value), comic(22, 0xDDDDDD, pick::THICK), AMOUNT_WIDTH, {0, BELOW});
    _overlay->addChild(amount);
    _timeline.fadeIn(amount, 0.5, TweenFcn::linear);
}

}  // namespace bonus::dog::ui::screens::game
