/*
 * Sets out the vases, and shows Zeus, the strikes and the total around them. The base screen runs
 * the picking by the rules given in the constructor; the overrides here add sounds, Zeus's moods
 * and the texts. A good pick changes Zeus as soon as the vase opens, a bad one only when the vase
 * signals that he strikes. Each mood ends at a label of its animation and gives way to the resting
 * one.
 */
#include "bonus/olympus/ui/screens/game/GameScreen.h"

#include "bonus/olympus/ui/screens/Lettering.h"
#include "bonus/olympus/ui/screens/game/GameItem.h"
#include "machine/MachineBase.h"
#include "machine/component/templatevariable/TemplateVariableComponent.h"
#include "main/ui/dialogs/Anchor.h"

namespace bonus::olympus::ui::screens::game {

namespace {

struct Place {
    Point at;
    double scale;
};

// From the back row to the front. A machine may move each by its template variables.
constexpr Place VASES[] = {{{-149, -80}, 0.65}, {{0, -85}, 0.65}, {{147, -74}, 0.65},
                           {{-65, -38}, 0.8},   {{63, -38}, 0.8}, {{229, -40}, 0.8},
                           {{-243, -40}, 0.8},  {{-130, 13}, 1},  {{123, 13}, 1}};
// Serves both the stop rule and the counter's text, so that they agree.
constexpr int LIVES = 2;
constexpr const char* CONTEXT = "bonus.olympus.ui.screens.game::GameScreen";

const TemplateVariableComponent& variables() {
    return MachineBase::open()->templateVariableComponent();
}

}  // namespace

// The nine places less two lives make seven wins. The start screen's text names seven as well, so
// a change to VASES or LIVES must be carried over there.
GameScreen::GameScreen()
    : PickGameScreen({.items = std::size(VASES),
                      .stop = {.kind = pick::PickBoard::StopRule::LIVES,
                               .count = LIVES,
                               .wins = static_cast<int>(std::size(VASES)) - LIVES},
                      .progress = Rules::Progress::AT_REVEAL,
                      .ending = Rules::Ending::LAST_PICK,
                      .revealDelay = 0.2,
                      .revealStep = 0.4,
                      .finishDelay = 2,
                      .loop = {{.name = "GameLoop", .volume = 0.5, .playCount = SoundTable::LOOP, .isMusic = true}},
                      .verdict = {{.font = FontCore::cambriaBoldFont, .at = {0, -220}, .delay = 2}},
                      .plainTotal = true}) {}

void GameScreen::loadResources(BonusResources& resources) {
    PickGameScreen::loadResources(resources);
    _sounds.load(resources, {{"GoodPick"}, {"BadPick"}, {"ZeusBadPick"}, {"CyclopsDeath"}, {"CyclopsDeathEnd"}});
}

void GameScreen::init() {
    PickGameScreen::init();
    const auto overlays = create<Container2d>();
    for (const auto& [at, scale] : VASES) {
        const int number = static_cast<int>(items().size());
        // The variables count from 1: the first vase reads item_1:x, item_1:y and item_1:scale,
        // and falls back to the table for those a machine does not set.
        const std::string key = "item_" + std::to_string(number + 1) + ":";
        const double size = variables().getNumber(scale, key + "scale");
        const Point place{variables().getNumber(at.x, key + "x"), variables().getNumber(at.y, key + "y")};
        // Numbers 0 to 8 give the lovers 0, 1, 2, then 1, 2, 0, then 2, 0, 1.
        const auto vase = create<GameItem>(*this, (number + number / 3) % GameItem::LOVERS);  // no two alike in a row
        vase->signalStruck.add(this, [this] { showZeus("GameZeusBad", "BADPICK_END"); });
        addItem(vase, place, size, size);
        // The overlay is no child of its vase, so it needs the same place and scale to keep the
        // amount over it.
        vase->getOverlay()->setPosition(place.x, place.y);
        vase->getOverlay()->setScale(size, size);
        overlays->addChild(vase->getOverlay());
    }
    // Added after the vases, so that a vase in front cannot cover the amount of one behind.
    scene().addChild(overlays);
    // Place and scale belong to the layer, and so outlast each change of the animation in it.
    _zeusLayer->setPosition(-376, 198);
    _zeusLayer->setScale(0.8, 0.8);
    scene().addChild(_zeusLayer);
    showZeus("GameZeus");
    _heading = addText(Core::localString->load("Tap on the vases to find Zeus's lovers"), {0, -240}, 560);
    _strikes = addText(getLifeText(), {-190, 240}, 300, LIVES_ID);
    _total = addText(getTotalWinText(), {220, 240}, 320, TOTAL_ID);
    setUI(getUI());
}

std::shared_ptr<UIText> GameScreen::addText(const std::string& words, Point at, double width, const char* id) {
    const auto made = text(words, classic(24), width);
    made->setDynamic();
    const auto place = client::ui::dialogs::anchor({made}, at);
    place->id = id;
    addOver(place);
    return made;
}

void GameScreen::showTotal() {
    PickGameScreen::showTotal();
    _total->setText(getTotalWinText());
}

void GameScreen::showLives() {
    _strikes->setText(getLifeText());
}

// With an end label the animation plays up to it and then calls back here for the resting one,
// which has no end and stays until the next change.
void GameScreen::showZeus(const char* animation, const char* end) {
    _zeusLayer->removeChildren();
    _zeus = _resources->createAnimation(animation);
    if (end) _zeus->setLabelCallback(end, this, [this] { showZeus("GameZeus"); });
    _zeusLayer->addChild(_zeus);
}

void GameScreen::openItem(std::size_t item, const Entry& entry) {
    PickGameScreen::openItem(item, entry);
    // For a cyclops nothing is done yet: Zeus turns on him at signalStruck, later in the vase's
    // movie.
    if (entry.value == 0) return;
    _sounds["GoodPick"].play();
    showZeus("GameZeusGood", "GOODPICK_END");
}

void GameScreen::endingStarted() {
    _heading->getDisplay()->setVisible(false);  // the verdict takes its place
}

std::string GameScreen::getLifeText() const {
    constexpr const char* COUNTER = "{current_lives_number} OUT OF {total_lives_number} STRIKES";
    XMLLocalString& texts = *Core::localString;
    // The text is held in texts between the two calls, so no other text may be loaded in between.
    // After one strike the English reads "1 out of 2 strikes".
    texts.loadNumber(variables().getString(COUNTER, {}, CONTEXT), board().getStrikes(), false,
                     "{current_lives_number}");
    return base::text::toLower(texts.replaceNumber(LIVES, false, "{total_lives_number}"));
}

void GameScreen::tick(double dt) {
    // The copy keeps the old animation alive until its tick returns, as a label reached in it may
    // call showZeus and replace _zeus.
    if (const auto zeus = _zeus) zeus->tick(dt);  // he may change into another
    PickGameScreen::tick(dt);
}

}  // namespace bonus::olympus::ui::screens::game
