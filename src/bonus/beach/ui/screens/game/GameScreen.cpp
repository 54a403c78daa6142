#include "bonus/beach/ui/screens/game/GameScreen.h"

#include "bonus/beach/ui/screens/Lettering.h"
#include "bonus/beach/ui/screens/game/GameItem.h"
#include "bonus/pick/Amount.h"

namespace bonus::beach::ui::screens::game {

namespace {

// From the middle of the screen, in three uneven rows.
constexpr Point SPOTS[] = {{-262, -84}, {-92, -100}, {84, -88},   {258, -98}, {-304, 16}, {-124, 4},
                           {52, 18},    {226, 2},    {-248, 112}, {-72, 106}, {104, 116}, {272, 104}};
constexpr int TREASURES = 5;

}  // namespace

GameScreen::GameScreen()
    : PickGameScreen({.items = std::size(SPOTS),
                      .stop = {.kind = pick::PickBoard::StopRule::PICKS},
                      .progress = Rules::Progress::AT_TAP,
                      .ending = Rules::Ending::AT_TAP,
                      .revealDelay = 0,
                      .revealStep = std::nullopt,
                      .finishDelay = 3,
                      .loop = {{.name = "GameLoop", .volume = 0.5, .playCount = SoundTable::LOOP, .isMusic = true}}}) {}

void GameScreen::loadResources(BonusResources& resources) {
    PickGameScreen::loadResources(resources);
    _sounds.load(resources, {{.name = "GameDig", .volume = 0.5}, {"GameReveal"}});
}

void GameScreen::setResultObject(const Value& resultObject) {
    _rules.stop.count = static_cast<int>(std::clamp<std::int64_t>(resultObject["choice"].whole(), 0, std::size(SPOTS)));
    PickGameScreen::setResultObject(resultObject);
}

// The ids fall into equal bands, one for each kind of treasure.
pick::PickScript::Entries GameScreen::readScript(const Value& resultObject) const {
    auto entries = PickGameScreen::readScript(resultObject);
    const auto prizes = std::ssize(resultObject["payTable"].members());
    for (Entry& entry : entries) {
        entry.id = std::clamp<std::int64_t>(TREASURES * entry.id / std::max<std::int64_t>(prizes, 1), 0, TREASURES - 1);
    }
    return entries;
}

void GameScreen::init() {
    PickGameScreen::init();
    addAnimation("Surf");
    for (const Point& place : SPOTS) addItem(create<GameItem>(*this), place);
    // No treasure hides what one behind it is worth.
    for (auto spot = items().rbegin(); spot != items().rend(); ++spot) scene().raiseChild((*spot)->getDisplay());
    addFigure("Crab", {-352, 216}, 0.55);
    addLabel(Core::localString->load("Search the sand to find hidden treasures:"), beachy(26), {0, -196}, 560);
    addTotal(beachy(30, SUN), {-160, 198}, 290);
    addLives(beachy(30), {230, 198}, 260);
}

std::string GameScreen::getTotalWinText() const {
    return Core::localString->load("Total win:") + " " + std::to_string(getProgress());
}

std::string GameScreen::getLifeText() const {
    return Core::localString->load("Picks left:") + " " + std::to_string(_rules.stop.count - board().getPicks());
}

}  // namespace bonus::beach::ui::screens::game
