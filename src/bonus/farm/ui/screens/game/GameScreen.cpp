/*
 * Runs a game of nine animals in which a single wolf ends everything. init() sets up the meadow
 * and makes one GameItem for each place in FLOCK. The progress counts from the tap, so showTotal()
 * holds the display back until the shears have done their work. When all is revealed, the screen
 * shows the verdict and lets a picked wolf gloat.
 */
#include "bonus/farm/ui/screens/game/GameScreen.h"

#include "bonus/farm/ui/screens/Lettering.h"
#include "bonus/farm/ui/screens/game/GameItem.h"
#include "bonus/pick/Amount.h"

namespace bonus::farm::ui::screens::game {

namespace {

struct Place {
    Point at;
    double scaleX;  // below 0 it looks to the left
    double scaleY;
    Point den;  // of a wolf who was there
};

// From the far end of the meadow to the near one.
constexpr Place FLOCK[] = {{{-174, -116.8}, -0.5839, 0.5839, {-212, -112}},
                           {{237, -118.4}, 0.5448, 0.5448, {237, -112}},
                           {{4, -80}, 0.6306, 0.6306, {4, -64}},
                           {{-283, -29.6}, 0.8377, 0.8377, {-283, -26}},
                           {{-127, 26.4}, -0.9039, 0.9039, {-127, 12}},
                           {{106, -6.4}, -0.7825, 0.7825, {106, -6}},
                           {{237, 90.4}, 0.9759, 0.9759, {262, 96}},
                           {{1, 125.6}, 1.0349, 1.0349, {-14, 212}},
                           {{-257, 168.8}, -1.1824, 1.148, {-270, 176}}};
constexpr Point HEADING{0, -204};
constexpr double TOTAL_DELAY = 1.5;  // seconds, until the sheep is shorn

}  // namespace

// One strike is enough to stop, and 9 - 1 = 8 wins stop it as well, as only the wolf is left then.
// The verdict has no delay of its own: allRevealed() calls for it.
GameScreen::GameScreen()
    : PickGameScreen({.items = std::size(FLOCK),
                      .stop = {.kind = pick::PickBoard::StopRule::LIVES,
                               .count = 1,
                               .wins = static_cast<int>(std::size(FLOCK)) - 1},
                      .progress = Rules::Progress::AT_TAP,
                      .ending = Rules::Ending::AT_TAP,
                      .revealDelay = 3,
                      .revealStep = 0.5,
                      .finishDelay = 3,
                      .loop = {{.name = "GameLoop", .playCount = SoundTable::LOOP}},
                      .verdict = {{.font = FontCore::rustlerFont, .width = 320, .delay = std::nullopt}}}) {}

void GameScreen::loadResources(BonusResources& resources) {
    PickGameScreen::loadResources(resources);
    _sounds.load(resources, {{"GameClick"}, {"GameWin"}, {"GameLose"}});
}

void GameScreen::init() {
    PickGameScreen::init();
    addAnimation("Sky");
    addAnimation("Meadow");
    const auto board = _resources->createQuad("GameHeading");
    // Board and label share HEADING, so the text stays on the board if it moves.
    board->setPosition(HEADING.x, HEADING.y);
    scene().addChild(board);
    addLabel(Core::localString->load("TAP TO SHEAR SHEEP"), rustic(32), HEADING, 320);
    for (const auto& [at, scaleX, scaleY, den] : FLOCK) {
        // The sign of scaleX is passed on as well, because the item must turn its words back
        // itself.
        addItem(create<GameItem>(*this, scaleX < 0, den), at, scaleX, scaleY);
    }
    addTotal(rustic(28, STRAW), {276, 204}, 230);
}

std::string GameScreen::getTotalWinText() const {
    // Before the first pick there is no line at all, rather than a total of 0.
    if (board().getPicks() == 0) return {};
    return Core::localString->load("Total win:") + " " + std::to_string(getProgress());
}

void GameScreen::showTotal() {
    // The base version is called through a lambda, when the 1.5 seconds are over, so the total
    // doesn't tell the result before the animal does.
    _tickTimeout.add(TOTAL_DELAY, this, [this] { PickGameScreen::showTotal(); });
}

void GameScreen::allRevealed() {
    showVerdict();
    // The cast is unchecked and holds because init() adds nothing but GameItem. All of them are
    // asked, and gloat() itself passes over the sheep and an unpicked wolf.
    for (const auto& item : items()) std::static_pointer_cast<GameItem>(item)->gloat();
}

}  // namespace bonus::farm::ui::screens::game
