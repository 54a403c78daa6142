#pragma once
#include <string>

#include "zel/gpustage/s2d/Quad2d.h"

namespace zel::gpustage::texture::allocator::atlas {
class BinaryBitmapFont;
struct BinaryBitmapFontChar;
}  // namespace zel::gpustage::texture::allocator::atlas

namespace zel::gpustage::s2d {

// A text in a bitmap font of an atlas: one quad a visible character, all drawn at once. Every setter lays the text out
// anew; a visible character that the font lacks is an error, and what was shown stays.
class BinaryBitmapText2d : public Quad2d {
public:
    // The numbers of Text2d.
    enum FitMode : unsigned { NO_FIT = 1, DOT_FIT = 2, SCALE_FIT = 3, SCALEX_FIT = 4 };

    explicit BinaryBitmapText2d(std::shared_ptr<const texture::allocator::atlas::BinaryBitmapFont> bitmapFont);

    void setText(const std::string& text);
    const std::string& getText() const { return _text; }
    void setSize(double size);                  // at the font's own size it stands half as large as its record
    void setGap(int value);                     // between glyphs
    void setAlignH(const std::string& alignH);  // "left", "center" or "right"
    void setFitMode(unsigned fitMode, double fitWidth);
    void setMultiline(bool multiline, bool wrap = true, double wrapWidth = 0);

    void render(RenderProcess& process) override;

protected:
    void setUp() override { relayout(); }
    void updateUVList() override {}  // the layout writes both
    void updatePositionList() override {}

private:
    using Glyph = texture::allocator::atlas::BinaryBitmapFontChar;

    void relayout();
    void layout(const std::string& text);
    void placeGlyphs(const std::string& text);
    void addGlyph(const Glyph& glyph, double x, double y, double scale);
    void fitLine(std::size_t lineStart);
    void alignLine(std::size_t lineStart);
    double inkWidth(std::size_t lineStart) const;

    std::shared_ptr<const texture::allocator::atlas::BinaryBitmapFont> _font;
    std::string _text;
    std::vector<Vertex> _formerVertices;  // for when a layout fails
    double _size;
    std::string _alignH = "left";
    unsigned _fitMode = NO_FIT;
    double _fitWidth = 0;
    int _gap = 0;
    bool _multiline = false;
    bool _wrap = false;
    double _wrapWidth = 0;
};

}  // namespace zel::gpustage::s2d
