/*
 * Keeps a tree of display objects in which each child is held by its container and points back to
 * it without owning it. Adding, removing and destroying keep the two directions in step. Bounds
 * and painting go through the children in their stored order.
 */
#include "platform/drawing/DisplayContainer.h"

#include "base/Error.h"
#include "platform/drawing/Rasteriser.h"

namespace platform::drawing {

// Children may be held elsewhere and outlive the container, so their parent pointers are cleared.
DisplayContainer::~DisplayContainer() {
    removeChildren();
}

void DisplayContainer::addChild(std::shared_ptr<DisplayObject> child) {
    addChildAt(std::move(child), _children.size());
}

void DisplayContainer::addChildAt(std::shared_ptr<DisplayObject> child, std::size_t index) {
    const auto* container = dynamic_cast<const DisplayContainer*>(child.get());
    if (container && container->contains(*this)) throw base::Error("A container can't hold itself");
    // Leaves the old parent before the index is applied: with A, B, C here, adding A at 2 gives B,
    // C, A. An index past the end appends.
    if (child->_parent) child->_parent->removeChild(*child);
    child->_parent = this;
    _children.insert(_children.begin() + std::ptrdiff_t(std::min(index, _children.size())), std::move(child));
}

void DisplayContainer::removeChild(DisplayObject& child) {
    const auto found = std::find_if(_children.begin(), _children.end(),
                                    [&](const std::shared_ptr<DisplayObject>& held) { return held.get() == &child; });
    if (found == _children.end()) return;
    // Cleared before the erase, which may destroy the child.
    child._parent = nullptr;
    _children.erase(found);
}

void DisplayContainer::removeChildren() {
    for (const auto& child : _children) child->_parent = nullptr;
    _children.clear();
}

DisplayObject* DisplayContainer::childByName(const std::string& childName) const {
    for (const auto& child : _children) {
        if (child->name == childName) return child.get();
    }
    return nullptr;
}

bool DisplayContainer::contains(const DisplayObject& object) const {
    const DisplayObject* at = &object;
    while (at && at != this) at = at->parent();
    return at == this;
}

base::geom::Rectangle DisplayContainer::bounds() const {
    base::geom::Rectangle all;
    for (const auto& child : _children) {
        // Masks aren't drawn themselves, so they don't count; invisible children do.
        if (!child->isMask()) all = all.united(child->matrix().transformBounds(child->bounds()));
    }
    return all;
}

void DisplayContainer::paint(_cairo* context) {
    for (const auto& child : _children) drawPlaced(*child, context);
}

}  // namespace platform::drawing
