/*
 * Blinks a cart in a steady frame and passes a click on as signalClicked. The owner has to call
 * tick for the blink, and only after setUp has made _cart.
 */
#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::stickerapplicator {

// A blinking cart: the shop sells this.
class ShopCartIcon : public UIBox {
public:
    explicit ShopCartIcon(const IThemeHelper& theme) : _theme(theme) {}

    Signal<> signalClicked;

    void tick(double dt) {
        constexpr double SHOWN = 1;
        constexpr double CYCLE = 1.5;
        // The cart shows for 1 second and hides for 0.5. At 1.4 a step of 0.2 wraps to 0.1, and it
        // shows again.
        _time = std::fmod(_time + dt, CYCLE);
        _cart->setVisible(_time < SHOWN);
    }

protected:
    void setUp() override {
        _cart = _theme.picture("stickerapplicator.cartIcon", UIObjectIDs::SHOP_CART_ICON_ICON_UIQUAD);
        addChild(_theme.picture("stickerapplicator.shopCartFrame"));
        addChild(_cart);
        getDisplay()->setTouch(true);
        getDisplay()->signalTouch.add(this, [this](const SwipeEvent& event) {
            if (event.getType() == SwipeEvent::CLICK) signalClicked.dispatch();
        });
    }

private:
    const IThemeHelper& _theme;
    std::shared_ptr<UIQuad> _cart;
    double _time = 0;
};

}  // namespace client::stickerapplicator
