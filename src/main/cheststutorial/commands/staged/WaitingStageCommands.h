#pragma once
#include "main/chests/models/ChestsModel.h"
#include "main/cheststutorial/commands/staged/StageCommands.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "rigwork/Context.h"

namespace client::cheststutorial::commands::staged {

// Waits for the player to do what ends its step.
class WaitingStageCommand : public StageCommand {
public:
    WaitingStageCommand(ChestTutorialModel& tutorial, EventDispatcher& eventBus, Context& context)
        : StageCommand(eventBus), _tutorial(tutorial), _context(context) {}

protected:
    using StageEvent = events::ChestStagedTutorialEvent;
    using Stages = enums::ChestTutorialStageTypeEnum;

    // Once, and only while the step is the present one: it may have been started twice.
    void end(StageEvent::Type how, ChestTutorialModel::Stage step) {
        const Hold hold(*this);
        _context.release(*this);
        if (_tutorial.currentStage() == step) _eventBus.dispatchEvent(StageEvent(how, step));
    }

    ChestTutorialModel& _tutorial;
    Context& _context;
};

// In the lobby, until he has picked a machine.
class ChestTutorialActivateStageMachinePickCommand : public WaitingStageCommand {
public:
    using WaitingStageCommand::WaitingStageCommand;
    void execute() override;
};

// At the machine, until his spins have won the first box.
class ChestTutorialActivateStageWelcomeCommand : public WaitingStageCommand {
public:
    ChestTutorialActivateStageWelcomeCommand(const ChestsModel& boxes, ChestTutorialModel& tutorial,
                                             EventDispatcher& eventBus, Context& context)
        : WaitingStageCommand(tutorial, eventBus, context), _boxes(boxes) {}

    void execute() override;

private:
    const ChestsModel& _boxes;
};

// Until he has found the paytable.
class ChestTutorialActivateStageInfoStepCommand : public WaitingStageCommand {
public:
    using WaitingStageCommand::WaitingStageCommand;
    void execute() override;
};

// Until he touches the screen, with no dialog over it.
class ChestTutorialActivateStageLegacyPrizeToggleCommand : public WaitingStageCommand {
public:
    using WaitingStageCommand::WaitingStageCommand;
    void execute() override;
};

}  // namespace client::cheststutorial::commands::staged
