/*
 * Declares the command for a confirmed key trade, which sends the request itself and leaves the
 * waiting for the reply to its base class.
 */
#pragma once
#include "main/data/UserManager.h"
#include "main/net/AskingCommand.h"
#include "main/shop/events/KeyTradeInEvent.h"

namespace client::shop::commands {

// Coins for keys.
class KeyTradeInConfirmedCommand : public AskingCommand {
public:
    KeyTradeInConfirmedCommand(const events::KeyTradeInEvent& event, GameRequestManager& requests,
                               const UserManager& users, Context& context)
        : AskingCommand(context), _requests(requests), _users(users), _offer(event.keyTradeInVO) {}

    void execute() override;

private:
    void repliedH(const Value& reply) override;

    GameRequestManager& _requests;
    const UserManager& _users;
    // A copy, since the reply comes later and the event may be gone by then.
    const events::KeyTradeInEvent::KeyTradeInVO _offer;
};

}  // namespace client::shop::commands
