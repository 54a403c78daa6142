#pragma once
#include "main/chests/events/ChestSlotsEvent.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/net/AskingCommand.h"

namespace client::chests::commands {

// Starts the unlock of a box. The tray stays open, and shows it as soon as the server has agreed.
class ChestStartUnlockCommand : public AskingCommand {
public:
    ChestStartUnlockCommand(const events::ChestSlotsEvent& event, const ChestTutorialModel& tutorial,
                            GameRequestManager& requests, EventDispatcher& eventBus, Context& context)
        : AskingCommand(context),
          _slotId(event.slotId),
          _tutorial(tutorial),
          _requests(requests),
          _eventBus(eventBus) {}

    void execute() override;

private:
    void repliedH(const Value& reply) override;
    void failedH(const Value& error) override;
    void showTray();

    const int _slotId;
    const ChestTutorialModel& _tutorial;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::commands
