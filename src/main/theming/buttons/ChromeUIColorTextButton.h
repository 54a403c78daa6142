#pragma once
#include "main/theming/buttons/ButtonClassTypes.h"
#include "main/ui/buttons/ColorTextButton.h"

namespace client::theming::buttons {

// The button of the whole interface, which the sheets style part by part: a label, an icon, or both.
class ChromeUIColorTextButton : public ui::buttons::ColorTextButton {
public:
    static constexpr double ICON_BOX_WIDTH = 49;
    static constexpr double ICON_BOX_HEIGHT = 30;

    ChromeUIColorTextButton(std::shared_ptr<TextureGroup> textureGroup, std::string label, std::string id = {})
        : ColorTextButton(std::move(textureGroup), std::move(label), {.id = std::move(id)}) {}

    // The picture "icons.NAME.STD", in the place of the label or before it.
    void setIcon(std::string_view name);
    void addIconToText(std::string_view name);
    // Without an icon these do nothing.
    void setDefaultIconAndTextOrder();
    void reverseIconAndTextOrder();
    // Null without an icon.
    UIQuad* iconUI() const { return _iconUI.get(); }
    UIBox* iconBox() const { return _iconBox.get(); }

    StyleIds getStyleClasses() const override { return _styleClasses; }
    void setDynamicProperty(std::string_view name, const Value& value) override;
    void setUIEnabled(bool enabled) override;
    void setActive(bool active) override;
    void enabled(bool enabled) override;

private:
    void arrange(std::initializer_list<std::shared_ptr<UIObject>> row);
    void squeezeLabel(double width);

    StyleIds _styleClasses{ButtonClassTypes::BUTTONCHROME, ButtonClassTypes::TEXT};
    Texture _iconTexture;
    Texture _iconDisabledTexture;
    std::shared_ptr<UIQuad> _iconUI;
    std::shared_ptr<UIBox> _iconBox;
};

}  // namespace client::theming::buttons
