/*
 * Holds what is needed to turn a click on a quest's machine into a dialog, a close or a load.
 */
#pragma once
#include "Vocabulary.h"
#include "main/benefit/TabPageQuestsEvent.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"

namespace client::app::commands {

// A quest leads to its machine, where the player may play that.
class TryOpenMachineFromQuestCommand : public Command {
public:
    TryOpenMachineFromQuestCommand(const benefit::TabPageQuestsEvent& event, ChestTutorialModel& tutorial,
                                   MachinesModel& machines, EventDispatcher& eventBus)
        : _event(event), _tutorial(tutorial), _machines(machines), _eventBus(eventBus) {}

    void execute() override;

private:
    // Referred to and not copied, so the event must live until execute() has run.
    const benefit::TabPageQuestsEvent& _event;
    const ChestTutorialModel& _tutorial;
    MachinesModel& _machines;
    // Results leave through this bus, so the command needs no hold on the application itself.
    EventDispatcher& _eventBus;
};

}  // namespace client::app::commands
