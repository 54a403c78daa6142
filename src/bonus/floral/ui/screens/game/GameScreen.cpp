/*
 * Sets up the floral pick game: the constructor hands the rules, timings, loop and verdict to
 * PickGameScreen, and init() fills the scene with board, pots, gardener and labels. Each pot gets
 * a flower kind from a shuffled list, so no two look alike in one game. The sounds loaded here are
 * those that the pots play by name.
 */
#include "bonus/floral/ui/screens/game/GameScreen.h"

#include <numeric>

#include "bonus/floral/ui/screens/Lettering.h"
#include "bonus/floral/ui/screens/game/GameItem.h"
#include "zel/helper/ArrayHelper.h"

namespace bonus::floral::ui::screens::game {

namespace {

// From left to right, which is how those that are left are revealed.
constexpr Point POTS[] = {{126, 183}, {166, 57}, {177, 304}, {316, 57}, {326, 304},
                          {384, 183}, {516, 57}, {522, 304}, {591, 184}};
// Must not fall below the number of pots, since init() takes a different entry of the shuffled
// kinds for each of them.
constexpr int FLOWER_KINDS = 12;

}  // namespace

// The numbers hang together: seven wins and two lives make up the nine pots. A change to POTS has
// to be matched in the stop rule.
GameScreen::GameScreen()
    : PickGameScreen({.items = std::size(POTS),
                      .stop = {.kind = pick::PickBoard::StopRule::LIVES, .count = 2, .wins = 7},
                      .progress = Rules::Progress::AT_REVEAL,
                      .ending = Rules::Ending::ALL_PICKS,
                      .revealDelay = 2.1,
                      .revealStep = 0.5,
                      .finishDelay = 3,
                      .size = {760, 410},
                      .loop = {{.name = "GameLoop", .playCount = SoundTable::LOOP}},
                      .verdict = {{.won = "Well Done!",
                                   .lost = "Game Over!",
                                   .font = FontCore::segoeScriptBoldFont,
                                   .size = 60,
                                   .at = {380, 157},
                                   .rise = 100,
                                   .seconds = 1,
                                   .delay = 3}}}) {}

void GameScreen::loadResources(BonusResources& resources) {
    PickGameScreen::loadResources(resources);
    // The names must match those that GameItem passes to play(), including the cues of its movies.
    _sounds.load(resources, {{"BadPick"}, {"GoodPick"}, {"Dig"}, {"Water"}, {"Spray"}, {"Fertilise"}});
}

void GameScreen::init() {
    PickGameScreen::init();
    scene().addChild(_resources->createQuad("GameBoard"));
    std::vector<int> kinds(FLOWER_KINDS);
    std::iota(kinds.begin(), kinds.end(), 0);
    zel::helper::ArrayHelper::jumble(kinds);
    // The count of items so far serves as the index: the first pot reads kinds[0], the ninth
    // kinds[8]. This holds as long as no other item is added before the pots.
    for (const Point& place : POTS) addItem(create<GameItem>(*this, kinds[items().size()]), place);
    addAnimation("Butterflies");
    addFigure("Gardener", {33, 428}, 0.62);

    // Shared by the instruction, the lives and the total.
    const TextStyle style = script(
        24, WHITE, {platform::drawing::GlowFilter{.color = 0, .blurX = 7, .blurY = 7, .strength = 1, .quality = 2}});
    addLabel(Core::localString->load("Tap on pots until they grow into flowers"), style, {380, 382}, 600);
    addLives(style, {180, 420}, 250);
    addTotal(style, {580, 420}, 250);
}

}  // namespace bonus::floral::ui::screens::game
