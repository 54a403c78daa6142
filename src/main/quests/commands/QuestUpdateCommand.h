/*
 * Asks the server for the cards and names those that have expired. The ids are copied out of the
 * event when the command is built, so execute() does not need the event any more. An empty list is
 * sent too.
 */
#pragma once
#include "main/quests/commands/QuestRequestCommand.h"

namespace client::quests::commands {

// Fetches the present cards.
class QuestUpdateCommand : public QuestRequestCommand {
public:
    QuestUpdateCommand(const events::QuestEvent& event, stickers::models::StickersModel& pending,
                       GameRequestManager& requests, EventDispatcher& eventBus, Context& context)
        : QuestRequestCommand(pending, requests, eventBus, context), _expired(event.expiredQuests) {}

    void execute() override {
        Value expired = Value::list();
        for (const int id : _expired) expired.push(id);
        ask("getQuestData", {"expiredQuests", expired}, "Error rechieving userQuestData: ");
    }

private:
    const std::vector<int> _expired;
};

}  // namespace client::quests::commands
