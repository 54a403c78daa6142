/*
 * Keeps the state that display nodes share: visibility, touch flags, colour and the links up the
 * tree. Touch locks and darkening each save the old state once and put it back later. Entering or
 * leaving a stage takes two steps: setRoot() records the change silently, and announceRoot() tells
 * the listeners afterwards.
 */
#include "zel/gpustage/CoreDisplay.h"

#include <utility>

#include "zel/gpustage/RootChange.h"

namespace zel::gpustage {

void CoreDisplay::setVisible(bool visible) {
    if (visible == _visible) return;
    _visible = visible;
    invalidateFlattenParents();
}

void CoreDisplay::setTouch(bool touchEnabled, bool blockTouch) {
    _touchEnabled = touchEnabled;
    _blockTouch = blockTouch;
}

void CoreDisplay::tempDisableTouch(const Ids&) {
    setTempBlockTouch();
}

void CoreDisplay::setTempBlockTouch() {
    // Only the first lock saves the flags; a second would save the locked ones, and the node would
    // never get its touch back.
    if (!_savedTouch) _savedTouch = {_touchEnabled, _blockTouch};
    _touchEnabled = _blockTouch = false;
}

void CoreDisplay::restoreTempBlockTouch() {
    if (!_savedTouch) return;
    // Flags given to setTouch() during the lock are overwritten here.
    _touchEnabled = _savedTouch->enabled;
    _blockTouch = _savedTouch->block;
    _savedTouch.reset();
}

void CoreDisplay::findById(const std::string& id, std::vector<std::shared_ptr<CoreDisplay>>& found) {
    if (_id == id) found.push_back(base::sharedFrom(this));
}

void CoreDisplay::darkenChildren(const Ids&, double amount) {
    // Darkening twice would otherwise save the dark colour as the original.
    if (_darkened) return;
    _darkened = true;
    _origColor = _color;
    // The grey replaces the tint and keeps the alpha: 0.6 gives 0.6, 0.6, 0.6.
    _color = ColorData{amount, amount, amount, _color ? _color->a : 1};
}

void CoreDisplay::removeDarkening() {
    if (!_darkened) return;
    _darkened = false;
    _color = _origColor;
}

base::geom::Matrix4 CoreDisplay::getGlobalTransform(const base::geom::Matrix4* childTransform) {
    base::geom::Matrix4 transform = getTransform();
    // The topmost ancestor's own transform is left out.
    if (childTransform) transform = _parent ? transform * *childTransform : *childTransform;
    // Each ancestor multiplies from the left on the way up. A node without a parent, asked
    // directly, returns its own transform.
    return _parent ? _parent->getGlobalTransform(&transform) : transform;
}

void CoreDisplay::removeSelf() {
    // The parent may hold the last reference, so the node may be gone after this.
    if (_parent) _parent->removeChild(*this);
}

void CoreDisplay::setRoot(ContainerI* root, RootChange& change) {
    if (std::exchange(_root, root) != root) change.add(*this);
}

void CoreDisplay::announceRoot() {
    const bool isOnStage = _root != nullptr;
    // Compares with what was last told, so a node taken off and put back in between sends nothing.
    if (std::exchange(_isAnnounced, isOnStage) == isOnStage) return;
    (isOnStage ? signalAdded : signalRemoved).dispatch(*this);
}

void CoreDisplay::renderHidden(RenderProcess& process) {
    // Sets the field directly, because setVisible() would invalidate the flattened parents.
    const bool visible = std::exchange(_visible, true);
    render(process);
    _visible = visible;
}

void CoreDisplay::invalidateFlattenParents() {
    if (_flattenParent) _flattenParent->invalidateFlattenParents();
}

void CoreDisplay::setAlpha(double alpha) {
    if (!_color) _color.emplace();
    _color->a = alpha;
}

void CoreDisplay::setRgb(std::uint32_t rgb) {
    _color = ColorData::fromRgb(rgb, _color ? _color->a : 1);
}

void CoreDisplay::setColor(double r, double g, double b, double a) {
    _color = ColorData{r, g, b, a};
}

}  // namespace zel::gpustage
