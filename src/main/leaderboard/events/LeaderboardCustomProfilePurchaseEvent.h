/*
 * Carries the number of one avatar, fixed when the event is made, to whoever listens for
 * PURCHASED, and gives it out under avatarID for the records.
 */
#pragma once
#include "Vocabulary.h"

namespace client::leaderboard::events {

class LeaderboardCustomProfilePurchaseEvent : public Event {
public:
    static constexpr EventType<LeaderboardCustomProfilePurchaseEvent> PURCHASED{
        "LeaderboardCustomProfilePurchaseEvent_PURCHASED"};

    explicit LeaderboardCustomProfilePurchaseEvent(int avatar) : Event(PURCHASED), avatarID(avatar) {}

    Value fields() const override { return Value::object({{"avatarID", avatarID}}); }

    const int avatarID;
};

}  // namespace client::leaderboard::events
