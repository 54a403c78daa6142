/*
 * Runs a game of eleven statues and three lives. Each statue reports by signals: an escaping cat
 * is drawn in a layer that all statues share, and a prize becomes a GameJewel, which the screen
 * owns and ticks. The lives are read from the strikes of the board, and showLives() only brings
 * the icons up to date with them.
 */
#include "bonus/egypt/ui/screens/game/GameScreen.h"

#include "bonus/egypt/ui/screens/Lettering.h"

namespace bonus::egypt::ui::screens::game {

namespace {

struct Place {
    Point at;
    double scale;
};

// From the back row to the front.
constexpr Place STATUES[] = {{{-266, -36}, 0.75}, {{-112, -36}, 0.75}, {{40, -36}, 0.75}, {{193, -36}, 0.75},
                             {{-220, 3}, 0.85},   {{-41, 3}, 0.85},    {{137, 3}, 0.85},  {{-346, 38}, 1},
                             {{-147, 38}, 1},     {{52, 38}, 1},       {{251, 38}, 1}};
constexpr int LIVES = 3;
constexpr Point FIRST_LIFE{-330, -168};
constexpr double LIFE_STEP = 54;

}  // namespace

// With three cats among eleven statues there are 11 - 3 = 8 prizes to find, so the game stops at
// the third strike or at the eighth win.
GameScreen::GameScreen()
    : PickGameScreen({.items = std::size(STATUES),
                      .stop = {.kind = pick::PickBoard::StopRule::LIVES,
                               .count = LIVES,
                               .wins = static_cast<int>(std::size(STATUES)) - LIVES},
                      .progress = Rules::Progress::AT_REVEAL,
                      .ending = Rules::Ending::NEXT_REVEAL,
                      .revealDelay = 2.1,
                      .revealStep = 0.5,
                      .finishDelay = 3,
                      .loop = {{.name = "GameLoop", .playCount = SoundTable::LOOP}},
                      .verdict = {{.lost = "Game Over!",
                                   .wonRibbon = "EndTitleWin",
                                   .lostRibbon = "EndTitleLose",
                                   .font = FontCore::lithosProBlackFont,
                                   .size = 42,
                                   .width = 380,
                                   .at = {0, -100},
                                   .delay = 3}},
                      .plainTotal = true}) {}

void GameScreen::loadResources(BonusResources& resources) {
    PickGameScreen::loadResources(resources);
    _sounds.load(resources, {{"VaseRocking"}, {"VaseOpenGood"}, {"VaseOpenBad"}, {"CatEmerge"}, {"JewelLand"}});
}

void GameScreen::init() {
    PickGameScreen::init();
    scene().addChild(_resources->createQuad("GameBg"));
    addAnimation("Torches");
    addFigure("Bast", {0, -76}, 0.56);
    for (int life = 0; life < LIVES; ++life) {
        const auto icon = _lives.emplace_back(create<Container2d>());
        // The icons stand at x = -330, -276 and -222.
        icon->setPosition(FIRST_LIFE.x + life * LIFE_STEP, FIRST_LIFE.y);
        icon->addChild(_resources->createQuad("GameLifeCat"));
        scene().addChild(icon);
    }
    for (const Place& place : STATUES) addStatue(place.at, place.scale);
    // Added after the statues, so that a cat runs in front of every row.
    scene().addChild(_catLayer);
    addLabel(Core::localString->load("Tap on the statues to find treasure!"), carved(24), {0, -214}, 560);
    addTotal(carved(24), {262, -168}, 270);
}

void GameScreen::addStatue(Point at, double scale) {
    const auto statue = create<GameItem>(*this);
    // The statue owns the signal, so the listener takes a plain reference to it. A shared pointer
    // here would make the statue keep itself alive.
    statue->signalSpawnCat.add(this, [this, &statue = *statue] { statue.spawnCat(*_catLayer); });
    statue->signalDispense.add(this, [this, at](const Entry& entry) { dropJewel(at, entry); });
    addItem(statue, at, scale, scale);
}

void GameScreen::dropJewel(Point statue, const Entry& entry) {
    // All lie in one line, so each row writes at a height of its own: on the lowest step, or on the carpet.
    const double above = statue.y < 0 ? -68 : statue.y < 20 ? 29 : -36;
    const auto jewel =
        _jewels.emplace_back(create<GameJewel>(*this, entry, Point{statue.x + 45, statue.y - 70}, above));
    jewel->signalLand.add(this, [this] { _sounds["JewelLand"].play(); });
    scene().addChild(jewel->getDisplay());
}

void GameScreen::tick(double dt) {
    // A jewel has no other clock. It stays in the list after its landing, as its label still has
    // to appear and fade.
    for (const auto& jewel : _jewels) jewel->tick(dt);
    PickGameScreen::tick(dt);
}

void GameScreen::showLives() {
    // Strikes beyond the third would reach past the icons, hence the minimum.
    for (int life = 0; life < std::min(board().getStrikes(), LIVES); ++life) {
        // A fresh icon has one child, the cat. The second child marks it as lost, so a repeated
        // call adds nothing to it.
        if (_lives[life]->getChildCount() == 1) _lives[life]->addChild(_resources->createQuad("GameLifeCatLost"));
    }
}

}  // namespace bonus::egypt::ui::screens::game
