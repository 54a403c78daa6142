#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::ui::dialogs::requests {

// What can be done with all gifts at once, in a small panel of its own.
class SubRequestsMenu : public UIBox {
public:
    SubRequestsMenu(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup);

    void setCountDisplays(int gifts);  // that can be collected

    Signal<> signalAcceptAllCoins;
    Signal<> signalSendGifts;

protected:
    void setUp() override;

private:
    const std::shared_ptr<UIVBox> _buttons = create<UIVBox>();
    const std::shared_ptr<IButton> _collectAll;
    const std::shared_ptr<IButton> _send;
};

}  // namespace client::ui::dialogs::requests
