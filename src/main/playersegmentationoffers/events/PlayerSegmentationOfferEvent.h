#pragma once
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferVO.h"

namespace client::playersegmentationoffers::events {

// What becomes of the offers.
class PlayerSegmentationOfferEvent : public Event {
public:
    using Type = EventType<PlayerSegmentationOfferEvent>;

    static constexpr Type CREATE{"PlayerSegmentationOfferEvent_CREATE"};
    static constexpr Type REMOVED{"PlayerSegmentationOfferEvent_REMOVED"};  // from now on
    static constexpr Type ASSETS_LOADED{"PlayerSegmentationOfferEvent_ASSETS_LOADED"};
    // Asks for that, since a purchase has changed what there is to offer. The new ones follow by themselves.
    static constexpr Type DESTROY_ALL{"PlayerSegmentationOfferEvent_DESTROY_ALL"};

    explicit PlayerSegmentationOfferEvent(Type type, models::Offer offer = nullptr)
        : Event(type), vo(std::move(offer)) {}

    Value fields() const override { return Value::object({{"vo", vo ? vo->id() : ""}}); }

    const models::Offer vo;  // none with DESTROY_ALL
};

}  // namespace client::playersegmentationoffers::events
