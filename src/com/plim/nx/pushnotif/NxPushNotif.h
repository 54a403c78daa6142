#pragma once
#include <memory>
#include <string>

#include "base/Value.h"

namespace platform::device {
class Extension;
}
namespace rigwork {
class EventDispatcher;
}

namespace com::plim::nx::pushnotif {

// The push-notification extension: registers the device, shows local notifications, and sends what it hears as
// NxPushNotifEvents. Without the extension it does nothing.
class NxPushNotif {
public:
    static void initialise();
    static rigwork::EventDispatcher& getEventDispatcher();

    static void registerPush(const std::string& senderKey);
    static void setIsAppInForeground(bool inForeground);
    static void localNotification(const std::string& title, const std::string& text, const std::string& tickerText,
                                  const base::Value& parameters);

private:
    static void statusH(const std::string& code, const base::Value& level);

    static inline bool _isInitialised = false;
    static inline std::shared_ptr<platform::device::Extension> _context;
};

}  // namespace com::plim::nx::pushnotif
