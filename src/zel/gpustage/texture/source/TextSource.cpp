/*
 * Draws a text field into a texture. The constructor prepares the shared field itself, resetting
 * its scale and cutting its text, and measures it last, so that the bounds fit what is left. They
 * are not measured again, while render draws the field with the down scale of that moment.
 */
#include "zel/gpustage/texture/source/TextSource.h"

#include "base/Text.h"
#include "platform/drawing/TextField.h"
#include "zel/helper/BitmapHelper.h"

namespace zel::gpustage::texture::source {

using platform::drawing::TextField;

namespace {

constexpr std::size_t DOTS = 3;

void cutWithDots(TextField& field, double width) {
    if (!(field.textWidth() > width)) return;
    const bool wraps = field.wordWrap();
    // Without wrapping a line runs on past the width, so the character found there tells where to
    // cut.
    field.setWordWrap(false);
    if (const std::optional<std::size_t> last = field.characterAt({width, TextField::GUTTER})) {
        // Three more characters make room for the dots: with `last` 10, 7 stay; with 2, none, as
        // the min keeps the unsigned difference from wrapping.
        field.setText(base::text::cut(field.text(), 0, *last - std::min(*last, DOTS)) + "...");
    }
    field.setWordWrap(wraps);
}

}  // namespace

TextSource::TextSource(std::shared_ptr<TextField> textField, bool dynamic, double dotWidth)
    : _textField(std::move(textField)), _dynamic(dynamic) {
    _textField->scaleX = _textField->scaleY = 1;
    if (dotWidth != 0) cutWithDots(*_textField, dotWidth);
    _bounds = helper::BitmapHelper::calcFilterBounds(_textField->filters, _textField->bounds());
}

// Device fonts are made for upright pixels.
bool TextSource::canRotate() const {
    return _textField->isEmbedded();
}

base::Value TextSource::getDebugInfo() const {
    base::Value info = RenderSourceI::getDebugInfo();
    info.set("text", _textField->text());
    info.set("dynamic", _dynamic);
    return info;
}

void TextSource::render(platform::drawing::Bitmap& bitmap, const base::geom::Rectangle& clipBounds, int padding,
                        double scale, bool rotated) {
    // The fit comes first, because the pivot that placement adds already holds the down scale.
    const base::geom::Matrix fit{_downScaleX, 0, 0, _downScaleY, 0, 0};
    drawDisplay(*_textField, std::nullopt, bitmap, clipBounds, fit.then(placement(clipBounds, padding, scale, rotated)),
                scale);
}

}  // namespace zel::gpustage::texture::source
