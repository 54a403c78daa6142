#pragma once
#include <exception>
#include <string>
#include <vector>

#include "Log.h"

namespace support {

// While it lives, the test fails on an uncaught error (a missing picture is one), an error in the log or a missing
// sound, unless that was announced by a piece of its text.
class Watchdog {
public:
    Watchdog();
    Watchdog(const Watchdog&) = delete;
    Watchdog& operator=(const Watchdog&) = delete;
    ~Watchdog();

    void expect(const std::string& piece) { _announced.push_back({piece, true}); }
    void allow(const std::string& piece) { _announced.push_back({piece, false}); }

    // They end here, and not in the test's own call, unless the program sets a handler of its own.
    void takeUncaughtErrors();

private:
    struct Announcement {
        std::string piece;
        bool isAwaited;
    };

    static void loggedH(const Log::Entry& entry);
    static void uncaughtH(std::exception_ptr error);
    void judge(const std::string& error);

    static inline Watchdog* _current = nullptr;
    std::vector<Announcement> _announced;
    std::vector<std::string> _reported;  // what happens in every frame is told once
};

}  // namespace support
