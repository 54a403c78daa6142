/*
 * Takes the player through the remaining steps: it starts one in the lobby, strikes off those that
 * are done, limits touches while a box is on its way, and clears everything on a reset. The
 * commands share stagesRemaining in the model, and those that follow the steps do nothing while no
 * stages are active. When the last step is struck off, the end is saved, the touches are freed and
 * TUTORIAL_COMPLETED is dispatched.
 */
#pragma once
#include "main/Dialog.h"
#include "main/cheststutorial/TouchLimit.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/cheststutorial/models/HintsCookie.h"
#include "main/common/machines/MachinesModel.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::cheststutorial::commands {

// In the lobby. Whose card names a machine starts there, once that has loaded. If this program does not have it, he
// goes on at the first that he opens.
class ChestTutorialStartUpPostPreloadInitCommand : public Command {
public:
    ChestTutorialStartUpPostPreloadInitCommand(const ChestTutorialModel& tutorial, const MachinesModel& machines,
                                               EventDispatcher& eventBus)
        : _tutorial(tutorial), _machines(machines), _eventBus(eventBus) {}

    void execute() override {
        const int machine = _tutorial.tutorialMachineID;
        if (machine > 0 && !_machines.getThemeDataById(machine)) {
            Log::debug(this, "failed to gotoMachineFromLobby machineID : ", machine);
        }
        const auto step = _tutorial.currentStage();
        // Without a card the machine is -1, and the step's own event is dispatched here. With
        // machine 12, say, nothing is dispatched, whether or not this program has it.
        if (!step || machine > 0) return;
        _eventBus.dispatchEvent(events::ChestStagedTutorialEvent(step->activateEventType, step));
    }

private:
    const ChestTutorialModel& _tutorial;
    const MachinesModel& _machines;
    EventDispatcher& _eventBus;
};

class ChestTutorialStageCompletedCommand : public Command {
public:
    ChestTutorialStageCompletedCommand(const events::ChestStagedTutorialEvent& event, ChestTutorialModel& tutorial,
                                       zel::data::IPersistanceManager& store, EventDispatcher& eventBus)
        : _step(event.stage), _tutorial(tutorial), _store(store), _eventBus(eventBus) {}

    void execute() override {
        using events::ChestStagedTutorialEvent;
        // Guards the dereference of stagesRemaining below, which is an optional and is empty after
        // a reset.
        if (!_step || !_tutorial.stagesActive()) return;
        Log::debug(this, "completing tutorial stage :", _step->name);
        // If nothing was erased, the list is as it was and still active, so the next check returns
        // and the end isn't run by mistake.
        if (std::erase(*_tutorial.stagesRemaining, _step) == 0) {  // the server was quicker
            Log::debug(this, "Error attempting  to remove an already completed state index: -1");
        }
        // With two steps left, completing one returns here, and completing the other goes on to
        // the end of the tutorial.
        if (_tutorial.stagesActive()) return;
        // The server learns it by his next spin.
        _tutorial.unstagedLocalHints[std::string(_step->name)] = true;
        // Saved once the flag is set, so that the store gets it too. The flag bears the step's
        // name, the same key by which a card's step is looked up at the next start.
        models::HintsCookie::save(_tutorial, _store);
        // Before the event, so that its listeners find the screen free to touch.
        TouchLimit::lift();
        _eventBus.dispatchEvent(ChestStagedTutorialEvent(ChestStagedTutorialEvent::TUTORIAL_COMPLETED));
    }

private:
    const ChestTutorialModel::Stage _step;
    ChestTutorialModel& _tutorial;
    zel::data::IPersistanceManager& _store;
    EventDispatcher& _eventBus;
};

// Nothing is to come between him and his first box. What he has won is told first, or afterwards.
class ChestTutorialBoxOnItsWayCommand : public Command {
public:
    ChestTutorialBoxOnItsWayCommand(const ChestTutorialModel& tutorial, ui::dialogs::CHDialogEngine& dialogs)
        : _tutorial(tutorial), _dialogs(dialogs) {}

    void execute() override {
        if (!_tutorial.stagesActive()) return;
        // An empty list leaves only the containers that set adds itself, and the dialogs.
        TouchLimit::set({});
        _dialogs.closePromoAndAdsDialogs(Dialog::ADS_DIALOGS);
    }

private:
    const ChestTutorialModel& _tutorial;
    ui::dialogs::CHDialogEngine& _dialogs;
};

class ChestTutorialAppResetCommand : public Command {
public:
    explicit ChestTutorialAppResetCommand(ChestTutorialModel& tutorial) : _tutorial(tutorial) {}

    void execute() override {
        // Both this and the -1 below are needed for a new start.
        // ChestTutorialStartUpOnUpdateCommand returns at once if a machine is set, and without a
        // card it also returns if there is a list, even an empty one. The voice and the enabled
        // flag stay as they are, since they come from the boot settings.
        _tutorial.stagesRemaining.reset();
        _tutorial.tutorialMachineID = -1;
        _tutorial.transitionBetweenStages = false;
        TouchLimit::lift();
    }

private:
    ChestTutorialModel& _tutorial;
};

}  // namespace client::cheststutorial::commands
