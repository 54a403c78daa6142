/*
 * Declares the purchase of stickers, which sends the order and handles the reply later. Besides
 * the player it needs the model, to look up the rarity for the sound, and the event bus, to hand
 * on the quest data.
 */
#pragma once
#include "main/data/UserManager.h"
#include "main/net/AskingCommand.h"
#include "main/shop/events/PurchaseStickersEvent.h"
#include "main/shop/models/ShopModel.h"

namespace client::shop::commands {

// Stickers of the prize shop for gems.
class PurchaseStickersCommand : public AskingCommand {
public:
    PurchaseStickersCommand(const events::PurchaseStickersEvent& event, const ShopModel& model,
                            GameRequestManager& requests, const UserManager& users, EventDispatcher& eventBus,
                            Context& context)
        : AskingCommand(context),
          _requests(requests),
          _users(users),
          _order(event.order),
          _model(model),
          _eventBus(eventBus) {}

    void execute() override;

private:
    void repliedH(const Value& reply) override;

    GameRequestManager& _requests;
    const UserManager& _users;
    // A copy, as the order is read again when the reply arrives.
    const events::PurchaseStickersEvent::Order _order;
    const ShopModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::shop::commands
