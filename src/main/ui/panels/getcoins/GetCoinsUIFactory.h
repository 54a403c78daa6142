#pragma once
#include "main/ui/panels/getcoins/GetFreeChestLobbyButton.h"

namespace client::ui::panels::getcoins {

// Makes the lobby's button for more coins, for the theme's button factory.
class GetCoinsUIFactory {
public:
    explicit GetCoinsUIFactory(const IThemeHelper& theme) : _theme(theme) {}

    std::shared_ptr<IButton> produceGetCoinsButton(std::shared_ptr<TextureGroup> textureGroup) const {
        return create<GetFreeChestLobbyButton>(_theme, std::move(textureGroup));
    }

private:
    const IThemeHelper& _theme;
};

}  // namespace client::ui::panels::getcoins
