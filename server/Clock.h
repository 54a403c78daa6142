#pragma once
#include <atomic>
#include <chrono>
#include <cstdint>

namespace server {

// The server's only source of time, in seconds since 1970. It follows the system's until a test sets or steps it; from
// then on it stands. That may come from any thread.
class Clock {
public:
    static constexpr std::int64_t DAY = 24 * 60 * 60;
    static constexpr std::int64_t GRACE = 5;  // by which a client's clock may be ahead, or its message late

    std::int64_t now() const {
        const std::int64_t held = _held;
        const auto system = std::chrono::system_clock::now().time_since_epoch();
        return held != RUNNING ? held : std::chrono::duration_cast<std::chrono::seconds>(system).count();
    }
    std::int64_t today() const { return now() / DAY; }  // days begin at midnight UTC

    void set(std::int64_t seconds) { _held = seconds; }
    void step(std::chrono::seconds time) { _held = now() + time.count(); }

private:
    static constexpr std::int64_t RUNNING = -1;
    std::atomic<std::int64_t> _held = RUNNING;
};

}  // namespace server
