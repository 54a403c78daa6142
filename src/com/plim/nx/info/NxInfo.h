#pragma once
#include <memory>

namespace platform::device {
class Extension;
}

namespace com::plim::nx::info {

// The device-information extension. It is opened once, before any other call to the device.
class NxInfo {
public:
    static void initialise();
    static void clearNotifications();  // those of the application that are shown

private:
    static inline bool _isInitialised = false;
    static inline std::shared_ptr<platform::device::Extension> _context;
};

}  // namespace com::plim::nx::info
