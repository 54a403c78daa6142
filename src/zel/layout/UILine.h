#pragma once
#include "zel/layout/core/UIBox.h"

namespace zel::gpustage::texture {
class TextureGroup;
}

namespace zel::layout {

// A straight stroke about the middle of a box of almost no size: it crosses out an old price. Every setter draws it
// anew.
class UILine : public core::UIBox {
public:
    explicit UILine(std::shared_ptr<gpustage::texture::TextureGroup> textureGroup, std::string id = {});

    void setColor(std::uint32_t color);  // 0xRRGGBB
    void setLength(double length);
    void setAngle(double degrees);
    void setThickness(double thickness);

protected:
    void setUp() override { draw(); }

private:
    void draw();

    const std::shared_ptr<gpustage::texture::TextureGroup> _textureGroup;
    double _thickness = 7;
    std::uint32_t _color = 0xFF0000;
    double _length = 100;
    double _angle = 45;
};

}  // namespace zel::layout
