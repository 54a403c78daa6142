#pragma once
#include <memory>

#include "base/geom/Rectangle.h"
#include "zel/gpustage/texture/source/RenderSourceI.h"

namespace platform::drawing {
class TextField;
}

namespace zel::gpustage::texture::source {

// A picture of a text field with its filters, drawn from the field as it is at that moment.
class TextSource : public RenderSourceI {
public:
    // A text wider than `dotWidth` is cut in the field itself and ends in three dots; 0 leaves it whole.
    TextSource(std::shared_ptr<platform::drawing::TextField> textField, bool dynamic, double dotWidth = 0);

    void setScale(double scaleX, double scaleY) { _downScaleX = scaleX, _downScaleY = scaleY; }
    double getDownScaleX() const { return _downScaleX; }
    double getDownScaleY() const { return _downScaleY; }

    double getWidth() const override { return _bounds.width * _downScaleX; }
    double getHeight() const override { return _bounds.height * _downScaleY; }
    double getPivotX() const override { return -_bounds.x * _downScaleX; }
    double getPivotY() const override { return -_bounds.y * _downScaleY; }
    std::uint32_t getUsageHint() const override { return _dynamic ? std::uint32_t{DYNAMIC} : 0; }
    bool canRotate() const override;
    base::Value getDebugInfo() const override;

    void render(platform::drawing::Bitmap& bitmap, const base::geom::Rectangle& clipBounds, int padding, double scale,
                bool rotated) override;

private:
    std::shared_ptr<platform::drawing::TextField> _textField;
    base::geom::Rectangle _bounds;  // with room for the filters
    double _downScaleX = 1;
    double _downScaleY = 1;
    bool _dynamic;
};

}  // namespace zel::gpustage::texture::source
