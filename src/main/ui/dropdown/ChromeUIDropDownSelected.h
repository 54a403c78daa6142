#pragma once
#include "main/ui/dropdown/ChromeDropDownItem.h"

namespace client::ui::dropdown {

// The field that shows the choice, with the arrow that invites to change it.
class ChromeUIDropDownSelected : public UIBox {
public:
    ChromeUIDropDownSelected(TextureGroup& textureGroup, const IThemeHelper& theme, double width)
        : _text(theme.text(sharedFrom(&textureGroup), "Empty", {.mode = TextMode::DROPDOWN_TEXT})) {
        const auto arrow = theme.picture("scrollbars.ArrowButtonDown");
        arrow->attachRight(ARROW_MARGIN);
        _text->attachLeft(ChromeDropDownItem::TEXT_MARGIN);
        setFixedSize(width, arrow->getHeight() + 2 * ARROW_MARGIN);
        addChild(paper());
        addChild(_text);
        addChild(arrow);
    }

    // What the field and the list are written on; it fills its box.
    static std::shared_ptr<UIQuad> paper() { return IThemeHelper::nineSlice("dropdown.Paper", 10); }

    void setSelected(const std::string& label) { _text->setText(label); }

private:
    static constexpr double ARROW_MARGIN = 4;

    const IThemeHelper::Text _text;
};

}  // namespace client::ui::dropdown
