/*
 * Turns pieces of loot from the reward dialog into events that ask for their booking. A piece goes
 * out when the view reports it, and destroy() sends those still unmarked before it announces the
 * whole reward as collected.
 */
#pragma once
#include "main/chests/events/ChestLootItemEvent.h"
#include "main/quests/views/RewardDialog.h"

namespace client::quests::mediators {

// Has each piece booked, also those that the player did not wait for.
class RewardDialogMediator : public Mediator {
public:
    RewardDialogMediator(views::RewardDialog& view, EventDispatcher& eventBus) : _view(view), _eventBus(eventBus) {}

    void initialize() override { _view.itemCollectedSignal.add(this, &RewardDialogMediator::collectH); }
    void destroy() override {
        // The pieces must go before the closing event, whose listeners may count on them.
        for (const LootItem& item : _view.items()) collectH(item);
        _eventBus.dispatchEvent(events::RewardEvent(_view.rewardCollectedEventType()));
    }

private:
    void collectH(const LootItem& item) {
        // The flag is read but not set here; it keeps destroy() from sending a piece again that
        // has been marked since.
        if (!item->collected) _eventBus.dispatchEvent(chests::events::ChestLootItemEvent(item));
    }

    views::RewardDialog& _view;
    EventDispatcher& _eventBus;
};

}  // namespace client::quests::mediators
