/*
 * Takes the quest data out of the log-in data and passes it on as an event for the model, then
 * starts the timer for replacements. The state of pending requests is cleared first, even if the
 * quest data turns out to be missing.
 */
#pragma once
#include "main/Core.h"
#include "main/data/InitDataEvent.h"
#include "main/quests/events/QuestEvent.h"
#include "main/quests/events/QuestReplaceTimerEvent.h"
#include "main/stickers/models/StickersModel.h"

namespace client::quests::commands {

// The cards of a log-in. The library of stickers has come before them.
class QuestsProcessInitDataCommand : public Command {
public:
    QuestsProcessInitDataCommand(const data::InitDataEvent& event, stickers::models::StickersModel& pending,
                                 EventDispatcher& eventBus)
        : _event(event), _pending(pending), _eventBus(eventBus) {}

    void execute() override {
        _pending.pendingResponseCounter = 0;  // a restart leaves requests without an answer
        _pending.missesCards = false;
        const Value& userQuestData = _event.data["userQuestData"];
        // Without the data neither event is sent, so the cards and the timer stay as they were.
        if (userQuestData.isMissing()) {
            return Core::logError("userQuestData not send down through the InitData node request");
        }
        // This goes before the timer event, because the data includes the date of the last
        // replacement.
        _eventBus.dispatchEvent(events::QuestEvent(events::QuestEvent::UPDATE_MODEL, userQuestData));
        _eventBus.dispatchEvent(events::QuestReplaceTimerEvent());
    }

private:
    const data::InitDataEvent& _event;
    stickers::models::StickersModel& _pending;
    EventDispatcher& _eventBus;
};

}  // namespace client::quests::commands
