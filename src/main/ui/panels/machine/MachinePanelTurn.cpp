// From a touch to a spin, what the HUD is told on the way, and what is shown once the turn is over.
#include "machine/MachineBase.h"
#include "machine/component/freespins/IFreeSpinsComponent.h"
#include "machine/component/prize/PrizeComponent.h"
#include "machine/component/prize/PrizeReelController.h"
#include "machine/component/reelsInputCatcher/ReelsInputCatcherComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/events/MachineEvent.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "machine/models/FreeSpinsModel.h"
#include "machine/models/MachineModel.h"
#include "machine/models/WinAmountDisplayNumber.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/ads/AdsModel.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/common/purchasing/managers/MultiXpManager.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/fb/RequestInManager.h"
#include "main/managers/files/IFileManager.h"
#include "main/stats/LocalStats.h"
#include "main/stats/MachineStats.h"
#include "main/stats/SessionStats.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/RewardDialogs.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/fiverow/FiveRowDialog.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"
#include "main/ui/panels/coinswarm/Balances.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"
#include "main/ui/panels/machine/MachinePanel.h"
#include "main/ui/panels/machine/hud/MachineHudPanel.h"
#include "platform/window/NativeStage.h"
#include "zel/gpustage/touch/TouchData.h"
#include "zel/mobile/ScreenTimeout.h"

