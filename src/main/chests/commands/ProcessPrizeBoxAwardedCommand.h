#pragma once
#include "main/chests/events/ChestSlotsDataEvent.h"
#include "main/chests/models/ChestSettingsModel.h"
#include "main/chests/models/ChestsModel.h"

namespace client::chests::commands {

// Finds the box that a spin has brought. It waits for the end of the turn, which announces it; without a turn under
// way, or if the player wants no announcements, it stands in the tray at once.
class ProcessPrizeBoxAwardedCommand : public Command {
public:
    ProcessPrizeBoxAwardedCommand(const events::ChestSlotsDataEvent& event, ChestsModel& model,
                                  const models::ChestSettingsModel& settings, EventDispatcher& eventBus)
        : _userQuestData(event.userQuestData), _model(model), _settings(settings), _eventBus(eventBus) {}

    void execute() override;

private:
    const Value& _userQuestData;
    ChestsModel& _model;
    const models::ChestSettingsModel& _settings;
    EventDispatcher& _eventBus;
};

// One whose machine has ended before it could be announced.
class PrizeBoxArriveSilentlyCommand : public Command {
public:
    PrizeBoxArriveSilentlyCommand(ChestsModel& model, EventDispatcher& eventBus) : _model(model), _eventBus(eventBus) {}

    void execute() override;

private:
    ChestsModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::commands
