#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::shop::views {

// Something for sale. All of it can be tapped.
class ShopTile : public IButton {
public:
    explicit ShopTile(std::shared_ptr<UIBox> face) : IButton(std::move(face)) {}

protected:
    void setState(int state) override {
        constexpr double HIGHLIGHT = 1.15;
        IButton::setState(state);
        const double brightness = state == OVER_STATE || state == DOWN_STATE ? HIGHLIGHT : 1;
        getDisplay()->setColor(brightness, brightness, brightness);
    }
};

}  // namespace client::shop::views
