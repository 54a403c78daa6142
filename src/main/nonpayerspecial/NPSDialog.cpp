/*
 * Lays out the special offer's window over its own picture: the extra percentage, the coins, and a
 * button that carries the price. The offer is fixed when the dialog is made, and a click passes
 * its price point and coins to the DialogPurchase, the same object that wasBought() asks.
 */
#include "main/nonpayerspecial/NPSDialog.h"

#include "main/Core.h"
#include "main/Words.h"
#include "main/common/purchasing/ItemBuyer.h"
#include "main/ui/dialogs/PictureBackground.h"

namespace client::nonpayerspecial {

void NPSDialog::initialise() {
    constexpr const char* PURCHASE_SOURCE = "PurchaseSourceTypes_NPS";
    constexpr double CHARACTER_WIDTH = 16;
    constexpr double ENDS_WIDTH = 20;
    constexpr double MIN_WIDTH = 150;  // between the coins of the picture
    constexpr double MAX_WIDTH = 300;
    const IThemeHelper& theme = themeHelper();
    // An offer that brings nothing extra leaves this text empty instead of showing a zero.
    const std::string percent = _offer.percent > 0 ? percentText(_offer.percent) : "";
    const std::string coins = Core::localString->calculateCurrency(static_cast<double>(_offer.coins));
    const std::string price = Core::buyer->getFormattedPrice(*_offer.price);
    const auto buy = button(price, [this] { _purchase->buy(_offer.price, PURCHASE_SOURCE, _offer.coins); },
                            {.mode = DefaultButtonModes::PURCHASE, .id = "ButtonIDs_NPS_PURCHASE_BUTTON"});
    // The button is as wide as its price needs, within limits. Five characters give 16 * 5 + 20 =
    // 100, which is raised to 150; twelve give 212; eighteen would give 308 and are cut to 300.
    const double width =
        std::clamp(CHARACTER_WIDTH * double(base::text::length(price)) + ENDS_WIDTH, MIN_WIDTH, MAX_WIDTH);
    buy->setDynamicProperty(ButtonDynamicProperties::FIXED_WIDTH, width);
    buy->setDynamicProperty(ButtonDynamicProperties::SCALE_X_TEXT_FIT, width - ENDS_WIDTH);
    ui::dialogs::PictureBackground background(theme, "nps.bg");
    const auto content =
        with(background.createContentBox(), {theme.text(_textureGroup, percent, "TextIDs_NPS_DIALOG_PERCENT_TEXT"),
                                             theme.text(_textureGroup, coins, "TextIDs_NPS_DIALOG_COINS_TEXT"),
                                             theme.styled(row(0, {buy}), UIObjectIDs::NPS_BTNS_HBOX)});
    initialiseChrome(content, {.background = &background});
}

}  // namespace client::nonpayerspecial
