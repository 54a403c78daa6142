#pragma once
#include "Vocabulary.h"

namespace client::prizes::events {

// The player has seen what was in his prize box, and gets it now.
class PrizeRewardEvent : public Event {
public:
    static constexpr EventType<PrizeRewardEvent> PAYOUT{"PrizeRewardEvent_PAYOUT"};

    PrizeRewardEvent() : Event(PAYOUT) {}
};

}  // namespace client::prizes::events
