/*
 * Runs the tea table: nine dishes, a counter of picks in the middle and an invitation on top. Each
 * entry of the result carries extra picks as its id and coins as its value, and the dishes and
 * sounds are chosen by these two. openItem() lowers _picksLeft at the tap, while addPicks() raises
 * it only when a dish reports that its picks have arrived. While the dishes that were left are
 * shown, revealItem() notes whether there were coins in them.
 */
#include "bonus/teafortwo/ui/screens/game/GameScreen.h"

#include "bonus/pick/Amount.h"
#include "bonus/teafortwo/ui/screens/Lettering.h"
#include "bonus/teafortwo/ui/screens/game/GameItem.h"
#include "machine/DesignViewSafeZone.h"

namespace bonus::teafortwo::ui::screens::game {

namespace {

// Both places are kept, and addDish() takes onTablet if isNarrow() says so and onTelevision
// otherwise.
struct Place {
    GameItem::Kind kind;
    Point onTablet;
    Point onTelevision;
};

constexpr GameItem::Kind CHINA = GameItem::Kind::CHINA;
constexpr GameItem::Kind SILVER = GameItem::Kind::SILVER;

// Around the table, from the middle of the screen.
constexpr Place PLACES[] = {
    {CHINA, {-384, 30}, {-415, 50}}, {SILVER, {-275, 175}, {-295, 195}}, {SILVER, {-98, 257}, {-105, 250}},
    {CHINA, {95, 237}, {125, 240}},  {SILVER, {285, 175}, {315, 180}},   {SILVER, {385, 30}, {395, 38}},
    {CHINA, {205, -60}, {205, -40}}, {CHINA, {-5, -95}, {-5, -75}},      {SILVER, {-220, -60}, {-240, -30}},
};

constexpr int STARS = 30;
constexpr double PAUSE = 1.5;  // seconds, before what was left is shown, and after it

// Just these two shapes count as narrow, and any other gets the wide layout.
bool isNarrow() {
    const int shape = DesignViewSafeZone::getSnappedDesignRatioConstant();
    return shape == DesignViewSafeZone::ASPECT_RATIO_4_3 || shape == DesignViewSafeZone::ASPECT_RATIO_WEB;
}

}  // namespace

// With a revealStep of 0 the dishes that are left open without a gap between them, which is why
// endingStarted() plays one sound for all.
GameScreen::GameScreen()
    : PickGameScreen({.items = std::size(PLACES),
                      .stop = {.kind = pick::PickBoard::StopRule::PICKS},
                      .progress = Rules::Progress::AT_REVEAL,
                      .ending = Rules::Ending::AT_TAP,
                      .revealDelay = PAUSE,
                      .revealStep = 0,
                      .finishDelay = PAUSE,
                      .loop = {{.name = "Atmosphere", .volume = 0.5, .playCount = SoundTable::LOOP, .isMusic = true}},
                      .countUp = 1}) {}

void GameScreen::loadResources(BonusResources& resources) {
    PickGameScreen::loadResources(resources);
    for (const char* sound : {"BadPick", "GoodPick", "PlusPick2", "RevealRemaining"}) {
        _sounds.load(resources, {{.name = sound, .volume = 3}});
    }
}

void GameScreen::setResultObject(const Value& resultObject) {
    // There can't be more picks than dishes: 12 becomes 9, and a negative number 0. This is the
    // board's own limit, and addPicks() does not change it, only the counter on display.
    _rules.stop.count = static_cast<int>(std::clamp<std::int64_t>(resultObject["picks"].whole(), 0, std::size(PLACES)));
    PickGameScreen::setResultObject(resultObject);
}

pick::PickScript::Entries GameScreen::readScript(const Value& resultObject) const {
    // The entries are built from scratch here, without the base class's reading.
    pick::PickScript::Entries entries;
    for (const Value& dish : resultObject["picksMade"].items()) {
        // The id comes first and the worth second: one extra pick and no coins make {1, 0}. The
        // clamp keeps to the numbers that GameItem has words for.
        entries.push_back({std::clamp<std::int64_t>(dish["extraPicks"].whole(), 0, 2), dish["win"].whole()});
    }
    return entries;
}

void GameScreen::init() {
    PickGameScreen::init();
    // On a narrow screen both figures move in by 70, as the dishes at the sides do by 10 to 31.
    _hostess = addFigure("Teapot", {isNarrow() ? -330.0 : -400.0, -112}, 0.62);
    addFigure("Sugar", {isNarrow() ? 325.0 : 395.0, -112}, 0.62);
    addLives(iced(36), {0, 12}, 230);
    addLabel(base::text::toUpper(Core::localString->load("Total win:")), iced(24, CREAM), {0, 48}, 230);
    addTotal(iced(38, HONEY), {0, 82}, 230);
    for (std::size_t place = 0; place < std::size(PLACES); ++place) addDish(place);
    // tick() uses the stars without asking whether they exist, so init() has to run before the
    // first tick.
    _stars.emplace(*_textureGroup, Point(), true);
    _stars->getDisplay()->setScale(0.25, 0.25);
    scene().addChild(_stars->getDisplay());
    // Comes last, so that the invitation lies over the dishes and the stars.
    showStartDialog();
}

void GameScreen::addDish(std::size_t place) {
    const auto dish = create<GameItem>(*this, PLACES[place].kind);
    dish->signalAddPick.add(this, &GameScreen::addPicks);
    // Every item on this board is made here, which is what lets openItem() cast them all back to
    // GameItem.
    addItem(dish, isNarrow() ? PLACES[place].onTablet : PLACES[place].onTelevision);
}

// Until the player starts, the table can only be looked at.
void GameScreen::showStartDialog() {
    XMLLocalString& texts = *Core::localString;
    // The shade comes first and so lies under the dialog. It is stretched far past it to cover the
    // table too.
    addInvitation({
        {.picture = "StartShade", .stretched = {2400, 1600}},
        {.picture = "DialogBg"},
        {.at = {-196, 128}, .animation = "Teapot", .act = pick::Figure::CHEER, .scale = 1.25},
        {.text = base::text::toUpper(texts.load("Bonus Game")),
         .style = iced(50, ROSE),
         .at = {92, -110},
         .width = 370},
        {.text = texts.load("It's time for a tea party!"),
         .style = iced(34),
         .at = {104, -18},
         .width = 240,
         .wraps = true},
        {"ButtonBg", base::text::toUpper(texts.load("Play")), iced(34), {92, 96}, 150, false, PLAY_ID},
    });
}

void GameScreen::tick(double dt) {
    _stars->tick(dt);
    PickGameScreen::tick(dt);
}

std::string GameScreen::getTotalWinText() const {
    return pick::amountText(shownTotal());
}

std::string GameScreen::getLifeText() const {
    return Core::localString->loadNumber("Picks: {number}", _picksLeft);
}

void GameScreen::openItem(std::size_t item, const Entry& entry) {
    // Picks still on their way are counted before this one is taken. With 0 on the counter and one
    // arriving, it goes to 1 and then back to 0, where it would otherwise show -1. Any dish may
    // have some under way, so all are asked.
    for (const auto& dish : items()) std::static_pointer_cast<GameItem>(dish)->addPickImmediate();
    // Extra picks without coins still count as a good pick.
    _sounds[entry.value == 0 && entry.id == 0 ? "BadPick" : "GoodPick"].play();
    --_picksLeft;
    showLives();
    scene().addChild(items()[item]->getDisplay());  // in front of its neighbours
    PickGameScreen::openItem(item, entry);
}

// Called once the words reach the counter, or earlier if the next tap hurries them.
void GameScreen::addPicks(int picks) {
    _picksLeft += picks;
    showLives();
    _stars->start(STARS);
    _sounds["PlusPick2"].play();
    _hostess->act(pick::Figure::CHEER);
}

void GameScreen::endingStarted() {
    // Waits as long as the revealDelay given in the constructor, so that the sound falls together
    // with the opening of the dishes.
    _timeline.wait(PAUSE).call(this, [this] { _sounds["RevealRemaining"].play(); });
}

void GameScreen::revealItem(std::size_t item, const Entry& entry) {
    // One dish with coins is enough, and empty ones after it don't reset the flag.
    _hasLeftCoins |= entry.value != 0;
    PickGameScreen::revealItem(item, entry);
}

}  // namespace bonus::teafortwo::ui::screens::game
