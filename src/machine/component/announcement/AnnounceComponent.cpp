/*
 * Shows the results of a turn as dialogs and tells the machine when each is done. initialise has
 * to come first, as the HUD is used without a check. reelSpinComplete then records what the spin
 * brought, and the later steps of the turn rely on those flags. A dialog passes through
 * makeCurrent, which stores it in _lastDialog and connects completeH; that in turn sends
 * signalAnnouncementComplete. executeSpinProgress lets go of the dialog, so that a late one cannot
 * disturb the next turn.
 */
#include "machine/component/announcement/AnnounceComponent.h"

#include "base/ClassName.h"
#include "machine/component/announcement/AnnounceComponentEvent.h"
#include "machine/component/announcement/AnnounceHost.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/Dialog.h"
#include "main/ui/dialogs/spinwin/anounce/AnnounceMegaBigWinDialog.h"
#include "main/ui/dialogs/spinwin/anounce/FeatureAnnouncements.h"
#include "main/ui/dialogs/spinwin/anounce/WinAnnouncements.h"

namespace machine::component::announcement {

using namespace client::ui::dialogs::spinwin::anounce;

namespace {

constexpr double LARGE_WIN_AFTERGLOW = 3;  // seconds for which the HUD keeps it after its count

// Takes the first element. A missing one counts as -1 and, like a negative or infinite time, gives
// the default; 0 is accepted.
double readWaitTime(const XmlSection& announcement) {
    const std::vector<XmlSection> times = announcement.children("DefaultWaitTime");
    const double time = times.empty() ? -1 : times.front().number();
    return std::isfinite(time) && time >= 0 ? time : AnnounceBaseDialog::DEFAULT_WAIT_TIME;
}

// Tests from the largest win down, so a result with several flags set gets the largest dialog.
AnnounceComponent::Announcement createWinDialog(const BonusResult& win, double duration, const XmlSection& settings) {
    if (win.mbw) return create<AnnounceMegaBigWinDialog>(win.winAmount, duration, settings["MegaBigWin"]);
    if (win.sbw) return create<AnnounceSuperWinDialog>(win.winAmount, duration, settings["SuperWin"]);
    if (win.bw) return create<AnnounceBigWinDialog>(win.winAmount, duration, settings["BigWin"]);
    return create<AnnounceWinDialog>(win.winAmount, duration, settings["PositiveWin"]);
}

// A prize dialog reports before it has closed, the others afterwards. Connecting and disconnecting
// both ask here, so that they reach the same signal.
Signal<DisplayDialog&>& completionOf(AnnounceBaseDialog& dialog) {
    auto* prize = dynamic_cast<AnnouncePrizeDialog*>(&dialog);
    return prize ? prize->signalEarlyComplete : dialog.signalPostClose;
}

}  // namespace

AnnounceComponent::AnnounceComponent(EventDispatcher& eventBus, MachineBase& machine,
                                     const SpinResultComponent& spinResult,
                                     WinAmountDisplayNumber& winAmountDisplayNumber, const XmlMachineSettings& xml)
    : _eventBus(eventBus),
      _machine(machine),
      _spinResult(spinResult),
      _winAmountDisplayNumber(winAmountDisplayNumber),
      _settings(xml.announcement()),
      _defaultWaitTime(readWaitTime(_settings)) {}

void AnnounceComponent::initialise(Hud& hud) {
    _hud = &hud;
    _host = std::make_shared<AnnounceHost>(_machine, hud);
    IAnnounceHost::current = _host;
}

void AnnounceComponent::destroy() {
    _host = nullptr;
    // The member is emptied before the dialog is finished: should completeH run during the call,
    // it finds no current dialog and ends no stage.
    if (const Announcement dialog = std::exchange(_lastDialog, nullptr)) dialog->forceFinish();
}

void AnnounceComponent::reelSpinComplete() {
    const SpinResultComponent& result = _spinResult;
    const std::int64_t win = result.getTotalWin();
    const bool wonFreeSpins = result.getFreeSpins() != 0;
    _hasPrize = result.hasCollectionPrize();
    _hasFiveRow = result.hasFiveInARow();
    _isLargeWin = result.isLargeWin();
    _hasMystery = result.hasMystery();

    // A feature has its own presentation, so its win does not count as a plain one. A win of 500
    // with a bonus, neither large nor with five in a row, leaves _didWin false, and the display is
    // set to 500 at once; without the bonus it is reset.
    const bool hasFeature = result.hasBonus() || _hasFiveRow || wonFreeSpins || _hasPrize;
    const bool isPlainWin = (win != 0 && !hasFeature) || (result.hasRespin() && wonFreeSpins);
    _didWin = isPlainWin || _isLargeWin || _hasFiveRow;
    if (_didWin) {
        _winAmountDisplayNumber.reset();
    } else {
        _winAmountDisplayNumber.set(static_cast<double>(win));
    }

    if (_hasMystery) return;  // the HUD must not give away what is still hidden
    _hud->showWinState(_didWin);
    // Shows what was won before the respin; the total follows in machineAnnounceWin.
    if (result.hasRespin()) return _hud->setGamePay(result.getPreRespinWin());
    if (wonFreeSpins) _hud->setWin(win);
    _hud->setGamePay(win);
}

void AnnounceComponent::machineAnnounceWin(double duration) {
    const SpinResultComponent& result = _spinResult;
    const std::int64_t win = result.getTotalWin();
    _hud->showWinState(_didWin);
    // Makes up for the total that reelSpinComplete held back in these two cases.
    if (_hasMystery || result.hasRespin()) _hud->setGamePay(win);
    // A count of 5 seconds gives 8 here.
    if (result.isLargeWin()) _hud->setGamePay(win, false, duration + LARGE_WIN_AFTERGLOW);

    if (!result.isLargeWin() && !result.isPositiveWin()) {
        return announce(create<AnnounceNegativeWinDialog>(win, _settings["NegativeWin"]));
    }
    announce(createWinDialog(
        {.winAmount = win, .bw = result.isBigWin(), .sbw = result.isSuperBigWin(), .mbw = result.isMegaBigWin()},
        duration, _settings));
}

void AnnounceComponent::machineAnnounceBonusGame(int bestCount) {
    announce(create<AnnounceBonusDialog>(bestCount));
}

void AnnounceComponent::machineAnnounceBonusWin(const BonusResult& result, double duration) {
    // Adds to the amount already shown, where the other announcements replace it.
    _hud->addToGamePay(result.winAmount);
    announce(createWinDialog(result, duration, _settings));
}

void AnnounceComponent::machineAnnounceFiveRow() {
    announce(create<AnnounceFiveRowDialog>());
}

void AnnounceComponent::machineAnnouncePrize() {
    announce(create<AnnouncePrizeDialog>());
}

// Opens the dialog without connecting it. The caller hands it to machineAnnounceScatter, which
// makes it the current one.
AnnounceComponent::Announcement AnnounceComponent::openAnnounceFreeSpins() {
    return Dialog::open<AnnounceScatterDialog>(Dialog::Turn::LAST);
}

void AnnounceComponent::machineAnnounceScatter(const Announcement& dialog) {
    // With no dialog there is nothing to wait for, so the stage ends at once.
    if (!dialog) return signalAnnouncementComplete.dispatch();
    makeCurrent(dialog);
}

void AnnounceComponent::announce(const Announcement& dialog) {
    // A win of nothing never opens, so nothing would ever end it.
    if (dialog->isOpenCancelled()) return signalAnnouncementComplete.dispatch();
    // Connected before it is queued, so that no signal is missed if it opens straight away.
    makeCurrent(dialog);
    dialog->signalContinue.add(this, &AnnounceComponent::allowContinueH);
    Dialog::queue(Dialog::Turn::LAST, dialog);
}

void AnnounceComponent::makeCurrent(const Announcement& dialog) {
    _eventBus.dispatchEvent(AnnounceComponentEvent(AnnounceComponentEvent::SET_ANNOUNCE, dialog));
    // From here on, the end of an earlier dialog no longer matches and is ignored by completeH.
    _lastDialog = dialog;
    dialog->configureMachineAnnouncement(_defaultWaitTime);
    completionOf(*dialog).add(this, &AnnounceComponent::completeH);
}

// Tells three cases apart. A dialog other than the current one is ignored; the current one sends
// the event and ends its stage; when there is no current one, the event goes out but no stage
// ends. The HUD stops deferring its count in each case. _lastDialog stays set, so the dialog can
// still be dismissed or queried afterwards.
void AnnounceComponent::completeH(DisplayDialog& dialog) {
    _hud->deferCountUp(false);
    if (_lastDialog && _lastDialog.get() != &dialog) {
        return Log::debug(this, "Old dialog from last spin closed, ignore!");
    }
    Log::debug(this, "Announce complete");
    // The cast holds because completeH is connected through completionOf, which takes an
    // AnnounceBaseDialog.
    _eventBus.dispatchEvent(AnnounceComponentEvent(AnnounceComponentEvent::ANNOUNCE_COMPLETE,
                                                   sharedFrom(&static_cast<AnnounceBaseDialog&>(dialog))));
    // One from before the last bet, which another dialog has held up, must not end a stage of this turn.
    if (_lastDialog) signalAnnouncementComplete.dispatch();
}

void AnnounceComponent::allowContinueH() {
    // Such a turn has another announcement to come.
    if (!_isLargeWin || !_hasFiveRow) signalAnnouncementAllowContinue.dispatch();
}

void AnnounceComponent::machineTurnComplete() {
    // The exchange uses up the flag, so that a prize switches off the win state once per result.
    if (std::exchange(_hasPrize, false)) {
        _hud->showWinState(false);
    } else if (std::exchange(_hasMystery, false) || (_spinResult.hasRespin() && !_didWin)) {
        _hud->showWinState(_didWin);  // a second stop of the reels has brought up STOP
    }
    _hud->startHudInActivityTimer();
    _hud->enabledTakeWin(false);
}

// Withdraws the offer to take the win even when there is no dialog; the callers have to check for
// null.
AnnounceComponent::Announcement AnnounceComponent::dialogToDismiss() {
    _hud->enabledTakeWin(false);
    if (!_lastDialog) Log::debug(this, "Announce dialog does not exist");
    return _lastDialog;
}

void AnnounceComponent::machineCloseAnnounceWin() {
    const Announcement dialog = dialogToDismiss();
    if (!dialog) return;
    // Disconnected first, so this close does not report an end to the stage. As completeH will not
    // run, the HUD has to be released here.
    completionOf(*dialog).remove(this, &AnnounceComponent::completeH);
    _hud->deferCountUp(false);
    dialog->skipClose();
}

// Unlike machineCloseAnnounceWin it leaves completeH connected, so the end of the dialog is still
// reported.
void AnnounceComponent::machineForceFinishAnnounceWin(bool fromGamble) {
    const Announcement dialog = dialogToDismiss();
    if (!dialog) return;
    if (fromGamble) return dialog->close();
    dialog->forceFinish();
}

bool AnnounceComponent::isLastAnnounceDialogForceClosedAfterCountupComplete() const {
    return _lastDialog && _lastDialog->forceCloseState() == AnnounceBaseDialog::STATE_FORCE_CLOSE_AFTER_COMPLETE;
}

void AnnounceComponent::killWinAnnouncementCountup() {
    if (_lastDialog) _lastDialog->killWinAnnouncementCountup();
}

// Closes a negative win's dialog and leaves others open. Closing needs _lastDialog, so it is
// emptied last; a dialog that ends after that no longer ends a stage.
void AnnounceComponent::executeSpinProgress() {
    const AnnounceBaseDialog* const dialog = _lastDialog.get();
    Log::debug(this, "executeSpinProgress", dialog ? base::shortClassName(typeid(*dialog)) : "without a dialog");
    if (dynamic_cast<const AnnounceNegativeWinDialog*>(dialog)) machineCloseAnnounceWin();
    _lastDialog = nullptr;
}

}  // namespace machine::component::announcement
