#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::theming::chrome {

// A heading between two optional things, above a line.
class TitleUI : public ITitleUI {
public:
    static constexpr double SEPARATOR_PADDING = 10;

    explicit TitleUI(const IThemeHelper& theme) : _theme(theme) {}

    void init(const std::string& titleText, const std::shared_ptr<TextureGroup>& textureGroup, const TitleLook& look);
    void setText(const std::string& text) override { _txt->setText(text); }
    std::shared_ptr<UIObject> getUI() override { return _ui; }

protected:
    // Sets the title off from what is below it. `titleBox` gives the bar its height, `row` holds the heading.
    virtual void decorate(UIBox& titleBox, const std::shared_ptr<UIHBox>& row, const TitleLook& look);

    const IThemeHelper& _theme;
    const std::shared_ptr<UIBox> _ui = create<UIBox>();
    IThemeHelper::Text _txt;
};

}  // namespace client::theming::chrome
