#pragma once
#include "Vocabulary.h"
#include "main/data/UserData.h"
#include "main/vip/VIPTier.h"

namespace client::vip {

// The player has moved to another tier, up or down.
class UserTierupEvent : public Event {
public:
    static constexpr EventType<UserTierupEvent> CHANGED{"CurrentVIPTierChangedEvent"};

    UserTierupEvent(Tier reached, UserData& player) : Event(CHANGED), tier(std::move(reached)), user(player) {}

    Value fields() const override { return Value::object({{"tier", tier->id}, {"user", user.toString()}}); }

    const Tier tier;  // never null
    UserData& user;
};

}  // namespace client::vip
