/*
 * Carries the seconds left of the current offer from the sale's model to the button and the
 * dialog.
 */
#pragma once
#include "Vocabulary.h"
#include "zel/rigwork/extensions/eventdispatching/IMuteableEvent.h"

namespace client::offerbuttonsale {

// The clock of the sale behind the button.
class OfferButtonSaleTimerEvent : public Event, public zel::rigwork::extensions::eventdispatching::IMuteableEvent {
public:
    using Type = EventType<OfferButtonSaleTimerEvent>;

    static constexpr Type UPDATE{"OfferButtonSaleTimerEvent_UPDATE"};  // every second
    // Sent in place of UPDATE when one offer follows another, with the new offer's time. The first
    // offer after a reset is not announced.
    static constexpr Type NEXT_COUNTDOWN_STARTED{"OfferButtonSaleTimerEvent_NEXT_COUNTDOWN_STARTED"};

    OfferButtonSaleTimerEvent(Type type, std::int64_t seconds) : Event(type), secsRemaining(seconds) {}

    bool isMuted() const override { return true; }

    const std::int64_t secsRemaining;
};

}  // namespace client::offerbuttonsale
