#pragma once
#include "main/common/purchasing/PayoutComponent.h"

namespace client::common::purchasing {

// Pays out what the game server has confirmed, and takes over what it has changed with the player.
class PerformTransactionPayout : public Object {
public:
    PerformTransactionPayout(ItemBuyerPayoutTxn& txn, Value reply, const PayoutComponent::Providers& providers)
        : _txn(txn), _reply(std::move(reply)), _providers(providers) {}

    Promise<bool> execute();

private:
    void recordAnalytics() const;
    void unlockMachines() const;
    void payOut() const;
    void celebrate() const;

    ItemBuyerPayoutTxn& _txn;
    const Value _reply;
    const PayoutComponent::Providers& _providers;
};

}  // namespace client::common::purchasing
