#include "zel/gpustage/s2d/BitmapText2d.h"

#include "base/Error.h"
#include "base/Text.h"
#include "zel/gpustage/RenderProcess.h"
#include "zel/gpustage/texture/bitmaptext/BitmapTextData.h"

namespace zel::gpustage::s2d {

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
    std::vector<double> widths(1);
    for (char32_t character : characters) {
        if (character == U'\n') {
            widths.push_back(0);
        } else {
            widths.back() += glyphOf(character, false).charWidth;
        }
    }
    const double widest = *std::max_element(widths.begin(), widths.end());
    for (double& width : widths) width = _align == "center" ? (widest - width) / 2 : 0;
    return widths;
}

void BitmapText2d::layout(const std::u32string& characters) {
    const std::vector<double> offsets = lineOffsets(characters);
    if (_data->hasBgFilter()) {
        for (char32_t character : characters) {
            if (character != U'\n') glyphOf(character, true);
        }
    }
    _glyphs.clear();
    _vertices.clear();
    for (int pass = _data->hasBgFilter() ? 0 : 1; pass < 2; ++pass) {
        std::size_t line = 0;
        double x = offsets[0];
        double y = 0;
        _width = _height = 0;
        for (char32_t character : characters) {
            if (character == U'\n') {
                x = offsets[++line];
                y += _data->getLineHeight();
                continue;
            }
            const Char& glyph = glyphOf(character, pass == 0);
            addGlyph(glyph, x, y);
            x += glyph.charWidth;
            _width = std::max(_width, x);
            _height = std::max(_height, y + glyph.charHeight);
        }
    }
}

void BitmapText2d::addGlyph(const Char& glyph, double x, double y) {
    const auto corner = [&](double dx, double dy, float u, float v) {
        _vertices.push_back({{static_cast<float>(x + dx), static_cast<float>(y + dy), 0}, u, v});
    };
    corner(glyph.boundL, glyph.boundT, 0, 0);
    corner(glyph.boundL, glyph.boundB, 0, 1);
    corner(glyph.boundR, glyph.boundT, 1, 0);
    corner(glyph.boundR, glyph.boundB, 1, 1);
    _glyphs.push_back(&glyph);
}

void BitmapText2d::render(RenderProcess& process) {
    if (!_visible) return;
    process.pushTransform(getTransform());
    if (_color) process.pushColor(*_color);
    for (std::size_t i = 0; i < _glyphs.size(); ++i) {
        process.setTexture(_glyphs[i]->texture);
        RenderBatch& batch = process.getQuadBatch(1);
        for (std::size_t corner = 4 * i; corner < 4 * i + 4; ++corner) {
            batch.addVertex(_vertices[corner].position, _vertices[corner].u, _vertices[corner].v);
        }
    }
    if (_color) process.popColor();
    process.popTransform();
}

}  // namespace zel::gpustage::s2d
