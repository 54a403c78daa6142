#pragma once
#include "base/Object.h"

namespace notification {

// The way to the platform's push notifications. Here is none.
class NotificationManager : public base::Object {
public:
    virtual void registerDevice() {}  // at each start
};

}  // namespace notification
