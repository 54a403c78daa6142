#pragma once
#include "zel/gpustage/texture/source/RenderSourceI.h"

namespace zel::gpustage::texture::source {

// One colour. It also covers the padding, so that the texture's edges blend with nothing else.
class ColorSource : public RenderSourceI {
public:
    explicit ColorSource(std::uint32_t color, double alpha = 1, double width = 8, double height = 8);

    double getWidth() const override { return _width; }
    double getHeight() const override { return _height; }
    std::uint32_t getColor() const { return _color; }  // 0xAARRGGBB
    void render(platform::drawing::Bitmap& bitmap, const base::geom::Rectangle& clipBounds, int padding, double scale,
                bool rotated) override;

private:
    std::uint32_t _color;
    double _width;
    double _height;
};

}  // namespace zel::gpustage::texture::source
