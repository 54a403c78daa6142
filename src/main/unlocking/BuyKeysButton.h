#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/theming/buttons/ChromeUIColorTextButton.h"

namespace client::unlocking {

// A button that reads as the number in its label, a key, and the word "Keys".
class BuyKeysButton : public theming::buttons::ChromeUIColorTextButton {
public:
    BuyKeysButton(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup, std::string labelText)
        : ChromeUIColorTextButton(std::move(textureGroup), std::move(labelText)), _theme(theme) {}

protected:
    void setUp() override;

private:
    const IThemeHelper& _theme;
};

}  // namespace client::unlocking
