/*
 * Listens on the stage's root container, so that the finger is still heard after it has left what
 * it came down on. A lift or a touch that goes out ends the hold.
 */
#include "zel/ui/control/HeldFinger.h"

#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/s2d/Container2d.h"
#include "zel/gpustage/touch/TouchData.h"

namespace zel::ui::control {

using gpustage::touch::SwipeEvent;

void HeldFinger::hold(const SwipeEvent& event) {
    // Without this, a second hold() would leave the listener on the former root.
    letGo();
    gpustage::s2d::Container2d& root = event.getStage().getRootContainer();
    root.signalTouch.add(this, &HeldFinger::rootTouchH);
    _root = base::weakFrom(&root);
    _touch = base::weakFrom(&event.getTouchData());
    _scale = root.getScaleY();
}

void HeldFinger::letGo() {
    if (const auto root = _root.lock()) root->signalTouch.remove(this, &HeldFinger::rootTouchH);
    _root.reset();
    _touch.reset();
}

void HeldFinger::rootTouchH(const SwipeEvent& event) {
    // With no touch held, lock() gives null, which no event's touch can equal.
    if (_touch.lock().get() != &event.getTouchData()) return;
    if (event.getType() == SwipeEvent::MOVE) signalMoved.dispatch(event);
    if (event.getType() != SwipeEvent::UP && event.getType() != SwipeEvent::OUT) return;
    letGo();
    signalLifted.dispatch(event);
}

}  // namespace zel::ui::control
