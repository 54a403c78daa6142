/*
 * Asks the extension by name in the same way as NxInfoAndroid, but through a context of its own,
 * which initialise() has to set first.
 */
#pragma once
#include <memory>
#include <string>

#include "platform/device/Extension.h"

namespace com::plim::nx::info {

// The same extension on the other kind of phone.
class NxInfoIOS {
public:
    static void initialise(std::shared_ptr<platform::device::Extension> context) { _context = std::move(context); }

    static std::string getOpenUDID() { return call("getOpenUDID").text(); }
    static std::string getUDID() { return call("getUDID").text(); }
    static bool isRegisteredForRemoteNotifications() { return call("isRegisteredForRemoteNotifications").flag(); }

private:
    // Without a context the answer is an empty Value, which the getters convert like any other.
    static base::Value call(std::string_view name) { return _context ? _context->call(name) : base::Value(); }

    static inline std::shared_ptr<platform::device::Extension> _context;
};

}  // namespace com::plim::nx::info
