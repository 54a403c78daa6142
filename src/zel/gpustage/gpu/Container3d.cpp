/*
 * Places a group of children in space by wrapping a flat container that holds and draws them.
 * Children, scissor and mask go straight to that container, while changes of root and flatten
 * parent must reach both it and this node.
 */
#include "zel/gpustage/gpu/Container3d.h"

#include <numbers>

#include "zel/gpustage/RenderProcess.h"

namespace zel::gpustage::gpu {

Container3d::~Container3d() {
    _content->setParent(nullptr);
    _content->forgetRoot();
}

// Replaces the whole matrix: turning by 90 twice ends at 90, and a place set before is lost.
void Container3d::turn(double degrees) {
    base::geom::Matrix4 turned;
    turned.prependRotationY(degrees * std::numbers::pi / 180);
    setTransform(turned);
}

void Container3d::addChild(std::shared_ptr<CoreDisplay> display, int index) {
    _content->addChild(std::move(display), index);
}

bool Container3d::isWithin(const CoreDisplay& display) const {
    return this == &display || (_parent && _parent->isWithin(display));
}

void Container3d::setScissorRectangle(const std::optional<base::geom::Rectangle>& rectangle) {
    _content->setScissorRectangle(rectangle);
}

void Container3d::setMask(std::shared_ptr<s2d::Quad2d> mask, bool inverted) {
    _content->setMask(std::move(mask), inverted);
}

void Container3d::setRoot(ContainerI* root, RootChange& change) {
    Display3d::setRoot(root, change);
    _content->setRoot(root, change);
}

void Container3d::forgetRoot() {
    Display3d::forgetRoot();
    _content->forgetRoot();
}

void Container3d::setFlattenParent(ContainerI* flattenParent) {
    Display3d::setFlattenParent(flattenParent);
    _content->setFlattenParent(flattenParent);
}

void Container3d::render(RenderProcess& process) {
    if (!_visible) return;
    process.pushTransform(_transform);
    drawContent(process);
    process.popTransform();
}

// Kept apart from render() so that Perspective3d can draw the content without this node's
// transform.
void Container3d::drawContent(RenderProcess& process) {
    if (_color) process.pushColor(*_color);
    _content->render(process);
    if (_color) process.popColor();
}

}  // namespace zel::gpustage::gpu
