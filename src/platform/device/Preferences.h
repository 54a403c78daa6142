#pragma once
#include <string>
#include <string_view>

namespace platform::device {

// Small texts that the device's own services keep for the application, by name: no settings of the game. On the disk
// at once.
class Preferences {
public:
    static std::string get(std::string_view name);  // empty if there is none
    static void set(std::string_view name, std::string text);
    static void clear(std::string_view name);
};

}  // namespace platform::device
