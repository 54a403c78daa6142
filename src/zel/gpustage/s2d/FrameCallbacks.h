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
    // frame's former one.
    template <class T, class F, class... Args>
    void setFrameCallback(int frame, T* owner, F callback, Args... args) {
        auto call = std::make_shared<signals::Signal<>>();
        call->add(owner, std::move(callback), {}, std::move(args)...);
        put(frame, std::move(call));
    }
    void clearFrameCallback(int frame) { _calls.erase(frame); }

protected:
    FrameCallbacks() = default;
    ~FrameCallbacks() = default;

    void callFrame(int frame) const;

private:
    void put(int frame, std::shared_ptr<signals::Signal<>> call);

    std::map<int, std::shared_ptr<signals::Signal<>>> _calls;
};

}  // namespace zel::gpustage::s2d
