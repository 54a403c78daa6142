/*
 * Runs the tray: its visibility, its contents and the touches on its boxes. Wishes to hide it go
 * out as ATTEMPT_HIDE, and HIDE on the bus takes it down; showH and hideH keep isTrayOpen in step
 * with the view. Showing it pauses the auto-spin, and the view's post-closed signal resumes it.
 * During the first box's tutorial steps a check on each tick brings the tray back when nothing
 * stands in its way.
 */
#include "main/chests/mediators/ChestsPanelMediator.h"

#include "machine/events/MachineEvent.h"
#include "main/Core.h"
#include "main/app/events/AppEvent.h"
#include "main/chests/events/ChestSlotsEvent.h"
#include "main/chests/events/ChestSlotsTimerEvent.h"
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/chests/events/PrizeBoxEvent.h"
#include "main/chests/views/ChestOpenDialog.h"
#include "main/cheststutorial/events/ChestStagedTutorialEvent.h"
#include "main/common/spins/AutoSpinEvent.h"
#include "main/data/PlayerData.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::chests::mediators {

using common::spins::AutoSpinEvent;
using events::ChestSlotsEvent;
using State = ChestSlotStateTypesEnum;

void ChestsPanelMediator::initialize() {
    _model.isTrayOpen = false;  // it may have been open when the last log-in ended
    // The later lambdas take a copy of this one, because the local is gone when they run.
    const auto attemptHide = [this] { _eventBus.dispatchEvent(ChestsPanelEvent(ChestsPanelEvent::ATTEMPT_HIDE)); };
    _view.signalTileTouched.add(this, &ChestsPanelMediator::tileTouchedH);
    _view.signalAttemptHide.add(this, attemptHide);
    // Waits for the end of the closing, so that the auto-spin does not resume while the tray is
    // still on its way out.
    _view.signalPostClosed.add(this, [this] {
        _eventBus.dispatchEvent(ChestsPanelEvent(ChestsPanelEvent::POST_CLOSED));
        _eventBus.dispatchEvent(AutoSpinEvent(AutoSpinEvent::RESUME));
    });
    _eventBus.add(ChestsPanelEvent::SHOW, this, &ChestsPanelMediator::showH);
    _eventBus.add(ChestsPanelEvent::HIDE, this, &ChestsPanelMediator::hideH);
    _eventBus.add(events::PrizeBoxEvent::FLY_TO_TRAY_FINISHED, this, &ChestsPanelMediator::landedH);
    _eventBus.add(events::ChestSlotsTimerEvent::UPDATE, this, [this] { _view.updateChestsData(_model); });
    _eventBus.add(app::events::AppEvent::STAGE_RESIZED, this, [this] { _view.resize(); });
    listenToTutorial();
    _tickProvider.tickSignal.add(this, [this](double dt) {
        // Comes first, so that a tray shown by it is ticked in the same frame.
        keepOpenForTutorial();
        _view.tick(dt);
    });
    // It lies over the dialogs, and must not cover one.
    Core::dialogEngine->signalDialogPostInitialise.add(this, [attemptHide](DisplayDialog&) { attemptHide(); });
    // After his last box it has nothing to offer.
    Core::dialogEngine->signalDialogRemoved.add(this, [this, attemptHide](DisplayDialog& dialog) {
        const bool isEmpty = std::ranges::all_of(_model.chestSlots, &ChestSlotVO::isEmpty);
        // ChestOpenDialogMediator asks for the tray before its dialog is removed, so the stop in
        // showH comes before this start and does not undo it.
        if (isEmpty && dynamic_cast<views::ChestOpenDialog*>(&dialog)) _emptyTimer.once(4s, attemptHide);
    });

    _view.updateChestsData(_model);
    const auto& gems = _users.currentPlayer()->getGems();
    gems->signalUpdated().add(this, [this](const ActiveNumber& number) { _view.updateGemsAmount(number.get()); });
    _view.updateGemsAmount(gems->get());
}

void ChestsPanelMediator::showH() {
    // A hide still waiting from the last box would close the tray that is now wanted.
    _emptyTimer.stop();
    _model.isTrayOpen = true;
    _view.placeOver(_machines.currentMachine() != nullptr);
    _view.show();
    _eventBus.dispatchEvent(ChestsPanelEvent(ChestsPanelEvent::SHOWN));
    _eventBus.dispatchEvent(AutoSpinEvent(AutoSpinEvent::PAUSE));
}

void ChestsPanelMediator::hideH() {
    _model.isTrayOpen = false;
    _view.hide();
}

void ChestsPanelMediator::landedH() {
    if (!_view.isOpen()) return;
    if (Core::dialogEngine->getActiveDialog()) return hideH();  // it came up during the flight
    // Reads the awarded box, so awardedChestSlotVO must still be set when the landing is
    // announced.
    _view.doBurstTileByID(_model.awardedChestSlotVO->slotId);
}

void ChestsPanelMediator::tileTouchedH(int slotId) {
    const State state = _model.getSlotVOById(slotId)->state;
    // Numbers from 0 up name the slot that is unlocking, hence the test for less than 0. With -1,
    // a touch on a locked slot 2 starts its unlock and leaves the tray open; with 0, the same
    // touch asks to hide the tray and sends OPEN for slot 2.
    const bool startsUnlock = state == State::LOCKED && _model.bakingSlotInProgress < 0;
    if (!startsUnlock) _eventBus.dispatchEvent(ChestsPanelEvent(ChestsPanelEvent::ATTEMPT_HIDE));
    // A touch on an empty place does no more than ask for the tray to close.
    if (state == State::EMPTY) return;
    _eventBus.dispatchEvent(
        ChestSlotsEvent(startsUnlock ? ChestSlotsEvent::START_UNLOCK : ChestSlotsEvent::OPEN, slotId));
}

void ChestsPanelMediator::listenToTutorial() {
    using cheststutorial::events::ChestStagedTutorialEvent;
    const auto presentFirstBox = [this] {
        _isForTutorial = true;
        _view.darkenAllButFirst();
        keepOpenForTutorial();
    };
    _eventBus.add(ChestStagedTutorialEvent::STAGE_GOTBOX_ACTIVATE, this, presentFirstBox);
    _eventBus.add(ChestStagedTutorialEvent::STAGE_BAKINGBOX_ACTIVATE, this, presentFirstBox);
    // The next machine may start with a bonus game that he had left. The step starts anew after that.
    _eventBus.add(MachineEvent::CLEARED, this, [this] { _isForTutorial = false; });
}

// He can touch nothing else: so it comes back after each dialog, and if the server has refused to open the box.
void ChestsPanelMediator::keepOpenForTutorial() {
    using Stages = cheststutorial::enums::ChestTutorialStageTypeEnum;
    if (!_isForTutorial) return;
    const auto step = _tutorial.currentStage();
    // The flag clears itself once the tutorial has left both steps, and later ticks end at the
    // first check.
    _isForTutorial = step == Stages::GOTBOX || step == Stages::BAKINGBOX;
    // A request to open a box that is still pending counts as busy; otherwise the tray would come
    // back while the answer is on its way.
    const bool isFree = Core::dialogEngine->isEmpty() && _quests.pendingOpenChestRequestsCounter == 0;
    if (_isForTutorial && isFree && !_view.isOpen()) showH();
}

}  // namespace client::chests::mediators
