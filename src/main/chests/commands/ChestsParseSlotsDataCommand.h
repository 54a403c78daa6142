/*
 * Replaces the slots and the type of the next box in the model with those from the server's data,
 * then sends UPDATED, on which ChestSlotsStartTimerCommand works out times, prices and states.
 */
#pragma once
#include "main/chests/events/ChestSlotsDataEvent.h"
#include "main/shop/models/UserQuestDataParser.h"

namespace client::chests::commands {

// Takes the whole tray as the server tells it.
class ChestsParseSlotsDataCommand : public Command {
public:
    ChestsParseSlotsDataCommand(const events::ChestSlotsDataEvent& event, ChestsModel& model, EventDispatcher& eventBus)
        : _userQuestData(event.userQuestData), _model(model), _eventBus(eventBus) {}

    void execute() override {
        // Replaces all slots at once, so no pointer from getSlotVOById() should be kept beyond
        // this.
        _model.chestSlots = UserQuestDataParser::parseChestSlots(_userQuestData["nfcs"]);
        _model.nextBoxAwardedType = _userQuestData["nextBoxType"].text();
        _eventBus.dispatchEvent(events::ChestSlotsDataEvent(events::ChestSlotsDataEvent::UPDATED));
    }

private:
    const Value& _userQuestData;
    ChestsModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::commands
