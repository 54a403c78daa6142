#pragma once
#include "Vocabulary.h"

namespace client::genericassets::events {

// Tells the view of an asset pack that stands inside another screen to come or to go.
class GenericViewEvent : public Event {
public:
    using Type = EventType<GenericViewEvent>;

    static constexpr Type OPEN{"open"};
    static constexpr Type CLOSE{"close"};
    static constexpr Type HIDE{"hide"};

    GenericViewEvent(Type type, std::string assetID) : Event(type), assetID(std::move(assetID)) {}

    Value fields() const override { return Value::object({{"assetID", assetID}}); }

    const std::string assetID;
};

}  // namespace client::genericassets::events
