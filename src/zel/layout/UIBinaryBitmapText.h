#pragma once
#include "zel/layout/core/TextLeaf.h"

namespace zel::gpustage::s2d {
class BinaryBitmapText2d;
}
namespace zel::gpustage::texture::allocator::atlas {
class BinaryBitmapFont;
}

namespace zel::layout {

// A text in a bitmap font of an atlas.
class UIBinaryBitmapText : public core::TextLeaf {
public:
    enum FitMode : unsigned { NO_FIT = 1, DOT_FIT = 2, SCALE_FIT = 3, SCALEX_FIT = 4 };
    using Font = std::shared_ptr<const gpustage::texture::allocator::atlas::BinaryBitmapFont>;

    explicit UIBinaryBitmapText(Font font, std::string id = {});

    // A character that the font lacks is an error.
    void setText(const std::string& text) override;
    std::string getText() const override { return _text; }
    void setFormat(const platform::drawing::TextFormat&, const font::FontItem&, bool = false) override {}
    void setAlignH(unsigned align) override;
    void setMultiline(bool multiline, bool wrap = true, double wrapWidth = 0);

    // Seen at once; the room of the text follows with its next change.
    void setFitMode(unsigned fitMode, double fitWidth);
    void setSize(double size);
    void setGap(int gap);  // between the letters
    void setColor(std::uint32_t color) override;

    void processPosition() override;

protected:
    base::geom::Point textSize() const override;

private:
    const std::shared_ptr<gpustage::s2d::BinaryBitmapText2d> _node;
    std::string _text;
};

}  // namespace zel::layout
