/*
 * Keeps the list of children, their parent links and their display nodes in step, and reports each
 * arrival and departure up through the groups. Adding and removing start a layout pass through
 * processSize, which marks the children's places as outdated. processPosition then places them
 * again and clears that mark, so a group that merely moves leaves its children untouched.
 */
#include "zel/layout/core/UIGroup.h"

#include <algorithm>
#include <cmath>

#include "base/Error.h"
#include "zel/gpustage/s2d/Container2d.h"
#include "zel/layout/core/UIObjectEvent.h"

namespace zel::layout::core {

UIGroup::UIGroup(Container container, std::string id)
    : UIObject(std::move(id)),
      _container(container ? std::move(container) : base::create<gpustage::s2d::Container2d>()) {
    _display = _container;
}

UIGroup::~UIGroup() {
    // Children that others still hold can outlive the group, and their plain parent pointer would
    // then dangle.
    for (const auto& child : _childList) child->setParent(nullptr);
}

void UIGroup::setPadding(double left, double top, double right, double bottom) {
    _paddingL = left;
    _paddingT = std::isnan(top) ? left : top;
    _paddingR = std::isnan(right) ? left : right;
    // Bottom follows the top worked out above, so the order matters: setPadding(5, 10) gives 5 at
    // the sides and 10 above and below.
    _paddingB = std::isnan(bottom) ? _paddingT : bottom;
    processSize();
}

void UIGroup::setPaddingL(double padding) {
    _paddingL = padding;
    processSize();
}

void UIGroup::setPaddingT(double padding) {
    _paddingT = padding;
    processSize();
}

void UIGroup::setPaddingR(double padding) {
    _paddingR = padding;
    processSize();
}

void UIGroup::setPaddingB(double padding) {
    _paddingB = padding;
    processSize();
}

int UIGroup::getChildIndex(const UIObject& object) const {
    const auto at =
        std::find_if(_childList.begin(), _childList.end(), [&](const auto& c) { return c.get() == &object; });
    return at == _childList.end() ? -1 : static_cast<int>(at - _childList.begin());
}

bool UIGroup::isWithin(const UIObject& object) const {
    return this == &object || (_parent && _parent->isWithin(object));
}

// Mediators and listeners hear of what comes and goes, and may change anything: what is still true is asked again after
// each of them, and this group and the object are held until all have been told.

void UIGroup::addChild(std::shared_ptr<UIObject> object, int index) {
    const base::Hold hold(*this);
    if (!isWithin(*object)) object->remove();
    // Asked a second time, because listeners who heard of the removal may have moved this group
    // into the object.
    if (isWithin(*object)) throw base::Error("A group can't be put into itself");
    if (object->getParent()) return;
    const bool hasPlace = index >= 0 && index < getChildCount();
    _childList.insert(hasPlace ? _childList.begin() + index : _childList.end(), object);
    _container->layoutObject = weak_from_this();  // also of a group that stands in no other
    // The link has to be set before processSize, which climbs through it to this group.
    object->setParent(this);
    object->processSize();
    object->addDisplay(*_container, index);
    // A listener to signalAdded may already have taken the object out again.
    if (hasChild(*object)) announce({UIObjectEvent::ADDED, *this, *object});
}

void UIGroup::removeChild(UIObject& object) {
    const base::Hold hold(*this);
    const int index = getChildIndex(object);
    if (index < 0) return;
    const std::shared_ptr<UIObject> removed = takeOut(index);
    processSize();
    announce({UIObjectEvent::REMOVED, *this, *removed});
}

void UIGroup::removeChildren() {
    const base::Hold hold(*this);
    // Listeners may change _childList during the loop, so it runs over a copy and skips those that
    // have already gone.
    const ChildList children = _childList;
    for (const auto& child : children) {
        const int index = getChildIndex(*child);
        if (index < 0) continue;
        takeOut(index);
        announce({UIObjectEvent::REMOVED, *this, *child});
    }
    // One layout pass serves all removals.
    processSize();
}

std::shared_ptr<UIObject> UIGroup::takeOut(int index) {
    const auto at = _childList.begin() + index;
    // Moving the pointer out keeps the object alive when the list held the last reference to it.
    std::shared_ptr<UIObject> object = std::move(*at);
    _childList.erase(at);
    object->setParent(nullptr);
    object->removeDisplay();
    return object;
}

void UIGroup::announce(const UIObjectEvent& event) {
    const base::Hold hold(*this);
    signalLayout.dispatch(event);
    // The parent is read after the dispatch, so an event stops here if a listener has detached
    // this group.
    if (_parent) _parent->announce(event);
}

base::geom::Point UIGroup::getContainerPosition() const {
    return _container->getGlobalTransform().transform(base::geom::Point{});
}

base::geom::Point UIGroup::getGlobalPosition() const {
    // The topmost group starts from its container's transform; each group below adds its
    // calculated place.
    if (!_parent) return getContainerPosition();
    const base::geom::Point position = _parent->getGlobalPosition();
    return {position.x + _calcX, position.y + _calcY};
}

void UIGroup::processSize() {
    _containerValid = false;
    UIObject::processSize();
}

void UIGroup::processPosition() {
    if (_parent) UIObject::processPosition();  // the topmost container is its owner's to place
    // The group's own container has been moved by now; children with valid places move along
    // inside it.
    if (_containerValid) return;
    processChildrenPosition();
    for (const auto& child : _childList) child->processPosition();
    _containerValid = true;
}

}  // namespace zel::layout::core
