#pragma once
#include "Vocabulary.h"

namespace client::leaderboard::events {

// The player has chosen another picture of himself. It shows at once, and is saved with his profile.
class LeaderboardCustomProfileEvent : public Event {
public:
    static constexpr EventType<LeaderboardCustomProfileEvent> AVATAR_UPDATED{
        "LeaderboardCustomProfileEvent_AVATAR_UPDATED"};

    explicit LeaderboardCustomProfileEvent(int avatar) : Event(AVATAR_UPDATED), avatarID(avatar) {}

    Value fields() const override { return Value::object({{"avatarID", avatarID}}); }

    const int avatarID;  // 0 for the picture of the social network
};

}  // namespace client::leaderboard::events
