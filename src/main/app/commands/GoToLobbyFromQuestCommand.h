#pragma once
#include "Vocabulary.h"
#include "main/app/events/AppEvent.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"

namespace client::app::commands {

// A quest that any machine will do for leads to the lobby.
class GoToLobbyFromQuestCommand : public Command {
public:
    GoToLobbyFromQuestCommand(ChestTutorialModel& tutorial, EventDispatcher& eventBus)
        : _tutorial(tutorial), _eventBus(eventBus) {}

    void execute() override {
        if (_tutorial.stagesActive()) return;
        _eventBus.dispatchEvent(events::AppEvent(events::AppEvent::ATTEMPT_BACK_TO_LOBBY));
    }

private:
    const ChestTutorialModel& _tutorial;
    EventDispatcher& _eventBus;
};

}  // namespace client::app::commands
