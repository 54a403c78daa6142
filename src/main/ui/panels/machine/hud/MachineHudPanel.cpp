/*
 * Joins a top and a bottom bar into one panel over the whole screen, and gives the rest of the
 * game a single object to call. Both bars draw from one texture group, made before them and
 * destroyed after them. Calls go by one of two ways: most to the bottom bar, but some straight to
 * its main button. The panel keeps no state of a spin itself, so the order of such calls matters
 * only to the bar and the button.
 */
#include "main/ui/panels/machine/hud/MachineHudPanel.h"

#include "main/Core.h"
#include "main/ui/panels/hud/BalanceXpPanel.h"
#include "main/ui/panels/machine/hud/MachineHudBottom.h"
#include "main/ui/panels/machine/hud/MachineHudTop.h"
#include "main/ui/panels/machine/hud/betselector/BetSelectorPanel.h"
#include "main/ui/panels/machine/hud/buttons/MainMachineButton.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::ui::panels::machine::hud {

// Members are initialised in the order of their declaration, not of this list. The texture group
// must stay declared above the bars, since both take it as they are created.
MachineHudPanel::MachineHudPanel(MachineBase& machine, const std::optional<Jackpot>& jackpot, bool hideAutoSpin)
    : _textureGroup(Core::textureManager->createTextureGroup("MachineHudPanel_generalTextureGroup")),
      _bottom(create<MachineHudBottom>(machine, _textureGroup, jackpot, hideAutoSpin)),
      _top(create<MachineHudTop>(machine, _textureGroup)) {}

void MachineHudPanel::setUp() {
    addChild(_top);
    addChild(_bottom);  // its bets open over all else
    // Gives the panel its size and both bars their first layout, which the constructor leaves
    // undone.
    resizeH();
}

// Only the textures are let go. The bars stay children and keep their state, so restore() has no
// controls to rebuild.
void MachineHudPanel::release() {
    _textureGroup->release();
}

void MachineHudPanel::restore() {
    _textureGroup->restore();
}

// The order matters: connections end before the bars go, the textures go after the bars that draw
// with them, and the base class comes last.
void MachineHudPanel::destroy() {
    endConnections();
    _bottom->destroy();
    _top->destroy();
    _textureGroup->destroy();
    MediatedUIBox::destroy();
}

void MachineHudPanel::resizeH() {
    // The panel's own size comes first, because the top bar fills its width and hangs from its
    // upper edge.
    setFixedSize(Core::screenWidth, Core::screenHeight);
    _bottom->resizeH();
    _top->resizeH();
}

void MachineHudPanel::tick(double dt) {
    _top->tick(dt);
    _bottom->tick(dt);
}

void MachineHudPanel::setInfoStepStage() {
    constexpr double DARKENED = 0.5;
    Container2d& bar = *_bottom->getContainer();
    // Earlier darkening is taken off first, so a repeated call starts from the plain bar instead
    // of darkening it twice.
    bar.removeDarkening();
    bar.darkenChildren({"TutorialWelcomeUI", MachineHudBottom::RULES_BUTTON_CONTAINER_ID}, DARKENED);
    bar.invalidateFlattenChildren();
}

// Runs both when a stage ends and when the tutorial completes, so it must also do for a bar that
// is not darkened.
void MachineHudPanel::clearTutorialStage() {
    Container2d& bar = *_bottom->getContainer();
    bar.removeDarkening();
    bar.invalidateFlattenChildren();
    bar.restoreTempBlockTouch();
}

// Hands out the bottom bar's own signal, not a relay: listeners connect to the bar directly, and
// the panel has nothing to pass on.
Signal<>& MachineHudPanel::signalSpinClicked() const {
    return _bottom->signalSpinClicked;
}

Signal<>& MachineHudPanel::signalStopClicked() const {
    return _bottom->signalStopClicked;
}

std::shared_ptr<UIGroup> MachineHudPanel::getUI() const {
    return sharedFrom(const_cast<MachineHudPanel*>(this));
}

