#pragma once
#include <optional>
#include <string>
#include <vector>

#include "base/Signal.h"

namespace platform::net {

struct Interface {
    std::string displayName;  // "WIFI", "mobile"
    std::string name;
    bool active = false;
};

// The device's network interfaces. A desktop can't tell one kind of network from another and lists none.
class Interfaces {
public:
    static const std::optional<std::vector<Interface>>& list();

    // What the device, or a test, knows from now on.
    static void set(std::optional<std::vector<Interface>> interfaces);

    static inline base::Signal<> signalChanged;
};

}  // namespace platform::net
