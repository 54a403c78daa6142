/*
 * Runs a shooting range where skeletons rise and duck at random in front of a crossbow with three
 * bolts. start() sets off a timeout that renews itself until the board is decided or no skeleton
 * is active. A tap arrives in openItem(), which fires the crossbow and then lets the base class
 * open the item with its entry. What an entry pays comes from the result, adjusted in
 * readScript(), and not from the aim or the random moves. The crossbow goes from firing to
 * reloading to loaded through the callbacks of its movies.
 */
#include "bonus/vodivivavoziz/ui/screens/game/GameScreen.h"

#include "base/Random.h"
#include "bonus/Click.h"
#include "bonus/pick/Amount.h"
#include "bonus/vodivivavoziz/ui/screens/Lettering.h"
#include "bonus/vodivivavoziz/ui/screens/game/GameItem.h"

namespace bonus::vodivivavoziz::ui::screens::game {

namespace {

struct Place {
    Point at;
    double scaleX;
    double scaleY;
};

// Ordered from back to front, in the groups that init() puts between the covers. A negative scaleX
// mirrors the skeleton, which then stands to the left of its point.
constexpr Place PLACES[] = {{{230, 30}, -1, 1},     {{283, 1}, 0.9, 0.9},    {{451, 21}, -0.9, 0.9},
                            {{584, 34}, -1, 1},     {{212, 90}, 1.2, 1.2},   {{425, 85}, -1.2, 1.2},
                            {{575, 109}, 1.2, 1.2}, {{243, 146}, -1.3, 1.3}, {{288, 274}, -1.5, 1.5},
                            {{263, 251}, 1.4, 1.4}, {{559, 225}, -1.4, 1.4}, {{550, 254}, 1.5, 1.5}};
constexpr int BOLTS = 3;
// With 12 places and 3 bolts this is 9.
constexpr int HITS_TO_WIN = static_cast<int>(std::size(PLACES)) - BOLTS;  // the bolts that are left get the rest
constexpr Point SIZE{760, 500};
constexpr Point CROSSBOW{390, 540};  // about which it turns
constexpr double AIM_STEP = 0.5;     // radians

// Every so many seconds somebody may come up, unless so many are up already, or hide.
constexpr double MOVE_INTERVAL = 0.52;
constexpr double MOVE_CHANCE = 0.2;
constexpr int MOST_SHOWN = 4;

std::int64_t niceRound(double coins) {
    constexpr std::int64_t STEP = 5;
    // Rounds down to a multiple of 5, but not below 5: 13 becomes 10, and 3 becomes 5.
    return STEP * std::max<std::int64_t>(1, static_cast<std::int64_t>(std::floor(coins / STEP)));
}

}  // namespace

GameScreen::GameScreen()
    : PickGameScreen({.items = std::size(PLACES),
                      .stop = {.kind = pick::PickBoard::StopRule::LIVES, .count = BOLTS},
                      .progress = Rules::Progress::AT_REVEAL,
                      .ending = Rules::Ending::NEXT_REVEAL,
                      .revealDelay = 1.5,
                      .revealStep = 0.3,
                      .finishDelay = 2.5,
                      .size = SIZE,
                      .loop = {{.name = "GameLoop", .playCount = SoundTable::LOOP}},
                      .verdict = {{.won = "Well Done!",
                                   .lost = "Bad Luck!",
                                   .font = FontCore::birchFont,
                                   .size = 64,
                                   .at = {SIZE.x / 2, SIZE.y / 2},
                                   .delay = 1.5}}}) {}

void GameScreen::loadResources(BonusResources& resources) {
    PickGameScreen::loadResources(resources);
    _sounds.load(resources, {{.name = "GameArrowLoad", .volume = 0.5},
                             {.name = "GameArrowShoot", .volume = 0.5},
                             {"GameWin"},
                             {"GameLose"},
                             {"GameSkeletonShow1"},
                             {"GameSkeletonShow3"},
                             {"GameSkeletonHide1"},
                             {"GameSkeletonHide2"},
                             {"GameSkeletonHit"},
                             {"GameSkeletonMiss"},
                             {"GameSkeletonsLaugh"}});
}

pick::PickScript::Entries GameScreen::readScript(const Value& resultObject) const {
    auto entries = PickGameScreen::readScript(resultObject);
    // Has to run before the ids change below, as it finds the last entries by their being strikes.
    spreadPrizes(entries);
    // Once no more skeletons than bolts are left, nobody can miss.
    int hits = 0;
    int misses = 0;
    for (Entry& entry : entries) {
        if (hits >= HITS_TO_WIN && misses < BOLTS && entry.isStrike()) entry.id = 0;
        // Asks isStrike() again, so an entry changed in the line above is counted as what it is
        // now.
        ++(entry.isStrike() ? misses : hits);
    }
    return entries;
}

// The strikes at the end become hits, so they get their share of what the others are worth. The sum stays.
void GameScreen::spreadPrizes(pick::PickScript::Entries& entries) {
    const auto prizes = std::ranges::count_if(entries, [](const Entry& entry) { return !entry.isStrike(); });
    std::int64_t total = 0;
    for (const Entry& entry : entries) total += entry.value;
    // An empty script also ends here, because its total is 0 and back() is then not reached. A
    // script that ends with a hit keeps its values.
    if (total == 0 || !entries.back().isStrike()) return;

    std::int64_t left = total;
    const auto give = [&left](Entry& entry, double share) {
        entry.value = niceRound(share);
        left -= entry.value;
    };
    // Walks back to the first strike of the closing run, but stops at the second entry, so the
    // first one stays with the others.
    auto last = entries.end() - 1;
    while (last != entries.begin() + 1 && (last - 1)->isStrike()) --last;
    // Each closing strike gets an average prize. With 100, strike, 50, strike the total is 150
    // over 2 prizes, so the last entry gets 75. The others share the remaining 75 as 50 and 25,
    // and the strike in the middle stays at 0.
    std::for_each(last, entries.end(),
                  [&](Entry& entry) { give(entry, static_cast<double>(total) / static_cast<double>(prizes)); });
    // A fixed copy, because give() lowers left while the loop still needs the full amount to work
    // out the shares.
    const auto forOthers = static_cast<double>(left);
    std::for_each(entries.begin(), last, [&](Entry& entry) {
        if (entry.value > 0) give(entry, forOthers * static_cast<double>(entry.value) / static_cast<double>(total));
    });
    if (left >= 0) {
        // Rounding down leaves coins over, and the last entry takes them. From 40, 30, 30 and a
        // strike the shares are 25, 20, 20 and 30, so the last becomes 35 and the sum is 100
        // again.
        entries.back().value += left;
    } else if (const auto rich = std::ranges::find_if(entries, [&](const Entry& e) { return e.value >= 5 - left; });
               rich != entries.end()) {
        // Raising small shares to 5 can give out too much. With left at -5 the first entry of at
        // least 10 pays it back, and so keeps at least 5.
        rich->value += left;
    }
    Value::List values;
    for (const Entry& entry : entries) values.emplace_back(entry.value);
    Log::debug(typeid(GameScreen), "redistributing payouts to", Value::list(std::move(values)));
}

void GameScreen::init() {
    PickGameScreen::init();
    makeShootingRange(scene(), {0, 0, SIZE.x, SIZE.y});
    // The order in which things join the scene is the order in which they are drawn, so each cover
    // hides the feet of those added before it. The places must also be added in rising order,
    // since fireCrossbow() uses an item's number as an index into PLACES.
    for (std::size_t place = 0; place < 4; ++place) addSkeleton(place);
    addCover("GameWall");
    for (std::size_t place = 4; place < 7; ++place) addSkeleton(place);
    addCover("GameMeadow");
    addSkeleton(7);
    addCover("GameTomb", {191, 292}, 0.86);
    for (std::size_t place = 8; place < std::size(PLACES); ++place) addSkeleton(place);
    addCover("GameTomb", {503, 382}, 0.95);
    addCover("GameWell", {319, 406}, 0.95);
    addCover("GameMound", {228, 442});
    addCover("GameMound", {610, 422}, 0.96);
    addAnimation("Air");
    _crossbow->setPosition(CROSSBOW.x, CROSSBOW.y);
    scene().addChild(_crossbow);
    loadedH();
    // Added after the covers and the crossbow, so that amounts and flying bolts are drawn over
    // them.
    scene().addChild(_overlays);

    XMLLocalString& texts = *Core::localString;
    addLabel(texts.load("Tap the skeletons!"), hewn(32), {SIZE.x / 2, -20}, 620);
    addLabel(texts.load("Total win:"), hewn(26, PALE_BLUE), {654, 478}, 240);
    addTotal(hewn(32, GOLD), {654, 510}, 300);
    for (int bolt = 0; bolt < BOLTS; ++bolt) {
        const auto spare = _ammo.emplace_back(_resources->createQuad("GameAmmo"));
        spare->setPosition(-90 + bolt * 33, 504);
        scene().addChild(spare);
    }
    refreshAmmo();
}

void GameScreen::addSkeleton(std::size_t place) {
    const auto& [at, scaleX, scaleY] = PLACES[place];
    const auto skeleton = _skeletons.emplace_back(create<GameItem>(*this));
    addItem(skeleton, at, scaleX, scaleY);
    skeleton->getOverlay()->setPosition(at.x, at.y);
    // Takes the size of the skeleton but not its mirroring, which would turn the words around.
    skeleton->getOverlay()->setScale(std::abs(scaleX), scaleY);
    _overlays->addChild(skeleton->getOverlay());
}

void GameScreen::addCover(const char* picture, Point at, double scale) {
    const auto cover = _resources->createQuad(picture);
    cover->setPosition(at.x, at.y);
    cover->setScale(scale, scale);
    scene().addChild(cover);
}

std::string GameScreen::getTotalWinText() const {
    return pick::amountText(getProgress());
}

void GameScreen::start() {
    _tickTimeout.add(MOVE_INTERVAL, this, &GameScreen::showOrHideSkeletons);
    showOrHideSkeletons();
    _sounds["GameArrowLoad"].play();
    PickGameScreen::start();
}

// Each run asks for the next, and the start for one more: two of them follow each other every time.
void GameScreen::showOrHideSkeletons() {
    std::vector<std::shared_ptr<GameItem>> hidden;
    std::vector<std::shared_ptr<GameItem>> up;
    int active = 0;
    int shown = 0;
    for (const auto& skeleton : _skeletons) {
        active += skeleton->isActive();
        // A skeleton counts as shown when its rising movie has ended, so one that is still on its
        // way up is not included.
        shown += skeleton->isActive() && skeleton->isShown();
        if (skeleton->canShow()) hidden.push_back(skeleton);
        if (skeleton->canHide()) up.push_back(skeleton);
    }
    // Returning before the next timeout is added is what ends the chain.
    if (board().isDecided() || active == 0) return;
    _tickTimeout.add(MOVE_INTERVAL, this, &GameScreen::showOrHideSkeletons);

    // The count was taken before anybody hides in this run. With four up nobody rises now, even if
    // one of them ducks in the next line.
    const bool shows = shown < MOST_SHOWN && base::random() < MOVE_CHANCE;
    if (!up.empty() && base::random() < MOVE_CHANCE) base::randomOf(up)->hide();
    if (shows && !hidden.empty()) base::randomOf(hidden)->show();
}

void GameScreen::openItem(std::size_t item, const Entry& entry) {
    fireCrossbow(item);
    PickGameScreen::openItem(item, entry);
}

void GameScreen::fireCrossbow(std::size_t place) {
    constexpr Point AIM_FROM{390, 450};
    constexpr double BOLT_AHEAD = 60;
    constexpr double FLIGHT_TIME = 0.2;
    constexpr double NEAR_SIZE = 1.5;
    const auto& [at, scaleX, scaleY] = PLACES[place];
    // Aims at the middle of the skeleton, 40 across and 50 down from its point. The scale carries
    // the sign, so a mirrored one is met on its left side.
    const Point way{at.x + 40 * scaleX - AIM_FROM.x, at.y + 50 - AIM_FROM.y};
    const double angle = std::atan2(way.y, way.x) + std::numbers::pi / 2;  // from straight up
    // The crossbow turns in steps of half a radian, while the bolt keeps the exact angle. For
    // place 6 the way is 233, -291, which gives about 0.68 and snaps to 0.5.
    const double snapped = AIM_STEP * std::floor(angle / AIM_STEP + 0.5);

    const auto bolt = _resources->createQuad("GameBolt");
    // The bolt starts 60 ahead of the pivot in the direction the crossbow is drawn. Pointing
    // straight up, that is 390, 480.
    const Point from{CROSSBOW.x + BOLT_AHEAD * std::sin(snapped), CROSSBOW.y - BOLT_AHEAD * std::cos(snapped)};
    bolt->setPosition(from.x, from.y);
    bolt->setAngle(angle);
    bolt->setScale(NEAR_SIZE, NEAR_SIZE);
    _overlays->addChild(bolt);
    _timeline.move(bolt, {from.x + way.x, from.y + way.y}, FLIGHT_TIME, TweenFcn::outSine).call(this, [bolt] {
        bolt->removeSelf();
    });
    // Shrinks the bolt to the scale of its target, which suggests distance: from 1.5 to 0.9 for
    // the small ones at the back, and not at all for those at 1.5.
    _timeline.scale(bolt, scaleY, FLIGHT_TIME, TweenFcn::outSine);

    _sounds["GameArrowShoot"].play();
    _crossbow->setAngle(snapped);
    showCrossbow("GameCrossbowFire", 15, &GameScreen::reloadCrossbow);
}

void GameScreen::reloadCrossbow() {
    // The spares are counted again when the firing movie ends, so a lost bolt leaves the row as
    // the crossbow is reloaded.
    refreshAmmo();
    _sounds["GameArrowLoad"].play();
    showCrossbow("GameCrossbowReload", 7.5, &GameScreen::loadedH);
}

void GameScreen::showCrossbow(const char* frames, double fps, void (GameScreen::*done)()) {
    _crossbow->removeChildren();
    _crossbowMovie = _resources->createMovie(frames, fps);
    _crossbowMovie->setFrameCallback(_crossbowMovie->getFrameCount() - 1, this, done);
    _crossbow->addChild(_crossbowMovie);
}

void GameScreen::loadedH() {
    _crossbow->removeChildren();
    // Leaves tick() nothing to advance while the still picture is shown.
    _crossbowMovie = nullptr;
    _crossbow->addChild(_resources->createQuad("GameCrossbowLoaded"));
}

// One of those that are left lies on the crossbow.
void GameScreen::refreshAmmo() {
    // With no strikes two spares are visible, after one strike one, and after two none. A hit adds
    // no strike, so the row stays as it was.
    for (int bolt = 0; bolt < BOLTS; ++bolt) _ammo[bolt]->setVisible(bolt < BOLTS - board().getStrikes() - 1);
}

void GameScreen::endingStarted() {
    // Waits 1.5 seconds, the same delay as the verdict has in the rules.
    _timeline.wait(_rules.revealDelay).call(this, [this] { _sounds[didWin() ? "GameWin" : "GameLose"].play(); });
}

void GameScreen::allRevealed() {
    if (didWin()) return;
    for (const auto& skeleton : _skeletons) {
        // laugh() puts its movie into the display even if the skeleton is down, so the hidden ones
        // appear as well. Those that were hit stay away.
        if (!skeleton->wasHit()) skeleton->laugh();
    }
    _sounds["GameSkeletonsLaugh"].play();
}

void GameScreen::tick(double dt) {
    // The local copy keeps the movie alive during its own tick, when a callback may replace or
    // clear _crossbowMovie.
    if (const auto movie = _crossbowMovie) movie->tick(dt);  // it may change into another
    PickGameScreen::tick(dt);
}

}  // namespace bonus::vodivivavoziz::ui::screens::game
