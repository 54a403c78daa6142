/*
 * Ends a win's presentation early when the player takes it, and winds the turn down once it is
 * over. takeWin settles the sound first, then the announcement, then the shown amount, the lines
 * and the fountain. endTurn and resultDisplayCycleCompleteH meet through _turn->isComplete, so
 * that the closing signal waits for both the turn and its lines.
 */
#include "machine/MachineBase.h"
#include "machine/MachineSounds.h"
#include "machine/Turn.h"
#include "machine/component/announcement/AnnounceComponent.h"
#include "machine/component/audio/AudioJumper.h"
#include "machine/component/fiverow/FiveRowComponent.h"
#include "machine/component/linecycle/LineCycleComponent.h"
#include "machine/component/spinmusic/ISpinMusicComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/component/winsfx/WinSfxComponent.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "machine/models/FreeSpinsModel.h"
#include "machine/models/MachineModel.h"
#include "machine/models/WinAmountDisplayNumber.h"
#include "machine/settings/MachineSettings.h"
#include "main/Gui.h"
#include "main/ui/dialogs/spinwin/FireworkManager.h"
#include "main/ui/panels/machine/MachinePanel.h"
#include "main/ui/panels/machine/hud/MachineHudPanel.h"

namespace machine {

// The flag opens the window that closeWin checks; takeWin itself does not look at it. A gift free
// spin gets the flag without the signal.
void MachineBase::prepareMachineForTakeWin() {
    _turn->isTakeWinEnabled = true;
    if (!_machineModel->giftFreeSpinActive) signalTakeWinStarted.dispatch();
}

void MachineBase::takeWin(bool fromGamble) {
    if (_isDestroyed) return;
    const Hold hold(*this);
    Turn& turn = *_turn;
    // Runs before the full amount is displayed below, because it compares the display with the
    // total to tell whether the count was cut short.
    stopRunningSounds(fromGamble);

    // Five in a row is told once, however early the win is taken.
    const bool isFiveRowDue = turn.stages.hasAny({Stage::ANNOUNCE_FIVE_ROW, Stage::PLAY_FIVE_ROW});
    if (isFiveRowDue && !turn.wasFiveInARowTold) {
        Log::debug(this, "taking win dismissing five in a row");
        _announce->machineCloseAnnounceWin();
        turn.stages.clear(
            {Stage::ANNOUNCE_LARGE_WIN, Stage::ANNOUNCE_BONUS_WIN, Stage::ANNOUNCE_WILD_WIN, Stage::ANNOUNCE_FIVE_ROW});
        // fiveInARowShareShownH ignores its call unless this stage is set, and then the results
        // would not resume.
        turn.stages.set(Stage::PLAY_FIVE_ROW);
        _fiveRow->clear();
        dispatchFiveInARow();
    } else if (turn.stages.has(Stage::PLAY_MULTI_XP)) {
        Log::debug(this, "_playMultiXP from take win");
        _announce->machineCloseAnnounceWin();
        turn.stages.clear({Stage::ANNOUNCE_LARGE_WIN, Stage::ANNOUNCE_BONUS_WIN, Stage::ANNOUNCE_WILD_WIN});
        processNextSpinStage();
    } else {
        _announce->machineForceFinishAnnounceWin(fromGamble);
    }
    // The signals and stages above run other code, which may have destroyed the machine meanwhile.
    if (_isDestroyed) return;

    Gui::fireworkManager->stop();
    // A bonus win takes precedence: with a bonus of 500 and a spin total of 200, 500 is shown.
    // With neither, the display stays as it is.
    if (turn.bonusResult || _spinResult->hasResult()) {
        const std::int64_t win = turn.bonusResult ? turn.bonusResult->winAmount : _spinResult->getTotalWin();
        _winAmountDisplayNumber->set(static_cast<double>(win));
    }
    _lineCycle->endCycle();
    _lineCycle->showlinesOverride = false;
    Gui::fountainOverlay->stopFountain(true, fromGamble);
    turn.isTakeWinEnabled = false;
}

void MachineBase::stopRunningSounds(bool fromGamble) {
    const std::shared_ptr<SoundItem> sound = _turn->activeWinSound;
    if (!sound) return;
    // Unsubscribed before the sound is cut, so that the cut is not taken for a natural end.
    sound->signalComplete.removeOwner(*this);
    // Such a sound is left running, and no take-win sound is added to it.
    if (_turn->isNegativeWin && !_turn->stages.hasAny({Stage::ANNOUNCE_BONUS_WIN, Stage::ANNOUNCE_WILD_WIN})) return;

    if (_machineSettings->takeWinAudioJumpPoints.contains(sound->id)) {
        component::audio::AudioJumper(_machineSettings->takeWinAudioJumpPoints, *sound).jumpPosition();
    } else {
        sound->stop();
    }

    // An interrupted count gets a sound: at 800 of 1200 it plays, at 1200 it does not.
    const bool isCountedUp = _winAmountDisplayNumber->get() == static_cast<double>(_spinResult->getTotalWin());
    if (getFreeSpinCount() > 0 || fromGamble || isCountedUp) return;
    MachineSounds::play(_sounds->takeWin);
    if (!_sounds->takeWin) _winSfx->playTakeWinSfx();
}

bool MachineBase::canSpinAgainAfterTakeWin() const {
    if (_isDestroyed) return false;
    if (!_announce->isLastAnnounceDialogForceClosedAfterCountupComplete()) return false;
    return !_turn->isPostTurnPending && !_turn->isNegativeWin && getFreeSpinCount() == 0 &&
           !_spinResult->hasFiveInARowShare() && !_turn->stages.has(Stage::PLAY_MULTI_XP);
}

void MachineBase::closeWin() {
    if (!_turn->isTakeWinEnabled || _isDestroyed) return;
    // takeWin releases its own hold on return, and the line cycle is still used after that.
    const Hold hold(*this);
    takeWin();
    _lineCycle->pause(true);
}

void MachineBase::fiveInARowShareShownH() {
    if (!_turn->stages.has(Stage::PLAY_FIVE_ROW)) return;
    if (_freeSpinsModel->turnFreeSpinCount == 0) _turn->isTakeWinEnabled = false;
    resumeResults();
}

void MachineBase::signalAnnouncementAllowContinueH() {
    if (getFreeSpinCount() > 0 || !screen()) return;
    Log::debug(this, "Allow next spin early during prize/win dialog");
    screen()->setMainMachineButtonClickable(true);
    screen()->getHud()->setAllButtonsActive(false);
}

void MachineBase::endTurn() {
    const bool wasFreeSpinTurn = _freeSpinsModel->turnFreeSpinCount != 0;
    // A free spin whose lines still cycle can be taken until the cycle completes.
    if (!wasFreeSpinTurn || _lineCycle->isCycleComplete()) _turn->isTakeWinEnabled = false;
    _lineCycle->showlinesOverride = false;
    _machineModel->giftFreeSpinActive = false;
    _turn->isComplete = true;

    _spinMusic->machineTurnComplete(getFreeSpinCount() > 0);
    _announce->machineTurnComplete();
    if (screen()) screen()->machineTurnComplete();
    // Lines that finished earlier found the turn incomplete and were ignored, so their completion
    // is handled now.
    if (_lineCycle->isCycleComplete()) resultDisplayCycleCompleteH();
}

// Told after the end of the turn or of its lines, whichever comes last.
void MachineBase::resultDisplayCycleCompleteH() {
    if (!_turn->isComplete || _isDestroyed) return;
    if (_freeSpinsModel->isRoundOver()) MachineSounds::play(_sounds->scatterEnd);
    _turn->isTakeWinEnabled = false;
    signalTurnCycleComplete.dispatch();
}

}  // namespace machine
