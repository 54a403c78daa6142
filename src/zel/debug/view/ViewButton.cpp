/*
 * Turns pointer events into console commands. A press comes from the button's own display, but its
 * end is awaited on the stage, so that the up command runs even if the finger has left the button
 * or the display is gone. The click command needs a release within the display's bounds.
 */
#include "zel/debug/view/ViewButton.h"

#include "platform/drawing/DisplayContainer.h"
#include "platform/window/NativeStage.h"
#include "zel/debug/Debugger.h"
#include "zel/debug/view/DebugView.h"
#include "zel/debug/view/Look.h"

namespace zel::debug::view {

namespace {

void run(const std::string& command) {
    if (!command.empty()) Debugger::instance().runCommand(command);
}

}  // namespace

using platform::window::PointerEvent;

std::shared_ptr<ViewButton> ViewButton::setDownCommand(std::string command) {
    _downCommand = std::move(command);
    return base::sharedFrom(this);
}

std::shared_ptr<ViewButton> ViewButton::setUpCommand(std::string command) {
    _upCommand = std::move(command);
    return base::sharedFrom(this);
}

std::shared_ptr<ViewButton> ViewButton::setClickedCommand(std::string command) {
    _clickedCommand = std::move(command);
    return base::sharedFrom(this);
}

void ViewButton::createDisplay(DebugView& view, bool flipH, bool flipV) {
    ViewBox::createDisplay(view, flipH, flipV);
    _display->signalPointer.add(this, &ViewButton::pointerH);
}

void ViewButton::pointerH(const PointerEvent& event) {
    // One finger holds the button at a time; further presses run no down command until that one
    // ends.
    if (event.kind == PointerEvent::DOWN && !_pressedBy) {
        _pressedBy = event.id;
        const auto& stage = _view->getStage();
        // Listens before the down command runs, as that may itself change the menu. The stage is
        // passed along so that releaseH() need not ask the view for it.
        stage->signalEveryPointer.add(this, &ViewButton::releaseH, {}, stage.get(), base::sharedFrom(this));
        run(_downCommand);
    } else if (_display && look::isClick(*_display, event)) {
        run(_clickedCommand);
    }
}

void ViewButton::releaseH(platform::window::NativeStage* stage, const std::shared_ptr<ViewButton>&,
                          const PointerEvent& event) {
    const bool isRelease = event.kind == PointerEvent::UP || event.kind == PointerEvent::CANCEL;
    // Other fingers are ignored, and an empty _pressedBy equals no id.
    if (!isRelease || event.id != _pressedBy) return;
    stage->signalEveryPointer.remove(this, &ViewButton::releaseH);
    _pressedBy.reset();
    run(_upCommand);
}

}  // namespace zel::debug::view
