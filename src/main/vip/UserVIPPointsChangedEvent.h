#pragma once
#include "Vocabulary.h"
#include "main/data/UserData.h"

namespace client::vip {

// A reply has named other VIP points for a user than he had.
class UserVIPPointsChangedEvent : public Event {
public:
    static constexpr EventType<UserVIPPointsChangedEvent> VIPPOINTS_CHANGED{"VIPPOINTS_CHANGED"};

    UserVIPPointsChangedEvent(int previous, int points, UserData& owner)
        : Event(VIPPOINTS_CHANGED), oldValue(previous), newValue(points), user(owner) {}

    Value fields() const override {
        return Value::object({{"oldValue", oldValue}, {"newValue", newValue}, {"user", user.toString()}});
    }

    const int oldValue;
    const int newValue;
    UserData& user;
};

}  // namespace client::vip
