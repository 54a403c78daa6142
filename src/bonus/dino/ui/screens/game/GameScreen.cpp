/*
 * Sets up the game of fifteen eggs and marks the moment when three of a kind are open. The rules
 * given to the base class stop the game at that point, while openItem() finds the same moment by
 * counting the kinds of the eggs, to choose the sound and start the glow.
 */
#include "bonus/dino/ui/screens/game/GameScreen.h"

#include "bonus/dino/ui/screens/Lettering.h"

namespace bonus::dino::ui::screens::game {

namespace {

// From the middle of the screen.
constexpr Point EGGS[] = {{-306, -66}, {-215, -146}, {-55, -143}, {310, -102}, {89, -83},
                          {188, -129}, {-277, 136},  {-193, 48},  {-128, -41}, {-82, 113},
                          {11, 13},    {53, 142},    {199, 19},   {313, 54},   {212, 148}};
constexpr int KINDS = 5;
// Ten eggs can hold two of each of the five kinds, so the eleventh decides at the latest.
constexpr int ALIKE = 3;
constexpr double HIGHLIGHT_DELAY = 0.5;  // seconds

}  // namespace

// The reveal is set to 2 * 0.5 = 1 second, after the glow at 0.5. Revealed eggs take on a kind
// too, so in the other order those that nobody picked could shine as well.
GameScreen::GameScreen()
    : PickGameScreen({.items = std::size(EGGS),
                      .stop = {.kind = pick::PickBoard::StopRule::ALIKE, .count = ALIKE},
                      .progress = Rules::Progress::NEVER,
                      .ending = Rules::Ending::AT_TAP,
                      .revealDelay = 2 * HIGHLIGHT_DELAY,
                      .revealStep = 0.5,
                      .finishDelay = 3,
                      .kinds = KINDS}) {}

void GameScreen::loadResources(BonusResources& resources) {
    PickGameScreen::loadResources(resources);
    _sounds.load(resources, {{"GameOpen"}, {"GameWin"}});
}

void GameScreen::init() {
    PickGameScreen::init();
    addAnimation("Crater");
    scene().addChild(_resources->createQuad("GameBg"));
    addFigure("Rex", {62, -126}, 0.56);
    // _eggs is filled in the order of the items, so that openItem() can use an item's number as
    // its index.
    for (const Point& place : EGGS) addItem(_eggs.emplace_back(create<GameItem>(*this)), place);
    addLabel(Core::localString->load("PICK 3 DINOSAURS OF THE SAME COLOR TO WIN!"), {FontCore::toonishFont, 27, 0},
             {0, 215}, 560);
}

void GameScreen::openItem(std::size_t item, const Entry& entry) {
    // Has to come first: the count below needs the kind of the egg just opened, or a third would
    // be taken for a second.
    PickGameScreen::openItem(item, entry);
    const bool isThird = std::ranges::count(_eggs, entry.id, &GameItem::getKind) == ALIKE;
    _sounds[isThird ? "GameWin" : "GameOpen"].play();
    if (!isThird) return;
    _eggs[item]->showWin();
    // The kind is copied, as the entry is only a reference and the timer fires later.
    _tickTimeout.add(HIGHLIGHT_DELAY, this, [this, kind = entry.id] { highlightTimerH(kind); });
}

void GameScreen::highlightTimerH(std::int64_t kind) {
    for (const auto& egg : _eggs) egg->highlightType(kind);
}

}  // namespace bonus::dino::ui::screens::game
