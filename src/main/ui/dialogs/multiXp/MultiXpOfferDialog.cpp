/*
 * Announces the offer for a number of hours; a press closes it and opens the shop at the coins.
 */
#include "main/ui/dialogs/multiXp/MultiXpOfferDialog.h"

#include "main/shop/ShopDialogs.h"

namespace client::ui::dialogs::multiXp {

void MultiXpOfferDialog::initialise() {
    // The number goes in after the translation, so that local() looks up one fixed text for all
    // durations.
    const std::string duration = base::text::replaceAll(local("for {hrs}hrs!"), "{hrs}", _hrs);
    present("DoubleXpStartupA", text(duration, 40, 0xFFFFFF),
            button(local("GET DOUBLE XP"), [this] { pressedH(); }, {.mode = DefaultButtonModes::PURCHASE}));
    addCloseButton();
}

void MultiXpOfferDialog::actionH() {
    close();
    Dialog::openShopDialog("multiXp_offer", ShopPages::COINS, Dialog::Turn::PRIORITY);
}

}  // namespace client::ui::dialogs::multiXp
