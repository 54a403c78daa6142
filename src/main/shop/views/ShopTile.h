/*
 * Makes a button of a box, which brightens while it is hovered or pressed and can change its
 * height.
 */
#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::shop::views {

// Something for sale. All of it can be tapped.
class ShopTile : public IButton {
public:
    explicit ShopTile(const std::shared_ptr<UIBox>& face)
        : IButton(face), _face(*face), _width(face->getWidth()), _height(face->getHeight()) {}

    // Counts from the height at construction, so calls don't add up: 30 and then 50 gives 50 more.
    // Zero restores it, and less than zero makes it lower.
    void makeTallerBy(double height) { _face.setFixedSize(_width, _height + height); }

protected:
    void setState(int state) override {
        constexpr double HIGHLIGHT = 1.15;
        IButton::setState(state);
        const double brightness = state == OVER_STATE || state == DOWN_STATE ? HIGHLIGHT : 1;
        getDisplay()->setColor(brightness, brightness, brightness);
    }

private:
    UIBox& _face;
    const double _width;
    const double _height;
};

}  // namespace client::shop::views
