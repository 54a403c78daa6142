/*
 * Wraps a shared display object as a source for textures. Size and pivot are answered from bounds
 * fixed at construction, while render() reads the object anew, so its look can change without a
 * change of layout. The colour transform and the dynamic flag are kept in the source, but filters
 * are put on the object.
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

// A picture of something that the platform draws.
class DisplaySource : public RenderSourceI {
public:
    // Without bounds, those of the object as it is now, with room for its filters.
    explicit DisplaySource(std::shared_ptr<platform::drawing::DisplayObject> displayObject,
                           const std::optional<base::geom::Rectangle>& displayBounds = std::nullopt);

    double getWidth() const override { return _bounds.width; }
    double getHeight() const override { return _bounds.height; }
    // The object's origin as seen from the picture's top left corner: bounds that begin at x -5
    // give a pivot of 5.
    double getPivotX() const override { return -_bounds.x; }
    double getPivotY() const override { return -_bounds.y; }
    std::uint32_t getUsageHint() const override { return _dynamic ? DYNAMIC : 0; }
    base::Value getDebugInfo() const override;

    const std::shared_ptr<platform::drawing::DisplayObject>& getDisplayObject() const { return _displayObject; }
    DisplaySource& setDynamic();
    // Neither this nor setFilters() starts a drawing; the change shows once render() is called
    // again.
    void setColorTransform(const platform::drawing::ColorTransform& transform) { _colorTransform = transform; }
    void setFilters(platform::drawing::FilterList filters);  // the size stays
    void render(platform::drawing::Bitmap& bitmap, const base::geom::Rectangle& clipBounds, int padding, double scale,
                bool rotated) override;

private:
    // Must stay declared before `_bounds`: members are initialised in this order, and the
    // constructor measures the bounds through this pointer after moving its argument into it.
    std::shared_ptr<platform::drawing::DisplayObject> _displayObject;
    base::geom::Rectangle _bounds;
    std::optional<platform::drawing::ColorTransform> _colorTransform;
    bool _dynamic = false;
};

}  // namespace zel::gpustage::texture::source
