#pragma once
#include <string>

#include "rigwork/Event.h"

namespace com::plim::nx::pushnotif {

// What the push service told. Each type has its own fields; the others are empty.
class NxPushNotifEvent : public rigwork::Event {
public:
    static constexpr rigwork::EventType<NxPushNotifEvent> PERMISSION_GIVEN_WITH_TOKEN{"permissiongivenwithtokenevent"};
    static constexpr rigwork::EventType<NxPushNotifEvent> PERMISSION_REFUSED{"permissionRefusedEvent"};
    static constexpr rigwork::EventType<NxPushNotifEvent> COMING_FROM_NOTIFICATION{"comingFromNotificationEvent"};

    using Event::Event;

    std::string token;

    std::string errorCode;
    std::string errorMessage;

    base::Value parameters;  // the data of the notification that the player opened

    base::Value fields() const override {
        return base::Value::object(
            {{"errorCode", errorCode}, {"errorMessage", errorMessage}, {"parameters", parameters}});
    }
};

}  // namespace com::plim::nx::pushnotif
