/*
 * Announces the log-in data in two steps: the userQuestData record goes out first to be parsed,
 * then the word that it is processed. Swapping them would tell listeners the tray stands before
 * the record was handed over.
 */
#pragma once
#include "main/chests/events/ChestSlotsDataEvent.h"
#include "main/chests/events/ChestSlotsEvent.h"
#include "main/data/InitDataEvent.h"

namespace client::chests::commands {

// The tray of a log-in.
class ChestsProcessInitDataCommand : public Command {
public:
    ChestsProcessInitDataCommand(const data::InitDataEvent& event, EventDispatcher& eventBus)
        : _event(event), _eventBus(eventBus) {}

    void execute() override {
        using namespace events;
        _eventBus.dispatchEvent(ChestSlotsDataEvent(ChestSlotsDataEvent::PARSE, _event.data["userQuestData"]));
        _eventBus.dispatchEvent(ChestSlotsEvent(ChestSlotsEvent::INIT_DATA_PROCESSED));
    }

private:
    const data::InitDataEvent& _event;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::commands
