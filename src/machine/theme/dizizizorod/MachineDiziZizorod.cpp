/*
 * Adapts the pirates' machine to a theme with mystery symbols and a curtain. The constructor and
 * the load hook change settings that the base class has already made. When free spins are won, the
 * machine either opens a retrigger banner or starts a round behind the closing curtain. At the end
 * of a round the final dialog is held in _endDialog until the foreground reports the curtain shut,
 * and is queued then.
 */
#include "machine/theme/dizizizorod/MachineDiziZizorod.h"

#include "machine/MachineReel.h"
#include "machine/component/anticipation/AnticipationManagerComponent.h"
#include "machine/component/foreground/ForegroundComponent.h"
#include "machine/component/lockedfreespin/LockedFreeSpinComponent.h"
#include "machine/component/spinmusic/ISpinMusicComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/settings/MachineSettings.h"
#include "machine/theme/dizizizorod/DiziZizorodDialogs.h"
#include "machine/theme/dizizizorod/DiziZizorodPayTablePageSpecial.h"
#include "machine/theme/pirates/PiratesPayTableDialog.h"
#include "main/Dialog.h"

namespace machine::theme::dizizizorod {

MachineDiziZizorod::MachineDiziZizorod(std::shared_ptr<PlayableMachineThemeData> themeData)
    : MachinePirates(std::move(themeData)) {
    // A reference to the settings MachinePirates has built, so what isn't changed below stays as
    // the pirates have it.
    MachineSettings& settings = getMachineSettings();
    settings.reelOffset = {0, converted(18)};
    settings.disableReelMask = false;
    settings.minSpinTime = 4.5;
    if (DesignViewSafeZone::getSnappedDesignRatioConstant() == DesignViewSafeZone::ASPECT_RATIO_4_3) {
        // The 113 is added between two conversions, so it is converted once and the -425 twice.
        settings.boundSettings = {converted(converted(-425) + 113), converted(-240), converted(220), converted(770)};
    } else {
        settings.boundSettings = {converted(converted(-478) + 128), converted(-198), converted(240), converted(770)};
    }
    settings.freeSpinsBackground = false;
    settings.freeSpinsForeground = true;
    settings.animateReelSymbolDuringSpin = true;
    settings.animateReellSymbolId = MachineSymbolData::SRV_ID_MYS;
    // Adds to the inherited list instead of replacing it, so ids already there are still avoided.
    settings.reelStartPositionsAvoidIds.push_back(MachineSymbolData::SRV_ID_MYS);
    settings.mysterySymbolRevealSoundVolume = 0.5;
}

void MachineDiziZizorod::configureSettingsAfterMachineLoad() {
    MachinePirates::configureSettingsAfterMachineLoad();
    // Comes after the base call, so that nothing set there can turn it back on.
    getMachineSettings().payTableSettings.showFreeSpins = false;
}

std::shared_ptr<DisplayDialog> MachineDiziZizorod::getPayTableDialog() {
    return create<pirates::PiratesPayTableDialog>(*this, create<DiziZizorodPayTablePageSpecial>(*this));
}

// Unlike other machines, it still takes touches after its last reel.
void MachineDiziZizorod::reelSpinCompleteH(MachineReel& reel) {
    getAnticipationManagerComponent().reelSpinComplete(reel);
    getLockedFreeSpinComponent().reelSpinComplete(reel);
    // Reel ids count from zero: with a reelCount of 5, the reel with id 4 sends the signal.
    if (reel.getId() == getMachineSettings().reelCount - 1) signalStopDisable.dispatch();
}

std::shared_ptr<AnnounceBaseDialog> MachineDiziZizorod::getAnnounceFreeSpinsDialog() {
    const int won = getSpinResultComponent().getFreeSpins();
    if (!opensRound()) return Dialog::open<DiziZizorodFreeSpinsRetriggerDialog>(Dialog::Turn::LAST, *this, won);
    stopWinHighlighting();
    const auto award = create<DiziZizorodFreeSpinsDialog>(*this, won);
    beginRound(*award);
    // Ties the opening of the curtain to the award dialog before that dialog is queued.
    performAfter(*award, ForegroundComponent::ACTION_START_OPEN_CURTAIN);
    getForegroundComponent().performAction(ForegroundComponent::ACTION_START_CLOSE_CURTAIN);
    return Dialog::queue(Dialog::Turn::LAST, award);
}

std::shared_ptr<DisplayDialog> MachineDiziZizorod::openEndFreeSpinsDialog(int freeSpinCount,
                                                                          std::int64_t turnFreeSpinPayout) {
    stopWinHighlighting();
    showFreeSpinLook(false);
    _endDialog = create<DiziZizorodEndFreeSpinDialog>(*this, freeSpinCount, turnFreeSpinPayout);
    performAfter(*_endDialog, ForegroundComponent::ACTION_FINISH_OPEN_CURTAIN);
    // The callback and _endDialog must both be in place before the curtain starts to close, as
    // showCongratsDialogH needs them. The caller gets a dialog that isn't queued yet.
    getForegroundComponent().setCallback(ForegroundComponent::CALLBACK_FINISH_CLOSED, this,
                                         &MachineDiziZizorod::showCongratsDialogH);
    getForegroundComponent().performAction(ForegroundComponent::ACTION_FINISH_CLOSE_CURTAIN);
    return _endDialog;
}

void MachineDiziZizorod::showCongratsDialogH() {
    getSpinMusicComponent().stopFreeSpinMusic();
    // Emptying _endDialog as it is read means a repeated report queues nothing.
    if (const auto end = std::exchange(_endDialog, nullptr)) Dialog::queue(Dialog::Turn::PRIORITY, end);
}

}  // namespace machine::theme::dizizizorod
