#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::ui::panels::getcoins {

// The way to more coins: a pile with the time until the next free box, or dancing coins once that can be collected.
class GetFreeChestLobbyButton : public IButton {
public:
    enum FreeBoxState { STATE_COINS_AVAILABLE, STATE_COINS_COLLECTED };

    GetFreeChestLobbyButton(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup)
        : IButton(create<UIBox>()), _theme(theme), _textureGroup(std::move(textureGroup)) {}

    void showState(FreeBoxState state);
    void setFreeChestCooldownText(int seconds);
    void tick(double dt) override;

protected:
    void setUp() override;
    void setState(int state) override;

private:
    const IThemeHelper& _theme;
    const std::shared_ptr<TextureGroup> _textureGroup;
    std::shared_ptr<UIBox> _availableBox;
    std::shared_ptr<UIBox> _getCoinsBox;
    std::shared_ptr<AtlasAnimation2d> _coinAnimation;
    IThemeHelper::Text _cooldownText;
};

}  // namespace client::ui::panels::getcoins
