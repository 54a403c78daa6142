#pragma once
#include <optional>

#include "zel/layout/core/UIObject.h"

namespace zel::gpustage::s2d {
class Quad2d;
}

namespace zel::layout {

// One quad in the layout: an icon, a frame, a face of a button. Unlike other objects it takes the room that its scale
// gives it.
class UIQuad : public core::UIObject {
public:
    explicit UIQuad(std::shared_ptr<gpustage::s2d::Quad2d> quad, std::string id = {});

    gpustage::s2d::Quad2d& getQuad() const { return *_quad; }

    void setScale(double scaleX, double scaleY) override;

    // These stretch it.
    void setFixedWidth(double width) override;
    void setFixedHeight(double height) override;
    void setFixedSize(double width, double height) override;

    // These keep its proportions. The fraction is one of 0 to 1.
    void scaleToContainerPercentageWidth(double fraction, double containerWidth);
    void scaleToHeight(double height);

protected:
    const std::shared_ptr<gpustage::s2d::Quad2d> _quad;

private:
    void measure();
    std::optional<base::geom::Point> proportions() const;
};

}  // namespace zel::layout
