#pragma once
#include <memory>

#include "base/geom/Matrix4.h"

namespace zel::gpustage {

class CoreDisplay;

// A container as its children, the render batches and the traversal see it. Links to it never own it.
class ContainerI {
public:
    virtual ~ContainerI() = default;

    // At a position counted from the bottom; -1 puts the node on top.
    virtual void addChild(std::shared_ptr<CoreDisplay> display, int index = -1) = 0;
    virtual void removeChild(CoreDisplay& display) = 0;
    virtual void removeChildren() = 0;
    virtual bool isWithin(const CoreDisplay& display) const = 0;  // it is that node, or lies below it

    // From a child's space into that of the topmost ancestor, whose own transform is left out.
    virtual base::geom::Matrix4 getGlobalTransform(const base::geom::Matrix4* childTransform = nullptr) = 0;

    virtual void invalidateFlattenParents() = 0;
    // A batch of this container's cache is about to be reused.
    virtual void invalidateBatch(int renderId) = 0;
};

}  // namespace zel::gpustage
