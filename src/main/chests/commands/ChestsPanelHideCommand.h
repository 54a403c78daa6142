#pragma once
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/chests/models/ChestsModel.h"
#include "main/quests/models/QuestsModel.h"

namespace client::chests::commands {

// Hides the tray, unless a box is flying to it.
class ChestsPanelHideCommand : public Command {
public:
    ChestsPanelHideCommand(const ChestsModel& model, quests::models::QuestsModel& quests, EventDispatcher& eventBus)
        : _model(model), _quests(quests), _eventBus(eventBus) {}

    void execute() override {
        if (_model.isAwardedChestInProgress) return;
        _quests.suppressQuestHudNotification = false;
        _eventBus.dispatchEvent(ChestsPanelEvent(ChestsPanelEvent::HIDE));
    }

private:
    const ChestsModel& _model;
    quests::models::QuestsModel& _quests;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::commands
