#pragma once
#include "main/shop/commands/ExchangeCommand.h"
#include "main/shop/events/PurchaseStickersEvent.h"
#include "main/shop/models/ShopModel.h"

namespace client::shop::commands {

// Stickers of the prize shop for gems.
class PurchaseStickersCommand : public ExchangeCommand {
public:
    PurchaseStickersCommand(const events::PurchaseStickersEvent& event, const ShopModel& model,
                            GameRequestManager& requests, UserManager& users, EventDispatcher& eventBus,
                            Context& context)
        : ExchangeCommand(requests, users, context), _order(event.order), _model(model), _eventBus(eventBus) {}

    void execute() override;

protected:
    void exchangedH(const Value& reply) override;

private:
    const events::PurchaseStickersEvent::Order _order;
    const ShopModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::shop::commands
