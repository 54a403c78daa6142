#pragma once
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferVO.h"

namespace client::playersegmentationoffers::events {

// Has an offer come or go at a moment of play that the server has chosen, or takes that back.
class PlayerSegmentationOfferTriggerEvent : public Event {
public:
    using Type = EventType<PlayerSegmentationOfferTriggerEvent>;

    static constexpr Type SETUP{"SETUP"};
    static constexpr Type KILL{"PlayerSegmentationOfferTriggerEvent_KILL"};

    PlayerSegmentationOfferTriggerEvent(Type type, models::Offer offer, Value trigger = {})
        : Event(type), vo(std::move(offer)), data(std::move(trigger)) {}

    Value fields() const override { return Value::object({{"vo", vo->id()}, {"data", data}}); }

    const models::Offer vo;
    const Value data;  // none with KILL
};

}  // namespace client::playersegmentationoffers::events
