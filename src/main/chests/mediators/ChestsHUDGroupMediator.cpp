/*
 * Drives the HUD button of the prize boxes from events. initialize sets three groups of listeners,
 * for boxes, play and tutorial, and then fills the view from the models, since events sent earlier
 * were missed. Spins disable the button and free spins quieten it, while active tutorial stages
 * take over its enabling. With announcements turned off, a completed achievement is kept in
 * _achievement and shown at the end of a spin or of the double-your-win dialog.
 */
#include "main/chests/mediators/ChestsHUDGroupMediator.h"

#include "machine/component/freespins/followFreeSpins.h"
#include "machine/events/MachineEvent.h"
#include "main/Core.h"
#include "main/chests/events/ChestNotificationStatusUpdatedEvent.h"
#include "main/chests/events/ChestSettingsEvent.h"
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/chests/events/PrizeBoxEvent.h"
#include "main/chests/events/SpinCounterEvent.h"
#include "main/chests/events/SpinCounterStatusEvent.h"
#include "main/cheststutorial/events/ChestStagedTutorialEvent.h"
#include "main/common/spins/SpinEvent.h"
#include "main/data/PlayerData.h"
#include "main/doubleyourwin/events/DoubleYourWinDialogEvent.h"
#include "main/stickers/events/AStickerEvent.h"
#include "zel/gpustage/GpuStage.h"

