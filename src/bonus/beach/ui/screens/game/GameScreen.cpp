/*
 * Lets the player dig as many heaps as the result allows. setResultObject() sets the number of
 * picks and readScript() turns prize ids into kinds of treasure; init() builds the scene, and
 * openItem() sends the detector over a heap before the base class opens it. SPOTS and the items
 * share one order, so an index means the same spot in both. init() has to come before tick() and
 * openItem(), which use the detector it makes.
 */
#include "bonus/beach/ui/screens/game/GameScreen.h"

#include "bonus/beach/ui/screens/Lettering.h"
#include "bonus/beach/ui/screens/game/GameItem.h"
#include "bonus/pick/Amount.h"

namespace bonus::beach::ui::screens::game {

namespace {

// From the middle of the screen, in three uneven rows.
constexpr Point SPOTS[] = {{-240, -84}, {-84, -98}, {82, -86},   {244, -96}, {-318, 12}, {-154, 2},
                           {0, 16},     {156, 4},   {-222, 110}, {-64, 104}, {92, 114},  {252, 106}};
constexpr int TREASURES = 5;

constexpr Point HEADING{0, -196};
constexpr Point TOTAL{-134, 198};
constexpr Point PICKS{186, 198};
constexpr double SIGN_WIDTH = 204;  // for the letters on the two lower ones

}  // namespace

// The number of picks is not known yet; setResultObject() fills in stop.count.
GameScreen::GameScreen(const start::StartScreen& start)
    : PickGameScreen({.items = std::size(SPOTS),
                      .stop = {.kind = pick::PickBoard::StopRule::PICKS},
                      .progress = Rules::Progress::AT_TAP,
                      .ending = Rules::Ending::AT_TAP,
                      .revealDelay = 0,
                      .revealStep = std::nullopt,
                      .finishDelay = 3,
                      .loop = {{.name = "GameLoop", .volume = 0.5, .playCount = SoundTable::LOOP, .isMusic = true}}}),
      _start(start) {}

void GameScreen::loadResources(BonusResources& resources) {
    PickGameScreen::loadResources(resources);
    _sounds.load(resources, {{.name = "GameDig", .volume = 0.5}, {"GameReveal"}});
}

void GameScreen::setResultObject(const Value& resultObject) {
    // Kept within 0 to 12, as there are no more heaps to dig, and set before the base class takes
    // in the result.
    _rules.stop.count = static_cast<int>(std::clamp<std::int64_t>(resultObject["choice"].whole(), 0, std::size(SPOTS)));
    PickGameScreen::setResultObject(resultObject);
}

// The ids fall into equal bands, one for each kind of treasure.
pick::PickScript::Entries GameScreen::readScript(const Value& resultObject) const {
    auto entries = PickGameScreen::readScript(resultObject);
    const auto prizes = std::ssize(resultObject["payTable"].members());
    for (Entry& entry : entries) {
        // With 10 prizes, id 7 gives 5 * 7 / 10 = 3, the picture GamePrize3. It multiplies first,
        // as whole numbers would lose the fraction. An empty pay table counts as one prize, which
        // avoids a division by zero, and the clamp keeps ids past the table at the last picture,
        // 4.
        entry.id = std::clamp<std::int64_t>(TREASURES * entry.id / std::max<std::int64_t>(prizes, 1), 0, TREASURES - 1);
    }
    return entries;
}

void GameScreen::init() {
    PickGameScreen::init();
    for (const auto& [picture, place] :
         {std::pair("GameHeading", HEADING), {"GameMeter", TOTAL}, {"GameMeter", PICKS}}) {
        const auto sign = resources().createQuad(picture);
        sign->setPosition(place.x, place.y);
        scene().addChild(sign);
    }
    // The count of items so far, 0 to 11, becomes the number that picks the shape of the heap.
    for (const Point& place : SPOTS) addItem(create<GameItem>(*this, items().size()), place);
    // No treasure hides what one behind it is worth.
    for (auto spot = items().rbegin(); spot != items().rend(); ++spot) scene().raiseChild((*spot)->getDisplay());
    addFigure("Crab", {-324, 214}, 0.5)->setId("Crab");
    addLabel(Core::localString->load("Search the sand to find hidden treasures:"), beachy(26), HEADING, 464);
    addTotal(beachy(30, SUN), TOTAL, SIGN_WIDTH);
    addLives(beachy(30), PICKS, SIGN_WIDTH);
    // Takes the picked number as it stands now, so the choice has to be made before init(). Added
    // last, the detector passes over heaps and signs.
    _detector = create<Detector>(resources(), _start.getPicked());
    scene().addChild(_detector->getDisplay());
}

void GameScreen::tick(double dt) {
    _detector->tick(dt);
    PickGameScreen::tick(dt);
}

void GameScreen::openItem(std::size_t item, const Entry& entry) {
    _detector->sweep(SPOTS[item]);
    PickGameScreen::openItem(item, entry);
}

std::string GameScreen::getTotalWinText() const {
    return Core::localString->load("Total win:") + " " + std::to_string(getProgress());
}

std::string GameScreen::getLifeText() const {
    // With 6 picks granted and 2 taken it says 4.
    return Core::localString->load("Picks left:") + " " + std::to_string(_rules.stop.count - board().getPicks());
}

}  // namespace bonus::beach::ui::screens::game
