/*
 * Carries one kind of goods together with the object that pays it out. The goods are only referred
 * to, so they must outlive the event and every list that keeps their address; the payout is
 * shared.
 */
#pragma once
#include "main/common/purchasing/IClientPayoutInterface.h"
#include "main/common/purchasing/IPurchaseable.h"

namespace client::common::purchasing::events {

// A kind of goods is for sale from now on.
class StoreEvent : public Event {
public:
    static constexpr EventType<StoreEvent> REGISTER_PURCHASEABLE_TYPE{"StoreEvent_REGISTER_PURCHASEABLE_TYPE"};

    StoreEvent(IPurchaseable& goods, std::shared_ptr<IClientPayoutInterface> payout)
        : Event(REGISTER_PURCHASEABLE_TYPE), purchaseAbleType(goods), payoutInterface(std::move(payout)) {}

    Value fields() const override { return Value::object({{"payout", payoutInterface->getType()}}); }

    IPurchaseable& purchaseAbleType;
    const std::shared_ptr<IClientPayoutInterface> payoutInterface;  // never null
};

}  // namespace client::common::purchasing::events
