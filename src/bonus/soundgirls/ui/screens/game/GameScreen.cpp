/*
 * Lays out fifteen records and mixes nine looping layers of music under them. readScript() first
 * marks each worthless record as a strike, and openItem(), itemShown() and showLives() act on that
 * mark. start() sets all layers running together. From then on setCurrentLoop() changes only their
 * volumes, with _loop remembering which layer is due.
 */
#include "bonus/soundgirls/ui/screens/game/GameScreen.h"

#include "bonus/pick/Amount.h"
#include "bonus/soundgirls/ui/screens/Lettering.h"
#include "bonus/soundgirls/ui/screens/game/GameItem.h"
#include "main/managers/sound/SFXEngine.h"

namespace bonus::soundgirls::ui::screens::game {

namespace {

constexpr int ROWS = 3;
constexpr int COLUMNS = 5;
constexpr int LIVES = 3;
constexpr int LOOPS = 9;
constexpr Point SIZE{766, 538};
constexpr Point STRIKES{172, 528};
constexpr double STRIKE_STEP = 34;

// Loading, playing and mixing all go through this name, GameLoop0 to GameLoop8, so the three loops
// over LOOPS have to agree with the sounds that exist.
std::string loopName(int loop) {
    return "GameLoop" + std::to_string(loop);
}

}  // namespace

GameScreen::GameScreen()
    : PickGameScreen(
          {.items = ROWS * COLUMNS,
           .stop = {.kind = pick::PickBoard::StopRule::LIVES, .count = LIVES},
           .progress = Rules::Progress::AT_TAP,
           .ending = Rules::Ending::AT_TAP,
           .revealDelay = 1,
           .revealStep = 0.5,
           .finishDelay = 1.5,
           .size = SIZE,
           .loop = {{.name = "GameBgLoop", .volume = 0.06, .playCount = SoundTable::LOOP, .isMusic = true}}}) {}

void GameScreen::loadResources(BonusResources& resources) {
    PickGameScreen::loadResources(resources);
    _sounds.load(resources, {{"GameLose"}, {.name = "GameWin0", .volume = 0.3}, {.name = "GameWin1", .volume = 0.3}});
    for (int loop = 0; loop < LOOPS; ++loop) {
        _sounds.load(resources, {{.name = loopName(loop), .playCount = SoundTable::LOOP, .isMusic = true}});
    }
}

// A record without a worth is a bad one.
pick::PickScript::Entries GameScreen::readScript(const Value& resultObject) const {
    auto entries = PickGameScreen::readScript(resultObject);
    for (Entry& entry : entries) {
        if (entry.value == 0) entry.id = pick::PickScript::STRIKE;
    }
    return entries;
}

void GameScreen::init() {
    constexpr double MIDDLE = SIZE.x / 2;
    PickGameScreen::init();
    addAnimation("Pulse", {MIDDLE, SIZE.y / 2});
    addAnimation("Lights");
    addFigure("Dj", {MIDDLE, 130}, 0.42);
    const auto booth = _resources->createQuad("GameBooth");
    booth->setPosition(MIDDLE, 92);
    scene().addChild(booth);
    scene().addChild(_resources->createQuad("GameBg"));
    XMLLocalString& texts = *Core::localString;
    addLabel(texts.load("SOUND GIRLS BONUS GAME"), retro(26, MAGENTA), {MIDDLE, 106}, 440);
    addLabel(texts.load("HEY DJ SPIN SOME COOL MUSIC"), retro(18), {MIDDLE, 128}, 440);
    addLabel(texts.load("GAME ENDS WHEN YOU PICK 3 BAD ONES"), retro(18, RED), {MIDDLE, 148}, 440);

    for (int row = 0; row < ROWS; ++row) {
        for (int column = 0; column < COLUMNS; ++column) {
            // The number is the count of records added before this one: row 1, column 2 is number
            // 7 and stands at 310, 285.
            addItem(create<GameItem>(*this, items().size()), {145.0 * column + 20, 115.0 * row + 170});
        }
    }

    addLabel(texts.load("STRIKES"), retro(20, RED), {62, STRIKES.y}, 90);
    const auto lives = _resources->createQuad("GameLives");
    lives->setPosition(STRIKES.x, STRIKES.y);
    scene().addChild(lives);
    for (int strike = 0; strike < LIVES; ++strike) {
        const auto mark = _strikes.emplace_back(_resources->createQuad("GameLifeStrike"));
        // Index 1 is the middle of three, so the marks stand at x = 138, 172 and 206. Another
        // value of LIVES needs another offset here.
        mark->setPosition(STRIKES.x + (strike - 1) * STRIKE_STEP, STRIKES.y);
        mark->setVisible(false);
        scene().addChild(mark);
    }
    addLabel(base::text::toUpper(texts.load("Total win")), retro(20), {500, STRIKES.y}, 150);
    addTotal(retro(22, CYAN), {666, STRIKES.y}, 160);
}

std::string GameScreen::getTotalWinText() const {
    return pick::amountText(getProgress());
}

void GameScreen::start() {
    // This has to come before the layers start, or it could cut them off as well.
    Core::sfxEngine->stop();
    // The silent layers run too, so a later switch is only a change of volume and the music stays
    // in step.
    for (int loop = 0; loop < LOOPS; ++loop) _sounds[loopName(loop)].play();
    setCurrentLoop(_loop);
    PickGameScreen::start();
}

void GameScreen::setCurrentLoop(std::optional<int> audible) {
    // An empty optional equals no number, so std::nullopt turns every layer down to 0.
    for (int loop = 0; loop < LOOPS; ++loop) _sounds[loopName(loop)].setVolume(loop == audible ? 1 : 0);
}

void GameScreen::openItem(std::size_t item, const Entry& entry) {
    if (entry.isStrike()) {
        _sounds["GameLose"].play();
        // _loop is kept during the silence: after a strike at layer 4, the next good record brings
        // in layer 5.
        setCurrentLoop(std::nullopt);
    } else {
        // Each good record goes one layer up. At the top it steps back and then up again, so the
        // order is 0, 1 and so on to 8, then 7, 8, 7, 8.
        _loop += _loop == LOOPS - 1 ? -1 : 1;
        setCurrentLoop(_loop);
    }
    PickGameScreen::openItem(item, entry);
}

void GameScreen::itemShown(const Entry& entry) {
    // The counter goes up before it is used, so the first good record plays GameWin1, the second
    // GameWin0, and so on in turn.
    if (!entry.isStrike()) _sounds["GameWin" + std::to_string(++_cheers % 2)].play();
}

void GameScreen::showLives() {
    // With two strikes, marks 0 and 1 are shown and mark 2 stays hidden.
    for (int strike = 0; strike < LIVES; ++strike) _strikes[strike]->setVisible(strike < board().getStrikes());
}

}  // namespace bonus::soundgirls::ui::screens::game
