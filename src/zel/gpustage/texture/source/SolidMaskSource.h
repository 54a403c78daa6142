#pragma once
#include "zel/gpustage/texture/source/ColorSource.h"

namespace zel::gpustage::texture::source {

// One colour within a transparent border, on a page of its own: what a mask samples beyond its edge hides.
class SolidMaskSource : public ColorSource {
public:
    using ColorSource::ColorSource;

    std::uint32_t getUsageHint() const override { return CLAMPED; }
    void render(platform::drawing::Bitmap& bitmap, const base::geom::Rectangle& clipBounds, int padding, double scale,
                bool rotated) override;
};

}  // namespace zel::gpustage::texture::source
