/*
 * Lays out nine crates in three rows and plays a pick game with two lives on them. init shuffles
 * the masks and has addRow build the rows from the back to the front. A crate without a value
 * signals wake, which sets a dancer with that crate's mask into the layer of its row, and tick
 * then drives him along with the base game. Once the ending starts, the delays are chosen by its
 * outcome.
 */
#include "bonus/africa/ui/screens/game/GameScreen.h"

#include <numeric>

#include "bonus/africa/ui/screens/Lettering.h"
#include "zel/helper/ArrayHelper.h"

namespace bonus::africa::ui::screens::game {

namespace {

constexpr int COLUMNS = 3;

// In a scene of SIZE. Each row hides behind the thickets at its ends.
struct Row {
    std::array<Point, COLUMNS> crates;
    double scale;
    std::array<Point, 2> thickets;
    double thicketScale;
};

constexpr Point SIZE{760, 500};
// The order matters: rows are added to the scene as they stand here, so the larger, nearer ones
// are drawn over those behind them.
constexpr Row ROWS[] = {
    {{{{155, 183}, {375, 183}, {599, 183}}}, 0.6, {{{-150, 212}, {910, 212}}}, 0.7},
    {{{{148, 346}, {376, 346}, {609, 346}}}, 0.7, {{{-222, 396}, {982, 396}}}, 0.95},
    {{{{137, 521}, {370, 521}, {618, 521}}}, 0.8, {{{-176, 590}, {936, 590}}}, 1.2},
};
constexpr int LIVES = 2;
constexpr double SOUND_DELAY = 0.5;  // seconds
constexpr double WON_DELAY = 2;
constexpr double LOST_DELAY = 4;  // until the second dancer has gone
constexpr double FEET = 24;       // below the middle of his crate

}  // namespace

// wins comes to 3 * 3 - 2 = 7, which is the number of crates less the number of lives. The delays
// given here are those of a won game, and endingStarted may replace them.
GameScreen::GameScreen()
    : PickGameScreen({.items = std::size(ROWS) * COLUMNS,
                      .stop = {.kind = pick::PickBoard::StopRule::LIVES,
                               .count = LIVES,
                               .wins = static_cast<int>(std::size(ROWS)) * COLUMNS - LIVES},
                      .progress = Rules::Progress::AT_REVEAL,
                      .ending = Rules::Ending::NEXT_REVEAL,
                      .revealDelay = WON_DELAY,
                      .revealStep = 0.5,
                      .finishDelay = 3,
                      .size = SIZE,
                      .verdict = {{.font = FontCore::arnoldFont, .at = {SIZE.x / 2, SIZE.y / 2}}}}) {}

void GameScreen::loadResources(BonusResources& resources) {
    PickGameScreen::loadResources(resources);
    _sounds.load(resources, {{"GameBoxOpen"}, {"GameClick"}, {"GameWin"}, {"GameLose"}});
}

void GameScreen::init() {
    PickGameScreen::init();
    addAnimation("Evening", {SIZE.x / 2, SIZE.y / 2});
    addFigure("Lion", {-79, 362}, 0.88);
    // The numbers 0 to 8, one for each crate, so that no mask comes twice. Row 1, column 2 takes
    // masks[1 * 3 + 2], the sixth of the jumbled list.
    std::vector<int> masks(std::size(ROWS) * COLUMNS);
    std::iota(masks.begin(), masks.end(), 0);
    zel::helper::ArrayHelper::jumble(masks);
    for (std::size_t row = 0; row < std::size(ROWS); ++row) addRow(row, masks);
    addLabel(Core::localString->load("Tap on the crates to find tribal masks"), carved(34), {SIZE.x / 2, -18}, 700);
    addLives(carved(26), {-46, 522}, 200);
    addTotal(carved(26, AMBER), {806, 522}, 200);
}

// The crates, those who leap out of them, and the thickets before all of these.
void GameScreen::addRow(std::size_t row, const std::vector<int>& masks) {
    const auto layer = create<Container2d>();
    for (int column = 0; column < COLUMNS; ++column) {
        const auto crate = create<GameItem>(*this, masks[row * COLUMNS + column]);
        // The crate is captured by reference, since its own signal holds this handler and a shared
        // pointer would keep the crate alive in a cycle. The layer is shared, and may be used
        // before it joins the scene.
        crate->signalShaman.add(
            this, [this, &crate = *crate, layer, isRight = column == COLUMNS - 1] { wake(crate, *layer, isRight); });
        addItem(crate, ROWS[row].crates[column], ROWS[row].scale, ROWS[row].scale);
    }
    // Added after the crates and before the thickets, so that a dancer stands in front of the one
    // and runs off behind the other.
    scene().addChild(layer);
    for (const Point& place : ROWS[row].thickets) {
        const auto thicket = _resources->createQuad("GameThicket");
        thicket->setPosition(place.x, place.y);
        // A negative width scale mirrors the thicket on the right. The left one is known by its x
        // below 0.
        thicket->setScale(place.x < 0 ? ROWS[row].thicketScale : -ROWS[row].thicketScale, ROWS[row].thicketScale);
        scene().addChild(thicket);
    }
}

void GameScreen::wake(GameItem& crate, Container2d& layer, bool toTheRight) {
    using Way = GameShaman::Way;
    // If didWin() already holds he stays. Otherwise the right column sends him to the right, and
    // the other two to the left.
    const Way way = didWin() ? Way::STAYS : toTheRight ? Way::RIGHT : Way::LEFT;
    // _shamans keeps him alive and ticked even after his display has been removed. The handler for
    // signalComplete takes him by reference, again to avoid a cycle.
    const auto shaman = _shamans.emplace_back(create<GameShaman>(*this, crate.getMaskId(), way));
    shaman->signalStartRun.add(this, [&crate] { crate.fade(); });
    shaman->signalComplete.add(this, [&shaman = *shaman] { shaman.getDisplay()->removeSelf(); });
    const Container2d& place = *crate.getDisplay();
    const double scale = place.getScaleY();
    // The offset shrinks with the crate: at a scale of 0.8 he stands 24 * 0.8 = 19.2 below its
    // middle.
    shaman->getDisplay()->setPosition(place.getPosition().x, place.getPosition().y + FEET * scale);
    shaman->getDisplay()->setScale(scale, scale);
    layer.addChild(shaman->getDisplay());
}

void GameScreen::openItem(std::size_t item, const Entry& entry) {
    PickGameScreen::openItem(item, entry);
    _sounds["GameBoxOpen"].play();
    _tickTimeout.add(SOUND_DELAY, this, [this] { _sounds["GameClick"].play(); });
}

void GameScreen::itemShown(const Entry& entry) {
    // Whether it is a prize is settled now and copied, because entry need not exist when the sound
    // plays half a second later.
    _tickTimeout.add(SOUND_DELAY, this,
                     [this, isPrize = entry.value != 0] { _sounds[isPrize ? "GameWin" : "GameLose"].play(); });
}

void GameScreen::endingStarted() {
    // A lost game waits 4 seconds instead of 2, and the verdict gets the same delay so that both
    // stay in step.
    _rules.revealDelay = didWin() ? WON_DELAY : LOST_DELAY;
    _rules.verdict->delay = _rules.revealDelay;
}

void GameScreen::tick(double dt) {
    // Counted by index, so that a dancer added by a callback on the way would not break the loop.
    for (std::size_t index = 0; index < _shamans.size(); ++index) _shamans[index]->tick(dt);
    PickGameScreen::tick(dt);
}

}  // namespace bonus::africa::ui::screens::game
