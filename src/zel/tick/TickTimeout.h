#pragma once
#include <memory>
#include <utility>
#include <vector>

#include "zel/signals/Signal.h"

namespace zel::tick {

// Delayed calls, driven by the tick of whoever owns this:
//
//     _timeouts.add(0.5, this, &Reel::showWinH, line);
//
// A call ends with its object. Any call may clear the list or end its owner.
class TickTimeout {
public:
    TickTimeout() = default;
    TickTimeout(const TickTimeout&) = delete;
    TickTimeout& operator=(const TickTimeout&) = delete;
    ~TickTimeout() { clearTimeOuts(); }

    // `call` is a method of `owner`, or a lambda that ends with `owner`; `args` are passed to it.
    template <class T, class F, class... Args>
    void add(double delay, T* owner, F call, Args... args) {
        TimeoutItem item{delay, std::make_unique<signals::Signal<>>()};
        item.call->addOnce(owner, std::move(call), {}, std::move(args)...);
        append(std::move(item));
    }

    void clearTimeOuts();

    // Calls, in the order in which they were added, whatever's delay has run out. What a call adds has this tick
    // behind it already.
    void tick(double dt);

private:
    struct TimeoutItem {
        double delay;
        std::unique_ptr<signals::Signal<>> call;
    };
    using Items = std::vector<TimeoutItem>;

    void append(TimeoutItem item);

    std::shared_ptr<Items> _timeoutList;  // a tick under way holds it too
};

}  // namespace zel::tick