namespace client {

bool isTierUpDue();
void showTierUps();
bool isLowerBetDue();
void lowerBet();
bool isNewPrizeBoxDue();
void announceNewPrizeBox();
bool isCrossPromoDue();
void showCrossPromo();

namespace ui::panels::machine {

namespace {

// What follows a turn, after the end of free spins and the levels gained. Each is asked again when its turn comes, and
// runs if it is due.
struct FollowUp {
    bool (*isDue)();
    void (*run)();
    bool holdsSpin = true;  // while it is due, the next wish to spin brings it up instead
};
// They run in this order. Lowering the bet does not hold the spin: if it alone is due, the next
// spin goes ahead without it.
constexpr FollowUp FOLLOW_UPS[] = {
    {isTierUpDue, showTierUps},
    {isLowerBetDue, lowerBet, /*holdsSpin=*/false},
    {isNewPrizeBoxDue, announceNewPrizeBox},
    {isCrossPromoDue, showCrossPromo},
};

constexpr double SWIPE_SPEED = 800;  // layout units a second, up or down
constexpr double SWIPE_DISTANCE = 80;
constexpr auto FIVE_IN_A_ROW_SHOW_TIME_PERIOD = 5min;
constexpr auto STAR_DELAY = 500ms;
constexpr auto DOWNLOAD_PAUSE = 20s;
constexpr std::array BACKGROUND_DOWNLOADS{"machine_preload", "lobby_music"};

// Both the speed and the distance have to be passed, in either direction. At a dpiScale of 2 that
// is more than 1600 a second and more than 160 from where the finger went down.
bool isSwipe(const zel::gpustage::touch::TouchData& touch) {
    return std::abs(touch.calcDeltaAverage(10, 0.6).y) > SWIPE_SPEED * Core::dpiScale &&
           std::abs(touch.getStartDelta().y) > SWIPE_DISTANCE * Core::dpiScale;
}

bool freeSpinsBringXp() {
    return base::number::parseInt(Core::bootVars["fsxp"].toText()) != 0;
}

}  // namespace

using zel::mobile::ScreenTimeout;

void MachinePanel::listenToMachine() {
    MachineBase& game = *_machine;
    game.signalTurnStarted.add(this, &MachinePanel::turnStartedH);
    game.signalSpinStarted.add(this, &MachinePanel::machineSpinStartedH);
    game.signalUseFreeSpin.add(this, &MachinePanel::freeSpinCountH);
    game.signalGotFreeSpin.add(this, &MachinePanel::freeSpinCountH);
    game.signalReelSpinComplete.add(this, &MachinePanel::machineReelSpinCompleteH);
    // Level-ups are only collected during the turn. processPostTurnCycle shows them, after the end
    // of the free spins.
    game.signalLevelup.add(this, [this](const LevelData& level) { _state->levelUpList.push_back(level); });
    game.signalStartSpinRequest.add(this, &MachinePanel::startSpinRequestH);
    game.signalFiveInARow.add(this, [this](const ::machine::MachineSymbol* symbol, int) { fiveInARowH(symbol); });
    game.signalGotBonusGame.add(this, &MachinePanel::loadBonusGame);
    game.signalStartBonusGame.add(this, &MachinePanel::startBonusGame);
    game.signalTakeWinStarted.add(this, &MachinePanel::machineTakeWinH);
    game.signalPending.add(this, &MachinePanel::processPostTurnCycle);
    game.signalTurnCycleComplete.add(this, &MachinePanel::turnCycleCompleteH);

    MachineHudPanel* const hud = _machineHud.get();
    const auto enableStop = [hud] {
        hud->disableStop();
        hud->powerUpStopButton();
    };
    game.signalStopEnable.add(hud, enableStop);
    game.signalStopDisable.add(hud, &MachineHudPanel::disableStop);
    game.signalUpdateBet.add(hud, &MachineHudPanel::updateBet);
    game.signalGotFreeSpins.add(hud, [hud, &game] {
        hud->setFreeSpins(game.getFreeSpinCount());
        // The pause lasts for the whole round of free spins, and showEndOfFreeSpins lifts it.
        if (game.getFreeSpinCount() > 0) Core::multiXpManager->pause();
    });
    // The controller may be null, and then the stop button follows the machine's own signals
    // alone.
    if (const auto& prizeReel = game.getPrizeComponent().prizeReelController) {
        prizeReel->signalPrizeReelStopPowerDown.add(hud, &MachineHudPanel::powerDownStopButton);
        prizeReel->signalPrizeReelStopEnable.add(hud, enableStop);
        prizeReel->signalPrizeReelStopEnable.add(hud, &MachineHudPanel::forceStopButton);
        prizeReel->signalPrizeReelFliping.add(hud, &MachineHudPanel::disableStop);
        prizeReel->signalPrizeReelFliping.add(hud, &MachineHudPanel::forceStopButton);
    }

    // While the dialog engine asks for a pause, the machine must not spin by itself under a
    // dialog.
    Core::dialogEngine->signalPauseMachine.add(&game, [&game] { game.setPauseSelfSpins(true); });
    Core::dialogEngine->signalResumeMachine.add(&game, [&game] { game.setPauseSelfSpins(false); });

    Container2d& reels = *game.getReelsInputCatcherComponent().getDisplay();
    reels.setTouch(true, false);
    reels.signalTouch.add(this, &MachinePanel::displayTouchH);
    // Keeps, for each finger, whether the reels were spinning when it went down. On release that
    // answer moves to _tapStops, where displayTouchH compares it with the state at the click. Down
    // on spinning reels and up after they have landed gives true against false, and no spin.
    Core::stage->signalEveryPointer.add(this, [this](const platform::window::PointerEvent& pointer) {
        if (pointer.kind == pointer.DOWN) _stops[pointer.id] = _machine->isSpinning();  // it may roll onto the reels
        if (pointer.kind == pointer.UP) _tapStops = _stops[pointer.id];
        if (pointer.kind != pointer.UP && pointer.kind != pointer.CANCEL) return;
        // The entry goes with its finger, so that a later touch with the same id starts afresh.
        _stops.erase(pointer.id);
        _swipeSpinStart = false;
    });
}

void MachinePanel::displayTouchH(const SwipeEvent& event) {
    if (_destroying) return;
    const bool isSpinning = _machine->isSpinning();
    // A swipe counts only if the finger went down on the reels. One that slides onto them from
    // elsewhere has not set this.
    if (event.getType() == SwipeEvent::DOWN) _swipeSpinStart = true;
    // One that was to stop the reels must not spin them, if they land before the finger has left.
    const bool isTap = event.getType() == SwipeEvent::CLICK && _tapStops == isSpinning && _mainMachineButtonClickable;
    const bool isSwiping = event.getType() == SwipeEvent::MOVE && _swipeSpinStart && isSwipe(event.getTouchData());
    if (isTap || isSwiping) hudPanelSpinClickedH();
}

// Taps and swipes on the reels end here. The same call stops reels that spin and otherwise asks
// for the next step, so the caller need not know which it is.
void MachinePanel::hudPanelSpinClickedH() {
    if (_destroying) return;
    if (_machine->isSpinning()) return executeStop();
    // The second tap of a double one, while a new level waits for the last win to fade: it would cover the spin.
    const bool awaitsNews = _machine->isTurnComplete() && Core::dialogEngine->getDialogCount() > 1;
    awaitsNews ? _machineHud->cancelAutoSpin() : executeSpinProgress();
}

void MachinePanel::executeStop() {
    _machineHud->powerDownStopButton();
    _machine->stopNow();
}

void MachinePanel::executeSpinProgress() {
    // The button becomes clickable in planFollowUps, once the turn has got as far as taking the
    // win or its end.
    if (!_mainMachineButtonClickable || !_machineHud) return;
    pauseBackgroundDownloads();
    Core::eventBus->dispatchEvent(ChestsPanelEvent(ChestsPanelEvent::ATTEMPT_HIDE));
    _machine->executeSpinProgress();
}

// Keeps the downloads out of the way of the spin. Each spin sets the timer again, so they come
// back after a pause in playing.
void MachinePanel::pauseBackgroundDownloads() {
    for (const char* tag : BACKGROUND_DOWNLOADS) Core::fileManager->pauseTag(tag);
    _bgPreloadTimer.once(DOWNLOAD_PAUSE, [this] { resumeBackgroundDownloads(); });
}

void MachinePanel::resumeBackgroundDownloads() {
    // This may also be called before the time is up, and then the timer must not fire later.
    _bgPreloadTimer.stop();
    for (const char* tag : BACKGROUND_DOWNLOADS) Core::fileManager->unpauseTag(tag);
}

void MachinePanel::turnStartedH() {
    _machineHud->setAllButtonsActive(false);
    // Drops what the last turn has planned. planFollowUps decides anew for this one.
    _showEndFreeSpin = false;
    _machine->winAmountDisplayNumber().reset();
}

// A spin waits until the gifts that he has just collected are saved.
void MachinePanel::startSpinRequestH() {
    fb::RequestInManager* const inbox = Core::requestInManager;
    if (!inbox || !inbox->isRequestInProgress()) return;
    // The machine is told to wait before the dialog opens. The saved request closes the dialog,
    // and the end of the dialog, however it came about, resumes the spin, so there is a single way
    // back.
    _machine->setDelaySpinRequest(true);
    auto* const wait = Dialog::openLoading().get();
    inbox->signalSaveRequestComplete.addOnce(wait, [wait] { wait->closeAndCancelPending(); });
    wait->signalDestroyed.add(_machine.get(), &MachineBase::resumeSpinRequest);
}

void MachinePanel::fiveInARowH(const ::machine::MachineSymbol* symbol) {
    const Milliseconds now = Core::getTimeMS();
    const bool isNews = !_fiveInARowLastShownTime || now >= *_fiveInARowLastShownTime + FIVE_IN_A_ROW_SHOW_TIME_PERIOD;
    // The machine waits for fiveInARowShareShownH, so each way out has to lead to it: at once if
    // nothing is shown, or else when the dialog is destroyed.
    if (!symbol || !isNews || !Dialog::canShare() || !_machine->getSpinResultComponent().hasFiveInARowShare()) {
        return _machine->fiveInARowShareShownH();
    }
    // The time is noted only when a dialog is opened. After one that was shown, another 4 minutes
    // later is skipped, and one after exactly 5 minutes is shown.
    _fiveInARowLastShownTime = now;
    Dialog::openFiveRow(*symbol)->signalDestroyed.add(_machine.get(), &MachineBase::fiveInARowShareShownH);
}

void MachinePanel::machineSpinStartedH() {
    _machineHud->reelSpinStarted();
    ScreenTimeout::keepScreenAwake(AWAKE_WHILE_SPINNING, true);
    // Not by the count of free spins, which is 0 during the last of them.
    if (_machine->model().wasFreeSpin && !freeSpinsBringXp()) return;
    const bool isDouble = Core::multiXpManager->isMultiXpActive();  // as the request that has just left says
    // XP gathers here until the timer fires, so quick spins share one swarm. Two spins of 40 XP at
    // the double rate, within half a second, add 80 each, and 160 fly together.
    _pendingXp += _machine->getBetTotalXp() * (isDouble ? 2 : 1);
    // The timer that already runs takes this spin's XP along. Starting it again would put the
    // stars off with every quick spin.
    if (_starTimer.isRunning()) return;
    _starTimer.once(STAR_DELAY, [this, isDouble] {
        Gui::iconSwarm->starSwarm(_machineHud->getBetPosition(), std::exchange(_pendingXp, 0), isDouble);
    });
}

// At once. On leaving, that is before the lobby's bar is made: it follows no stars.
void MachinePanel::creditPendingXp() {
    // The timer has to stop first, or its stars would still set out after the XP has been
    // credited. The amount is zeroed as it is read, so a second call adds nothing.
    _starTimer.stop();
    if (Gui::iconSwarm) Gui::iconSwarm->landStars();
    if (_pendingXp != 0) coinswarm::Balances::addXp(std::exchange(_pendingXp, 0));
}

// Serves both the winning and the using of a free spin, so the theme data follows the count in
// both directions.
void MachinePanel::freeSpinCountH(bool /*gift*/, int count, std::int64_t totalBet) {
    _themeData->setWonFreeSpins(count, totalBet);
    if (_machineHud) _machineHud->hideGamePays();
}

void MachinePanel::machineReelSpinCompleteH() {
    _machineHud->decrementFreeSpins();
    _machineHud->machineReelSpinCompleteH();
    const int id = _themeData->getId();
    auto& adverts = Core::injector->getInstance<ads::AdsModel>();
    // Written after each spin, so a result without a promotion takes back the one before.
    adverts.promotingMachine = _machine->getSpinResultComponent().showCrossPromo() ? std::optional(id) : std::nullopt;
    if (_machine->getSpinResultComponent().isLargeWin()) adverts.isWayHomeSpared = true;

    // Taken from the model and not from the count, which is already 0 in the last free spin. The
    // statistics keep free and paid spins apart by it.
    const bool wasFree = _machine->model().wasFreeSpin;
    const std::int64_t bet = _machine->getSpinResultComponent().getBetTotalAmount();
    const std::int64_t win = _machine->getSpinResultComponent().getTotalWin();
    Core::analyticsManager->logSpin(_themeData->getIdName(), bet, win, Core::userData->getPlayerData().spinCount());
    Core::localStats->spinCount->increment();
    Core::sessionStats->addSpin(id);
    Core::machineStats->addSpin(id, wasFree);
    Core::machineStats->addCoinsBet(id, bet, wasFree);
    Core::machineStats->addCoinsWon(id, win);
}

void MachinePanel::machineTakeWinH() {
    if (!_machineHud) return;
    _machineHud->enabledTakeWin(true);
    // The player may go on while the win is still to be taken, so what follows has to be planned
    // here already. machineTurnComplete plans it again with the state at the end.
    planFollowUps();
}

void MachinePanel::machineTurnComplete() {
    if (!_machineHud) return;
    ScreenTimeout::keepScreenAwake(AWAKE_AT_REST, true);
    planFollowUps();
}

// Only decides what is to follow and shows nothing, so it may run more than once in a turn. The
// pending mark makes the machine call processPostTurnCycle at the next wish to spin.
void MachinePanel::planFollowUps() {
    // Must come first, as the level-ups of other machines count in the pending mark below.
    takeOverLevelUps();
    _mainMachineButtonClickable = true;
    _showEndFreeSpin = _machine->freeSpinsModel().isRoundOver();
    _machine->setPostTurnPending(_showEndFreeSpin || !_state->levelUpList.empty() ||
                                 std::ranges::any_of(FOLLOW_UPS, [](const FollowUp& followUp) {
                                     return followUp.holdsSpin && followUp.isDue();
                                 }));
    // With free spins left only the spin buttons wake, since the round goes on at the bet that won
    // it.
    if (_machine->getFreeSpinCount() == 0) {
        _machineHud->setAllButtonsActive(true);
    } else {
        _machineHud->setSpinButtonsActive(true);
    }
}

// Can run twice in a turn. While the card at the end of free spins is opening, the first run stops
// before the event; the card's signal brings the second, which shows the rest and reports the turn
// as complete.
void MachinePanel::turnCycleCompleteH() {
    processPostTurnCycle();
    if (_awaitsEndCard || _destroying) return;
    Core::eventBus->dispatchEvent(MachineEvent(MachineEvent::MACHINE_TURN_COMPLETE));
}

void MachinePanel::processPostTurnCycle() {
    takeOverLevelUps();
    // The marks are cleared before anything is shown, so the follow-ups run here no longer hold a
    // spin.
    _machine->setPostTurnPending(false);
    _awaitsEndCard = false;
    if (_showEndFreeSpin) showEndOfFreeSpins();
    // The rest waits for the card. The next run finds _showEndFreeSpin false, and so goes straight
    // on to the levels.
    if (_awaitsEndCard) return;
    if (!_state->levelUpList.empty()) showLevelUps();
    for (const FollowUp& followUp : FOLLOW_UPS) {
        // Asked only now, because a dialog opened by an earlier entry may have changed the answer.
        if (followUp.isDue()) followUp.run();
    }
}

void MachinePanel::showEndOfFreeSpins() {
    // Cleared before the card opens, since its signals lead back into processPostTurnCycle, which
    // would open another.
    _showEndFreeSpin = false;
    Core::multiXpManager->restart();
    const int count = _machine->freeSpinsModel().turnFreeSpinCount;
    const std::int64_t payout = _machine->getTurnFreeSpinPayout();
    // A component that shows its own ending leaves _awaitsEndCard false, so the follow-ups go on
    // at once.
    if (_machine->getFreeSpinsComponent().openEndFreeSpinsDialog(count, payout, _themeData->getIdName())) return;
    const auto end = _machine->openEndFreeSpinsDialog(count, payout);
    end->signalPostClose.add(_machine.get(), &MachineBase::endFreeSpinsDialogShown);
    // A card whose opening was cancelled is not waited for, or the turn would never be completed.
    _awaitsEndCard = !end->isOpenCancelled();
    end->signalPostOpen.addOnce(this, &MachinePanel::turnCycleCompleteH);
    // A quick tap closes it before it has quite opened.
    end->signalPostClose.addOnce(this, [this] {
        // After a normal opening the flag is already down, and the close does nothing here.
        if (_awaitsEndCard && !_destroying) turnCycleCompleteH();
    });
}

// A machine that had to give way to this one, in the middle of a spin, could not show its own.
void MachinePanel::takeOverLevelUps() {
    std::vector<LevelData>& list = _state->levelUpList;
    for (const auto& [machine, left] : Core::machinePanelStates) {
        // Its own list must be left out: it would be emptied and put back into itself.
        if (left == _state) continue;
        // The other list is emptied as it is read, so that no level-up is shown and paid twice,
        // and a further call finds nothing.
        const std::vector<LevelData> earlier = std::exchange(left->levelUpList, {});
        // The earlier ones go in front, as mergeLevelUps takes the first as the lowest level and
        // the last as the highest. With 7 left behind and 8 gained here, the list is 7, 8.
        list.insert(list.begin(), earlier.begin(), earlier.end());
    }
}

void MachinePanel::showLevelUps() {
    creditPendingXp();  // no star flies over the dialog
    Gui::fountainOverlay->sendStickersHome();
    _state->showLevelUps(*_themeData);
}

}  // namespace ui::panels::machine

}  // namespace client
