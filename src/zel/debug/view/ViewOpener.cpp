/*
 * Calls the subclass's open() on a click, with the flips that the display was created with, since
 * the pointer event doesn't carry them.
 */
#include "zel/debug/view/ViewOpener.h"

#include "platform/drawing/DisplayContainer.h"
#include "zel/debug/view/Look.h"

namespace zel::debug::view {

void ViewOpener::createDisplay(DebugView& view, bool flipH, bool flipV) {
    ViewBox::createDisplay(view, flipH, flipV);
    _flipH = flipH;
    _flipV = flipV;
    _display->signalPointer.add(this, &ViewOpener::pointerH);
}

void ViewOpener::pointerH(const platform::window::PointerEvent& event) {
    if (_display && look::isClick(*_display, event)) open(_flipH, _flipV);
}

}  // namespace zel::debug::view
