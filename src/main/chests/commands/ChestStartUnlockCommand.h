#pragma once
#include "main/chests/events/ChestSlotsEvent.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/net/GameRequestManager.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"

namespace client::chests::commands {

// Starts the unlock of a box. The tray stays open, and shows it as soon as the server has agreed.
class ChestStartUnlockCommand : public Command {
public:
    ChestStartUnlockCommand(const events::ChestSlotsEvent& event, const ChestTutorialModel& tutorial,
                            GameRequestManager& requests, EventDispatcher& eventBus, Context& context)
        : _slotId(event.slotId), _tutorial(tutorial), _requests(requests), _eventBus(eventBus), _context(context) {}

    void execute() override;

private:
    void startedH(const Value& reply);
    void failedH(const Value& error);
    void end();

    const int _slotId;
    const ChestTutorialModel& _tutorial;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
    Context& _context;
    platform::Timer _patience;
    std::weak_ptr<ui::dialogs::loading::LoadingDialog> _loading;
};

}  // namespace client::chests::commands
