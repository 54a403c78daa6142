#pragma once
#include <memory>
#include <vector>

#include "base/geom/Matrix4.h"
#include "base/geom/Point.h"

namespace platform::drawing {
class DisplayObject;
class TextField;
}  // namespace platform::drawing

namespace zel::gpustage {

// One future draw call: the state that the traversal gave it and the vertices that nodes write into it.
class RenderBatch {
public:
    // A corner in the node's units and in the texture's own space, 0 to 1.
    void addVertex(const base::geom::Point3& position, const base::geom::Point& uv);

    // A whole quad (top-left, top-right, bottom-left, bottom-right) with a transform and an alpha of its own.
    void addQuadFast(const std::array<base::geom::Point3, 4>& positions, const base::geom::Matrix4& transform,
                     double alpha);
    // The same, showing one cell of a grid laid over the texture.
    void addQuadSpriteSheet(const std::array<base::geom::Point3, 4>& positions, int countX, int countY, int index,
                            const base::geom::Matrix4& transform, double alpha);

    // Native objects that lie over the GPU surface where this batch is drawn.
    void addNativeDisplay(std::shared_ptr<platform::drawing::DisplayObject> display,
                          const base::geom::Matrix4& screenTransform);

    int getRenderId() const { return _renderId; }

private:
    int _renderId = 0;
};

}  // namespace zel::gpustage
