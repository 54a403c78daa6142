/*
 * Keeps groups of controls on a grid and shows them over the stage while the menu is open. A
 * profile fills _groups through addGroup(); createDisplay() and destroyDisplay() build and drop
 * the displays, while the groups and their cells remain. linkStage() has to come before toggle()
 * and setDimensions(), which use the stage. Pointer events reach pointerH(), which notes the
 * place, moves the group that selectedH() put into _press, and closes overlays on release.
 */
#include "zel/debug/view/DebugView.h"

#include <cmath>

#include "platform/drawing/DisplayContainer.h"
#include "platform/window/NativeStage.h"
#include "zel/data/CookieData.h"
#include "zel/debug/Debugger.h"
#include "zel/debug/view/Look.h"
#include "zel/debug/view/ViewGroup.h"
#include "zel/debug/view/ViewProfile.h"

namespace zel::debug::view {

namespace {

constexpr const char* CURRENT_PROFILE = "currentProfile";
constexpr double DRAG_AREA = 0.9;  // of the screen

using base::geom::Point;
using platform::drawing::DisplayContainer;
using platform::drawing::DisplayObject;
using platform::window::PointerEvent;

// Whether anything is drawn at a point, which is given in the parent's coordinates.
bool covers(const DisplayObject& object, const Point& point) {
    // Each level turns the point into its own coordinates before asking its children, so nested
    // positions and scales count. A container without children covers nothing.
    const Point local = object.matrix().inverted().transform(point);
    const auto* container = dynamic_cast<const DisplayContainer*>(&object);
    if (!container) return object.bounds().contains(local);
    for (std::size_t i = 0; i < container->numChildren(); ++i) {
        if (covers(*container->childAt(i), local)) return true;
    }
    return false;
}

// Along one axis, how far a group may be from its edge.
int clampCell(double cell, double screen, int size) {
    // With a grid of 10, a screen of 800 and a group of 12 cells, the result lies between 0 and 72
    // - 12 = 60.
    return static_cast<int>(std::min(std::max(cell, 0.0), std::trunc(screen * DRAG_AREA / look::GRID) - size));
}

}  // namespace

DebugView::~DebugView() {
    if (_display) _stage->overlays().remove(*_display);
}

void DebugView::setUp() {
    Debugger& debugger = Debugger::instance();
    debugger.getRegister("advanced_tests")->signalSet.add(this, &DebugView::profileH);
    debugger.getRegister("debug_profile")->signalSet.add(this, &DebugView::profileH);
    debugger.getRegister("debug_editMode")->signalUpdated.add(this, &DebugView::editModeH);
}

void DebugView::linkStage(std::shared_ptr<platform::window::NativeStage> stage, double scale) {
    _stage = std::move(stage);
    _linkedWidth = _stage->width();
    _linkedScale = _scale = scale;
    _screen = {_stage->width() / scale, _stage->height() / scale};
    _stage->signalEveryPointer.add(this, &DebugView::pointerH);
    Debugger::instance().addCommand("menu", *this, [this](auto) {
        toggle();
        return base::Value();
    });
}

void DebugView::setDimensions(double width, double height) {
    // Starts from the linked values, not from the last ones, so repeated resizing does not
    // compound. Linked at 1000 pixels and scale 2, a width of 1500 gives scale 3 and still 500
    // units.
    _scale = _linkedScale * width / _linkedWidth;
    _screen = {width / _scale, height / _scale};
    // Two calls leave the menu open or closed as it was, but rebuild an open one with the new
    // scale and places.
    toggle();
    toggle();
}

double DebugView::getGridSize() const {
    return look::GRID;
}

void DebugView::toggle() {
    if (_display) {
        destroyDisplay();
    } else {
        createDisplay();
    }
}

void DebugView::createDisplay() {
    _display = base::create<DisplayContainer>();
    _mainLayer = base::create<DisplayContainer>();
    _overlayLayer = base::create<DisplayContainer>();
    _display->addChild(_mainLayer);
    _display->addChild(_overlayLayer);
    _display->scaleX = _display->scaleY = _scale;
    for (GroupWrapper& wrapper : _groups) showGroup(wrapper);
    _stage->overlays().add(_display);
}

void DebugView::destroyDisplay() {
    _stage->overlays().remove(*_display);
    for (const GroupWrapper& wrapper : _groups) wrapper.group->destroyDisplay();
    _display = nullptr;
    _mainLayer = nullptr;
    _overlayLayer = nullptr;
    _press.reset();
}

void DebugView::addProfile(const std::string& name, std::shared_ptr<ViewProfile> profile) {
    _profiles[name] = std::move(profile);
    if (_settings.getData(CURRENT_PROFILE)->get().text() == name) setProfile(name);
}

void DebugView::setProfile(const std::string& name) {
    const auto found = _profiles.find(name);
    // An unknown name changes nothing: the groups shown and the remembered profile stay.
    if (found == _profiles.end()) return;
    clear();
    found->second->apply(*this);
    _settings.getData(CURRENT_PROFILE)->set(name);
    _settings.update();
}

void DebugView::addGroup(std::shared_ptr<ViewGroup> group, int x, int y, int attachPoint) {
    group->signalSelected.add(this, &DebugView::selectedH);
    group->setEditMode(look::GRID, _isEdited);
    GroupWrapper& wrapper = _groups.emplace_back(GroupWrapper{std::move(group), attachPoint, x, y});
    if (_display) showGroup(wrapper);
}

void DebugView::showGroup(GroupWrapper& wrapper) {
    const int attached = wrapper.attachPoint;
    wrapper.group->createDisplay(*this, (attached & RIGHT) != 0, (attached & (BOTTOM | MIDDLE)) != 0);
    placeGroup(wrapper, wrapper.x, wrapper.y);
    _mainLayer->addChild(wrapper.group->getDisplay());
}

void DebugView::placeGroup(GroupWrapper& wrapper, int x, int y) {
    const double width = wrapper.group->getWidth() * look::GRID;
    const double height = wrapper.group->getHeight() * look::GRID;
    Point place{x * look::GRID, y * look::GRID};
    // With a grid of 10, a screen 600 high, a group of 5 cells and y = 2, TOP gives 20, BOTTOM 600
    // - 20 - 50 = 530 and MIDDLE 300 - 20 - 25 = 255. A larger y therefore moves the latter two
    // up.
    if (wrapper.attachPoint & BOTTOM) {
        place.y = _screen.y - place.y - height;
    } else if (wrapper.attachPoint & MIDDLE) {
        place.y = _screen.y / 2 - place.y - height / 2;
    }
    if (wrapper.attachPoint & RIGHT) place.x = _screen.x - place.x - width;
    wrapper.x = x;
    wrapper.y = y;
    if (const auto& display = wrapper.group->getDisplay()) {
        display->x = place.x;
        display->y = place.y;
    }
}

void DebugView::clear() {
    // _press holds an index into _groups, which means nothing once they are gone.
    _press.reset();
    for (const GroupWrapper& wrapper : _groups) wrapper.group->destroyDisplay();
    _groups.clear();
    if (!_display) return;
    _mainLayer->removeChildren();
    _overlayLayer->removeChildren();  // what the groups had opened
}

void DebugView::setEditMode(bool isOn) {
    _isEdited = isOn;
    _press.reset();
    for (const GroupWrapper& wrapper : _groups) {
        wrapper.group->setEditMode(look::GRID, isOn);
        wrapper.group->setSelected(false);
    }
}

void DebugView::openOverlay(std::shared_ptr<DisplayObject> display, const DisplayObject& anchor, double offsetX,
                            double offsetY) {
    if (!_overlayLayer) return;
    Point origin;
    // Carries the anchor's origin up through its parents and stops below _display, whose scale
    // applies to the overlay layer as well. An anchor at (5, 5) in an unscaled group at (100, 40)
    // gives (105, 45).
    for (const DisplayObject* at = &anchor; at && at != _display.get(); at = at->parent()) {
        origin = at->matrix().transform(origin);
    }
    display->x = origin.x + offsetX;
    display->y = origin.y + offsetY;
    _overlayLayer->addChild(std::move(display));
}

void DebugView::profileH(const base::Value& name) {
    setProfile(name.toText());
}

void DebugView::editModeH(const base::Value& isOn) {
    setEditMode(isOn.toBool());
}

void DebugView::selectedH(ViewGroup& group) {
    for (std::size_t i = 0; i < _groups.size(); ++i) {
        const GroupWrapper& wrapper = _groups[i];
        const bool isSelected = wrapper.group.get() == &group;
        wrapper.group->setSelected(isSelected);
        // Relies on pointerH() having seen this press already, as the pointer and its place are
        // taken from there.
        if (isSelected) _press = Press{i, _lastPointer, _lastPoint, wrapper.x, wrapper.y};
    }
}

void DebugView::pointerH(const PointerEvent& event) {
    if (!_display) return;
    _lastPointer = event.id;
    _lastPoint = {event.position.x / _scale, event.position.y / _scale};
    const bool isRelease = event.kind == PointerEvent::UP || event.kind == PointerEvent::CANCEL;
    if (_press && _press->pointer == event.id) {
        if (event.kind == PointerEvent::MOVE) dragTo(_lastPoint);
        if (isRelease) _press.reset();
    }
    // CANCEL ends a drag but leaves the overlays open.
    if (event.kind == PointerEvent::UP) closeOverlays(_lastPoint);
}

void DebugView::dragTo(const Point& point) {
    Point delta{_press->from.x - point.x, _press->from.y - point.y};
    if (!_press->isDragging) {
        // The move that passes the threshold only starts the drag; the group follows from the next
        // one.
        _press->isDragging = std::hypot(delta.x, delta.y) > look::GRID;
        return;
    }
    GroupWrapper& wrapper = _groups[_press->group];
    // delta runs from the pointer back to the start, so subtracting it follows the pointer. From
    // the bottom, middle or right, cells count the other way and the sign is turned: with a grid
    // of 10, a drag of 30 to the right adds 3 cells at the left and takes 3 off at the right.
    if (wrapper.attachPoint & (BOTTOM | MIDDLE)) delta.y = -delta.y;
    if (wrapper.attachPoint & RIGHT) delta.x = -delta.x;
    placeGroup(wrapper, clampCell(_press->x - std::trunc(delta.x / look::GRID), _screen.x, wrapper.group->getWidth()),
               clampCell(_press->y - std::trunc(delta.y / look::GRID), _screen.y, wrapper.group->getHeight()));
}

void DebugView::closeOverlays(const Point& released) {
    // Looks from the top down and stops at the first overlay under the pointer; that one and those
    // below it stay. Of three, a release over only the second closes the third, and a release
    // outside them closes all three.
    std::size_t kept = _overlayLayer->numChildren();
    while (kept > 0 && !covers(*_overlayLayer->childAt(kept - 1), released)) --kept;
    while (_overlayLayer->numChildren() > kept) {
        _overlayLayer->removeChild(*_overlayLayer->childAt(_overlayLayer->numChildren() - 1));
    }
}

}  // namespace zel::debug::view
