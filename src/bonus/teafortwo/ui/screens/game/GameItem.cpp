/*
 * Plays what happens when a dish is uncovered. runClickResult() lifts the cover and starts coins,
 * extra picks or both, depending on the entry. Coins and the cover run on _timeline, while the
 * words for extra picks run on _delivery, so that addPickImmediate() can hurry only those. Two
 * signals report back: signalRevealed for the result and signalAddPick for picks that have
 * arrived.
 */
#include "bonus/teafortwo/ui/screens/game/GameItem.h"

#include "base/Random.h"
#include "bonus/pick/Amount.h"
#include "bonus/teafortwo/ui/screens/Lettering.h"

namespace bonus::teafortwo::ui::screens::game {

namespace {

// The times below are written as numbers of frames, at 30 to the second.
constexpr double FRAME = 1 / 30.0;  // seconds
constexpr int TREATS = 4;
constexpr double RISE = 70;
constexpr double WIDTH = 170;
constexpr Point COINS{0, -40};
constexpr Point PICKS{0, -85};

}  // namespace

void GameItem::setUp() {
    PickItem::setUp();
    addPicture(_kind == Kind::CHINA ? "PlateBig" : "PlateSmall");
    _cover = addPicture(_kind == Kind::CHINA ? "GameCover1" : "GameCover0");
}

void GameItem::tick(double dt) {
    PickItem::tick(dt);
    _delivery.tick(dt);
    if (_sparkles) _sparkles->tick(dt);
}

void GameItem::runClickResult(const Entry& entry) {
    if (entry.value != 0) {
        // The cast cuts off the fraction: a random 0.8 gives 3.2 and so GamePrize3, the last of
        // the four.
        addPicture("GamePrize" + std::to_string(static_cast<int>(base::random() * TREATS)));
        _display->addChild(_cover);  // over the treat
    }
    liftCover();
    if (entry.value != 0 || entry.id > 0) {
        _sparkles = _screen.resources().createAnimation("Sparkles", false);
        _display->addChild(_sparkles);
    }
    if (entry.value != 0) serveCoins(entry.value);
    if (entry.id > 0) servePicks(static_cast<int>(entry.id));
    // A dish that brings only extra picks does not send signalRevealed here. Its news goes out
    // through signalAddPick. The 22 frames are the 7 that serveCoins() waits and the 15 that the
    // amount takes to rise.
    if (entry.value != 0 || entry.id <= 0) {
        _timeline.wait(22 * FRAME).call(this, [this] { signalRevealed.dispatch(); });
    }
}

void GameItem::liftCover() {
    // The cover rises from frame 2 to 12 and fades from 10 to 14, so it is still moving when it
    // begins to vanish.
    _timeline.wait(2 * FRAME).move(_cover, {0, -RISE}, 10 * FRAME);
    _timeline.wait(10 * FRAME).fade(_cover, 0, 4 * FRAME);
}

void GameItem::serveCoins(std::int64_t coins) {
    _timeline.wait(7 * FRAME).call(
        this, [this, coins] { addAmount(coins, iced(40, HONEY), WIDTH, COINS, RISE, 15 * FRAME); });
}

// The words rise, wait until they have been read, and fly to the counter in the middle of the table.
void GameItem::servePicks(int picks) {
    const auto words = _screen.label(wordsFor(picks), iced(38, LEAF), WIDTH, PICKS);
    _display->addChild(words);
    // The dish is placed from the middle of the screen, so its negated position is that middle as
    // seen from the dish: for a dish at 95, 237 it is -95, -237.
    const Point counter{-_display->x(), -_display->y()};
    _delivery.wait(7 * FRAME).fadeIn(words, 15 * FRAME);
    // This runs beside the fading in above. The picks arrive after 7 + 15 + 68 + 30 = 120 frames,
    // or 4 seconds, and the words fade out only then.
    _delivery.wait(7 * FRAME)
        .move(words, {PICKS.x, PICKS.y - RISE}, 15 * FRAME)
        .wait(68 * FRAME)
        .move(words, counter, 30 * FRAME)
        .call(this, [this, picks] { signalAddPick.dispatch(picks); })
        .fade(words, 0, 15 * FRAME);
}

std::string GameItem::wordsFor(std::int64_t picks) {
    // Two wordings are enough, because readScript() keeps the extra picks between 0 and 2, and
    // both callers ask only when there are some.
    return Core::localString->load(picks == 1 ? "+1 pick" : "+2 picks");
}

void GameItem::revealResult(const Entry& entry) {
    const auto write = [this](const std::string& words, Point at) {
        _display->addChild(_screen.label(words, iced(34, WHITE, pick::THICK), WIDTH, at));
    };
    // Picks stand above coins, so a dish with both shows two lines, and a dish with neither stays
    // as it is.
    if (entry.id > 0) write(wordsFor(entry.id), {0, -65});
    if (entry.value != 0) write(pick::amountText(entry.value), {0, -20});
}

}  // namespace bonus::teafortwo::ui::screens::game
