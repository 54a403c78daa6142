/*
 * Carries an offer, the view that draws it and, after a touch, the id of the button over the event
 * bus. The event shares ownership of the offer and the view, so both last as long as it does.
 */
#pragma once
#include "main/genericassets/views/IGenericView.h"
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferVO.h"

namespace client::playersegmentationoffers::events {

// A view of an offer has opened, or one of its buttons was touched.
class PlayerSegmentationOfferViewEvent : public Event {
public:
    using Type = EventType<PlayerSegmentationOfferViewEvent>;
    using View = std::shared_ptr<genericassets::views::IGenericView>;

    static constexpr Type OPENED{"PlayerSegmentationOfferViewEvent_OPENED"};
    static constexpr Type CLICKED{"PlayerSegmentationOfferViewEvent_CLICKED"};

    PlayerSegmentationOfferViewEvent(Type type, models::Offer offer, View itsView, std::string button = {})
        : Event(type), vo(std::move(offer)), view(std::move(itsView)), buttonID(std::move(button)) {}

    // The view is left out: the record names the offer and the button by id.
    Value fields() const override { return Value::object({{"vo", vo->id()}, {"buttonID", buttonID}}); }

    const models::Offer vo;
    const View view;
    const std::string buttonID;  // only with CLICKED
};

}  // namespace client::playersegmentationoffers::events
