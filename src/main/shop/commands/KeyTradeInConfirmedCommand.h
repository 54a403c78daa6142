#pragma once
#include "main/shop/commands/ExchangeCommand.h"
#include "main/shop/events/KeyTradeInEvent.h"

namespace client::shop::commands {

// Coins for keys.
class KeyTradeInConfirmedCommand : public ExchangeCommand {
public:
    KeyTradeInConfirmedCommand(const events::KeyTradeInEvent& event, GameRequestManager& requests, UserManager& users,
                               Context& context)
        : ExchangeCommand(requests, users, context), _offer(event.keyTradeInVO) {}

    void execute() override;

protected:
    void exchangedH(const Value& reply) override;

private:
    const events::KeyTradeInEvent::KeyTradeInVO _offer;
};

}  // namespace client::shop::commands
