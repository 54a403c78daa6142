/*
 * Takes a turn from the press of the button to the moment when the reels know where to stop. A
 * press first hurries the last turn to its end, then pays the bet and starts the reels and the
 * request; the reply is booked in the models and handed to the reels. Free spins and auto spins
 * come in through a delay that is counted down in tickSelfSpin. Wins are only noted in the turn's
 * owed amounts here, and settleOnLeaving books what is still open when the player goes. The
 * wasFreeSpin flag has to be set before doSpin, as the steps after it read it.
 */
#include "base/Random.h"
#include "devconfig/DevConfig.h"
#include "machine/MachineBase.h"
#include "machine/MachineReel.h"
#include "machine/Turn.h"
#include "machine/component/announcement/AnnounceComponent.h"
#include "machine/component/anticipation/AnticipationManagerComponent.h"
#include "machine/component/background/BackgroundComponent.h"
#include "machine/component/expandingsymbol/ExpandingSymbolComponent.h"
#include "machine/component/fiverow/FiveRowComponent.h"
#include "machine/component/freespins/IFreeSpinsComponent.h"
#include "machine/component/linecycle/LineCycleComponent.h"
#include "machine/component/lockedfreespin/LockedFreeSpinComponent.h"
#include "machine/component/mystery/MysteryComponent.h"
#include "machine/component/prize/PrizeComponent.h"
#include "machine/component/prize/PrizeReelController.h"
#include "machine/component/reelforeground/ReelForegroundComponent.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/spinmusic/ISpinMusicComponent.h"
#include "machine/component/spinrequest/AbandonedSpin.h"
#include "machine/component/spinrequest/SpinReply.h"
#include "machine/component/spinrequest/SpinRequestComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/component/symbolhighlight/ISymbolHighlightComponent.h"
#include "machine/component/winsfx/WinSfxComponent.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "machine/models/FreeSpinsModel.h"
#include "machine/models/MachineModel.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/app/RtAppMain.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/common/spins/SpinEvent.h"
#include "main/common/spins/SpinRequestEvent.h"
#include "main/data/CollectionUserProgress.h"
#include "main/net/GameRequest.h"
#include "main/outofcoins/OOCFlowController.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/multiXp/MultiXpDialogs.h"
#include "main/ui/panels/hud/HudPanelPersistent.h"
#include "main/ui/panels/machine/MachinePanel.h"
#include "main/ui/panels/machine/hud/MachineHudPanel.h"

