#pragma once
#include <limits>

#include "zel/layout/core/TextLeaf.h"

namespace zel::gpustage::s2d {
class BitmapText2d;
}
namespace zel::gpustage::texture::bitmaptext {
class BitmapTextData;
}

namespace zel::layout {

// A text out of a glyph set that was drawn before: a counter may change it every frame.
class UIBitmapText : public core::TextLeaf {
public:
    // Not the numbers of the other texts.
    enum FitMode : unsigned { NO_FIT = 0, SCALE_FIT = 1, DOT_FIT = 2, SCALEX_FIT = 3 };

    explicit UIBitmapText(std::shared_ptr<gpustage::texture::bitmaptext::BitmapTextData> bitmapTextData);

    // A character that the set lacks is an error, and the text stays as it was.
    void setText(const std::string& text) override;
    std::string getText() const override { return _text; }
    void setFormat(const platform::drawing::TextFormat&, const font::FontItem&, bool = false) override {}
    void setColor(std::uint32_t color) override;
    // The text comes down to the width, but keeps its room; give it a fixed width for less.
    void setFitMode(unsigned fitMode, double fitWidth);
    void setDynamicProperty(std::string_view key, const base::Value& value) override;

    void processPosition() override;

protected:
    base::geom::Point textSize() const override;

private:
    const std::shared_ptr<gpustage::s2d::BitmapText2d> _node;
    std::string _text;
    unsigned _fitMode = NO_FIT;
    double _fitWidth = std::numeric_limits<double>::quiet_NaN();
};

}  // namespace zel::layout
