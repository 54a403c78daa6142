#pragma once
#include "main/prizes/models/PrizeRewardVO.h"

namespace client::prizes::events {

// What was in the player's prize box.
class PrizeRewardEvent : public Event {
public:
    using Type = EventType<PrizeRewardEvent>;

    static constexpr Type PAYOUT{"PrizeRewardEvent_PAYOUT"};                          // he gets it now
    static constexpr Type DOUBLEUP_ACTIVATED{"PrizeRewardEvent_DOUBLEUP_ACTIVATED"};  // a video has doubled it

    PrizeRewardEvent(Type type, PrizeReward box) : Event(type), reward(std::move(box)) {}

    const PrizeReward reward;
};

}  // namespace client::prizes::events
