/*
 * Puts a kind of goods on the model's list and hands its payout provider to the store.
 */
#pragma once
#include "main/common/purchasing/ItemBuyer.h"
#include "main/common/purchasing/StoreModel.h"
#include "main/common/purchasing/events/StoreEvent.h"

namespace client::common::purchasing::commands {

// Lets the store know a kind of goods, and who pays it out.
class StoreRegisterPurchasePurchaseAbleTypeCommand : public Command {
public:
    StoreRegisterPurchasePurchaseAbleTypeCommand(const events::StoreEvent& event, StoreModel& model, ItemBuyer& store)
        : _event(event), _model(model), _store(store) {}

    void execute() override {
        // Goods that are on the list already end it here, so their provider is not registered
        // twice by this command.
        if (!_model.addPurchaseAbleType(_event.purchaseAbleType)) return;
        _store.payoutComponent().registerPayoutProvider(_event.payoutInterface);
    }

private:
    const events::StoreEvent& _event;
    StoreModel& _model;
    ItemBuyer& _store;
};

}  // namespace client::common::purchasing::commands
