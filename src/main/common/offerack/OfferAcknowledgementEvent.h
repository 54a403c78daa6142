#pragma once
#include "Vocabulary.h"

namespace client::common::offerack {

// Rewards that the server has granted by itself are fetched, and shown to the player.
class OfferAcknowledgementEvent : public Event {
public:
    using Type = EventType<OfferAcknowledgementEvent>;

    static constexpr Type LOAD_OFFERS_IN_SESSION{"OfferAcknowledgementEvent_LOAD_OFFERS"};
    static constexpr Type OFFERS_LOADED_IN_SESSION{"OfferAcknowledgementEvent_OFFERS_LOADED_IN_SESSION"};
    static constexpr Type SHOW_OFFERS_ON_STARTUP{"OfferAcknowledgementEvent_SHOW_OFFERS_STARTUP"};
    static constexpr Type CONTINUE_PROCESS_DIALOGS_TOSHOW{"OfferAcknowledgementEvent_CONTINUE_PROCESS_DIALOGS_TOSHOW"};

    using Event::Event;
};

}  // namespace client::common::offerack
