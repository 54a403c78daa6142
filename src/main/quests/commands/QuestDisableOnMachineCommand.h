/*
 * Adds a machine to the model's set of disabled ids and dispatches QuestEvent::UPDATE. It removes
 * no card itself: that is left to the code that reads the set.
 */
#pragma once
#include "main/quests/events/QuestDisableOnMachineEvent.h"
#include "main/quests/events/QuestEvent.h"
#include "main/quests/models/QuestsModel.h"

namespace client::quests::commands {

// Takes the cards of a machine that can't be shown out of the list.
class QuestDisableOnMachineCommand : public Command {
public:
    QuestDisableOnMachineCommand(const events::QuestDisableOnMachineEvent& event, models::QuestsModel& model,
                                 EventDispatcher& eventBus)
        : _machineId(event.machineId), _model(model), _eventBus(eventBus) {}

    void execute() override {
        // insert() reports false for an id that is already in the set. Ending here avoids a
        // repeated log entry, and an endless round if handling the UPDATE reports the same machine
        // again.
        if (!_model.disabledQuestMachineIds.insert(_machineId).second) return;
        Log::debug(this, "machine .LobbyTile or .PayTableHeadingA not Found for machine ID:", _machineId,
                   ". Possibly the quest was generated while playing a platform or version that did include this "
                   "absent machine?");
        _eventBus.dispatchEvent(events::QuestEvent(events::QuestEvent::UPDATE));
    }

private:
    const int _machineId;
    models::QuestsModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::quests::commands
