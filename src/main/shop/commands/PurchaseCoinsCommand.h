#pragma once
#include "main/shop/commands/ExchangeCommand.h"
#include "main/shop/events/PurchaseCoinsEvent.h"

namespace client::shop::commands {

// Coins for gems.
class PurchaseCoinsCommand : public ExchangeCommand {
public:
    PurchaseCoinsCommand(const events::PurchaseCoinsEvent& event, GameRequestManager& requests, UserManager& users,
                         Context& context)
        : ExchangeCommand(requests, users, context), _pack(event.vo) {}

    void execute() override;

protected:
    void exchangedH(const Value& reply) override;

private:
    const TabPageVOCoins _pack;
};

}  // namespace client::shop::commands
