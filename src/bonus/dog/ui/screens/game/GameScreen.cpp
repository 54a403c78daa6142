/*
 * Runs a match-three digging game: twelve mounds are opened one by one until three of them hold
 * the same kind. init() builds the scene and keeps the mounds in the order of MOUNDS, because
 * openItem() finds them by index. The tap that completes a trio goes through matched(), which
 * starts a timer that ends in highlightTimerH(). The matched kind is kept in _matched, and
 * didWin() compares it with _topKind, which comes from the result object. The reveal of the other
 * mounds also sets the dog in motion, through a flag that tick() reads.
 */
#include "bonus/dog/ui/screens/game/GameScreen.h"

#include "bonus/dog/ui/screens/Lettering.h"
#include "machine/MachineBase.h"
#include "machine/MachineTextureGroup.h"

namespace bonus::dog::ui::screens::game {

namespace {

struct Mound {
    Point at;      // from the middle of the screen
    // Added to the x of the mound: the first one, at -323 with RIGHT, cheers at -237.
    double cheer;  // beside it, where nothing lies
};

constexpr double LEFT = -86;
constexpr double RIGHT = 86;
constexpr Mound MOUNDS[] = {{{-323, 158}, RIGHT}, {{-290, 80}, RIGHT}, {{-255, 230}, LEFT}, {{-147, 148}, LEFT},
                            {{-62, 248}, LEFT},   {{-46, 66}, LEFT},   {{-19, 180}, RIGHT}, {{96, 119}, RIGHT},
                            {{162, 203}, LEFT},   {{251, 62}, LEFT},   {{292, 146}, LEFT},  {{315, 248}, RIGHT}};
// Five kinds allow at most ten picks with no more than two of each, so the eleventh must complete
// a trio. Twelve mounds are therefore enough.
constexpr int KINDS = 5;
constexpr int ALIKE = 3;

// The sill of the kennel, which leans.
constexpr Point SILL{96, 20};
constexpr double TILT = -9.9;  // degrees
constexpr double DOG_SIZE = 0.78;

constexpr double HIGHLIGHT_DELAY = 2.2;  // seconds, until the third of a kind has told its worth

}  // namespace

// The reveal waits 2.2 + 0.5 = 2.7 seconds, so the highlight of the trio comes half a second
// before the first of the other mounds opens.
GameScreen::GameScreen()
    : PickGameScreen({.items = std::size(MOUNDS),
                      .stop = {.kind = pick::PickBoard::StopRule::ALIKE, .count = ALIKE},
                      .progress = Rules::Progress::NEVER,
                      .ending = Rules::Ending::AT_TAP,
                      .revealDelay = HIGHLIGHT_DELAY + 0.5,
                      .revealStep = 0.5,
                      .finishDelay = 3,
                      .loop = {{.name = "GameLoopS", .volume = 0.5, .playCount = SoundTable::LOOP}},
                      .kinds = KINDS}) {}

void GameScreen::loadResources(BonusResources& resources) {
    PickGameScreen::loadResources(resources);
    _sounds.load(
        resources,
        {{"GamePickStartS"}, {"GameDigS"}, {"GamePickEndS"}, {.name = "GameWinS", .volume = 3}, {"GameRevealS"}});
}

void GameScreen::setResultObject(const Value& resultObject) {
    // Kinds count from 0 and the last is the best: a pay table of five members gives 4.
    _topKind = std::ssize(resultObject["payTable"].members()) - 1;
    PickGameScreen::setResultObject(resultObject);
}

void GameScreen::init() {
    PickGameScreen::init();
    addAnimation("Yard");
    addDog();
    addFigure("Mole", {-446, 108}, 1.1);
    const auto overlays = create<Container2d>();
    for (const auto& [place, cheer] : MOUNDS) {
        const auto mound = _mounds.emplace_back(create<GameItem>(*this));
        mound->signalLand.add(this, [this] { _sounds["GamePickEndS"].play(); });
        addItem(mound, place);
        // The overlay and the cheer are no children of the mound, so they need its place given
        // again.
        mound->getOverlay()->setPosition(place.x, place.y);
        mound->getCheer()->setPosition(place.x + cheer, place.y);
    }
    // From the front to the back: no loot hides what that behind it is worth.
    auto mounds = _mounds;
    // A copy is sorted, since _mounds must keep the order of the board. The greatest y comes first
    // and is drawn lowest, so the loot at 62 ends above that at 248. The cheers follow in a loop
    // of their own and lie over all loot.
    std::ranges::sort(mounds, std::greater(), [](const auto& mound) { return mound->getOverlay()->y(); });
    for (const auto& mound : mounds) overlays->addChild(mound->getOverlay());
    for (const auto& mound : mounds) overlays->addChild(mound->getCheer());
    scene().addChild(overlays);
    XMLLocalString& texts = *Core::localString;
    const std::string rule = texts.load("TAP TO REVEAL ITEMS!") + "\n" + texts.load("MATCH 3 ITEMS TO WIN!");
    _heading = addLabel(rule, comic(32), {0, -244}, 620);
}

void GameScreen::addDog() {
    const auto doorway = create<Container2d>();
    // Place, tilt and mask belong to the doorway, so the dog inside moves along the leaning sill
    // and is cut off by its frame.
    doorway->setPosition(SILL.x, SILL.y);
    doorway->setRotation(TILT);
    doorway->setMask(GpuHelper::quad2dFromTexture(MachineBase::open()->getMachineTextureGroup().getTextureId("mask")));
    _dog = _resources->createAnimation("GameDog", false);
    _dog->setScale(DOG_SIZE, DOG_SIZE);
    doorway->addChild(_dog);
    scene().addChild(doorway);
}

void GameScreen::openItem(std::size_t item, const Entry& entry) {
    GameItem& mound = *_mounds[item];
    // The mound in hand gets its entry only from the base class below, so the 1 stands for it: two
    // opened before make 1 + 2 = 3. Moving this test after that call would count it twice.
    if (1 + std::ranges::count(_mounds, entry.id, &GameItem::getKind) == ALIKE) {
        mound.markWinner();
        // Only the mound that completes the trio gets this listener, and it gets it before it
        // opens.
        mound.signalEnd.add(this, [this] { _sounds["GameWinS"].play(); });
        matched(entry.id);
    }
    _sounds["GamePickStartS"].play();
    _sounds["GameDigS"].play();
    PickGameScreen::openItem(item, entry);
}

void GameScreen::matched(std::int64_t kind) {
    _matched = kind;
    _heading->setVisible(false);
    _tickTimeout.add(HIGHLIGHT_DELAY, this, &GameScreen::highlightTimerH);
}

void GameScreen::highlightTimerH() {
    for (const auto& mound : _mounds) mound->highlightType(_matched);
}

void GameScreen::revealItem(std::size_t item, const Entry& entry) {
    _isDogAwake = true;
    PickGameScreen::revealItem(item, entry);
}

void GameScreen::tick(double dt) {
    // Without ticks the dog stays on its first frame until the reveal begins.
    if (_isDogAwake) _dog->tick(dt);
    PickGameScreen::tick(dt);
}

}  // namespace bonus::dog::ui::screens::game
