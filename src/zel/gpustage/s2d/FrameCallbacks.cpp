/*
 * Keeps one call per frame number and dispatches it when callFrame() is given that number, unless
 * it is already running.
 */
#include "zel/gpustage/s2d/FrameCallbacks.h"

#include "base/Error.h"
#include "base/Reentry.h"

namespace zel::gpustage::s2d {

void FrameCallbacks::put(int frame, std::shared_ptr<signals::Signal<>> call) {
    if (frame < 0) throw base::Error("There is no frame " + std::to_string(frame) + " to call back on");
    _calls[frame].signal = std::move(call);
}

void FrameCallbacks::callFrame(int frame) {
    const auto at = _calls.find(frame);
    if (at == _calls.end()) return;
    const base::Reentry reentry(at->second.isRunning);
    // A copy of the pointer, so that the signal outlives its own dispatch if the callback clears
    // or replaces it.
    const auto signal = at->second.signal;
    if (signal && !reentry.isNested()) signal->dispatch();
}

}  // namespace zel::gpustage::s2d
