#pragma once
#include "main/chests/ChestDialogs.h"
#include "main/chests/events/PurchaseChestEvent.h"
#include "main/data/UserManager.h"
#include "main/net/GameRequestManager.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"
#include "rigwork/Context.h"

namespace client::chests::commands {

class PurchaseChestConfirmationDialogOpenCommand : public Command {
public:
    explicit PurchaseChestConfirmationDialogOpenCommand(const events::PurchaseChestEvent& event)
        : _box(event.chestVO) {}

    void execute() override { Dialog::openChestBuyConfirmationDialog(_box); }

private:
    const ChestVO& _box;
};

// Buys a box, which is opened at once.
class PurchaseChestCommand : public Command {
public:
    PurchaseChestCommand(const events::PurchaseChestEvent& event, const UserManager& users,
                         GameRequestManager& requests, EventDispatcher& eventBus, Context& context)
        : _box(event.chestVO), _users(users), _requests(requests), _eventBus(eventBus), _context(context) {}

    void execute() override;

private:
    void boughtH(const Value& reply);
    void failedH(const Value& error);
    void end();

    const ChestVO _box;
    const UserManager& _users;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
    Context& _context;
    std::weak_ptr<ui::dialogs::loading::LoadingDialog> _loading;
};

}  // namespace client::chests::commands
