#pragma once
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "rigwork/Context.h"

namespace client::cheststutorial::commands {

// Starts the present step at the machine. A bonus game and free spins, which may have come with the last spin or with
// the start of the game, are played first.
class StartStageCommand : public Command {
public:
    StartStageCommand(const ChestTutorialModel& tutorial, TickProvider& ticks, EventDispatcher& eventBus,
                      Context& context)
        : _tutorial(tutorial), _eventBus(eventBus), _ticks(ticks), _context(context) {}

    void execute() override;

protected:
    void complete(ChestTutorialModel::Stage step);

    const ChestTutorialModel& _tutorial;
    EventDispatcher& _eventBus;

private:
    void start();

    TickProvider& _ticks;
    Context& _context;
};

class ChestTutorialMachineLoadCompleteCommand : public StartStageCommand {
public:
    using StartStageCommand::StartStageCommand;

    void execute() override {
        complete(enums::ChestTutorialStageTypeEnum::MACHINEPICK);  // he has picked it, if she still says goodbye
        StartStageCommand::execute();
    }
};

// The first box is in the tray.
class ChestTutorialBoxArrivedCommand : public StartStageCommand {
public:
    using StartStageCommand::StartStageCommand;

    void execute() override {
        using Stages = enums::ChestTutorialStageTypeEnum;
        complete(Stages::WELCOME);
        if (_tutorial.currentStage() == Stages::GOTBOX) StartStageCommand::execute();
    }
};

}  // namespace client::cheststutorial::commands
