/*
 * Carries one action to whoever executes it, with the offer and the view that it applies to, so
 * that a copy of the event is enough to finish the work later.
 */
#pragma once
#include "main/genericassets/views/IGenericView.h"
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferVO.h"

namespace client::playersegmentationoffers::events {

// An offer does something with the view that it is shown in.
class PlayerSegmentationOfferActionEvent : public Event {
public:
    using Type = EventType<PlayerSegmentationOfferActionEvent>;
    using View = std::shared_ptr<genericassets::views::IGenericView>;

    static constexpr Type EXECUTE{"PlayerSegmentationOfferActionEvent_EXECUTE"};

    PlayerSegmentationOfferActionEvent(Type type, models::Offer offer, View itsView,
                                       models::PlayerSegmentationActionVO its)
        : Event(type), vo(std::move(offer)), view(std::move(itsView)), action(std::move(its)) {}

    // Reads through vo, so the event needs an offer.
    Value fields() const override { return Value::object({{"vo", vo->id()}, {"action", action.type}}); }

    const models::Offer vo;
    // Shared, so the view object stays alive as long as an event holds it.
    const View view;
    const models::PlayerSegmentationActionVO action;
};

}  // namespace client::playersegmentationoffers::events
