/*
 * Passes the reward on when the announcement is torn down, so a single place covers each way in
 * which it can end. The view must still be alive then, because its loot is read at that moment.
 */
#pragma once
#include "main/quests/enums/RewardDialogTitlesEnum.h"
#include "main/quests/events/QuestNotificationEvent.h"
#include "main/quests/events/RewardDialogEvent.h"
#include "main/quests/views/AnnounceQuestCompleteDialog.h"

namespace client::quests::mediators {

// Has the reward of the card shown, however the announcement ends.
class AnnounceQuestCompleteMediator : public Mediator {
public:
    AnnounceQuestCompleteMediator(views::AnnounceQuestCompleteDialog& view, EventDispatcher& eventBus)
        : _view(view), _eventBus(eventBus) {}

    void destroy() override {
        using events::QuestNotificationEvent;
        using events::RewardEvent;
        _eventBus.dispatchEvent(events::RewardDialogEvent(_view.lootVO(), enums::RewardDialogTitlesEnum::QUEST_REWARD,
                                                          RewardEvent::QUEST_REWARD_COLLECTED));
        // Comes after the reward has been handed on, and asks for a new look at whether the badge
        // is due.
        _eventBus.dispatchEvent(QuestNotificationEvent(QuestNotificationEvent::UPDATE));
    }

private:
    views::AnnounceQuestCompleteDialog& _view;
    EventDispatcher& _eventBus;
};

}  // namespace client::quests::mediators
