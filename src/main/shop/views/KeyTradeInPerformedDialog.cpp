/*
 * Shows the coins gained: initialise() builds the pile with its rays, and tick() passes the time
 * on to them. initialise() must run before the first tick, since it makes _rays.
 */
#include "main/shop/views/KeyTradeInPerformedDialog.h"

#include "main/Core.h"

namespace client::shop::views {

void KeyTradeInPerformedDialog::initialise() {
    constexpr double RAYS = 0.55;  // clear of the words
    enableDefaultClose();
    const auto coinsPile = themeHelper().picture("shop.tabPageExtras.CoinsPile");
    _rays = create<ui::components::StarBurstAnimation>(*_textureGroup, false, false);
    _rays->setScale(RAYS, RAYS);
    // The middle of the pile: one of 100 by 60 puts the rays at (50, 30).
    _rays->setPosition(coinsPile->getWidth() / 2, coinsPile->getHeight() / 2);
    const auto pile = create<UIBox>();
    pile->getContainer()->addChild(_rays);
    pile->addChild(coinsPile);
    const std::string amount = Core::localString->calculateCurrency(static_cast<double>(_coins));
    const auto coins = text(Core::localString->loadString("{coinsAmount} coins", amount, "{coinsAmount}"), 26, ACCENT);
    initialiseChrome(column(14, {text(local("You've got"), 20), pile, coins, mainButton(local("OK"), closing())}));
    _rays->fadeIn();
}

void KeyTradeInPerformedDialog::tick(double dt) {
    ChromeUIDialog::tick(dt);
    _rays->tick(dt);
}

}  // namespace client::shop::views
