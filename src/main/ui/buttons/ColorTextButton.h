#pragma once
#include "main/ui/buttons/ExpandableButton.h"

namespace client::ui::buttons {

// An expandable button in the pictures of the interface: "buttons.TYPE.STD" and, where the atlas has them, ".DISABLED"
// and ".PRESSED".
class ColorTextButton : public ExpandableButton {
public:
    static constexpr const char* STANDARD = "STANDARD";

    struct Options {
        std::string colorType = STANDARD;
        double fontScale = 1;
        std::optional<TextStyle> textStyle{};
        double uiScale = 1;                // of the borders
        std::optional<double> maxWidth{};  // of the label
        unsigned fitMode = UIText::SCALE_FIT;
        std::string id{};
    };

    ColorTextButton(std::shared_ptr<TextureGroup> textureGroup, std::string label, Options options);

    void setActive(bool active) override;
    // `sliceBounds` is "left,top,right,bottom"; anything else keeps the borders. A type that the atlas lacks keeps the
    // picture.
    void updateBackground(const std::string& colorType, std::string_view sliceBounds);
    void adjustSize();

    // Both show with the next setActive().
    void textColor(std::uint32_t color) { _textColor = color; }
    void inactiveTextColor(std::uint32_t color) { _inactiveTextColor = color; }
    std::uint32_t textColor() const { return _textColor; }

    std::optional<double> maxWidth() const { return _options.maxWidth; }
    unsigned fitMode() const { return _options.fitMode; }
    const std::string& labelText() const { return _labelText; }

protected:
    void setUp() override;
    void setInnerBoxPadding() override { setPadding(10, 8, 10, 9); }
    const Texture& textureOf(int state) const override;

    const std::shared_ptr<TextureGroup> _textureGroup;
    Options _options;

private:
    void takeTextures(const std::string& colorType);
    void slice(const Slices& slices);

    const std::string _labelText;
    Texture _pressedTexture;
    std::uint32_t _textColor = 0x000000;
    std::uint32_t _inactiveTextColor = 0x727272;
};

}  // namespace client::ui::buttons
