#pragma once
#include <atomic>
#include <chrono>
#include <cstdint>

#include "base/Uptime.h"

namespace server {

// The server's only source of time, in seconds since 1970. Once a test has set or stepped it, it stands; that may come
// from any thread.
class Clock {
public:
    static constexpr std::int64_t DAY = 24 * 60 * 60;
    static constexpr std::int64_t GRACE = 5;  // by which a client's clock may be ahead, or its message late
    static constexpr std::int64_t EARLIEST = 20000 * DAY;  // October 2024: this server is younger

    Clock() { askSystem(); }

    // At each log-in, when the client learns the time, too. If the computer's clock is put right in between, both go on
    // as they were, or a box would be ready at one time for the player and at another for us. A test may have the
    // computer's clock be wrong by so much until the next.
    void askSystem(std::chrono::seconds error = {}) { _systemStart = systemStart() + error; }
    // The computer's clock has been put right since: days or years may have passed with that, so players had better log
    // in again. Not if it goes back, or two programs that set it against each other would never let them play.
    bool isBehindSystem() const { return _held == RUNNING && systemStart() - _systemStart.load() > MOST_BEHIND; }

    std::int64_t now() const {
        const std::int64_t held = _held;
        const std::chrono::nanoseconds system = _systemStart.load() + base::uptime();
        return held != RUNNING ? held : std::chrono::duration_cast<std::chrono::seconds>(system).count();
    }
    std::int64_t today() const { return now() / DAY; }  // days begin at midnight UTC

    void set(std::int64_t seconds) { _held = seconds; }
    void step(std::chrono::seconds time) { _held = now() + time.count(); }

private:
    static constexpr std::int64_t RUNNING = -1;
    static constexpr std::chrono::minutes MOST_BEHIND{90};

    static std::chrono::nanoseconds systemStart() {
        return std::chrono::system_clock::now().time_since_epoch() - base::uptime();
    }

    std::atomic<std::int64_t> _held = RUNNING;
    std::atomic<std::chrono::nanoseconds> _systemStart;  // by its clock
};

}  // namespace server
