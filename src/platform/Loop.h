#pragma once
#include <functional>
#include <memory>

#include "platform/Clock.h"

namespace platform {

// A one-shot or repeating timer. It ends with its holder, and may be stopped or started from its own call.
class Timer {
public:
    using Call = std::function<void()>;

    Timer() = default;
    Timer(Timer&&) noexcept = default;
    Timer& operator=(Timer&& other) noexcept;
    ~Timer() { stop(); }

    void once(Milliseconds delay, Call call) { start(delay, false, std::move(call)); }
    void every(Milliseconds period, Call call) { start(period, true, std::move(call)); }
    void stop();
    bool isRunning() const;

    struct State;

private:
    void start(Milliseconds delay, bool repeats, Call call);

    std::shared_ptr<State> _state;
};

// The application's one thread: frames, timers, and what other threads hand over. Everything enters the game through
// the gate. The window drives it; a test steps it.
class Loop {
public:
    // Something called once a frame for as long as the answer is held.
    [[nodiscard]] static std::shared_ptr<void> onFrame(std::function<void()> call);

    // From any thread: the call runs on the application's thread, at its next turn. It carries plain data.
    static void post(std::function<void()> call);

    static void runDue();           // posted calls and timers whose time has come
    static void frame();            // runDue() and one frame event
    static Milliseconds nextDue();  // until the next timer; infinite if there is none

    // Runs what is due, and sleeps in between, until a time of the clock.
    static void runUntil(Milliseconds time);

    // Lets a held clock run on, stopping at every timer on the way.
    static void step(Milliseconds time);
};

}  // namespace platform
