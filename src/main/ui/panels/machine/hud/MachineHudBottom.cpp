/*
 * Lays out and drives the bar at the bottom of a machine's screen, with its buttons, bet selector,
 * balance and main button. Touches on the main button leave as signals to spin or to stop, and
 * holding it starts auto spin. Wins arrive through the machine's display number, are counted up by
 * a tween and end as text on the main button. tick moves that tween and the fading labels, so both
 * stand still without it. The number of free spins decides whether the bet may change and whether
 * the labels may come back.
 */
#include "main/ui/panels/machine/hud/MachineHudBottom.h"

#include "machine/MachineBase.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/models/WinAmountDisplayNumber.h"
#include "main/doubleyourwin/events/CollectWinningsEvent.h"
#include "main/doubleyourwin/events/GambleLoseEvent.h"
#include "main/doubleyourwin/models/DoubleYourWinModel.h"
#include "main/doubleyourwin/views/DoubleYourWinHudButton.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/spinwin/anounce/AnnounceBaseDialog.h"
#include "main/ui/panels/hud/BalanceXpPanel.h"
#include "main/ui/panels/hud/HudBars.h"
#include "main/ui/panels/hud/MachineSides.h"
#include "main/ui/panels/machine/hud/HudTheme.h"
#include "main/ui/panels/machine/hud/MachineSpinDisplay.h"
#include "main/ui/panels/machine/hud/betselector/BetSelectorPanel.h"
#include "main/ui/panels/machine/hud/buttons/AutoButton.h"
#include "main/ui/panels/machine/hud/buttons/MainMachineButton.h"
#include "main/ui/panels/machine/hud/buttons/SpinButton.h"
#include "main/ui/panels/machine/hud/buttons/StopButton.h"
#include "main/ui/panels/machine/hud/buttons/WinButton.h"
#include "main/vibration/VibrateEvent.h"
#include "zel/gpustage/GpuStage.h"

