#pragma once
#include <string>
#include <string_view>

namespace platform::device {

// Small texts that the device's own services keep for the application, by name: no settings of the game. The key of an
// account is among them, so they stand in two files, and a damaged one is set aside.
class Preferences {
public:
    static std::string get(std::string_view name);             // empty if there is none
    static bool set(std::string_view name, std::string text);  // true: the disk has it
    static void clear(std::string_view name);
};

}  // namespace platform::device
