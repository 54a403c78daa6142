/*
 * Offers a drawing that gives up its proportions to cover the area it is given. The bounds, fixed
 * at construction, serve both as the size and pivot reported to callers and as the measure for the
 * stretch in render().
 */
#pragma once
#include <memory>

#include "platform/drawing/ColorTransform.h"
#include "platform/drawing/Filter.h"
#include "zel/gpustage/texture/source/RenderSourceI.h"

namespace platform::drawing {
class DisplayObject;
}

namespace zel::gpustage::texture::source {

// A drawing stretched over a whole page of its own, for quads that repeat it.
class FillDisplaySource : public RenderSourceI {
public:
    // Without bounds, those of the object are taken as they are, without the room for filters that
    // DisplaySource adds.
    explicit FillDisplaySource(std::shared_ptr<platform::drawing::DisplayObject> displayObject,
                               const std::optional<base::geom::Rectangle>& displayBounds = std::nullopt);

    double getWidth() const override { return _bounds.width; }
    double getHeight() const override { return _bounds.height; }
    double getPivotX() const override { return -_bounds.x; }
    double getPivotY() const override { return -_bounds.y; }
    // Always dynamic, with no switch for it as in DisplaySource.
    std::uint32_t getUsageHint() const override { return DYNAMIC | FILLED; }

    void setColorTransform(const platform::drawing::ColorTransform& transform) { _colorTransform = transform; }
    // Changes the shared object itself; `_bounds`, and with them the stretch, stay as they were.
    void setFilters(platform::drawing::FilterList filters);
    void render(platform::drawing::Bitmap& bitmap, const base::geom::Rectangle& clipBounds, int padding, double scale,
                bool rotated) override;

private:
    // Must stay declared before `_bounds`, which the constructor may read from this object.
    std::shared_ptr<platform::drawing::DisplayObject> _displayObject;
    base::geom::Rectangle _bounds;
    std::optional<platform::drawing::ColorTransform> _colorTransform;
};

}  // namespace zel::gpustage::texture::source