namespace client::chests::mediators {

using events::PrizeBoxEvent;
using Stages = cheststutorial::enums::ChestTutorialStageTypeEnum;

void ChestsHUDGroupMediator::initialize() {
    // Such a player gets the disabled prompt and none of the listeners below, so the button does
    // not follow the model for him.
    if (_users.currentPlayer()->hasLegacyPrizes()) return _view.activateDisabledPrompt();
    _model.isFSInProgress = false;  // those of the last machine may have been left
    listenToBoxes();
    listenToPlay();
    listenToTutorial();
    _view.signalClicked.add(this, &ChestsHUDGroupMediator::clickedH);
    _view.setVerbose(_settings.eventsEnabled);
    _view.updateBoxIcon(_model.nextBoxAwardedType);
    // Outside a machine the counter text is not set here; it waits for SpinCounterEvent::UPDATED.
    if (_machines.currentMachine()) showCounter();
    _view.updateNotifications(_model.notificationOpenActive, _model.notificationStartActive);
}

void ChestsHUDGroupMediator::listenToBoxes() {
    const auto showNextBox = [this] { _view.updateBoxIcon(_model.nextBoxAwardedType); };
    using News = events::ChestNotificationStatusUpdatedEvent;
    _eventBus.add(News::UPDATED, this, [this](const News& news) {
        _view.updateNotifications(news.openNotificationVisible, news.startNotificationVisible);
    });
    _eventBus.add(events::SpinCounterEvent::UPDATED, this, &ChestsHUDGroupMediator::showCounter);
    _eventBus.add(events::ChestSettingsEvent::EVENTS_TOGGLE_UPDATED, this,
                  [this](const events::ChestSettingsEvent& event) { _view.setVerbose(event.value); });
    _eventBus.add(PrizeBoxEvent::FLY_TO_TRAY_FINISHED, this, [this, showNextBox] {
        showNextBox();
        // With the tray out, ChestsPanelMediator::landedH bursts the tile instead.
        if (!_model.isTrayOpen) _view.triggerBurst();
    });
    _eventBus.add(PrizeBoxEvent::FLY_TO_TRAY_FINISHED_SILENT, this, showNextBox);
    // The tap that has just closed the tray does not open it again.
    _eventBus.add(ChestsPanelEvent::SHOWN, this, [this] { _isTrayClosing = true; });
    _eventBus.add(ChestsPanelEvent::POST_CLOSED, this, [this] { _isTrayClosing = false; });
}

void ChestsHUDGroupMediator::listenToPlay() {
    _eventBus.add(SpinEvent::SPIN_STARTED, this, [this] {
        enableOutsideTutorial(false);
        _view.startCounterAnimation();
    });
    _eventBus.add(SpinEvent::SPIN_FINISHED, this, [this] {
        enableOutsideTutorial(true);
        showAchievement();
    });
    // Leaving a machine in the middle of a spin may bring no SPIN_FINISHED, and the button would
    // then stay disabled.
    _eventBus.add(MachineEvent::CLEARED, this, [this] { enableOutsideTutorial(true); });
    followFreeSpins(_eventBus, this, &ChestsHUDGroupMediator::setFreeSpins);
    _eventBus.add(stickers::events::AStickerEvent::MODEL_UPDATED, this, &ChestsHUDGroupMediator::achievementsH);
    _eventBus.add(doubleyourwin::events::DoubleYourWinDialogEvent::CLOSED, this,
                  &ChestsHUDGroupMediator::showAchievement);
}

// Until a box unlocks the player is led elsewhere.
void ChestsHUDGroupMediator::listenToTutorial() {
    using cheststutorial::events::ChestStagedTutorialEvent;
    _eventBus.add(ChestStagedTutorialEvent::STAGE_COMPLETED, this, [this](const ChestStagedTutorialEvent& event) {
        // The button goes off when BAKINGBOX is completed or while WELCOME is the current step;
        // the end of another step turns it on.
        _view.enableHudPanelButton(event.stage != Stages::BAKINGBOX && _tutorial.currentStage() != Stages::WELCOME);
    });
    _view.enableHudPanelButton(!_tutorial.leadsToFirstBox());
}

// While tutorial stages are active, listenToTutorial decides about the button, and a finished spin
// must not enable it.
void ChestsHUDGroupMediator::enableOutsideTutorial(bool enabled) {
    if (!_tutorial.stagesActive()) _view.enableHudPanelButton(enabled);
}

void ChestsHUDGroupMediator::showCounter() {
    _view.updateText(_model.spinCounterString, _model.isTrayFull);
    // Comes after updateText, so that a new text cannot bring the counter back during free spins.
    if (_model.isFSInProgress) _view.setCounterVisibility(false);
}

// They bring no boxes nearer.
void ChestsHUDGroupMediator::setFreeSpins(bool areRunning) {
    _model.isFSInProgress = areRunning;
    _view.buttonAnimationsEnabled = !areRunning;
    // After free spins the counter returns if it has a text; an empty one keeps it hidden.
    _view.setCounterVisibility(!areRunning && !_model.spinCounterString.empty());
    _eventBus.dispatchEvent(events::SpinCounterStatusEvent());
}

// With announcements on, the search is skipped and _achievement keeps its value.
void ChestsHUDGroupMediator::achievementsH() {
    if (_settings.eventsEnabled) return;
    _achievement = nullptr;
    // The latest, and of several at once the one with the lowest number.
    const auto rank = [](const Sticker& sticker) {
        // Pairs compare by the first part, then by the second. The time is negated so that the
        // latest sorts first: times 100 and 200 become -100 and -200, and 200 wins. Two stickers
        // of time 200 with ids 9 and 10 compare as numbers, so 9 wins.
        return std::pair(-sticker->awardedTime, base::number::toInt32(sticker->id));
    };
    for (const Sticker& sticker : _achievements.stickerVos) {
        if (!sticker->achievementComplete) continue;
        if (!_achievement || rank(sticker) < rank(_achievement)) _achievement = sticker;
    }
    if (!_achievement) _view.clearAchievementStickerNotif();
}

void ChestsHUDGroupMediator::showAchievement() {
    if (_achievement) _view.setAchievementStickerNotif(_achievement);
}

void ChestsHUDGroupMediator::clickedH() {
    if (_isTrayClosing) return Core::gpuStage->ignoreSecondClick();  // it would open it again
    _eventBus.dispatchEvent(ChestsPanelEvent(ChestsPanelEvent::SHOW));
}

}  // namespace client::chests::mediators
