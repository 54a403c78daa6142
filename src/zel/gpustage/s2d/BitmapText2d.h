#pragma once
#include <string>
#include <vector>

#include "zel/gpustage/s2d/Quad2d.h"

namespace zel::gpustage::texture::bitmaptext {
class BitmapTextData;
struct BitmapTextChar;
}  // namespace zel::gpustage::texture::bitmaptext

namespace zel::gpustage::s2d {

// A text out of a glyph set: one quad a character, so that a new text costs no texture work. Behind the characters lie
// those with the set's background filters, if it has any.
class BitmapText2d : public Quad2d {
public:
    explicit BitmapText2d(std::shared_ptr<texture::bitmaptext::BitmapTextData> bitmapTextData);

    // A character that the set lacks is an error, and the text stays as it was.
    void setText(const std::string& text);
    const std::string& getText() const { return _text; }
    void setAlign(const std::string& align);  // "center" centres the lines; they stand left otherwise

    void render(RenderProcess& process) override;

protected:
    void updateUVList() override {}  // it draws quads of its own
    void updatePositionList() override {}

private:
    using Char = texture::bitmaptext::BitmapTextChar;
    struct Quad {
        const Char* glyph;
        base::geom::Rectangle place;
    };

    void layout(const std::u32string& characters);
    const Char& glyphOf(char32_t character, bool isBackground) const;
    std::vector<double> lineOffsets(const std::u32string& characters) const;

    std::shared_ptr<texture::bitmaptext::BitmapTextData> _data;
    std::string _text;
    std::string _align = "left";
    std::vector<Quad> _quads;
};

}  // namespace zel::gpustage::s2d
