/*
 * Marks a card as seen in the local model, reports that to the server, and clears the achievements
 * that belong to it. The local changes do not wait for the reply. The card's id is copied from the
 * event, because it is needed again when the reply comes.
 */
#pragma once
#include "main/quests/commands/QuestRequestCommand.h"
#include "main/quests/events/QuestViewEvent.h"
#include "main/quests/models/QuestsModel.h"
#include "main/stickers/events/AStickerEvent.h"
#include "main/stickers/models/AchievementStickerModel.h"

namespace client::quests::commands {

// The player has looked at a card: it is new no longer, and the achievements that he earned for it are no news.
class QuestViewedCommand : public QuestRequestCommand {
public:
    QuestViewedCommand(const events::QuestViewEvent& event, models::QuestsModel& cards,
                       stickers::models::AchievementStickerModel& achievements,
                       stickers::models::StickersModel& pending, GameRequestManager& requests,
                       EventDispatcher& eventBus, Context& context)
        : QuestRequestCommand(pending, requests, eventBus, context),
          _id(event.id),
          _cards(cards),
          _achievements(achievements) {}

    void execute() override {
        using stickers::events::AStickerEvent;
        // The card may have left the model by now; the server is told all the same.
        if (const Quest card = _cards.getQuestByID(_id)) card->isNew = false;
        ask("viewQuest", {"questId", _id}, "Error rechieving viewQuest");
        // Achievements of this card that are not complete yet stay in the list, as do those of
        // other cards.
        const auto isSeen = [this](const Sticker& each) { return each->questId == _id && each->achievementComplete; };
        // Listeners are told only if something was really removed.
        if (std::erase_if(_achievements.stickerVos, isSeen) > 0) {
            _eventBus.dispatchEvent(AStickerEvent(AStickerEvent::MODEL_UPDATED));
        }
    }

protected:
    void repliedH(const Value& reply) override {
        Log::debug(this, "viewQuest:questId: ", _id);
        QuestRequestCommand::repliedH(reply);
    }
    // The reply to "viewQuest" is not to be read as a new list of cards.
    bool bringsCards() const override { return false; }

private:
    const int _id;
    models::QuestsModel& _cards;
    stickers::models::AchievementStickerModel& _achievements;
};

}  // namespace client::quests::commands
