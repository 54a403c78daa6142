#pragma once
#include <map>
#include <memory>
#include <utility>

#include "zel/signals/Signal.h"

namespace zel::gpustage::s2d {

// For what plays frames: a call for each frame that has one, made before the frame shows. A call ends with its owner.
class FrameCallbacks {
public:
    // `callback` is a method of `owner`, or a lambda that ends with `owner`; `args` are passed to it. It replaces the
    // frame's former one. A callback that jumps to its own frame is not called again for that.
    template <class T, class F, class... Args>
    void setFrameCallback(int frame, T* owner, F callback, Args... args) {
        auto call = std::make_shared<signals::Signal<>>();
        call->add(owner, std::move(callback), {}, std::move(args)...);
        put(frame, std::move(call));
    }
    void clearFrameCallback(int frame) { _calls[frame].signal.reset(); }

protected:
    FrameCallbacks() = default;
    ~FrameCallbacks() = default;

    void callFrame(int frame);

private:
    // Never taken out of the map: its callback may clear or replace itself.
    struct Call {
        std::shared_ptr<signals::Signal<>> signal;
        bool isRunning = false;
    };

    void put(int frame, std::shared_ptr<signals::Signal<>> call);

    std::map<int, Call> _calls;
};

}  // namespace zel::gpustage::s2d
