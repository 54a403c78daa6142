#pragma once
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <vector>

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

    // What the device, or a test, knows from now on. Everybody who listens is told.
    static void set(std::optional<std::vector<Interface>> interfaces);

    // Called after every change for as long as the answer is held.
    [[nodiscard]] static std::shared_ptr<void> onChange(std::function<void()> call);
};

}  // namespace platform::net
