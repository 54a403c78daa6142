#pragma once
#include "zel/layout/UIQuad.h"

namespace zel::layout {

// A quad stretched over the inside of its box, for which it claims no room.
class UIDisplayFill : public UIQuad {
public:
    explicit UIDisplayFill(std::shared_ptr<gpustage::s2d::Quad2d> quad, std::string id = {});

    double getExpandWidth() const override { return 0; }
    double getExpandHeight() const override { return 0; }
    void processParentSize() override;
};

}  // namespace zel::layout