namespace machine {

using component::spinrequest::AbandonedSpin;
using component::spinrequest::SpinReply;

namespace {

constexpr double RESUME_DELAY = 1;  // seconds before free spins go on
constexpr std::string_view BUMP_TESTER = "bumps";

void playerCantMakeBet() {
    if (!Core::dialogEngine->isEmpty()) return;  // he is being told already, or a level is about to bring coins
    Core::injector->getInstance<OOCFlowController>().outOfCoins();
}

}  // namespace

bool MachineBase::executeSpinProgress() {
    if (!_isInitialised || _isDestroyed) return false;
    const Hold hold(*this);
    if (!finishLastTurn() || !isSpinAllowed()) return false;

    Gui::fountainOverlay->stopFountain(true, true);
    // A bet above what the level allows is changed before the balance is checked, so that the
    // check is made on the bet that will be paid.
    if (getCurrentTotalBet() > getMaxBet()) autoAdjustBet();
    if (!canAffordNextBet()) {
        cancelAutoSpin();
        playerCantMakeBet();
        return false;
    }
    playerMakeBet();
    return true;
}

// Hurries on what is still being shown. False: something has to be seen, or played, before the next paid spin.
bool MachineBase::finishLastTurn() {
    Turn& turn = *_turn;
    // Notes whether post-turn news is waiting now; setPostTurnPending raises the flag too if some
    // arrives during this call. Compared with the state at the end, it shows whether news was
    // dealt with on the way.
    turn.wasPostTurnPending = turn.isPostTurnPending;
    if (isPrizeFlipping()) {
        stopNow();
        return false;
    }
    if (turn.isTakeWinEnabled) {
        takeWin();
        if (!canSpinAgainAfterTakeWin()) return false;
    }
    _reels->setRapidWithTest(std::exchange(turn.wasSpinStopped, false));

    // Free spins that are left are started by tickSelfSpin and not by a press.
    if (turn.isSpinning || getFreeSpinCount() > 0 || turn.awaitsEndFreeSpinsDialog) return false;
    if (turn.stages.holdSpin()) return false;
    // Each pass reports the current stage as ended. The bound stops the loop if the turn can't be
    // completed this way, for instance because a stage starts something that takes time.
    for (int passed = 0; !turn.isComplete && passed < static_cast<int>(Stage::COUNT); ++passed) resumeResults();
    const bool hasBroughtNews = turn.wasPostTurnPending && !turn.isPostTurnPending;  // which would cover the spin
    return turn.isComplete && !hasBroughtNews && !_isDestroyed;
}

bool MachineBase::isSpinAllowed() {
    if (_turn->isPostTurnPending) {
        _lineCycle->endCycle();
        signalPending.dispatch();
        return false;
    }
    if (Core::injector->getInstance<ChestTutorialModel>().transitionBetweenStages) return false;

    // A listener can refuse the spin by setting this flag during the dispatch, so it is cleared
    // just before and read right after.
    _turn->isSpinCancelled = false;
    Core::eventBus->dispatchEvent(SpinEvent(SpinEvent::SPIN_TRIGGERED, _spinResult));
    return !_turn->isSpinCancelled && !_isDestroyed;
}

bool MachineBase::isPrizeFlipping() const {
    return _prize->prizeReelController && _prize->prizeReelController->prizeFlipping();
}

// Starts a paid spin. The counters of the last free-spin round are cleared, and wasFreeSpin is
// lowered before doSpin uses it for the reels. The bet is taken off here, before any request
// exists, so settleOnLeaving has to return it if none was made.
void MachineBase::playerMakeBet() {
    _freeSpinsModel->turnFreeSpinCount = 0;
    _machineModel->turnFreeSpinPayout = 0;
    _machineModel->wasFreeSpin = false;
    _announce->executeSpinProgress();
    if (screen()) screen()->playerMakeBetH();
    _coins->subtract(static_cast<double>(getCurrentTotalBet()));
    doSpin();
    signalTurnStarted.dispatch();
}

// The reels start before the request leaves: the reply only tells them where to stop.
void MachineBase::doSpin() {
    Log::debug(this, "doSpin()");
    Turn& turn = *_turn;
    // The owed amounts are not cleared with the rest: takeResult adds to them, so anything not yet
    // booked is carried along.
    turn.stages.clearAll();
    turn.bonusResult.reset();
    turn.selfSpinDelay.reset();
    turn.spinTime = 0;
    turn.isSpinning = true;
    turn.isComplete = turn.isTakeWinEnabled = turn.wasFiveInARowTold = false;
    _machineModel->stopUponSpinResult = false;

    if (screen()) screen()->getHud()->resetMainMachineButtonForSpin();
    _background->hideWinBG();
    _winSfx->setBonusResult(std::nullopt);
    _spinResult->startSpin();
    _spinMusic->startSpin(getFreeSpinCount() > 0);
    _reelForeground->startSpin();
    _lockedFreeSpin->startSpin();
    _expandingSymbol->startSpin();
    _symbolHighlight->clearHighlightLockout();
    _anticipation->clearResult();
    _fiveRow->clear();
    _mystery->clear();
    _lineCycle->clearResult();

    _reels->spin(_machineModel->wasFreeSpin || turn.isAutoSpinMode);
    _spinRequest->sendSpinRequest();
    Core::eventBus->dispatchEvent(SpinEvent(SpinEvent::SPIN_STARTED));
}

void MachineBase::setDelaySpinRequest(bool delay) {
    _spinRequest->setDelaySpinRequest(delay);
}

void MachineBase::resumeSpinRequest() {
    Log::debug(this, "resumeSpinRequest");
    if (!_isDestroyed) _spinRequest->resumeSpinRequest();
}

void MachineBase::doSelfSpin(double delay) {
    // During a pause the spin is only marked as held and its delay is dropped; setPauseSelfSpins
    // later starts it with RESUME_DELAY.
    _turn->isSelfSpinHeld = _turn->areSelfSpinsPaused;
    if (!_turn->isSelfSpinHeld) _turn->selfSpinDelay = delay;
}

void MachineBase::tickSelfSpin(double dt) {
    std::optional<double>& delay = _turn->selfSpinDelay;
    // The pause is tested before the subtraction, so a running delay keeps its remainder. A delay
    // of 1 with ticks of 0.4 goes to 0.6, 0.2 and -0.2, and fires at the third tick.
    if (!delay || _turn->areSelfSpinsPaused || (*delay -= dt) > 0) return;
    delay.reset();
    if (getFreeSpinCount() == 0) {
        executeSpinProgress();
        return;
    }
    _machineModel->wasFreeSpin = true;
    // The listeners still count this spin among those left, but one of them may leave the machine.
    _themeData->setWonFreeSpins(getFreeSpinCount() - 1);
    doSpin();
    // With 5 spins left, the theme data already holds 4 while doSpin runs, and the model follows
    // only now.
    --_freeSpinsModel->freeSpinCount;
    ++_freeSpinsModel->turnFreeSpinCount;
    announceFreeSpinCount(signalUseFreeSpin);
}

void MachineBase::setPauseSelfSpins(bool pause) {
    if (!_isLoaded) return;
    // A pause takes hold only while free spins are left, so it doesn't stop auto spin. The flag
    // has to change before doSelfSpin is called, which would otherwise hold the spin again.
    _turn->areSelfSpinsPaused = pause && getFreeSpinCount() > 0;
    if (!pause && _turn->isSelfSpinHeld) doSelfSpin(RESUME_DELAY);
}

void MachineBase::setAutoSpinMode(bool autoSpinMode) {
    _turn->isAutoSpinMode = autoSpinMode;
    // Free spins use the same delay, so it is cleared only when none are left.
    if (!autoSpinMode && getFreeSpinCount() == 0) _turn->selfSpinDelay.reset();
}

void MachineBase::cancelAutoSpin() {
    if (screen()) screen()->getHud()->cancelAutoSpin();
    setAutoSpinMode(false);
}

// Takes up a free-spin round that was begun earlier. The mode, the locked wilds and the reels are
// set up first, then the counts, and only then do listeners hear that a turn has started. Played
// spins and payout come from the theme data, so the round's totals go on from where they were.
void MachineBase::executePendingFreeSpins(int spins, bool gift, bool execute, const Cells& lockedWildPositions) {
    const Hold hold(*this);
    if (Gui::persistentHud) Gui::persistentHud->hideXpBar(true);
    _machineModel->setMode(MachineModel::MODE_FREESPINS);
    Core::eventBus->dispatchEvent(SpinEvent(SpinEvent::PENDING_FREE_SPIN_RESUMED));
    if (!lockedWildPositions.empty()) {
        _spinResult->setCurrentLockedWilds(lockedWildPositions);
        _lockedFreeSpin->initLockedWilds(lockedWildPositions);
    }
    if (_machineSettings->freeSpinsBackground) _freeSpins->fadeBackdrops(1);
    _freeSpins->replaceReels(true, true);

    _freeSpinsModel->turnFreeSpinCount = _themeData->getPlayedFreeSpinCount();
    _machineModel->turnFreeSpinPayout = _themeData->getPlayedFreeSpinPayout();
    updateBet();
    _machineModel->giftFreeSpinActive = gift;
    _freeSpinsModel->freeSpinCount = std::max(0, spins);
    signalTurnStarted.dispatch();
    if (execute && spins > 0) doSelfSpin(RESUME_DELAY);
}

void MachineBase::announceFreeSpinCount(FreeSpinSignal& signal) {
    signal.dispatch(_machineModel->giftFreeSpinActive, getFreeSpinCount(), getCurrentTotalBet(), getCurrentLines());
}

void MachineBase::spinRequestCompleteH() {
    const Hold hold(*this);
    const Value reply = getLastSpinObject();
    // Checked before anything is booked, so an unusable reply changes neither the counts nor the
    // owed amounts.
    if (!reply["udata"].isObject() || !_spinResult->canParse(reply["spinRes"])) {
        Log::warn(this, reply.isMissing()           ? "receivedObject null"
                        : reply["udata"].isObject() ? "spinRes unusable"
                                                    : "receivedObject.udata null");
        return SpinReply::giveUp();
    }
    takeResult(reply);
    // A listener to the signals in takeResult may have left the machine. The reels then get
    // nothing, but the event below still goes out.
    if (!_isDestroyed) handResultToReels();
    Core::eventBus->dispatchEvent(SpinRequestEvent(reply));
    signalResultProcessed.dispatch();
}

void MachineBase::takeResult(const Value& reply) {
    SpinResultComponent& result = *_spinResult;
    if (devconfig::DevConfig::id == BUMP_TESTER) addDeveloperBumps(reply["spinRes"]);
    result.parseResultResponse(reply["spinRes"], reply["udata"], _themeData->getId());
    result.setBetTotalAmount(getCurrentTotalBet());
    // Noted as owed and not yet added to the balance: creditWin books the lines once the reels
    // stand, and the bag follows at a later stage.
    _turn->owed.lines += result.getTotalWin();
    _turn->owed.bag += result.getBag().winAmount;
    // With 4 spins left and 10 won the count becomes 14. The result is told what remains only
    // after this sum.
    _freeSpinsModel->freeSpinCount += result.getFreeSpins();
    result.setFreeSpinsRemaining(getFreeSpinCount());
    // The paid spin that wins a round adds nothing to the round's payout.
    if (_machineModel->wasFreeSpin) _machineModel->turnFreeSpinPayout += result.getTotalWin();
    if (result.getFreeSpins() > 0 && _freeSpinsModel->turnFreeSpinCount > 0) Log::debug(this, "Retriggered");

    for (const LevelData& level : SpinReply::book(reply, result.getResult(), *_themeData, getCurrentTotalBet())) {
        signalLevelup.dispatch(level);
    }
    announceFreeSpinCount(signalGotFreeSpin);
}

// Lets every reel land from three places before its stop to one behind it.
void MachineBase::addDeveloperBumps(Value spinRes) const {
    Value stops = Value::list();
    Value grid = Value::list();
    for (int reel = 0; reel < _machineSettings->reelCount; ++reel) {
        const Value& strip = _serverMachineData["reels"][reel];
        const int length = static_cast<int>(strip.size());
        // Leaves before spinRes is touched, so a missing strip keeps the reply as it was.
        if (length == 0) return;
        int stop = base::number::toInt32(spinRes["ridx"][reel].number() - 3 + base::randomBelow(5));
        stop = stop >= length ? 0 : stop < 0 ? length - 1 : stop;
        Value rows = Value::list();
        // The strip is a ring: with length 30, stop 29 and three rows, the places are 29, 0 and 1.
        for (int row = 0; row < _machineSettings->rowCount; ++row) rows.push(strip[(stop + row) % length]);
        stops.push(stop);
        grid.push(rows);
    }
    spinRes.set("pbridx", stops);
    spinRes.set("pbr", grid);
    Log::debug(this, "Made-up bumps", "spinRes", spinRes);
}

void MachineBase::handResultToReels() {
    _anticipation->calculateAnticipationSymbols();
    if (_spinResult->hasBonus()) signalGotBonusGame.dispatch();
    _symbolHighlight->spinRequestComplete();
    _reels->processResult(_machineModel->wasFreeSpin, _turn->isAutoSpinMode);
    // Stop was pressed before the reply came, when stopNow could only note it. With a result it
    // can now act.
    if (_machineModel->stopUponSpinResult) stopNow();
}

void MachineBase::stopNow() {
    if (!_isInitialised || _isDestroyed) return;
    _turn->wasSpinStopped = true;
    _spinMusic->earlyStop();
    if (isPrizeFlipping()) return _prize->prizeReelController->stopNow();

    // Without a result the reels have no place to stop at, so the wish is kept for
    // handResultToReels.
    _machineModel->stopUponSpinResult = !_spinResult->hasResult();
    if (!_spinResult->hasResult()) return;
    if (_freeSpins->preventQuickStop()) return;
    _anticipation->quickStop();
    _reelForeground->quickStop();
}

void MachineBase::reelSpinCompleteH(MachineReel& reel) {
    _anticipation->reelSpinComplete(reel);
    _lockedFreeSpin->reelSpinComplete(reel);
    // Reel ids count from 0, so this lets only the last reel through: after it there is nothing
    // left to stop.
    if (reel.getId() != _machineSettings->reelCount - 1) return;
    if (screen()) screen()->setMainMachineButtonClickable(false);
    signalStopDisable.dispatch();
}

// No spin reply sets the balance, so whatever the turn has not booked yet is booked here. At a restart nothing is told:
// the log-in does it.
void MachineBase::settleOnLeaving() {
    Turn& turn = *_turn;
    // Has to be read before the stages are cleared. During a spin, the news is untold as soon as
    // the reply is there; afterwards, as long as its stage still waits.
    const bool isUntold = turn.isSpinning ? _spinResult->hasResult() : turn.stages.has(Stage::PLAY_MULTI_XP);
    turn.stages.clearAll();
    if (isUntold && Core::app->isPreloaded()) Dialog::showWonDoubleXp(getLastSpinObject());
    for (std::int64_t* owed : {&turn.owed.lines, &turn.owed.bag, &turn.owed.bonus}) credit(*owed);
    if (!std::exchange(turn.isSpinning, false)) return signalDestroyComplete.dispatch();

    const std::shared_ptr<GameRequest>& request = _spinRequest->spinRequest();
    // The outcome is still open, so AbandonedSpin takes over the request, and the end is reported
    // only when it has settled.
    if (request && !request->isComplete()) {
        const auto spin = create<AbandonedSpin>(request, _themeData, _coins);
        spin->signalSettled.add(this, [this] {
            const Hold hold(*this);
            signalDestroyComplete.dispatch();
        });
        return;
    }
    if (!request && _machineModel->wasFreeSpin) {
        // tickSelfSpin has already stored one spin less, so a stored 4 goes back to 5.
        _themeData->setWonFreeSpins(_themeData->getWonFreeSpinCount() + 1);  // the server has never heard of it
    } else if (!request) {
        // Returns the bet that playerMakeBet took off.
        _coins->add(static_cast<double>(getCurrentTotalBet()));
    } else if (_spinResult->hasResult() && _spinResult->hasCollectionPrize()) {
        // allReelSpinSCompleted does this when the reels stop, which they no longer will for this
        // machine.
        Core::collectionUserProgress->registerPendingPrize(_themeData->getId(), _spinResult->getCollectionPrizeId());
    }
    signalDestroyComplete.dispatch();
}

void MachineBase::setPostTurnPending(bool pending) {
    _turn->isPostTurnPending = pending;
    // Only raised here and never lowered, so news that comes and goes within a press still leaves
    // a trace for finishLastTurn.
    _turn->wasPostTurnPending |= pending;
}

void MachineBase::addBonusPayoutToFreeSpinWinTotal(std::int64_t payout) {
    _machineModel->turnFreeSpinPayout += payout;
}

bool MachineBase::autoSpinMode() const {
    return _turn->isAutoSpinMode;
}

bool MachineBase::isSpinning() const {
    return _turn->isSpinning;
}

bool MachineBase::isTurnComplete() const {
    return _turn->isComplete;
}

bool MachineBase::getPreviousSpinStopped() const {
    return _turn->wasSpinStopped;
}

int MachineBase::getFreeSpinCount() const {
    return _freeSpinsModel->freeSpinCount;
}

std::int64_t MachineBase::getTurnFreeSpinPayout() const {
    return _machineModel->turnFreeSpinPayout;
}

const Value& MachineBase::getLastSpinObject() const {
    return _spinRequest->receivedObject();
}

}  // namespace machine
