#pragma once
#include "main/shop/events/PurchaseStickersEvent.h"
#include "main/shop/models/ShopModel.h"

namespace client::ui::dialogs::loading {
class LoadingDialog;
}

namespace client::shop::commands {

// Has the server sell stickers of the prize shop.
class PurchaseStickersCommand : public Command {
public:
    PurchaseStickersCommand(const events::PurchaseStickersEvent& event, const ShopModel& model,
                            GameRequestManager& requests, UserManager& users, EventDispatcher& eventBus,
                            Context& context)
        : _order(event.order),
          _model(model),
          _requests(requests),
          _users(users),
          _eventBus(eventBus),
          _context(context) {}

    void execute() override;

private:
    void repliedH(const Value& reply);
    void end();

    const events::PurchaseStickersEvent::Order _order;
    const ShopModel& _model;
    GameRequestManager& _requests;
    UserManager& _users;
    EventDispatcher& _eventBus;
    Context& _context;
    std::weak_ptr<ui::dialogs::loading::LoadingDialog> _wait;
};

}  // namespace client::shop::commands
