/*
 * Passes the native object to a batch, asked for with room for 0 quads, along with the screen
 * transform that includes this node's own.
 */
#include "zel/gpustage/s2d/Native2d.h"

#include "zel/gpustage/RenderProcess.h"

namespace zel::gpustage::s2d {

void Native2d::render(RenderProcess& process) {
    if (!_visible) return;
    process.pushTransform(getTransform());
    process.getQuadBatch(0).addNativeDisplay(_object, process.getScreenTransform());
    process.popTransform();
}

}  // namespace zel::gpustage::s2d
