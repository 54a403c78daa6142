#include "zel/gpustage/s2d/FrameCallbacks.h"

#include "base/Error.h"

namespace zel::gpustage::s2d {

void FrameCallbacks::put(int frame, std::shared_ptr<signals::Signal<>> call) {
    if (frame < 0) throw base::Error("There is no frame " + std::to_string(frame) + " to call back on");
    _calls[frame] = std::move(call);
}

void FrameCallbacks::callFrame(int frame) const {
    const auto at = _calls.find(frame);
    if (at == _calls.end()) return;
    const auto held = at->second;  // it may replace itself
    held->dispatch();
}

}  // namespace zel::gpustage::s2d
