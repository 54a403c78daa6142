#pragma once
#include "zel/gpustage/texture/source/DisplaySource.h"

namespace zel::gpustage::texture::source {

// The same drawing in another colour: one object inside it is tinted before each drawing.
class ColorDisplaySource : public DisplaySource {
public:
    ColorDisplaySource(std::shared_ptr<platform::drawing::DisplayObject> colorDisplay,
                       const platform::drawing::ColorTransform& colorTransform,
                       std::shared_ptr<platform::drawing::DisplayObject> displayObject,
                       const std::optional<base::geom::Rectangle>& displayBounds = std::nullopt);

    void render(platform::drawing::Bitmap& bitmap, const base::geom::Rectangle& clipBounds, int padding, double scale,
                bool rotated) override;

private:
    std::shared_ptr<platform::drawing::DisplayObject> _colorDisplay;
    platform::drawing::ColorTransform _displayTransform;
};

}  // namespace zel::gpustage::texture::source
