/*
 * Measures one character on a text field shared with other glyphs, and later draws it into a page.
 * The constructor derives two boxes from the field: the one by which the pen moves, and a larger
 * one for the picture with its ink and filters. Drawing sets the field up again first, since
 * another glyph may have used it in the meantime.
 */
#include "zel/gpustage/texture/bitmaptext/BitmapTextSource.h"

#include <cmath>

#include "base/Text.h"
#include "platform/drawing/TextField.h"
#include "zel/helper/BitmapHelper.h"

namespace zel::gpustage::texture::bitmaptext {

using base::geom::Rectangle;
using platform::drawing::TextField;

BitmapTextSource::BitmapTextSource(std::shared_ptr<TextField> textField, char32_t charCode,
                                   platform::drawing::FilterList filters)
    : _textField(std::move(textField)), _filters(std::move(filters)) {
    base::text::append(_character, charCode);
    showCharacter();
    // An embedded font gives the box of the character itself, or an empty one if there is none, so
    // that the pen does not move. Otherwise the size of the whole text is used, starting at minus
    // the gutter.
    const Rectangle box = _textField->isEmbedded() ? _textField->characterBounds(0).value_or(Rectangle{})
                                                   : Rectangle{-TextField::GUTTER, -TextField::GUTTER,
                                                               _textField->textWidth(), _textField->textHeight()};
    _charWidth = box.width;
    _charHeight = box.height;

    // Letters may swing out of their boxes.
    const Rectangle ink = _textField->inkBounds();
    // Empty ink adds nothing, so the box alone counts then.
    const Rectangle drawn = ink.isEmpty() ? box : box.united(ink.inflated(1, 1));
    const Rectangle filtered = helper::BitmapHelper::calcFilterBounds(_filters, drawn);
    // One unit of margin before and two after: a filtered box at x 0 with width 10 becomes x -1
    // with width 13, which makes the pivot 1.
    _bounds = {filtered.x - 1, filtered.y - 1, filtered.width + 3, filtered.height + 3};
}

void BitmapTextSource::showCharacter() {
    _textField->filters = _filters;
    _textField->setText(_character);
}

bool BitmapTextSource::canRotate() const {
    return _textField->isEmbedded();
}

base::Value BitmapTextSource::getDebugInfo() const {
    base::Value info = RenderSourceI::getDebugInfo();
    info.set("font", _textField->defaultFormat().font.value_or(""));
    return info;
}

void BitmapTextSource::render(platform::drawing::Bitmap& bitmap, const Rectangle& clipBounds, int padding, double scale,
                              bool rotated) {
    showCharacter();
    // The pen stands at the field's gutter, one pixel into the picture.
    base::geom::Matrix matrix = placement(clipBounds, padding, scale, rotated);
    // Only the gutter grows with the scale; the one pixel stays a pixel at every scale.
    matrix.translate(1 - TextField::GUTTER * scale, 1 - TextField::GUTTER * scale);
    // Pictures that begin at different heights still have their letters on one line.
    const double top = getPivotY() * scale;
    (rotated ? matrix.tx : matrix.ty) += std::round(top) - top;
    // The correction above moves a top of 4.3 by -0.3. In a rotated picture the letter's height
    // runs along the page's x axis, so there it goes to tx.
    drawDisplay(*_textField, std::nullopt, bitmap, clipBounds, matrix, scale);
}

}  // namespace zel::gpustage::texture::bitmaptext
