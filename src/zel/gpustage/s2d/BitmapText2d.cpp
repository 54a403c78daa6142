/*
 * Turns a text into a list of placed glyphs and draws each with its own texture. layout takes the
 * start of each line from lineOffsets, places the characters in one or two passes and replaces the
 * members only at its end. render walks the finished list and aligns each place to a pixel grid,
 * so a change of transform needs no new layout.
 */
#include "zel/gpustage/s2d/BitmapText2d.h"

#include "base/Error.h"
#include "base/Text.h"
#include "zel/gpustage/RenderProcess.h"
#include "zel/gpustage/s2d/PixelGrid.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/bitmaptext/BitmapTextData.h"

namespace zel::gpustage::s2d {

using base::geom::Rectangle;

BitmapText2d::BitmapText2d(std::shared_ptr<texture::bitmaptext::BitmapTextData> bitmapTextData)
    : Quad2d(0, 0), _data(std::move(bitmapTextData)) {}

void BitmapText2d::setText(const std::string& text) {
    if (text == _text) return;
    layout(base::text::decode(text));
    _text = text;
    invalidateFlattenParents();
}

void BitmapText2d::setAlign(const std::string& align) {
    _align = align;
    layout(base::text::decode(_text));
    invalidateFlattenParents();
}

const BitmapText2d::Char& BitmapText2d::glyphOf(char32_t character, bool isBackground) const {
    const Char* glyph = isBackground ? _data->getBgChar(character) : _data->getChar(character);
    if (glyph) return *glyph;
    throw base::Error("Bitmap font has no '" + base::text::encode({&character, 1}) + "' character");
}

// Where each line begins, against the widest.
std::vector<double> BitmapText2d::lineOffsets(const std::u32string& characters) const {
    // There is one line from the start, so an empty text still gives max_element a value and
    // layout an offsets[0].
    std::vector<double> widths(1);
    for (char32_t character : characters) {
        if (character == U'\n') {
            widths.push_back(0);
        } else {
            // The background pass uses these offsets too, so both passes start their lines at the
            // same x.
            widths.back() += glyphOf(character, false).charWidth;
        }
    }
    const double widest = *std::max_element(widths.begin(), widths.end());
    // Centred lines of 100 and 60 begin at 0 and 20.
    for (double& width : widths) width = _align == "center" ? (widest - width) / 2 : 0;
    return widths;
}

void BitmapText2d::layout(const std::u32string& characters) {
    const std::vector<double> offsets = lineOffsets(characters);
    std::vector<Quad> quads;
    double width = 0;
    double height = 0;
    // All backgrounds come before all characters, so the background of one character can't cover
    // its neighbour. The size is reset in each pass, so the characters' own pass, the last,
    // decides it.
    for (const bool isBackground : {true, false}) {
        if (isBackground && !_data->hasBgFilter()) continue;
        std::size_t line = 0;
        double x = offsets[0];
        double y = 0;
        width = height = 0;
        for (char32_t character : characters) {
            if (character == U'\n') {
                // lineOffsets added one entry for each line break, so the index stays in range.
                x = offsets[++line];
                y += _data->getLineHeight();
                continue;
            }
            const Char& glyph = glyphOf(character, isBackground);
            // Only a pointer to the glyph is kept, so it must stay valid in _data for as long as
            // the quad is listed.
            quads.push_back(
                {&glyph, Rectangle::between(x + glyph.boundL, y + glyph.boundT, x + glyph.boundR, y + glyph.boundB)});
            x += glyph.charWidth;
            width = std::max(width, x);
            height = std::max(height, y + glyph.charHeight);
        }
    }
    // No lookup can fail from here on. An error above leaves the former quads and size untouched.
    _quads = std::move(quads);
    _width = width;
    _height = height;
}

void BitmapText2d::render(RenderProcess& process) {
    if (!_visible) return;
    process.pushTransform(getTransform());
    if (_color) process.pushColor(*_color);
    // Made after the transform is pushed, so that the grid matches the space in which the quads
    // are drawn.
    const PixelGrid grid(process.getScreenTransform());
    for (const Quad& quad : _quads) {
        const std::shared_ptr<texture::CoreTexture>& texture = quad.glyph->texture;
        const Rectangle place = grid.align(quad.place, texture->getWidth(), texture->getHeight());
        const auto left = static_cast<float>(place.left());
        const auto top = static_cast<float>(place.top());
        const auto right = static_cast<float>(place.right());
        const auto bottom = static_cast<float>(place.bottom());
        // Glyphs may differ in texture, so it is set before the batch is requested, anew for each
        // quad.
        process.setTexture(texture);
        RenderBatch& batch = process.getQuadBatch(1);
        batch.addVertex({left, top, 0}, 0, 0);
        batch.addVertex({left, bottom, 0}, 0, 1);
        batch.addVertex({right, top, 0}, 1, 0);
        batch.addVertex({right, bottom, 0}, 1, 1);
    }
    if (_color) process.popColor();
    process.popTransform();
}

}  // namespace zel::gpustage::s2d
