/*
 * Plays the gamble as a chain of timed steps. A pick leaves through gambleTrigger, and its result
 * enters through onGambleResult(), which turns the card. cardTurnedH() then shows the loss, or
 * counts up the win and goes on to countedH() and filedH(), which open the table for another pick
 * or collect when none remains. _animating guards the chain: while it is set, picks and collecting
 * are turned away. The tweens and timeouts behind the steps advance in tick().
 */
#include "main/doubleyourwin/views/DoubleYourWinDialog.h"

#include "machine/fountain/MachineFountainOverlay.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/FontCore.h"
#include "main/ui/Palette.h"
#include "main/ui/UIHelper.h"
#include "main/ui/dialogs/Anchor.h"
#include "main/ui/dialogs/spinwin/anounce/GoldLettering.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"
#include "vq/sfx/Sounds.h"
#include "zel/debug/DebugRegister.h"
#include "zel/debug/Debugger.h"
#include "zel/styling/StylingHelpers.h"

namespace client::doubleyourwin::views {

using models::CardPickTypes;
using models::CardPickVO;
using ui::dialogs::anchor;
using zel::layout::core::with;
namespace sfx = vq::sfx;

namespace {

constexpr int COINS_TO_SHOW = 10;
constexpr double BACKGROUNDHEIGHT = 57;  // of the band that tells of a loss
constexpr double UNPICKED_ALPHA = 0.4;
constexpr double TABLE_WIDTH = 740;
constexpr std::uint32_t GOLD = 0xFFD24A;

// Seconds
constexpr double SETTLE_TIME = 0.5;
constexpr double IDLE_PULSE_TIME = 10;
constexpr double COUNT_TIME = 0.9;
constexpr double BORDER_FADE_TIME = 0.25;
constexpr double AUTO_COLLECT_DELAY = 1;
constexpr double OUT_OF_LUCK_TIME = 2;

TextStyle tableStyle(double size, std::uint32_t color) {
    return {FontCore::trebuchetMSBoldFont, size, color, ui::dialogs::spinwin::anounce::GoldLettering::outline(size)};
}

template <class Box = UIBox>
std::shared_ptr<Box> named(const char* id, std::initializer_list<std::shared_ptr<UIObject>> children) {
    const auto box = with(create<Box>(), children);
    box->id = id;
    return box;
}

// 2 or 1 picks left give Excite4S, 3 give Excite3S, and more give Excite2S, as does 0, when the
// gamble is about to be collected.
sfx::SoundAsset excitement(int picksRemaining) {
    if (picksRemaining == 1 || picksRemaining == 2) return sfx::Excite4S;
    return picksRemaining == 3 ? sfx::Excite3S : sfx::Excite2S;
}

// initialise() hides both layers and destroy() shows them again, so the two calls belong together.
void showFlyingCoins(bool shown) {
    if (Gui::iconSwarm) Gui::iconSwarm->setVisible(shown);
    if (Gui::fountainOverlay) Gui::fountainOverlay->setVisible(shown);
}

}  // namespace

DoubleYourWinDialog::DoubleYourWinDialog(const models::DoubleYourWinDialogVM& viewModel)
    : _winnings(viewModel.winnings), _cards(viewModel.previousCardIds) {
    _pausesMachine = true;
}

void DoubleYourWinDialog::initialise() {
    showFlyingCoins(false);
    _background = themeHelper().picture("doubleyourwin.bg");
    _background->getDisplay()->setTouch(true);
    const auto content = createContent();
    // Kept apart from the background and the loss layer, because processBounds() scales the table
    // alone while those two fill the screen.
    _table = anchor({themeHelper().picture("doubleyourwin.dividers"), content});
    _root = anchor({_background, _table, createOutOfLuck()});
    // The content has to be complete by now, since the styles look for ids inside it.
    Core::styling->styleUntilClose(*this, *content, sharedFrom(Gui::guiTextureGroup), "doubleyourwin");
    initialiseDisplay(_root->getDisplay());

    _motions.add(GameTween::fromTo(0, 1, 0.2), [this](double alpha) { _root->alpha(alpha); });
    // Set without setBusy(), so the collect button stays active, yet collect() turns a tap away
    // until SETTLE_TIME has passed.
    _animating = true;  // the second half of a double tap on DOUBLE! is no pick
    _timeouts.add(SETTLE_TIME, this, [this] { setBusy(false); });
    playLoop(sfx::Excite1S);
    Core::sfxEngine->playQuickSfx(sfx::EnterDoubleUpS);
}

// The atlas's styles find these by their ids, and place them.
std::shared_ptr<UIObject> DoubleYourWinDialog::createContent() {
    return named("mainContent", {named("titleBox", {label("titleTxt", local("DOUBLE YOUR WIN!"), 34)}),
                                 named("middleContent", {createWinBox(), _cards.mainCard, _cards.historyBox}),
                                 named("pickTxtBox", {label("pickTxt", local("Pick a color or a suit"), 20)}),
                                 named("multiplierHolder", {named("twoXTxtBox", {label("twoXTxt", "2X", 26, GOLD)}),
                                                            named("fourXTxtBox", {label("fourXTxt", "4X", 26, GOLD)})}),
                                 named("gameButtonsBox",
                                       {createPicks("leftGroupBox", {CardPickTypes::RED, CardPickTypes::BLACK}),
                                        createPicks("rightGroupBox", {CardPickTypes::HEART, CardPickTypes::SPADE,
                                                                      CardPickTypes::DIAMOND, CardPickTypes::CLUB})})});
}

std::shared_ptr<UIObject> DoubleYourWinDialog::createWinBox() {
    _amountText = label("winCountupText", {}, 34, GOLD);
    _amountText->setDynamic();
    _amountText->setFitMode(UIText::SCALEX_FIT, 180);
    showAmount(static_cast<double>(_winnings));

    _winBorder = create<AtlasAnimation2d>(Gui::guiTextureGroup->getAnimation("winborder"));
    // The border is there from the start but unseen; cardTurnedH() fades it in and countedH()
    // fades it out.
    _winBorder->setAlpha(0);
    const auto border = named("winBorderBox", {});
    border->getContainer()->addChild(_winBorder);

    _collectButton = button(local("COLLECT"), [this] { collect(); },
                            {.mode = DefaultButtonModes::EARN, .id = ButtonIDs::DOUBLEWINDIALOG_COLLECT_BTN});
    _collectButton->getUI()->id = "collectBtn";
    return named("winBox", {label("winTxt", local("WIN"), 22, ACCENT), border, _amountText, _collectButton->getUI()});
}

std::shared_ptr<UIObject> DoubleYourWinDialog::createPicks(const char* id, std::initializer_list<CardPickVO> picks) {
    const auto group = named<UIHBox>(id, {});
    for (const CardPickVO& pick : picks) {
        // Both groups put their buttons into the one list, so dimming, pulsing and switching off
        // reach all six picks.
        const auto& made = _pickButtons.emplace_back(create<GambleButton>(_textureGroup, pick, tableStyle(26, CREAM)));
        // The handler copies the pick, as the list that it comes from is gone once the dialog is
        // built.
        made->signalClicked.add(this, [this, pick] { pickH(pick); });
        group->addChild(made->getUI());
    }
    return group;
}

std::shared_ptr<UIObject> DoubleYourWinDialog::createOutOfLuck() {
    _outOfLuckText = label("outofluckTxt", local("OUT OF LUCK"), 34);
    const auto band =
        with(create<UIBox>(), {UIHelper::createSolidFill(_textureGroup, ui::Palette::INK), _outOfLuckText});
    band->setFillMode(true, false);
    band->setFixedHeight(BACKGROUNDHEIGHT);
    band->attachCenterV(66);  // below the card that has lost
    _outOfLuck = with(create<UIBox>(), {UIHelper::createSolidFill(_textureGroup, ui::Palette::INK, 0.5), band});
    // Once visible, the layer covers the whole screen and takes touches itself.
    _outOfLuck->getDisplay()->setTouch(true);
    _outOfLuck->setVisible(false);
    return _outOfLuck;
}

std::shared_ptr<UIText> DoubleYourWinDialog::label(const char* id, const std::string& text, double size,
                                                   std::uint32_t color) const {
    const auto made = create<UIText>(_textureGroup, false, id);
    UIHelper::setup(tableStyle(size, color), text, made.get());
    return made;
}

void DoubleYourWinDialog::processBounds() {
    GameDialog::processBounds();
    _background->setFixedSize(_bounds.width, _bounds.height);
    _outOfLuck->setFixedSize(_bounds.width, _bounds.height);
    // Shrinks the table on a narrow screen but never enlarges it: a width of 370 gives 0.5, one of
    // 1000 gives 1.
    const double scale = std::min(_bounds.width / TABLE_WIDTH, 1.0);
    _table->setScale(scale, scale);
}

void DoubleYourWinDialog::tick(double dt) {
    _cards.tick(dt);
    _winBorder->tick(dt);
    _motions.tick(dt);
    tickPulse(dt);
    // The timeouts come last, because a step is often due at the very moment that a tween ends.
    // The card has thus finished its turn before cardTurnedH() runs, and the amount its count
    // before countedH().
    _timeouts.tick(dt);
}

void DoubleYourWinDialog::tickPulse(double dt) {
    // Idle time stands still while _animating is set, since the sum is then not evaluated.
    // Otherwise all buttons pulse together every 10 seconds without a tap on a pick.
    const bool isDue = !_animating && (_idleTime += dt) >= IDLE_PULSE_TIME;
    if (isDue) _idleTime = 0;
    const auto tickButton = [&](BaseButton& pulsing) {
        if (isDue) pulsing.pulseButton();
        pulsing.tick(dt);
    };
    tickButton(*_collectButton);
    for (const auto& pick : _pickButtons) tickButton(*pick);
}

void DoubleYourWinDialog::pickH(const CardPickVO& pick) {
    // Even a tap that comes too early to be a pick restarts the idle time and stops the pulses.
    _idleTime = 0;
    _collectButton->killPulse();
    for (const auto& other : _pickButtons) other->killPulse();
    if (_animating) return;
    for (const auto& each : _pickButtons) {
        // The ids are compared as text, not as pointers. The dimming lasts until filedH(), so
        // after a loss it stays.
        each->getUI()->alpha(each->vo.id == std::string_view(pick.id) ? 1 : UNPICKED_ALPHA);
    }
    if (zel::debug::Debugger::instance().getRegister(REGISTER_CHEAT)->get().toBool()) {
        // picksRemaining keeps its default of 0, so this pick counts as the last one: the pick
        // buttons go inactive, and the 10000 is collected without a tap.
        return onGambleResult({.card = models::Card::DIAMOND, .wasWin = true, .newWinningsValue = 10000});
    }
    // _winnings is still the stake here; cardTurnedH() replaces it only after the card has turned.
    gambleTrigger.dispatch(pick, _winnings);
}

void DoubleYourWinDialog::onGambleResult(const models::GambleResultVO& result) {
    _result = result;
    setBusy(true);
    if (result.picksRemaining <= 0) {
        // This is final: filedH() brings back their full alpha, but no step makes them active
        // again.
        for (const auto& pick : _pickButtons) pick->setActive(false);
    }
    _cards.turn(result.card);
    Core::sfxEngine->playQuickSfx(sfx::TurnCardS, 3);
    _timeouts.add(CardTable::TURN_TIME, this, &DoubleYourWinDialog::cardTurnedH);
}

// The stake of a pick is gone on the server the moment that it is made: it can't be collected any more.
void DoubleYourWinDialog::setBusy(bool busy) {
    _animating = busy;
    _collectButton->setActive(!busy);
}

void DoubleYourWinDialog::cardTurnedH() {
    // Stores the new winnings and keeps the old ones as the start of the count. A stake of 500
    // that became 1000 runs from 500 to 1000 in 0.9 seconds, while _winnings is 1000 at once.
    const auto stake = static_cast<double>(std::exchange(_winnings, _result.newWinningsValue));
    if (!_result.wasWin) return showOutOfLuck();
    Core::sfxEngine->playQuickSfx(sfx::Cheer2ShortS);
    playLoop(sfx::CoinCountUpS);
    _motions.add(GameTween::fromTo(0, 1, BORDER_FADE_TIME), [this](double alpha) { _winBorder->setAlpha(alpha); });
    _motions.add(GameTween::fromTo(stake, static_cast<double>(_winnings), COUNT_TIME),
                 [this](double amount) { showAmount(amount); });
    _timeouts.add(COUNT_TIME, this, &DoubleYourWinDialog::countedH);
}

void DoubleYourWinDialog::countedH() {
    playLoop(excitement(_result.picksRemaining));
    // The card is filed only after the count, so it lies face up on the pile as long as the win is
    // being told.
    _cards.file(_result.card);
    _motions.add(GameTween::fromTo(1, 0, BORDER_FADE_TIME), [this](double alpha) { _winBorder->setAlpha(alpha); });
    _timeouts.add(CardTable::FILE_TIME, this, &DoubleYourWinDialog::filedH);
}

void DoubleYourWinDialog::filedH() {
    for (const auto& pick : _pickButtons) pick->getUI()->alpha(1);
    setBusy(false);
    // COLLECT is open during this second. A tap on it sets _animating, so the timed call then
    // returns at once and the winnings aren't collected twice.
    if (_result.picksRemaining <= 0) _timeouts.add(AUTO_COLLECT_DELAY, this, &DoubleYourWinDialog::collect);
}

// The end of a lost gamble. _animating stays set from the pick, so nothing can be picked or
// collected before loseTrigger goes out after 2 seconds. The card isn't filed but stays on the
// pile.
void DoubleYourWinDialog::showOutOfLuck() {
    playLoop(std::nullopt);
    Core::sfxEngine->playQuickSfx(sfx::LoseS);
    showAmount(0);
    _outOfLuck->setVisible(true);
    _motions.add(GameTween::fromTo(0, 1, 1, TweenFcn::outQuad), [this](double shown) {
        _outOfLuck->alpha(shown);
        // The words slide in from 50 to the right: halfway, at 0.5, they are still 25 away.
        _outOfLuckText->setOffset(50 * (1 - shown), 0);
    });
    _timeouts.add(OUT_OF_LUCK_TIME, this, [this] { loseTrigger.dispatch(); });
}

// Reached by a tap and by the timeout of filedH(); whichever comes first locks out the other
// through setBusy().
void DoubleYourWinDialog::collect() {
    if (_animating) return;
    setBusy(true);
    const Rectangle source = _collectButton->getUI()->getGlobalBounds();
    // The distance from the screen's centre to the button's. On a screen 1000 wide, a button at
    // 600 with a width of 100 gives 600 + (100 - 1000) / 2 = 150, which is its centre of 650 less
    // 500.
    const Point offset{source.x + (source.width - Core::screenWidth) / 2,
                       source.y + (source.height - Core::screenHeight) / 2};
    Gui::fountainOverlay->spawnCoins(
        COINS_TO_SHOW, _winnings, {.cheerDelay = 100ms, .settings = {.centerOffset = offset, .secondsPerCoin = 0.001}});
    collectTrigger.dispatch(_winnings);
}

void DoubleYourWinDialog::showAmount(double amount) {
    // The count passes through fractions, so 749.6 is shown as 750.
    _amountText->setText(std::to_string(base::number::toInt64(std::round(amount))));
}

// At most one loop plays at a time, as the last is stopped before the next begins. Without a sound
// there is just silence.
void DoubleYourWinDialog::playLoop(std::optional<platform::sound::SoundAsset> sound) {
    if (_loop) _loop->stop();
    _loop = sound ? Core::sfxEngine->playQuickSfx(*sound, 1, 0) : nullptr;
}

void DoubleYourWinDialog::destroy() {
    // The loop would otherwise have nobody left to stop it once the dialog is gone.
    playLoop(std::nullopt);
    showFlyingCoins(true);
    GameDialog::destroy();
}

}  // namespace client::doubleyourwin::views
