/*
 * Covers the two steps of a purchase: one command opens the confirmation dialog, the other sends
 * the request and waits for the reply.
 */
#pragma once
#include "main/chests/ChestDialogs.h"
#include "main/chests/events/PurchaseChestEvent.h"
#include "main/data/UserManager.h"
#include "main/net/AskingCommand.h"

namespace client::chests::commands {

class PurchaseChestConfirmationDialogOpenCommand : public Command {
public:
    explicit PurchaseChestConfirmationDialogOpenCommand(const events::PurchaseChestEvent& event)
        : _box(event.chestVO) {}

    void execute() override { Dialog::openChestBuyConfirmationDialog(_box); }

private:
    // Used only within execute(), so the event has to live just that long.
    const ChestVO& _box;
};

// Buys a box, which is opened at once.
class PurchaseChestCommand : public AskingCommand {
public:
    PurchaseChestCommand(const events::PurchaseChestEvent& event, const UserManager& users,
                         GameRequestManager& requests, EventDispatcher& eventBus, Context& context)
        : AskingCommand(context), _box(event.chestVO), _users(users), _requests(requests), _eventBus(eventBus) {}

    void execute() override;

private:
    void repliedH(const Value& reply) override;

    // A copy, unlike in the dialog command, because repliedH() needs the box when the event that
    // carried it may be gone.
    const ChestVO _box;
    const UserManager& _users;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::commands
