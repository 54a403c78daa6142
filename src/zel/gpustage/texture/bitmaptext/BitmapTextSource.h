#pragma once
#include <memory>

#include "platform/drawing/Filter.h"
#include "zel/gpustage/texture/source/RenderSourceI.h"

namespace platform::drawing {
class TextField;
}

namespace zel::gpustage::texture::bitmaptext {

// The picture of one character. All characters of a glyph set are drawn with one text field, which takes on this one's
// character and filters whenever its page asks.
class BitmapTextSource : public source::RenderSourceI {
public:
    BitmapTextSource(std::shared_ptr<platform::drawing::TextField> textField, char32_t charCode,
                     platform::drawing::FilterList filters);

    double getCharWidth() const { return _charWidth; }  // as the text field lays it out
    double getCharHeight() const { return _charHeight; }
    double getWidth() const override { return _bounds.width; }
    double getHeight() const override { return _bounds.height; }
    double getPivotX() const override { return -_bounds.x; }
    double getPivotY() const override { return -_bounds.y; }
    bool canRotate() const override;
    base::Value getDebugInfo() const override;

    void render(platform::drawing::Bitmap& bitmap, const base::geom::Rectangle& clipBounds, int padding, double scale,
                bool rotated) override;

private:
    void showCharacter();

    std::shared_ptr<platform::drawing::TextField> _textField;
    std::string _character;
    platform::drawing::FilterList _filters;
    double _charWidth = 0;
    double _charHeight = 0;
    base::geom::Rectangle _bounds;
};

}  // namespace zel::gpustage::texture::bitmaptext
