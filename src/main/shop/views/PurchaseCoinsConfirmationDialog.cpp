/*
 * Shows one coin pack with its gem price, and turns a press of the button into a
 * PurchaseCoinsEvent. No gems are taken here: the dialog closes and hands the pack to the event
 * bus.
 */
#include "main/shop/views/PurchaseCoinsConfirmationDialog.h"

#include "main/Core.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/shop/events/PurchaseCoinsEvent.h"

namespace client::shop::views {

void PurchaseCoinsConfirmationDialog::initialise() {
    ILocalString& texts = *Core::localString;
    const auto question = text(texts.loadNumber("Buy {number} Coins?", static_cast<double>(_pack.amount), true), 22);
    const auto confirm = button(texts.calculateCurrency(_pack.price), [this] { confirmH(); },
                                {.mode = DefaultButtonModes::PURCHASE,
                                 .id = ButtonIDs::PURCHASE_COINS_CONFIRMATION_DIALOG_CONFIRM_BUTTON,
                                 .types = {SpecialisedButtonTypes::ICON_TEXT_GEMS}});
    // The balance is read once, as the dialog is built. Exactly the price is enough: 50 gems buy a
    // pack for 50.
    confirm->enabled(Core::userData->getPlayerData().getGems()->get() >= _pack.price);  // if not, it leads to the chips
    initialiseChrome(
        column(16, {themeHelper().picture("shop.tabPageCoins.Coins_" + std::to_string(_place)), question, confirm}));
}

void PurchaseCoinsConfirmationDialog::confirmH() {
    // _pack is still read after close(), so the hold has to span both calls.
    const Hold hold(*this);
    close();
    Core::eventBus->dispatchEvent(events::PurchaseCoinsEvent(_pack));
}

}  // namespace client::shop::views
