#pragma once
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/chests/models/ChestsModel.h"

namespace client::chests::commands {

// Hides the tray, unless a box is flying to it.
class ChestsPanelHideCommand : public Command {
public:
    ChestsPanelHideCommand(const ChestsModel& model, EventDispatcher& eventBus) : _model(model), _eventBus(eventBus) {}

    void execute() override {
        if (!_model.isAwardedChestInProgress) _eventBus.dispatchEvent(ChestsPanelEvent(ChestsPanelEvent::HIDE));
    }

private:
    const ChestsModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::commands
