/*
 * Plays a game of five gems with a single life, watched by a creature that answers each pick. Once
 * a gem is shown, itemShown picks the animation: after a prize it stirs, looks around, resets and
 * sleeps again, each step started by the end of the one before. tick drives the creature along
 * with the base game.
 */
#include "bonus/ashtaria2/ui/screens/game/GameScreen.h"

#include "bonus/ashtaria2/ui/screens/Lettering.h"
#include "bonus/ashtaria2/ui/screens/game/GameItem.h"

namespace bonus::ashtaria2::ui::screens::game {

namespace {

constexpr int GEMS = 5;
constexpr double GEM_STEP = 110;
constexpr double GEM_ROW = 150;
constexpr double ALERT_TIME = 0.6;  // seconds for which he looks around

}  // namespace

// wins equals the number of gems, so all five must be taken. No step is set for revealing the
// rest, which suits gems whose revealResult does nothing.
GameScreen::GameScreen()
    : PickGameScreen({.items = GEMS,
                      .stop = {.kind = pick::PickBoard::StopRule::LIVES, .count = 1, .wins = GEMS},
                      .progress = Rules::Progress::AT_TAP,
                      .ending = Rules::Ending::AT_TAP,
                      .revealDelay = 0,
                      .revealStep = std::nullopt,
                      .finishDelay = 5.5,
                      .loop = {{.name = "GameLoop", .playCount = SoundTable::LOOP}}}) {}

void GameScreen::loadResources(BonusResources& resources) {
    PickGameScreen::loadResources(resources);
    _sounds.load(resources, {{"GameWin"}, {"GameLose"}});
}

void GameScreen::init() {
    PickGameScreen::init();
    scene().addChild(_resources->createQuad("GameBg"));
    // The layer keeps the creature's place between background and air, however often showCreature
    // changes what is in it.
    _creatureLayer->setPosition(176, 62);
    scene().addChild(_creatureLayer);
    sleep();
    addAnimation("Air");
    for (int gem = 0; gem < GEMS; ++gem) {
        // GEMS / 2 is a whole division and gives 2, so the gems stand from -220 to 220 around the
        // middle.
        addItem(create<GameItem>(*this, gem), {GEM_STEP * (gem - GEMS / 2), GEM_ROW});
    }
    _prompt = text(Core::localString->load("Can you steal all 5 gems from the creature? Be very careful!"),
                   chronicled(22, WHITE, "left"));
    _prompt->setMultiline(true, true, 400);
    _prompt->getDisplay()->setPosition(-420, -232);
    scene().addChild(_prompt->getDisplay());
    addTotal(chronicled(24, GOLD), {276, -214}, 290);
}

void GameScreen::openItem(std::size_t item, const Entry& entry) {
    _sounds[entry.isStrike() ? "GameLose" : "GameWin"].play();
    PickGameScreen::openItem(item, entry);
}

void GameScreen::itemShown(const Entry& entry) {
    // The losing animation gets no follow-up, so the creature does not go back to sleep after it.
    entry.value != 0 ? showCreature("GameSpiderWin", &GameScreen::stirredH) : showCreature("GameSpiderLose");
}

void GameScreen::stirredH() {
    _tickTimeout.add(ALERT_TIME, this, [this] { showCreature("GameSpiderReset", &GameScreen::sleep); });
}

void GameScreen::showCreature(const char* animation, void (GameScreen::*atItsEnd)()) {
    _creatureLayer->removeChildren();
    // Only the idle animation loops. The string_view makes this a comparison of the text and not
    // of two pointers.
    _creature = _resources->createAnimation(animation, animation == std::string_view("GameSpiderIdle"));
    if (atItsEnd) _creature->setFrameCallback(_creature->getFrameCount() - 1, this, atItsEnd);
    _creatureLayer->addChild(_creature);
}

void GameScreen::tick(double dt) {
    // The copy keeps the animation alive when its last frame calls showCreature, which would
    // otherwise let go of it in the middle of its own tick.
    if (const auto creature = _creature) creature->tick(dt);  // it may change into another
    PickGameScreen::tick(dt);
}

}  // namespace bonus::ashtaria2::ui::screens::game
