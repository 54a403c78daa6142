#pragma once
#include "main/chests/vos/ChestVO.h"

namespace client::chests::events {

struct BoxOpening {
    int openNowPrice = -1;  // gems that opening a box of the tray cost; -1: it comes from the shop
    bool immediatelyFree = false;
};

// A box is bought for gems, or a box of the tray has been opened.
class PurchaseChestEvent : public Event {
public:
    using Type = EventType<PurchaseChestEvent>;

    static constexpr Type START{"PurchaseChestEvent_START"};
    static constexpr Type CONFIRMED{"PurchaseChestEvent_CONFIRMED"};
    static constexpr Type PURCHASED{"PurchaseChestEvent_PURCHASED"};  // with the server's reply

    PurchaseChestEvent(Type type, ChestVO box, Value reply = {}, BoxOpening paid = {})
        : Event(type), chestVO(std::move(box)), data(std::move(reply)), opening(paid) {}

    Value fields() const override { return Value::object({{"chest", chestVO.type}, {"data", data}}); }

    const ChestVO chestVO;
    const Value data;
    const BoxOpening opening;
};

}  // namespace client::chests::events
