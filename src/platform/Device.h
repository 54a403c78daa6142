#pragma once
#include <cstdint>
#include <string>
#include <vector>

namespace platform {

// What the system tells of itself and of its user.
class Device {
public:
    static std::vector<std::string> preferredLanguages();  // "fr-FR" or "fr", the dearest first
    static std::string operatingSystem();                  // "Linux 6.1.0"
    static std::string runtime();                          // "SDL 2.26.5 (Release)"
    static std::uint64_t memoryInUse();                    // by this program, in bytes
    static std::int64_t timeZone();                        // seconds from the local time to UTC: negative in the east
};

}  // namespace platform
