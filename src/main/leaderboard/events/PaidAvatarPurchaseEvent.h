#pragma once
#include "main/common/purchasing/StockKeepingUnit.h"

namespace client::leaderboard::events {

// Somebody wants to buy an avatar, or hears what became of that.
class PaidAvatarPurchaseEvent : public Event {
public:
    using Type = EventType<PaidAvatarPurchaseEvent>;

    static constexpr Type ATTEMPT_PURCHASE{"PaidAvatarPurchaseEvent_ATTEMPT_PURCHASE"};
    static constexpr Type PURCHASE_SUCCESS{"PaidAvatarPurchaseEvent_PURCHASE_SUCCESS"};
    static constexpr Type PURCHASE_ABORTED{"PaidAvatarPurchaseEvent_PURCHASE_ABORTED"};

    explicit PaidAvatarPurchaseEvent(Type type) : Event(type) {}
    // `cancel` ends the wait, as the end of the view that sells.
    PaidAvatarPurchaseEvent(Sku avatar, Signal<>& cancel, std::string seller)
        : Event(ATTEMPT_PURCHASE),
          stockKeepingUnit(std::move(avatar)),
          cancelSignal(&cancel),
          source(std::move(seller)) {}

    const Sku stockKeepingUnit;
    Signal<>* const cancelSignal = nullptr;
    const std::string source;
};

}  // namespace client::leaderboard::events
