#pragma once
#include "main/Core.h"
#include "main/Gui.h"
#include "main/quests/events/QuestCompleteEvent.h"
#include "main/quests/events/QuestNotificationEvent.h"
#include "main/quests/views/AnnounceQuestCompleteDialog.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"

namespace client::quests::mediators {

// Books the reward of the card, once, however the announcement ends.
class AnnounceQuestCompleteMediator : public Mediator {
public:
    AnnounceQuestCompleteMediator(views::AnnounceQuestCompleteDialog& view, EventDispatcher& eventBus)
        : _view(view), _eventBus(eventBus) {}

    void destroy() override {
        using events::QuestCompleteEvent;
        using events::QuestNotificationEvent;
        if (!Gui::iconSwarm) return;  // a restart: the server tells the balance anew
        const Point middle{Core::screenWidth / 2, Core::screenHeight / 2};
        const RewardLootVO& loot = _view.lootVO();
        if (loot.coinsAmount > 0) Gui::iconSwarm->coinSwarm(middle, loot.coinsAmount, loot.coinsAmount);
        if (loot.gemsAmount > 0) Gui::iconSwarm->gemSwarm(middle, loot.gemsAmount);
        _eventBus.dispatchEvent(QuestCompleteEvent(QuestCompleteEvent::REWARD_COLLECTED));
        _eventBus.dispatchEvent(QuestNotificationEvent(QuestNotificationEvent::UPDATE));
    }

private:
    views::AnnounceQuestCompleteDialog& _view;
    EventDispatcher& _eventBus;
};

}  // namespace client::quests::mediators
