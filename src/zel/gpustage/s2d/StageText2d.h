#pragma once
#include "base/geom/Rectangle.h"
#include "zel/gpustage/s2d/Native2d.h"

namespace platform::drawing {
class TextField;
}

namespace zel::gpustage::s2d {

// A native text input over the GPU surface. Size and rectangle are in the node's units, and grow with it.
class StageText2d : public Native2d {
public:
    explicit StageText2d(std::shared_ptr<platform::drawing::TextField> field);

    void setSize(double size);                        // of the letters
    void setRect(const base::geom::Rectangle& rect);  // only how wide and high: it stands where the node does

private:
    platform::drawing::TextField& _field;
};

}  // namespace zel::gpustage::s2d
