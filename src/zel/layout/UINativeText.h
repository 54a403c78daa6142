#pragma once
#include "zel/layout/core/TextLeaf.h"

namespace platform::drawing {
class TextField;
}
namespace zel::gpustage::s2d {
class Native2d;
}

namespace zel::layout {

// A native text field above the game's picture, which the player may write in once it has its input mode. The field
// keeps the text, and takes its touches and keys itself.
class UINativeText : public core::TextLeaf {
public:
    UINativeText();

    void enableInputMode();
    platform::drawing::TextField& getNativeField() const { return *_field; }

    // The room of the field follows with the next change of a size.
    void setText(const std::string& text) override;
    std::string getText() const override;  // as the player has left it
    void setColor(std::uint32_t color) override;
    void setFilter(const platform::drawing::FilterList& filters) override;
    void setMultiline(bool multiline, bool wrap = true, double wrapWidth = 0);
    void setFormat(const platform::drawing::TextFormat& format, const font::FontItem& font,
                   bool forAnimation = false) override;
    void setAlignH(unsigned align) override;

    void setFixedWidth(double width) override;
    void setFixedHeight(double height) override;
    void setFixedSize(double width, double height) override;

    void processPosition() override;

protected:
    UINativeText(std::shared_ptr<platform::drawing::TextField> field, std::shared_ptr<gpustage::s2d::Native2d> node);

    base::geom::Point textSize() const override;
    void change(const platform::drawing::TextFormat& format);

private:
    const std::shared_ptr<platform::drawing::TextField> _field;
};

}  // namespace zel::layout
