/*
 * Holds timers, frame listeners and posted calls in three lists and runs them through the gate.
 * post() may come from another thread, so the posted calls have a lock; timers and frames have
 * none and belong to the loop's thread. runDue() empties the posted calls first, then gives the
 * due timers their turns, the earliest first. frame() adds the frame listeners, while runUntil()
 * and step() repeat runDue() as time goes on.
 */
#include "platform/Loop.h"

#include <algorithm>
#include <condition_variable>
#include <limits>
#include <mutex>
#include <utility>
#include <vector>

#include "base/Gate.h"

namespace platform {

struct Timer::State {
    Milliseconds due;
    Milliseconds period;
    bool repeats;
    std::uint64_t round;  // of runDue(): that of its last turn, or of its start
    Call call;
    // Already false inside the call of a one-shot, which runDue() takes off the list beforehand.
    bool running = true;
};

namespace {

using Frame = std::function<void()>;

std::vector<std::shared_ptr<Timer::State>> timers;
std::uint64_t lastRound = 0;
std::vector<std::weak_ptr<Frame>> frames;
std::mutex postedLock;
std::condition_variable postedArrived;
std::vector<std::function<void()>> posted;

// The earliest timer that is due and has not had its turn in this round; none if there is none left.
std::shared_ptr<Timer::State> nextTimer(Milliseconds now, std::uint64_t round) {
    std::shared_ptr<Timer::State> next;
    for (const auto& timer : timers) {
        // Of two timers due at the same time, the one started first wins: only an earlier time
        // replaces it.
        if (timer->due <= now && timer->round < round && (!next || timer->due < next->due)) next = timer;
    }
    return next;
}

}  // namespace

Timer& Timer::operator=(Timer&& other) noexcept {
    if (this != &other) {
        stop();
        _state = std::move(other._state);
    }
    return *this;
}

void Timer::start(Milliseconds delay, bool repeats, Call call) {
    stop();
    const Milliseconds period = std::max<Milliseconds>(delay, 0ms);
    // Takes the number of the latest round. Started by a call in round 7, it holds 7, is not below
    // 7, and waits for round 8 even with a delay of 0 ms.
    _state = std::make_shared<State>(State{Clock::now() + period, period, repeats, lastRound, std::move(call)});
    timers.push_back(_state);
}

void Timer::stop() {
    if (!_state) return;
    _state->running = false;
    std::erase(timers, _state);
    _state.reset();
}

bool Timer::isRunning() const {
    return _state && _state->running;
}

std::shared_ptr<void> Loop::onFrame(std::function<void()> call) {
    auto frame = std::make_shared<Frame>(std::move(call));
    // The list holds it weakly, so dropping the answer is enough to end the calls.
    frames.push_back(frame);
    return frame;
}

void Loop::post(std::function<void()> call) {
    {
        const std::lock_guard lock(postedLock);
        posted.push_back(std::move(call));
    }
    postedArrived.notify_one();
}

void Loop::runDue() {
    std::vector<std::function<void()>> arrived;
    {
        const std::lock_guard lock(postedLock);
        // Taken out under the lock but run without it, so that a call may itself post(). What it
        // posts waits for the next runDue().
        arrived.swap(posted);
    }
    for (const auto& call : arrived) base::Gate::enter(call);

    // One turn each: a timer of 0 ms that starts itself again has its next turn in the next round.
    const std::uint64_t round = ++lastRound;
    const Milliseconds now = Clock::now();
    // This pointer keeps the state, and the call in it, alive even if the call stops or destroys
    // its own timer.
    while (const auto timer = nextTimer(now, round)) {
        timer->round = round;
        if (timer->repeats) {
            // Missed turns are not all made up. With a period of 100, due at 1000 and now 1350,
            // the next is due at 1350, not at 1100.
            timer->due = std::max(timer->due + timer->period, now);
        } else {
            timer->running = false;
            std::erase(timers, timer);
        }
        base::Gate::enter(timer->call);
    }
}

void Loop::frame() {
    runDue();
    std::erase_if(frames, [](const auto& frame) { return frame.expired(); });
    // By index, as a listener may add another and move the list's memory. One added here is still
    // called in this frame.
    for (std::size_t i = 0; i < frames.size(); ++i) {
        if (const auto frame = frames[i].lock()) base::Gate::enter(*frame);
    }
}

Milliseconds Loop::nextDue() {
    Milliseconds next(std::numeric_limits<double>::infinity());
    for (const auto& timer : timers) next = std::min(next, timer->due);
    return std::max<Milliseconds>(next - Clock::now(), 0ms);
}

void Loop::runUntil(Milliseconds time) {
    for (Milliseconds left = time - Clock::now(); left > 0ms; left = time - Clock::now()) {
        {
            std::unique_lock lock(postedLock);
            // Wakes for the next timer, the end or a posted call, whichever is first. With no
            // timer nextDue() is infinite, and `left` bounds the wait.
            postedArrived.wait_for(lock, std::min(left, nextDue()), [] { return !posted.empty(); });
        }
        runDue();
    }
}

void Loop::step(Milliseconds time) {
    const Milliseconds end = Clock::now() + time;
    runDue();
    // Timers of 0 ms that start themselves again must not hold the clock for ever.
    int standing = 0;
    // For a step of 100 with timers due after 30 and 80, the clock moves by 30, 50 and at last 20.
    // A thousand moves of no length in a row end the loop.
    for (Milliseconds next = nextDue(); Clock::now() + next <= end && standing < 1000; next = nextDue()) {
        standing = next > 0ms ? 0 : standing + 1;
        Clock::step(next);
        runDue();
    }
    Clock::step(end - Clock::now());
}

}  // namespace platform
