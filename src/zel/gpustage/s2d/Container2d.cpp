/*
 * Keeps an ordered list of children and passes drawing, hit tests, touch state and root changes
 * down to them. Changes to the tree settle the list, the parent links and the roots first, and
 * tell the RootChange last. A flattened container records the batches of its children and replays
 * them until dropCache; _flattenParent, handed down the subtree, names the container that keeps
 * the recording.
 */
#include "zel/gpustage/s2d/Container2d.h"

#include <algorithm>

#include "base/Error.h"
#include "zel/gpustage/HitTestProcess.h"
#include "zel/gpustage/RenderBatch.h"
#include "zel/gpustage/RenderProcess.h"
#include "zel/gpustage/RootChange.h"
#include "zel/gpustage/s2d/Quad2d.h"

namespace zel::gpustage::s2d {

namespace {

bool holds(const CoreDisplay::Ids& ids, const CoreDisplay& display) {
    return std::find(ids.begin(), ids.end(), display.getId()) != ids.end();
}

}  // namespace

Container2d::~Container2d() {
    // The batches belong to the traversal, so they must let go of this container before it is
    // gone.
    dropCache();
    // Silently: nobody hears from a destructor.
    for (const auto& child : _children) {
        // A child that someone else still holds lives on and must not point back here.
        child->setParent(nullptr);
        child->forgetRoot();
        if (_flattenParent) child->setFlattenParent(nullptr);
    }
}

void Container2d::addChild(std::shared_ptr<CoreDisplay> display, int index) {
    const base::Hold hold(*this);
    // The check is made twice: before the removal, so that a container above this one isn't torn
    // out just to be refused, and after it, since a listener may have rearranged the tree
    // meanwhile.
    if (!isWithin(*display)) display->removeSelf();
    if (isWithin(*display)) throw base::Error("A container can't be put into itself");
    if (display->getParent()) return;
    display->setParent(this);
    // Counted after the removal, so for a child that moves within this container the index refers
    // to the list without it. With A, B, C, adding A at 1 gives B, A, C. An index that is negative
    // or too large means on top.
    const auto size = static_cast<int>(_children.size());
    _children.insert(index < 0 || index > size ? _children.end() : _children.begin() + index, display);
    if (_flattenParent) display->setFlattenParent(_flattenParent);
    invalidateFlattenParents();
    RootChange change;
    display->setRoot(_root, change);
    change.tell();
}

void Container2d::raiseChild(const std::shared_ptr<CoreDisplay>& display) {
    if (display->getParent() != this) return addChild(display);
    // The parent check guarantees that the child is found, so at + 1 is valid. Raising B in A, B,
    // C, D gives A, C, D, B; root and parent stay, so there is nothing to tell.
    const auto at = std::find(_children.begin(), _children.end(), display);
    std::rotate(at, at + 1, _children.end());
    invalidateFlattenParents();
}

void Container2d::detach(CoreDisplay& child, RootChange& change) {
    if (_flattenParent) child.setFlattenParent(nullptr);
    child.setParent(nullptr);
    child.setRoot(nullptr, change);
}

void Container2d::removeChild(CoreDisplay& display) {
    const auto at =
        std::find_if(_children.begin(), _children.end(), [&](const auto& c) { return c.get() == &display; });
    if (at == _children.end()) return;
    // Taken over before the erase, as the list may hold the last reference and `display` is still
    // needed as an object below.
    const std::shared_ptr<CoreDisplay> child = std::move(*at);
    _children.erase(at);
    invalidateFlattenParents();
    RootChange change;
    detach(*child, change);
    change.tell();
}

void Container2d::removeChildren() {
    // The list is emptied first, so a listener that adds children here changes the new list, not
    // the one being walked. One RootChange serves all the children and is told when the last is
    // detached.
    const auto children = std::exchange(_children, {});
    invalidateFlattenParents();
    RootChange change;
    for (const auto& child : children) detach(*child, change);
    change.tell();
}

bool Container2d::contains(const CoreDisplay& display) const {
    return std::any_of(_children.begin(), _children.end(), [&](const auto& child) { return child.get() == &display; });
}

bool Container2d::isWithin(const CoreDisplay& display) const {
    return this == &display || (_parent && _parent->isWithin(display));
}

void Container2d::setRoot(ContainerI* root, RootChange& change) {
    // Children share the root of their container, so an unchanged root needs no descent.
    if (root == _root) return;
    Display2d::setRoot(root, change);
    for (const auto& child : _children) child->setRoot(root, change);
}

void Container2d::forgetRoot() {
    Display2d::forgetRoot();
    for (const auto& child : _children) child->forgetRoot();
}

void Container2d::findById(const std::string& id, std::vector<std::shared_ptr<CoreDisplay>>& found) {
    Display2d::findById(id, found);
    for (const auto& child : _children) child->findById(id, found);
}

void Container2d::setScissorRectangle(const std::optional<base::geom::Rectangle>& rectangle) {
    _scissorRectangle = rectangle;
    invalidateFlattenParents();
}

void Container2d::setMask(std::shared_ptr<Quad2d> mask, bool inverted) {
    _mask = std::move(mask);
    _maskInverted = inverted;
    invalidateFlattenParents();
}

void Container2d::flatten() {
    // On a container that is already flattened this is the whole effect: the next render records
    // anew.
    dropCache();
    if (_flatten) return;
    _flatten = true;
    setFlattenParent(this);
}

void Container2d::unflatten() {
    if (!_flatten) return;
    // Must be cleared before setFlattenParent, which would otherwise turn a null into this
    // container again.
    _flatten = false;
    dropCache();
    const auto* parent = dynamic_cast<Container2d*>(_parent);
    setFlattenParent(parent ? parent->_flattenParent : nullptr);
}

// An outer container takes precedence; null falls back to this one if it is flattened. The
// children get the resulting value, not the argument, so below a flattened container they never
// lose their flatten parent when the outer one goes.
void Container2d::setFlattenParent(ContainerI* flattenParent) {
    // One that is taken out of another looks after itself again.
    _flattenParent = flattenParent || !_flatten ? flattenParent : this;
    for (const auto& child : _children) child->setFlattenParent(_flattenParent);
}

void Container2d::invalidateFlattenParents() {
    if (_flattenParent == this) {
        dropCache();
        // It may be part of an outer one's picture.
        if (_parent) _parent->invalidateFlattenParents();
    } else {
        Display2d::invalidateFlattenParents();
    }
}

void Container2d::invalidateFlattenChildren() {
    dropCache();
    for (const auto& child : _children) child->invalidateFlattenChildren();
}

void Container2d::invalidateBatch(int renderId) {
    // The first batch stands for the whole recording; one with another render id is kept.
    if (!_flattenBatches.empty() && _flattenBatches.front()->getRenderId() == renderId) dropCache();
}

void Container2d::dropCache() {
    // They return to the traversal by themselves once a frame does not draw them.
    for (RenderBatch* batch : std::exchange(_flattenBatches, {})) batch->setFlattenContainer(nullptr);
}

void Container2d::setTouch(bool touchEnabled, bool blockTouch) {
    Display2d::setTouch(touchEnabled, blockTouch);
    // blockTouch stops here: the children get the default argument instead.
    for (const auto& child : _children) child->setTouch(touchEnabled);
}

void Container2d::tempDisableTouch(const Ids& exclusions) {
    for (const auto& child : _children) {
        // A child that can't be touched itself may have touchable nodes below, so the search goes
        // on inside it. A touchable one is blocked with its whole subtree, and exclusions are no
        // longer consulted there.
        if (!child->canTouch()) {
            child->tempDisableTouch(exclusions);
        } else if (!holds(exclusions, *child)) {
            child->setTempBlockTouch();
        }
    }
}

void Container2d::setTempBlockTouch() {
    Display2d::setTempBlockTouch();
    for (const auto& child : _children) child->setTempBlockTouch();
}

void Container2d::restoreTempBlockTouch() {
    Display2d::restoreTempBlockTouch();
    for (const auto& child : _children) child->restoreTempBlockTouch();
}

void Container2d::darkenChildren(const Ids& exclusions, double amount) {
    for (const auto& child : _children) {
        // An excluded child keeps its whole subtree from being darkened.
        if (!holds(exclusions, *child)) child->darkenChildren(exclusions, amount);
    }
}

void Container2d::removeDarkening() {
    for (const auto& child : _children) child->removeDarkening();
}

void Container2d::render(RenderProcess& process) {
    if (!_visible) return;
    if (_flatten) {
        // Within an outer recording the children are drawn again, so that they become part of it.
        if (!_flattenBatches.empty() && !process.isFlattening()) return process.renderBatchList(_flattenBatches);
        // Recording starts before the container's own transform is pushed, and a replay returns
        // before pushing it. So moving the flattened container itself calls for a new recording,
        // too.
        process.startFlatten(*this);
    }
    process.pushTransform(getTransform());
    drawContent(process);
    process.popTransform();
    if (_flatten) {
        std::vector<RenderBatch*> recorded = process.finishFlatten();
        // When finishFlatten returns nothing, the batches already kept stay in place.
        if (!recorded.empty()) _flattenBatches = std::move(recorded);
    }
}

void Container2d::drawContent(RenderProcess& process) {
    if (_color) process.pushColor(*_color);
    if (_scissorRectangle) process.pushScissorRect(*_scissorRectangle);
    // A mask without a texture counts as none, and the children are drawn unmasked. The mask isn't
    // a child: only its texture and transform are used, and it isn't drawn itself.
    const bool masked = _mask && _mask->getTexture();
    if (masked) process.setMask(_mask->getTexture(), _mask->getTransform(), _maskInverted);
    for (const auto& child : _children) child->render(process);
    if (masked) process.clearMask();
    if (_scissorRectangle) process.popScissorRect();
    if (_color) process.popColor();
}

bool Container2d::hitTest(HitTestProcess& process, bool singleHit) {
    if (!_visible) return false;
    process.pushTransform(getTransform());
    const base::geom::Point local = process.getLocalPosition();
    if (_scissorRectangle) {
        // Outside the clip the whole subtree is missed, even children that reach beyond it. The
        // edges still count as inside.
        const base::geom::Rectangle clip = process.widened(*_scissorRectangle);
        if (local.x < clip.left() || local.y < clip.top() || local.x > clip.right() || local.y > clip.bottom()) {
            process.popTransform();
            return false;
        }
    }
    const auto recordHit = [&](int index) { process.addHitData({base::sharedFrom<CoreDisplay>(this), local}, index); };
    // A hit in the explicit bounds is recorded ahead of the children, but the return value speaks
    // of the children alone.
    if (_touchEnabled && _touchBounds &&
        process.widened(_touchBounds->inflated(_touchBorderX, _touchBorderY)).contains(local)) {
        recordHit(-1);
    }
    // Remembered before the children record theirs: if there were 2 entries and the children add
    // 3, the container's own is recorded at index 2.
    const auto before = static_cast<int>(process.getHitIndex());
    bool hit = false;
    // Backwards, because the last child is drawn on top and must be asked first. With singleHit
    // the first child that is hit ends the search.
    for (auto child = _children.rbegin(); child != _children.rend() && !(singleHit && hit); ++child) {
        // The call stands before the ||, so without singleHit the children below are still tested
        // after a hit.
        hit = (*child)->hitTest(process, singleHit) || hit;
    }
    if (hit && _touchEnabled && !_touchBounds) recordHit(before);
    process.popTransform();
    return hit;
}

}  // namespace zel::gpustage::s2d