namespace client::ui::panels::machine::hud {

namespace {

using ButtonState = MainMachineButton::State;

constexpr double BUTTON_H_PADDING = 8.4;
constexpr double NARROWEST = 800;  // on a screen that has narrowed below this, the bar shrinks as a whole
constexpr double BAND_LIFT = 5;
constexpr double LEFT_SCALE = 0.8;  // of the buttons at the left: their names stand above them
constexpr double SHELF_WIDTH = 44;
constexpr double DOUBLE_BUTTON_ROOM = 58;  // it lies at the left end, on the bar
constexpr double SHELF_SINKS = 20;         // as the labels fade

constexpr auto AUTO_SPIN_HOLD = 1s;
constexpr double FLASH_DELAY = 5;  // seconds, as all below
constexpr double COUNT_UP = 0.25;
constexpr double RESPIN_COUNT_UP = 0.5;
constexpr double GAMBLE_COUNT_UP = 0.5;
constexpr double INFO_FADE = 0.5;
constexpr double INFO_RETURN_DELAY = 4;

}  // namespace

MachineHudBottom::MachineHudBottom(MachineBase& machine, const std::shared_ptr<TextureGroup>& textureGroup,
                                   const std::optional<Jackpot>& jackpot, bool hideAutoSpin)
    : _machine(machine),
      _hideAutoSpin(hideAutoSpin),
      _background(theme().picture("lobby.HudBgA")),
      _quilt(theme().picture("panels.machine.hud.BarQuilt")),
      _betLabel(dynamicText(textureGroup, TextStyleIDs::HUD_BOTTOM_INFO_TEXT)),
      _left(HudBars::MACHINE_LEFT, {textureGroup, theme()}, BUTTON_H_PADDING),
      _center(HudBars::MACHINE_CENTER, {textureGroup, theme()}, BUTTON_H_PADDING),
      _shelf(HudBars::MACHINE_SHELF, {textureGroup, theme()}, BUTTON_H_PADDING),
      _spinDisplay(create<MachineSpinDisplay>(machine, textureGroup)),
      _betSelector(create<BetSelectorPanel>(machine, textureGroup, jackpot)),
      _balancePanel(create<BalanceXpPanel>(textureGroup, theme().textStyleFactory(), true)),
      _mainButton(create<MainMachineButton>(textureGroup, hideAutoSpin)),
      _doubleButton(create<doubleyourwin::views::DoubleYourWinHudButton>(
          Core::injector->getInstance<doubleyourwin::models::DoubleYourWinModel>(), machine, textureGroup)) {
    for (const auto& label : _left.createLabels({textureGroup, theme()}, TextStyleIDs::HUD_BOTTOM_INFO_TEXT)) {
        // The buttons below are shrunk by this factor in resizeH, so the labels need the narrower
        // width to stand over them.
        label->setFixedWidth(label->getWidth() * LEFT_SCALE);
        _leftLabels->addChild(label);
    }
}

void MachineHudBottom::setUp() {
    const auto infoFill = theme().picture("panels.machine.hud.MachineHUDBottomTopBg");
    _subHudInfo->setFixedHeight(infoFill->getHeight());
    with(_subHudInfo, {create<zel::layout::UIDisplayFill>(sharedFrom(&infoFill->getQuad())), _labels});
    // Hidden at first; fadeInfoIn brings it up.
    _subHudInfo->alpha(0);
    _leftLabels->setGap(BUTTON_H_PADDING);
    _labels->setGap(BUTTON_H_PADDING);
    _labels->attachLeft();
    with(_labels, {_leftLabels, with(_betLabelBox, {_betLabel->getUI()})});
    _left.box()->attachLeft();
    _left.box()->attachBottom();
    _center.box()->attachCenterH();
    _center.box()->attachBottom();
    _shelf.box()->attachLeft();
    _shelf.box()->attachBottom();
    // A point without size, from which the shelf hangs by its lower left corner. Scaling the point
    // shrinks the shelf towards that corner, and moving it takes the shelf along.
    _shelfFoot->setFixedSize(0, 0);
    _shelfFoot->attachLeft(BUTTON_H_PADDING);
    _shelfFoot->attachBottom(BACKGROUNDHEIGHT + DOUBLE_BUTTON_ROOM);
    _betSelector->attachBottom();
    _balancePanel->attachBottom();
    _mainButton->attachRight();
    _mainButton->attachBottom();
    _background->attachBottom();
    _quilt->attachBottom();
    _subHudInfo->attachBottom(BACKGROUNDHEIGHT);
    _spinDisplay->getUI()->attachBottom(BACKGROUNDHEIGHT + BAND_LIFT);
    // The bets open behind the notices over the buttons at the left.
    with(sharedFrom(this),
         {_background, _quilt, _subHudInfo, _spinDisplay->getUI(), _center.box(), with(_shelfFoot, {_shelf.box()}),
          _betSelector, _left.box(), _balancePanel, _mainButton, _doubleButton});
    attachBottom();

    listenToMainButton();
    listenToGamble();
    // A player who changes the bet takes over from auto spin.
    _betSelector->signalUserInteracted.add(this, &MachineHudBottom::cancelAutoSpin);
    // Reset before winAmountH listens, so that this is not taken for a win.
    _machine.winAmountDisplayNumber().reset();
    _machine.winAmountDisplayNumber().signalUpdated().add(this, &MachineHudBottom::winAmountH);
    Core::dialogEngine->signalDialogAdded.add(this, &MachineHudBottom::dialogAddedH);
    updateBet();
}

void MachineHudBottom::resizeH() {
    // Below the narrowest width the layout is still made for 800 and then scaled. A screen of 600
    // gives a scale of 0.75, a shift of 100 across and one of a quarter of the bar's height down,
    // which makes up for the height lost.
    const double width = std::max<double>(Core::screenWidth, NARROWEST);
    const double scale = Core::screenWidth / width;
    setScale(scale, scale);
    setOffset(width * (1 - scale) / 2, BACKGROUNDHEIGHT * (1 - scale));

    const double besideCenter = (width - _center.box()->getWidth()) / 2;
    _left.box()->setScale(LEFT_SCALE, LEFT_SCALE);
    _left.box()->setOffset(0, _left.box()->getHeight() * (1 - LEFT_SCALE));
    // Divided by the scale to get the bar's own units. At a scale of 1, a side of 41.4 leaves 33
    // after the padding, and 33 / 44 gives 0.75. The shelf never grows beyond its full size nor
    // shrinks below half.
    const double roomOnShelf = panels::hud::MachineSides::left(_machine) / scale - BUTTON_H_PADDING;
    const double shelfScale = std::clamp(roomOnShelf / SHELF_WIDTH, 0.5, 1.0);
    _shelfFoot->setScale(shelfScale, shelfScale);
    const double betLeft = _left.box()->getWidth() * LEFT_SCALE + BUTTON_H_PADDING;
    // The bets take what is left between the left buttons and the centre, with padding on both
    // sides. With 300 beside the centre and a left box of 150, they start at 128.4 and are 163.2
    // wide.
    const double betWidth = besideCenter - betLeft - BUTTON_H_PADDING;
    setFixedSize(width, BACKGROUNDHEIGHT);
    _background->setFixedWidth(width);
    _quilt->setFixedWidth(width);
    _subHudInfo->setFixedWidth(width);
    _spinDisplay->setWidth(width);
    _betSelector->attachLeft(betLeft);
    _betSelector->setFixedWidth(betWidth);
    _betLabelBox->setFixedWidth(betWidth);

    const double spare = besideCenter - _mainButton->getWidth() - _balancePanel->getWidth();
    // Half of the spare room goes to either side of the balance, but never less than the padding.
    // A spare of 40 gives 20, one of 10 gives 8.4.
    _balancePanel->attachRight(_mainButton->getWidth() + std::max(spare / 2, BUTTON_H_PADDING));
}

void MachineHudBottom::destroy() {
    endConnections();
    // The timer's callback uses this object, so it must not outlive it.
    _autoSpinHoldTimer.stop();
    _betSelector->cleanup();
    _balancePanel->finishXp();
    _left.destroy();
    _center.destroy();
    _shelf.destroy();
}

void MachineHudBottom::tick(double dt) {
    tickInfo(dt);
    _balancePanel->tick(dt);
    _balancePanel->xptick(dt);  // once more: here the bar has to keep up with the spins
    _left.tick(dt);
    _center.tick(dt);
    _shelf.tick(dt);
    _mainButton->tick(dt);
    _doubleButton->tick(dt);
    _leftLabels->setVisible(!_doubleButton->getVisible());  // it lies on them
    // Sinks as the labels below it fade: 0 at full alpha, 15 at 0.25 and 20 when they are gone.
    // With the double button in that place the shelf stays up.
    _shelfFoot->setOffset(0, _doubleButton->getVisible() ? 0 : (1 - _subHudInfo->alpha()) * SHELF_SINKS);
    _betSelector->tick(dt);
    _spinDisplay->tick(dt);
    tickCountUp(dt);
}

Point MachineHudBottom::getBetPosition() const {
    const Rectangle bounds = _betSelector->getGlobalBounds();
    return {bounds.x + bounds.width / 2, bounds.y + bounds.height / 20};
}

void MachineHudBottom::listenToMainButton() {
    // Both parts act alike: a press starts the hold timer, a release stops it, and a click asks
    // for a spin. Whoever hears the signal decides whether that means a spin or taking the win.
    for (BaseButton* part : std::array<BaseButton*, 2>{&_mainButton->spinButton(), &_mainButton->winButton()}) {
        part->signalPressed.add(this, &MachineHudBottom::spinPressedH);
        part->signalGlobalReleased.add(this, [this] { _autoSpinHoldTimer.stop(); });
        part->signalClicked.add(this, &MachineHudBottom::spinClickedH);
    }
    _mainButton->stopButton().signalClicked.add(this, [this] { signalStopClicked.dispatch(); });
    _mainButton->autoButton().signalClicked.add(this, &MachineHudBottom::autoClickedH);
}

void MachineHudBottom::listenToGamble() {
    using doubleyourwin::events::CollectWinningsEvent;
    using doubleyourwin::events::GambleLoseEvent;
    _doubleButton->tapped.add(this, [this] { _mainButton->setState(ButtonState::DOUBLE_YOUR_WIN); });
    Core::eventBus->add(GambleLoseEvent::LOSE, this, [this] {
        // Given as text directly, because setWin with a number passes over 0.
        _mainButton->setWin("0");
        _mainButton->setState(ButtonState::SPIN_AGAIN);
    });
    Core::eventBus->add(CollectWinningsEvent::COLLECT, this, [this](const CollectWinningsEvent& event) {
        // Counts from the number shown by the machine to the collected winnings, replacing any
        // count that still runs.
        _fillTween = GameTween::fromTo(_machine.winAmountDisplayNumber().get(), static_cast<double>(event.winnings),
                                       GAMBLE_COUNT_UP);
        _mainButton->setState(ButtonState::DOUBLE_YOUR_WIN);
    });
}

void MachineHudBottom::spinPressedH() {
    if (_hideAutoSpin) return;
    // A new press ends a running auto spin, whether or not it is held long enough to start
    // another.
    cancelAutoSpin();
    _autoSpinHoldTimer.once(AUTO_SPIN_HOLD, [this] { autoSpinHoldH(); });
}

void MachineHudBottom::spinClickedH() {
    cancelAutoSpin();
    signalSpinClicked.dispatch();
}

void MachineHudBottom::autoClickedH() {
    cancelAutoSpin();
    signalStopClicked.dispatch();
}

void MachineHudBottom::autoSpinHoldH() {
    // The timer can fire when no finger is left on the screen, and auto spin must not start then.
    if (_autoSpinMode || Core::gpuStage->getTouchCount() == 0) return;
    // The finger's release must be no click. Nobody hears of it then, so the part is let up here.
    Core::gpuStage->cancelTouch(true);
    _mainButton->spinButton().setActive(true);
    _mainButton->winButton().setActive(true);
    Log::debug(this, "Starting auto spin");
    // The mode is set before the signal, so that the machine already knows it when the first spin
    // is asked for.
    setAutoSpinMode(true);
    Core::eventBus->dispatchEvent(vibration::VibrateEvent(vibration::VibrateEvent::ATTEMPT));
    signalSpinClicked.dispatch();
}

// Does nothing without auto spin, so callers need not ask first.
void MachineHudBottom::cancelAutoSpin() {
    if (!_autoSpinMode) return;
    Log::debug(this, "Cancelled auto spin");
    setAutoSpinMode(false);
}

// The flag here, the button and the machine have to agree, so the mode is changed nowhere else in
// this class.
void MachineHudBottom::setAutoSpinMode(bool autoSpinMode) {
    _autoSpinMode = autoSpinMode;
    _mainButton->setAutoSpinMode(autoSpinMode);
    _machine.setAutoSpinMode(autoSpinMode);
}

void MachineHudBottom::dialogAddedH(const DisplayDialog& dialog) {
    // Announcements come up during play and leave auto spin running. Other dialogs end it, along
    // with a press that is still being held.
    if (dynamic_cast<const AnnounceBaseDialog*>(&dialog)) return;
    _autoSpinHoldTimer.stop();
    cancelAutoSpin();
}

void MachineHudBottom::reelSpinStarted() {
    _mainButton->setWin({});
    _betSelector->setActive(false);
}

void MachineHudBottom::machineReelSpinCompleteH() {
    // What came with more free spins is told already, and no count follows.
    if (_machine.getSpinResultComponent().getFreeSpins() == 0) _mainButton->setWin({});
    // The bet stays locked between free spins and opens after the last.
    if (_machine.getFreeSpinCount() == 0) _betSelector->setActive(true);
}

void MachineHudBottom::setAllButtonsActive(bool active) {
    active ? fadeInfoIn() : fadeInfoOut();
    // Kept for setSpinButtonsActive, which flashes the spin button only if all the buttons were
    // last made active.
    _buttonsActive = active;
    _mainButton->spinButton().setFlashing(active, FLASH_DELAY);
}

void MachineHudBottom::setSpinButtonsActive(bool active) {
    _mainButton->spinButton().setFlashing(_buttonsActive);
    _mainButton->spinButton().setEnabled(active);
}

void MachineHudBottom::disableStop() {
    _mainButton->setState(ButtonState::STOP);
    // The stop part is shown but takes no tap until it is made active again.
    _mainButton->stopButton().setActive(false);
}

void MachineHudBottom::setWin(std::int64_t win) {
    // Zero is passed over, so a count that starts at 0 does not put a 0 on the button.
    if (win > 0) _mainButton->setWin(base::number::toText(win));
}

void MachineHudBottom::showWinState(bool isWin) {
    _mainButton->setState(isWin ? ButtonState::WIN : ButtonState::SPIN_AGAIN);
}

void MachineHudBottom::enabledTakeWin(bool active) {
    if (active) showWinState(true);
    _mainButton->winButton().setTakeEnabled(active);
}

void MachineHudBottom::winAmountH() {
    const SpinResultComponent& result = _machine.getSpinResultComponent();
    // Once a respin is complete its total counts; until then, and without one, the machine's
    // number does.
    const double target = result.hasRespin() && _machine.isRespinComplete() ? static_cast<double>(result.getTotalWin())
                                                                            : _machine.winAmountDisplayNumber().get();
    // A count still under way is taken up where it stands. At 60 on the way to 100, a new target
    // of 250 runs from 60 to 250 in the same quarter of a second.
    const double start = _fillTween ? _fillTween->getValue() : 0;
    if (_deferCountUp) {
        _fillTween.reset();
        // With the count deferred, the amount is put up at once and nothing runs.
        setWin(base::number::toInt64(target));
    } else if (target > start) {
        _fillTween = GameTween::fromTo(start, target, COUNT_UP);
    }
    // Shows the first value now and not only at the next tick.
    tickCountUp(0);
}

void MachineHudBottom::playRespin() {
    const SpinResultComponent& result = _machine.getSpinResultComponent();
    const auto before = static_cast<double>(result.getPreRespinWin());
    _deferCountUp = false;
    // The number is set before the tween is made, because its signal leads to winAmountH, which
    // may put a tween of its own there. With 300 before the respin and 500 in all, the button then
    // counts from 300 to 500.
    _machine.winAmountDisplayNumber().set(before);
    _fillTween = GameTween::fromTo(before, static_cast<double>(result.getTotalWin()), RESPIN_COUNT_UP);
}

void MachineHudBottom::tickCountUp(double dt) {
    if (!_fillTween) return;
    _fillTween->tick(dt);
    const double shown = _fillTween->getValue();
    // The value has been read by now, so the final amount is still shown when the tween is
    // dropped.
    if (_fillTween->isComplete()) _fillTween.reset();
    setWin(base::number::toInt64(shown));
}

void MachineHudBottom::setGamePay(std::int64_t amount, bool forceVisible, double hudInactivityDelay) {
    _deferCountUp = false;
    // A count still running would write over the game pay at the next tick.
    _fillTween.reset();
    startHudInActivityTimer(hudInactivityDelay);
    _mainButton->setGamePay(amount, forceVisible);
}

void MachineHudBottom::startHudInActivityTimer(double delay) {
    // During free spins or before a respin has finished, a quiet button does not mean that the
    // player is idle.
    if (_freeSpins == 0 && !isRespinPending()) _mainButton->startInactivityTimer(delay);
}

bool MachineHudBottom::isRespinPending() const {
    return _machine.getSpinResultComponent().hasRespin() && !_machine.isRespinComplete();
}

void MachineHudBottom::setFreeSpins(int freeSpins) {
    _spinDisplay->setFreeSpins(freeSpins);
    _mainButton->setMode(MainMachineButton::Mode::FREESPINS);
    // The rest belongs to the start of a round only. From 0 to 10 it runs; from 10 to 15, when
    // more are won on the way, only the display and the mode are renewed.
    if (std::exchange(_freeSpins, freeSpins) != 0 || freeSpins <= 0) return;
    fadeInfoOut();  // the band lies there
    _mainButton->startFreeSpinCount();
    _betSelector->setActive(false);  // they are played at the bet that won them
    cancelAutoSpin();
}

void MachineHudBottom::decrementFreeSpins() {
    // Called after paid spins too, which must not take the count below 0.
    if (_freeSpins == 0) return;
    _spinDisplay->decrementFreeSpins();
    if (--_freeSpins > 0) return;
    // The last free spin gives the button back its usual mode. The bet selector is opened by
    // machineReelSpinCompleteH, which asks the machine for its own count.
    _mainButton->setMode(MainMachineButton::Mode::STD);
    _mainButton->setState(ButtonState::SPIN_AGAIN);
}

void MachineHudBottom::updateBet() {
    _betSelector->updateBetAmount();
    // A change of bet must not unlock the selector in the middle of a round.
    _betSelector->setActive(_freeSpins == 0);
    updateBetLabel();
}

void MachineHudBottom::updateBetLabel() {
    _betLabel->setText(local(_machine.getCurrentTotalBet() == _machine.getMaxBet() ? "MAX BET" : "BET"));
}

void MachineHudBottom::updateLabelsVisibility() {
    updateBetLabel();
    // Works as a switch: labels in full view fade out, and those hidden or half faded are brought
    // back.
    _subHudInfo->alpha() < 1 ? fadeInfoIn() : fadeInfoOut();
}

void MachineHudBottom::fadeInfoOut() {
    // Starts from the present alpha, so that turning round in the middle of a fade makes no jump.
    _infoTween = GameTween::fromTo(_subHudInfo->alpha(), 0, INFO_FADE);
}

void MachineHudBottom::fadeInfoIn() {
    const bool isFadingOut = _infoTween && _infoTween->getDelta() < 0;
    // A fade-out under way is left to finish, and this request is dropped.
    if (isFadingOut) return;
    _infoTween = GameTween::fromTo(_subHudInfo->alpha(), 1, INFO_FADE);
    // The wait is part of the tween, so each new call starts the 4 seconds over.
    _infoTween->setDelay(INFO_RETURN_DELAY);
}

void MachineHudBottom::tickInfo(double dt) {
    // During free spins a fade-in stands still, as the band lies there, while a fade-out goes on.
    // After the last one the fade-in continues from where it stopped.
    if (!_infoTween || (_freeSpins != 0 && _infoTween->getDelta() > 0)) return;
    _infoTween->tick(dt);
    _subHudInfo->alpha(_infoTween->getValue());
    if (_infoTween->isComplete()) _infoTween.reset();
}

}  // namespace client::ui::panels::machine::hud
