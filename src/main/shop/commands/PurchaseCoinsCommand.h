/*
 * Declares the purchase of a coin pack, which asks the server and books gems and coins when the
 * reply comes.
 */
#pragma once
#include "main/data/UserManager.h"
#include "main/net/AskingCommand.h"
#include "main/shop/events/PurchaseCoinsEvent.h"

namespace client::shop::commands {

// Coins for gems.
class PurchaseCoinsCommand : public AskingCommand {
public:
    PurchaseCoinsCommand(const events::PurchaseCoinsEvent& event, GameRequestManager& requests,
                         const UserManager& users, Context& context)
        : AskingCommand(context), _requests(requests), _users(users), _pack(event.vo) {}

    void execute() override;

private:
    void repliedH(const Value& reply) override;

    GameRequestManager& _requests;
    const UserManager& _users;
    // Copied from the event, because repliedH() still needs price and amount later.
    const TabPageVOCoins _pack;
};

}  // namespace client::shop::commands
