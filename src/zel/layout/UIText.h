#pragma once
#include "zel/layout/core/TextLeaf.h"

namespace zel::gpustage::s2d {
class Text2d;
}
namespace zel::gpustage::texture {
class TextureGroup;
}

namespace zel::layout {

// A text in any font and with filters, drawn into a texture of its group whenever it changes.
class UIText : public core::TextLeaf {
public:
    enum FitMode : unsigned { NO_FIT = 1, DOT_FIT = 2, SCALE_FIT = 3, SCALEX_FIT = 4 };

    // A dynamic text keeps changing: its textures are packed with no others.
    explicit UIText(std::shared_ptr<gpustage::texture::TextureGroup> textureGroup, bool dynamic = false,
                    std::string id = {});

    void setText(const std::string& text) override;  // with markup
    std::string getText() const override { return _text; }
    void setFilter(const platform::drawing::FilterList& filters) override;
    const platform::drawing::FilterList& getTextFilters() const;
    void redraw() override;
    void setDynamic();
    void useDecent();  // puts lines with and without letters that reach down on the same height

    void setFormat(const platform::drawing::TextFormat& format, const font::FontItem& font,
                   bool forAnimation = false) override;
    void setFont(const font::FontItem& font);
    void setFontSize(double size);
    void setColor(std::uint32_t color) override;
    std::uint32_t getColor() const;
    void setLeading(double value);
    void setLetterSpacing(double value);

    void setFitMode(unsigned fitMode, double fitWidth);  // seen with the next drawing
    void updateScaleXFitWidth(double fitWidth);
    void setMultiline(bool multiline, bool wrap = true, double wrapWidth = 0);
    void setLineWidth(double width);
    void setAlignH(unsigned align) override;
    void setTextAlignH(unsigned align);

    gpustage::s2d::Text2d& getText2d() const { return *_node; }
    double getDownScaleX() const;  // by which the text was made to fit
    double getDownScaleY() const;

    void setDynamicProperty(std::string_view key, const base::Value& value) override;
    base::Value getDynamicProperty(std::string_view key) const override;

    void processPosition() override;

protected:
    base::geom::Point textSize() const override;

private:
    const std::shared_ptr<gpustage::s2d::Text2d> _node;
    std::string _text;
    bool _useDecent = false;
};

}  // namespace zel::layout
