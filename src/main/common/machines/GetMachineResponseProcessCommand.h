/*
 * Passes the server's description of an opening machine on to the features that need it.
 * shareProgress goes first and the quests' own event follows.
 */
#pragma once
#include "main/common/machines/GetMachineEvent.h"
#include "main/common/machines/shareProgress.h"
#include "main/quests/events/QuestEvent.h"

namespace client::common::machines {

// Hands each feature its share of what a machine opens with.
class GetMachineResponseProcessCommand : public Command {
public:
    GetMachineResponseProcessCommand(const GetMachineEvent& event, EventDispatcher& eventBus, ChestsModel& chests)
        : _event(event), _eventBus(eventBus), _chests(chests) {}

    void execute() override {
        using quests::events::QuestEvent;
        // With an id of 0 or more, achievements are tied to that machine, and their absence isn't
        // logged.
        shareProgress(_event.data, _eventBus, _chests, _event.machineID);
        // Sent even if the reply has no userQuestData, so listeners must expect a missing value.
        _eventBus.dispatchEvent(QuestEvent(QuestEvent::UPDATE_MODEL, _event.data["userQuestData"]));
    }

private:
    const GetMachineEvent& _event;
    EventDispatcher& _eventBus;
    ChestsModel& _chests;
};

}  // namespace client::common::machines
