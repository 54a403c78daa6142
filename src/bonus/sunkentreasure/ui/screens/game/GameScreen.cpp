/*
 * Sets up the target, its balloons and the row of knives, and keeps the count of throws on
 * display. setResultObject() takes the number of throws from the result, and knivesLeft()
 * subtracts the picks made so far. Both the text and the row of icons are drawn from that one
 * difference, so they agree as long as there are icons enough.
 */
#include "bonus/sunkentreasure/ui/screens/game/GameScreen.h"

#include <numeric>

#include "bonus/pick/Amount.h"
#include "bonus/sunkentreasure/ui/screens/Lettering.h"
#include "bonus/sunkentreasure/ui/screens/game/GameItem.h"
#include "machine/MachineBase.h"
#include "machine/component/templatevariable/TemplateVariableComponent.h"
#include "zel/helper/ArrayHelper.h"

namespace bonus::sunkentreasure::ui::screens::game {

namespace {

// In a scene of SIZE, which stands a little above the middle of the screen. A machine may move each balloon by its
// template variables.
constexpr Point SIZE{760, 440};
// init() lifts the scene by this much, and MIDDLE adds it back.
constexpr double RAISED = 30;
// The scene's own middle is 380, 220. As the scene stands 30 higher, the middle of the screen is
// at 380, 250 within it.
constexpr Point MIDDLE{SIZE.x / 2, SIZE.y / 2 + RAISED};  // of the screen
constexpr Point BALLOONS[] = {{324, 146}, {434, 160}, {559, 196}, {491, 273}, {475, 380}, {335, 302}, {233, 239}};
constexpr double BALLOON_SIZE = 1.2;

// This limits the icons only. The number of throws is limited by the number of balloons.
constexpr int MOST_KNIVES = 5;
constexpr Point FIRST_KNIFE{316, 512};
// Five icons run from x = 316 to 444, which puts their middle at 380, the same as the scene's.
constexpr double KNIFE_STEP = 32;

}  // namespace

GameScreen::GameScreen()
    : PickGameScreen({.items = std::size(BALLOONS),
                      .stop = {.kind = pick::PickBoard::StopRule::PICKS},
                      .progress = Rules::Progress::AT_TAP,
                      .ending = Rules::Ending::AT_TAP,
                      .revealDelay = 1,
                      .revealStep = 0.5,
                      .finishDelay = 3,
                      .size = SIZE,
                      .plainTotal = true}) {}

void GameScreen::loadResources(BonusResources& resources) {
    PickGameScreen::loadResources(resources);
    _sounds.load(
        resources,
        {{"GameClick"}, {.name = "GamePop1", .volume = 3}, {.name = "GamePop2", .volume = 3}, {"GameKnifeHit"}});
}

void GameScreen::setResultObject(const Value& resultObject) {
    // Each throw takes a balloon, so there can't be more throws than balloons: a choice of 9
    // becomes 7, and a negative one 0. The count is set before the base class handles the result.
    _rules.stop.count =
        static_cast<int>(std::clamp<std::int64_t>(resultObject["choice"].whole(), 0, std::size(BALLOONS)));
    PickGameScreen::setResultObject(resultObject);
}

void GameScreen::init() {
    PickGameScreen::init();
    getUI()->attachCenterV(-RAISED);
    addAnimation("Reef", MIDDLE);
    const auto target = _resources->createQuad("GameBg");
    target->setPosition(MIDDLE.x, MIDDLE.y - 50);
    scene().addChild(target);
    addFigure("Octopus", {MIDDLE.x, 404}, 1.25);

    const auto& variables = MachineBase::open()->templateVariableComponent();
    std::vector<int> colors(std::size(BALLOONS));
    std::iota(colors.begin(), colors.end(), 0);
    // The numbers 0 to 6 are shuffled rather than drawn one by one, so each balloon has a colour
    // of its own.
    zel::helper::ArrayHelper::jumble(colors);
    for (const Point& place : BALLOONS) {
        // The variables count from 1 while items() counts from 0: the first balloon asks for
        // item_1:x and item_1:y, and hands in 324 and 146 as the numbers to fall back on.
        const std::string key = "item_" + std::to_string(items().size() + 1) + ":";
        const Point at{variables.getNumber(place.x, key + "x"), variables.getNumber(place.y, key + "y")};
        addItem(create<GameItem>(*this, colors[items().size()]), at, BALLOON_SIZE, BALLOON_SIZE);
    }
    for (int knife = 0; knife < MOST_KNIVES; ++knife) {
        const auto icon = _ammo.emplace_back(_resources->createQuad("GameAmmo"));
        icon->setPosition(FIRST_KNIFE.x + knife * KNIFE_STEP, FIRST_KNIFE.y);
        scene().addChild(icon);
    }
    addLives(bubbly(30, FOAM), {MIDDLE.x, 470}, 420);
    addTotal(bubbly(30, GOLD), {746, 0}, 250);
    // This has to follow the filling of _ammo. With three throws and no picks yet, it hides the
    // icons 3 and 4.
    showLives();
}

void GameScreen::openItem(std::size_t item, const Entry& entry) {
    _sounds["GameClick"].play();
    PickGameScreen::openItem(item, entry);
}

std::string GameScreen::getLifeText() const {
    return Core::localString->loadNumber("{number} KNIVES LEFT", knivesLeft(), false);
}

void GameScreen::showLives() {
    PickGameScreen::showLives();
    // Knives go from the right: when three are left, the icons 0, 1 and 2 stay.
    for (int knife = 0; knife < std::ssize(_ammo); ++knife) _ammo[knife]->setVisible(knife < knivesLeft());
}

}  // namespace bonus::sunkentreasure::ui::screens::game
