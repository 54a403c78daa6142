/*
 * Lays a text out as one list of vertices over the font's texture and draws that list at once. The
 * setters all go through layout, which keeps the former vertices so that a failing placeGlyphs can
 * be undone. placeGlyphs walks the text, breaks it into lines and aligns each line as it ends;
 * only the last one is fitted first. render relies on what the last successful layout left.
 */
#include "zel/gpustage/s2d/BinaryBitmapText2d.h"

#include "base/Error.h"
#include "base/Text.h"
#include "zel/gpustage/RenderProcess.h"
#include "zel/gpustage/texture/allocator/atlas/BinaryBitmapFont.h"

namespace zel::gpustage::s2d {

namespace {

constexpr int DOTS = 3;

}  // namespace

// The base reads the texture before the font is moved into _font; _size has to go through _font,
// as the parameter is empty by then.
BinaryBitmapText2d::BinaryBitmapText2d(std::shared_ptr<const texture::allocator::atlas::BinaryBitmapFont> bitmapFont)
    : Quad2d(0, 0, bitmapFont->getTexture()), _font(std::move(bitmapFont)), _size(_font->getBaseSize()) {}

void BinaryBitmapText2d::setText(const std::string& text) {
    if (text == _text) return;
    layout(text);
    // Stored only after the layout has succeeded, so after an error getText still matches what
    // shows, and the same text can be tried again.
    _text = text;
    invalidateFlattenParents();
}

void BinaryBitmapText2d::setSize(double size) {
    _size = size;
    relayout();
}

void BinaryBitmapText2d::setGap(int value) {
    _gap = value;
    relayout();
}

void BinaryBitmapText2d::setAlignH(const std::string& alignH) {
    _alignH = alignH;
    relayout();
}

void BinaryBitmapText2d::setFitMode(unsigned fitMode, double fitWidth) {
    _fitMode = fitMode;
    _fitWidth = fitWidth;
    relayout();
}

void BinaryBitmapText2d::setMultiline(bool multiline, bool wrap, double wrapWidth) {
    _multiline = multiline;
    _wrap = wrap;
    _wrapWidth = wrapWidth;
    relayout();
}

void BinaryBitmapText2d::relayout() {
    layout(_text);
    invalidateFlattenParents();
}

void BinaryBitmapText2d::layout(const std::string& text) {
    const double formerWidth = _width;
    // The two vectors take turns: placeGlyphs refills the older buffer while the vertices that
    // show wait in the other.
    _formerVertices.swap(_vertices);
    try {
        placeGlyphs(text);
    } catch (const base::Error&) {
        // _height needs no restoring, because placeGlyphs writes it last, after every glyph lookup
        // that can throw.
        _vertices.swap(_formerVertices);
        _width = formerWidth;
        throw;
    }
}

void BinaryBitmapText2d::placeGlyphs(const std::string& text) {
    // With a base size of 32, a _size of 32 gives 0.5 and a _size of 64 gives 1. A base size of 0
    // gives scale 0 instead of a division by zero.
    const double scale = _font->getBaseSize() > 0 ? _size / (2 * _font->getBaseSize()) : 0;
    const auto glyphOf = [&](char32_t character) -> const Glyph& {
        if (const Glyph* glyph = _font->getChar(static_cast<std::int32_t>(character))) return *glyph;
        throw base::Error("Bitmap font has no '" + base::text::encode({&character, 1}) + "' character");
    };

    _vertices.clear();
    _width = 0;
    double x = 0;
    double y = 0;
    std::int32_t previous = 0;
    std::size_t lineStart = 0;    // a place among the vertices
    std::size_t behindSpace = 0;  // a place in the text; 0: the line has no space
    std::size_t verticesAtSpace = 0;
    int dotsLeft = DOTS;
    const Glyph* dot = nullptr;  // once the rest of the text has become dots

    for (std::size_t at = 0; at < text.size();) {
        char32_t character = base::text::next(text, at);
        auto code = static_cast<std::int32_t>(character);
        const Glyph* glyph = _font->getChar(code);
        // A missing glyph only means no advance here. Visible characters go through glyphOf below,
        // which throws, so a font may lack spaces and line breaks.
        double advance = glyph ? (glyph->advance + _font->getKerning(previous, code)) * scale : 0;
        if (_fitMode == DOT_FIT && !dot) {
            const Glyph& fullStop = glyphOf(U'.');
            // Room for three dots is kept free behind every character. With a _fitWidth of 100 and
            // dots 5 wide, a character of 6 at x 80 would end at 86, beyond 85, so the dots begin
            // at 80.
            if (x + advance > _fitWidth - DOTS * fullStop.advance * scale) dot = &fullStop;
        }
        if (dot) {
            if (dotsLeft-- == 0) break;
            character = U'.';
            code = U'.';
            glyph = dot;
            advance = dot->advance * scale;
        }

        const bool isBreak = character == U'\r' || character == U'\n';
        if (character == U' ') {
            // `at` is already behind the space, so a line that resumes here doesn't begin with it.
            behindSpace = at;
            verticesAtSpace = _vertices.size();
        } else if (!isBreak) {
            // Four vertices make a glyph, so the third glyph of a line moves by two gaps. Spaces
            // have no vertices and add no gap, and x itself stays free of gaps.
            const double gaps = _gap * static_cast<double>((_vertices.size() - lineStart) / 4);
            addGlyph(glyphOf(character), x + gaps, y, scale);
        }
        x += advance;
        previous = code;

        if (isBreak && !_multiline) break;
        // A wrap is noticed after the glyph that crosses the width has been placed. With advances
        // of 10 and a _wrapWidth of 35, the c of "ab cd" reaches 40: its vertices are dropped and
        // the text resumes at c on the next line. Without a space, the crossing glyph stays and
        // the line breaks behind it.
        if (!_multiline || !(isBreak || (_wrap && x > _wrapWidth))) continue;
        _width = std::max(_width, x);
        if (!isBreak && behindSpace > 0) {  // the word goes to the next line
            _vertices.resize(verticesAtSpace);
            at = behindSpace;
        }
        alignLine(lineStart);
        lineStart = _vertices.size();
        behindSpace = 0;
        previous = 0;
        x = 0;
        y += _font->getLineSpacing() * scale;
    }
    _width = std::max(_width, x);
    // Fitting scales towards x 0, so it must come before alignment shifts the line.
    fitLine(lineStart);
    alignLine(lineStart);
    _height = y + _font->getBaseSize() * scale;
}

void BinaryBitmapText2d::addGlyph(const Glyph& glyph, double x, double y, double scale) {
    const auto corner = [&](double dx, double dy, double u, double v) {
        _vertices.push_back({{static_cast<float>(x + dx * scale), static_cast<float>(y + dy * scale), 0},
                             static_cast<float>(u),
                             static_cast<float>(v)});
    };
    // inkWidth depends on this order: a glyph's first vertex is on its left edge and its last on
    // its right.
    corner(glyph.boundL, glyph.boundT, glyph.uvL, glyph.uvT);
    corner(glyph.boundL, glyph.boundB, glyph.uvL, glyph.uvB);
    corner(glyph.boundR, glyph.boundT, glyph.uvR, glyph.uvT);
    corner(glyph.boundR, glyph.boundB, glyph.uvR, glyph.uvB);
}

double BinaryBitmapText2d::inkWidth(std::size_t lineStart) const {
    // Measures from lineStart to the end of all vertices, so the line must be the last one so far
    // and must not be empty; both callers check the latter.
    return static_cast<double>(_vertices.back().position.x - _vertices[lineStart].position.x);
}

// Only the last line is ever fitted.
void BinaryBitmapText2d::fitLine(std::size_t lineStart) {
    if ((_fitMode != SCALE_FIT && _fitMode != SCALEX_FIT) || lineStart == _vertices.size()) return;
    // Ink of 200 in a width of 150 gives 0.75. From 1 upwards the loop doesn't run, so a short
    // line is never stretched.
    const auto fit = static_cast<float>(_fitWidth / inkWidth(lineStart));
    for (std::size_t i = lineStart; i < _vertices.size() && fit < 1; ++i) {
        _vertices[i].position.x *= fit;
        if (_fitMode == SCALE_FIT) _vertices[i].position.y *= fit;
    }
    _width = _fitWidth;
}

void BinaryBitmapText2d::alignLine(std::size_t lineStart) {
    if (_alignH == "left" || lineStart == _vertices.size()) return;
    // A fit width takes precedence over the wrap width, and that over the measured width. With a
    // room of 200 and ink of 120, "center" shifts by 40 and "right" by 80.
    const double room = _fitMode != NO_FIT ? _fitWidth : _multiline && _wrap ? _wrapWidth : _width;
    const double left = room - inkWidth(lineStart);
    const auto offset = static_cast<float>(_alignH == "center" ? left / 2 : left);
    for (std::size_t i = lineStart; i < _vertices.size(); ++i) _vertices[i].position.x += offset;
}

void BinaryBitmapText2d::render(RenderProcess& process) {
    if (!_visible || _vertices.empty() || !_texture) return;
    draw(process, getTransform());
}

}  // namespace zel::gpustage::s2d
