/*
 * Runs the pick game in which presents give coins, multipliers or a turn at a wheel.
 * setResultObject turns the server's result into a list of gifts, and their places in it serve as
 * script ids, by which the presents and this screen look them up. openItem opens a present and
 * sets how the game may end. A gift with a wheel takes a detour through showWheelH and cakeWinH,
 * during which the heap is hidden and clicks are blocked.
 */
#include "bonus/bridalbliss/ui/screens/game/GameScreen.h"

#include "bonus/bridalbliss/ui/screens/Lettering.h"
#include "bonus/bridalbliss/ui/screens/game/GameItem.h"
#include "machine/MachineBase.h"
#include "machine/MachineTextureGroup.h"
#include "main/data/PlayableMachineThemeData.h"
#include "zel/styling/StylingHelpers.h"

namespace bonus::bridalbliss::ui::screens::game {

namespace {

constexpr int PRESENTS = 28;
constexpr double HEADING = -214;
constexpr Point MULTIPLIER{190, HEADING};
constexpr double PAUSE = 2.5;  // seconds

constexpr const char* SOUNDS[] = {"BB_TotalWin",    "BB_GiftPick", "BB_GiftCake", "BB_GiftMultiplier",
                                  "BB_GiftCollect", "BB_CakePick", "BB_CakeSlice"};
constexpr int CAKE_SPINS = 8;

}  // namespace

GameScreen::GameScreen()
    : PickGameScreen({.items = PRESENTS,
                      .stop = {.kind = pick::PickBoard::StopRule::PICKS},
                      .progress = Rules::Progress::AT_REVEAL,
                      .ending = Rules::Ending::LAST_PICK,
                      .revealDelay = PAUSE,
                      .revealStep = 0,
                      .finishDelay = PAUSE,
                      .loop = {{.name = "BB_Atmosphere", .playCount = SoundTable::LOOP, .isMusic = true}},
                      .countUp = 1}) {}

void GameScreen::loadResources(BonusResources& resources) {
    PickGameScreen::loadResources(resources);
    for (const char* sound : SOUNDS) _sounds.load(resources, {{sound}});
    for (int tick = 1; tick <= CAKE_SPINS; ++tick) {
        _sounds.load(resources, {{"BB_CakeSpin" + std::to_string(tick)}});
    }
}

void GameScreen::setResultObject(const Value& resultObject) {
    // Limited to the presents that exist: a count of 40 becomes 28, a negative one 0.
    _rules.stop.count = static_cast<int>(std::clamp<std::int64_t>(resultObject["picks"].whole(), 0, PRESENTS));
    // The gifts are read before the base class gets the result, because readScript builds the
    // script from them and not from its argument.
    for (const Value& record : resultObject["picksMade"].items()) _gifts.push_back(Gift::read(record));
    _cakeSectors = Gift::readWheel(resultObject["minigameOpts"]);
    _secondChanceSectors = Gift::readWheel(resultObject["secondChanceOpts"]);
    PickGameScreen::setResultObject(resultObject);
}

pick::PickScript::Entries GameScreen::readScript(const Value&) const {
    pick::PickScript::Entries entries;
    for (std::size_t gift = 0; gift < _gifts.size(); ++gift) {
        // The id is the gift's index, so a third gift that wins 40 becomes {2, 40}.
        entries.push_back({static_cast<std::int64_t>(gift), _gifts[gift].win});
    }
    return entries;
}

void GameScreen::init() {
    PickGameScreen::init();
    const auto heading = _resources->createQuad("GameHeading");
    heading->setPosition(0, HEADING);
    scene().addChild(heading);
    addTotal(vowed(28, GOLD), {-160, HEADING}, 300);
    // The display for lives shows the multiplier here, by way of getLifeText.
    addLives(vowed(28, MINT), MULTIPLIER, 240);
    _bride = addFigure("Bride", {398, 62}, 0.6);  // between the heap and the edge of a tablet
    addPresents();
    showStartDialog();
}

// Where they lie is up to the machine's style sheet.
void GameScreen::addPresents() {
    _heap->setFixedSize(0, 0);
    addOver(_heap);
    for (std::size_t number = 0; number < PRESENTS; ++number) {
        // The name, from present_0 to present_27, is what a style sheet can place the box by; the
        // present goes inside it.
        const auto place = create<UIBox>(nullptr, "present_" + std::to_string(number));
        place->setFixedSize(0, 0);
        _heap->addChild(place);
        const auto present = create<GameItem>(*this, _gifts);
        present->signalAddMultiplier.add(this, &GameScreen::addMultiplier);
        // The number is captured by value, so that cakeWinH can find this present again once the
        // wheel is done.
        present->signalShowWheel.add(this, [this, number](const Gift& gift) { showWheelH(number, gift); });
        addItem(present, {}, 1, 1, *place->getContainer());
    }
    const auto machine = MachineBase::open();
    // Styled last, once all the named boxes are in the heap.
    Core::styling->style(*_heap, sharedFrom(&machine->getMachineTextureGroup()),
                         machine->getPlayableThemeData().getIdName());
}

void GameScreen::showStartDialog() {
    XMLLocalString& texts = *Core::localString;
    addInvitation({
        {.picture = "StartShade", .stretched = {2400, 1600}},
        {.picture = "CardBg", .at = {0, 26}},
        {.at = {-194, 164}, .animation = "Bride", .act = pick::Figure::IDLE, .scale = 0.96},
        {.text = base::text::toUpper(texts.load("Bonus Game")),
         .style = vowed(46, GOLD),
         .at = {102, -80},
         .width = 370},
        {.text = texts.load("Open the presents!"), .style = vowed(32), .at = {102, 6}, .width = 340, .wraps = true},
        {"CardButton", base::text::toUpper(texts.load("Play")), vowed(32), {102, 122}, 150},
    });
}

std::string GameScreen::getLifeText() const {
    return Core::localString->loadNumber("MULTIPLIER x{number}", _multiplier);
}

void GameScreen::openItem(std::size_t item, const Entry& entry) {
    // Whichever present was opened before may still have a factor in flight, so all are told to
    // finish before the next one opens.
    for (const auto& present : items()) std::static_pointer_cast<GameItem>(present)->addMultiplierImmediate();
    _sounds["BB_GiftMultiplier"].stop();
    UIObject& place = *_heap->getChildAtIndex(static_cast<int>(item));
    _heap->bringToTop(place);
    // The flight runs in the present's own coordinates, so the offset and scale of its place are
    // undone. With a place at (100, 50) scaled by 0.5, the box at (190, -214) becomes (180, -528).
    std::static_pointer_cast<GameItem>(items()[item])
        ->setMultiplierBox(
            {(MULTIPLIER.x - place.getX()) / place.scaleX(), (MULTIPLIER.y - place.getY()) / place.scaleY()});
    PickGameScreen::openItem(item, entry);
    const bool bringsWheel = _gifts[static_cast<std::size_t>(entry.id)].wheel != Gift::Wheel::NONE;
    // The rule is set anew for each pick: a wheel has yet to settle its gift, so AT_TAP is left to
    // gifts without one.
    _rules.ending = bringsWheel ? Rules::Ending::LAST_PICK : Rules::Ending::AT_TAP;
    // Holds until cakeWinH lifts it or starts the ending, so that no other present is opened while
    // the wheel decides.
    if (bringsWheel) blockClicks(true);
}

void GameScreen::itemShown(const Entry& entry) {
    if (entry.value != 0) _sounds["BB_TotalWin"].play();
    if (_gifts[static_cast<std::size_t>(entry.id)].multiplierIncrement > 0) _bride->act(pick::Figure::CHEER);
}

void GameScreen::showWheelH(std::size_t item, const Gift& gift) {
    const bool isCake = gift.wheel == Gift::Wheel::CAKE;
    _heap->setVisible(false);
    // A gift whose wheel is not the cake gets the second-chance sectors.
    _wheel = create<CakeWheel>(*this, isCake ? _cakeSectors : _secondChanceSectors, gift);
    _wheel->setPosition(0, 40);
    _wheel->signalCakeWin.addOnce(this, [this, item] { cakeWinH(item); });
    scene().addChild(_wheel);
    _timeline.popUp(_wheel);
}

void GameScreen::cakeWinH(std::size_t item) {
    // The wheel is released first, so that tick stops driving it, and the heap is visible again
    // before the outcome pops up in it.
    _timeline.scale(_wheel, 0, 0.3).call(this, [this, item] {
        _wheel->removeSelf();
        _wheel.reset();
        _heap->setVisible(true);
        std::static_pointer_cast<GameItem>(items()[item])->showOutcome();
        // Clicks come back if the board is still undecided; otherwise the game goes straight to
        // its ending, which the rule set in openItem has left to this place.
        board().isDecided() ? startEnding() : blockClicks(false);
    });
}

void GameScreen::addMultiplier(int increment) {
    // Increments add up and do not multiply: from the initial 1, gifts of 2 and 3 make x6.
    _multiplier += increment;
    showLives();
}

void GameScreen::tick(double dt) {
    // The local copy keeps the wheel alive through its tick even if _wheel is reset meanwhile.
    if (const auto wheel = _wheel) wheel->tick(dt);
    PickGameScreen::tick(dt);
}

}  // namespace bonus::bridalbliss::ui::screens::game
