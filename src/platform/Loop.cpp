#include "platform/Loop.h"

#include <algorithm>
#include <chrono>
#include <condition_variable>
#include <deque>
#include <limits>
#include <mutex>
#include <utility>
#include <vector>

#include "base/Gate.h"
#include "platform/Clock.h"

namespace platform {

struct Timer::State {
    double due;
    double period;
    bool repeats;
    bool running = true;
    Call call;
};

namespace {

using Frame = std::function<void()>;

std::vector<std::shared_ptr<Timer::State>> timers;
std::vector<std::weak_ptr<Frame>> frames;
std::mutex postedLock;
std::condition_variable postedArrived;
std::deque<std::function<void()>> posted;

}  // namespace

Timer& Timer::operator=(Timer&& other) noexcept {
    if (this != &other) {
        stop();
        _state = std::move(other._state);
    }
    return *this;
}

void Timer::start(double milliseconds, bool repeats, Call call) {
    stop();
    const double period = std::max(milliseconds, 0.0);
    _state = std::make_shared<State>(State{Clock::now() + period, period, repeats, true, std::move(call)});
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
    std::deque<std::function<void()>> arrived;
    {
        const std::lock_guard lock(postedLock);
        arrived.swap(posted);
    }
    for (const auto& call : arrived) base::Gate::enter(call);

    // Only what is due now: a timer of 0 ms that starts itself again has its next turn in the next round.
    const double now = Clock::now();
    std::vector<std::shared_ptr<Timer::State>> due;
    std::copy_if(timers.begin(), timers.end(), std::back_inserter(due), [&](const auto& t) { return t->due <= now; });
    std::stable_sort(due.begin(), due.end(), [](const auto& a, const auto& b) { return a->due < b->due; });
    for (const auto& timer : due) {
        if (!timer->running) continue;
        if (timer->repeats) {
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
    for (std::size_t i = 0; i < frames.size(); ++i) {
        if (const auto frame = frames[i].lock()) base::Gate::enter(*frame);
    }
}

double Loop::nextDue() {
    double next = std::numeric_limits<double>::infinity();
    for (const auto& timer : timers) next = std::min(next, timer->due);
    return std::max(next - Clock::now(), 0.0);
}

void Loop::runUntil(double time) {
    for (double left = time - Clock::now(); left > 0; left = time - Clock::now()) {
        {
            std::unique_lock lock(postedLock);
            const std::chrono::duration<double, std::milli> pause(std::min(left, nextDue()));
            postedArrived.wait_for(lock, pause, [] { return !posted.empty(); });
        }
        runDue();
    }
}

void Loop::step(double milliseconds) {
    const double end = Clock::now() + milliseconds;
    runDue();
    // Timers of 0 ms that start themselves again must not hold the clock for ever.
    int standing = 0;
    for (double next = nextDue(); Clock::now() + next <= end && standing < 1000; next = nextDue()) {
        standing = next > 0 ? 0 : standing + 1;
        Clock::step(next);
        runDue();
    }
    Clock::step(end - Clock::now());
}

}  // namespace platform