std::shared_ptr<UIObject> MachineHudPanel::getCoinIcon() const {
    return _bottom->getBalancePanel().getCoinIcon();
}

Point MachineHudPanel::getCoinIconPoint() const {
    return _bottom->getBalancePanel().getCoinIconPoint();
}

Point MachineHudPanel::getBetPosition() const {
    return _bottom->getBetPosition();
}

MainMachineButton& MachineHudPanel::getMainMachineButton() const {
    return _bottom->getMainMachineButton();
}

BetSelectorPanel& MachineHudPanel::getBetSelector() const {
    return _bottom->getBetSelector();
}

void MachineHudPanel::resetMainMachineButtonForSpin() {
    getMainMachineButton().resetForSpin();
}

void MachineHudPanel::reelSpinStarted() {
    _bottom->reelSpinStarted();
}

void MachineHudPanel::machineReelSpinCompleteH() {
    _bottom->machineReelSpinCompleteH();
}

void MachineHudPanel::setAllButtonsActive(bool active) {
    _bottom->setAllButtonsActive(active);
}

void MachineHudPanel::setSpinButtonsActive(bool active) {
    _bottom->setSpinButtonsActive(active);
}

void MachineHudPanel::disableStop() {
    _bottom->disableStop();
}

// Goes past the bar to the button, unlike disableStop(), which leaves the stop button dark until
// this call.
void MachineHudPanel::powerUpStopButton(bool delay) {
    getMainMachineButton().powerUpStopButton(delay);
}

void MachineHudPanel::powerDownStopButton() {
    getMainMachineButton().powerDownStopButton();
}

void MachineHudPanel::forceStopButton() {
    getMainMachineButton().forceStopButton();
}

void MachineHudPanel::cancelAutoSpin() {
    _bottom->cancelAutoSpin();
}

void MachineHudPanel::setWin(std::int64_t win) {
    _bottom->setWin(win);
}

void MachineHudPanel::showWinState(bool isWin) {
    _bottom->showWinState(isWin);
}

void MachineHudPanel::enabledTakeWin(bool active) {
    _bottom->enabledTakeWin(active);
}

void MachineHudPanel::deferCountUp(bool defer) {
    _bottom->deferCountUp(defer);
}

void MachineHudPanel::playRespin() {
    _bottom->playRespin();
}

void MachineHudPanel::setGamePay(std::int64_t amount, bool forceVisible, double hudInactivityDelay) {
    _bottom->setGamePay(amount, forceVisible, hudInactivityDelay);
}

// Carries no inactivity delay, in contrast to setGamePay().
void MachineHudPanel::addToGamePay(std::int64_t amount) {
    getMainMachineButton().addToGamePay(amount);
}

void MachineHudPanel::hideGamePays() {
    getMainMachineButton().hideGamePays();
}

void MachineHudPanel::startHudInActivityTimer(double delay) {
    _bottom->startHudInActivityTimer(delay);
}

void MachineHudPanel::setFreeSpins(int freeSpins) {
    _bottom->setFreeSpins(freeSpins);
}

void MachineHudPanel::decrementFreeSpins() {
    _bottom->decrementFreeSpins();
}

void MachineHudPanel::updateBet() {
    _bottom->updateBet();
}

// The form that IMachineHud declares. It fills in the usual delay, so setGamePay(200, true)
// becomes setGamePay(200, true, 5). The longer form has no defaults, which keeps calls with one or
// two arguments from being ambiguous.
void MachineHudPanel::setGamePay(std::int64_t amount, bool forceVisible) {
    setGamePay(amount, forceVisible, INACTIVITY_DELAY);
}

void MachineHudPanel::updateBetAmounts() {
    // The selector goes first, so that whatever the bar reads from it is already new.
    getBetSelector().updateBetAmounts();
    updateBet();
}

void MachineHudPanel::updateBottomHudLabels() {
    _bottom->updateLabelsVisibility();
}

}  // namespace client::ui::panels::machine::hud
