#pragma once
#include "Vocabulary.h"

namespace client::shop::events {

// The player's stickers, and those that the prize shop offers.
class ShopStickersDataEvent : public Event {
public:
    using Type = EventType<ShopStickersDataEvent>;

    static constexpr Type PARSE_NEW_DATA{"ShopStickersDataEvent_PARSE_NEW_DATA"};  // with a "userQuestData"
    static constexpr Type PROCESSED{"ShopStickersDataEvent_PROCESSED"};            // all that a log-in brings
    static constexpr Type UPDATED{"ShopStickersDataEvent_UPDATED"};                // the model has changed
    static constexpr Type REQUEST_UPDATE{"ShopStickersDataEvent_REQUEST_UPDATE"};  // ask the server
    static constexpr Type REFRESHED{"ShopStickersDataEvent_REFRESHED"};            // it has answered

    explicit ShopStickersDataEvent(Type type, Value record = {}) : Event(type), data(std::move(record)) {}

    Value fields() const override { return Value::object({{"data", data}}); }

    const Value data;
};

}  // namespace client::shop::events
