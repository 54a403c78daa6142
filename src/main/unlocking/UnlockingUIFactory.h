#pragma once
#include "main/unlocking/BuyKeysButton.h"

namespace client::unlocking {

// Makes the buttons of the keys for the theme's button factory.
class UnlockingUIFactory {
public:
    explicit UnlockingUIFactory(const IThemeHelper& theme) : _theme(theme) {}

    std::shared_ptr<IButton> produceBuyKeysButton(std::shared_ptr<TextureGroup> textureGroup,
                                                  std::string labelText) const {
        return create<BuyKeysButton>(_theme, std::move(textureGroup), std::move(labelText));
    }

private:
    const IThemeHelper& _theme;
};

}  // namespace client::unlocking
