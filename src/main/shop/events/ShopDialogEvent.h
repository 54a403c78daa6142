#pragma once
#include "Vocabulary.h"

namespace client::shop::events {

// The shop as the other features know it.
class ShopDialogEvent : public Event {
public:
    using Type = EventType<ShopDialogEvent>;

    static constexpr Type OPEN{"ShopDialogEvent_OPEN"};  // a shop that is there already turns to the page
    static constexpr Type OPENED{"ShopDialogEvent_OPENED"};
    static constexpr Type CLOSED{"ShopDialogEvent_CLOSED"};

    explicit ShopDialogEvent(Type type, std::string opener = {}, std::string_view page = {})
        : Event(type), source(std::move(opener)), tabPageID(page) {}

    Value fields() const override { return Value::object({{"source", source}, {"tabPageID", tabPageID}}); }

    const std::string source;     // who opens it
    const std::string tabPageID;  // one of ShopPages
};

}  // namespace client::shop::events

using client::shop::events::ShopDialogEvent;
