#pragma once
#include "main/leaderboard/vos/FBLeaderboardProfileImageVO.h"

namespace client::leaderboard::events {

// Pictures of the social network that are wanted, or the one that has come.
class FBLeaderboardProfileImageEvent : public Event {
public:
    using Type = EventType<FBLeaderboardProfileImageEvent>;
    using Images = std::vector<FBLeaderboardProfileImageVO>;

    static constexpr Type LOAD_IMAGES{"FBLeaderboardProfileImageEvent_LOAD_IMAGES"};
    static constexpr Type IMAGE_LOADED{"FBLeaderboardProfileImageEvent_IMAGE_LOADED"};

    FBLeaderboardProfileImageEvent(Type type, Images pictures) : Event(type), images(std::move(pictures)) {}

    Value fields() const override { return Value::object({{"count", images.size()}}); }

    const Images images;
};

}  // namespace client::leaderboard::events
