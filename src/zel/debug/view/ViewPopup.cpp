/*
 * Makes a new group at a click and opens it as an overlay beside the button. The class comes from
 * setGroupClass() or else from a register. The frame owns the group, which therefore lasts as long
 * as its overlay.
 */
#include "zel/debug/view/ViewPopup.h"

#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/Shape.h"
#include "zel/debug/Debugger.h"
#include "zel/debug/view/DebugView.h"
#include "zel/debug/view/GroupClass.h"
#include "zel/debug/view/Look.h"
#include "zel/debug/view/ViewGroup.h"

namespace zel::debug::view {

namespace {

// Holds the group that it shows.
struct Frame : platform::drawing::DisplayContainer {
    explicit Frame(std::shared_ptr<ViewGroup> shown) : group(std::move(shown)) {}
    std::shared_ptr<ViewGroup> group;
};

}  // namespace

std::shared_ptr<ViewPopup> ViewPopup::setGroupClass(std::shared_ptr<GroupClass> groupClass) {
    _groupClass = std::move(groupClass);
    return base::sharedFrom(this);
}

std::shared_ptr<ViewPopup> ViewPopup::setGroupClassRegister(const std::string& registerName) {
    _register = Debugger::instance().getRegister(registerName);
    return base::sharedFrom(this);
}

void ViewPopup::open(bool flipH, bool flipV) {
    // A class that was set wins over the register, which is read only now, so a later change of it
    // counts. With neither, nothing opens.
    const auto groupClass = _groupClass || !_register ? _groupClass : _register->get().program<GroupClass>();
    if (!groupClass) return;
    const auto group = groupClass->make();
    // Must come before getDisplay(), which has nothing to give until then.
    group->createDisplay(*_view, flipH, flipV);
    const double width = group->getWidth() * look::GRID;
    const double height = group->getHeight() * look::GRID;

    const auto frame = base::create<Frame>(group);
    const auto backing = base::create<platform::drawing::Shape>();
    look::drawBox(*backing, {0, 0, width + 2 * look::INSET, height + 2 * look::INSET}, look::BLACK, 0.8);
    frame->addChild(backing);
    frame->addChild(group->getDisplay());
    group->getDisplay()->x = look::INSET;
    group->getDisplay()->y = look::INSET;
    // What is pressed between the controls is not meant for the game below.
    frame->signalPointer.add(frame.get(), [] {});

    // The frame meets the button's box. For a button 4 cells wide it starts at 140 - 5 = 135, the
    // box's right edge; flipped, it ends at 5, the left edge. Flipped vertically, the group's
    // bottom lines up with the button's.
    _view->openOverlay(frame, *_display, (flipH ? -width : getWidth() * look::GRID) - look::INSET,
                       (flipV ? getHeight() * look::GRID - height : 0) - look::INSET);
}

}  // namespace zel::debug::view
