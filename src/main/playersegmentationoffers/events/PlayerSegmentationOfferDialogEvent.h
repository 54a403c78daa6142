#pragma once
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferVO.h"

namespace client::playersegmentationoffers::events {

// Asks for an offer to be shown as a dialog; prevented if it can't be bought now. Its pack is loaded first, if need be.
class PlayerSegmentationOfferDialogEvent : public Event {
public:
    using Type = EventType<PlayerSegmentationOfferDialogEvent>;

    static constexpr Type OPEN_DIALOG{"PlayerSegmentationOfferEvent_OPEN_DIALOG"};

    PlayerSegmentationOfferDialogEvent(Type type, models::Offer offer, bool isQueued)
        : Event(type), vo(std::move(offer)), queued(isQueued) {}

    Value fields() const override { return Value::object({{"vo", vo->id()}, {"queued", queued}}); }

    const models::Offer vo;
    const bool queued;  // at once, over the dialog on the screen, rather than behind all that wait
};

}  // namespace client::playersegmentationoffers::events
