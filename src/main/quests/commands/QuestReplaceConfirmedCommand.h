#pragma once
#include "main/quests/commands/QuestRequestCommand.h"
#include "main/quests/events/QuestReplaceEvent.h"

namespace client::quests::commands {

// Changes a card for another. What lay on it comes back to the player.
class QuestReplaceConfirmedCommand : public QuestRequestCommand {
public:
    QuestReplaceConfirmedCommand(const events::QuestReplaceEvent& event, stickers::models::StickersModel& pending,
                                 GameRequestManager& requests, EventDispatcher& eventBus, Context& context)
        : QuestRequestCommand(pending, requests, eventBus, context), _id(event.questVO->id) {}

    void execute() override {
        ask("replaceQuest", {"questId", _id}, "Error replacing card with id: " + std::to_string(_id) + ". Reason: ");
    }

private:
    const int _id;
};

}  // namespace client::quests::commands
