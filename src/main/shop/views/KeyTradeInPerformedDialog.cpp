#include "main/shop/views/KeyTradeInPerformedDialog.h"

#include "main/Core.h"
#include "main/ui/dialogs/Anchor.h"

namespace client::shop::views {

void KeyTradeInPerformedDialog::initialise() {
    enableDefaultClose();
    _rays = create<ui::components::StarBurstAnimation>(*_textureGroup);
    const auto light = ui::dialogs::anchor({});
    light->getContainer()->addChild(_rays);
    const auto pile = with(create<UIBox>(), {light, themeHelper().picture("shop.tabPageExtras.CoinsPile")});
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
