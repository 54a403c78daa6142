/*
 * Shows one trade-in offer, its coins in the question and its keys as the price on the button.
 * Nothing is traded here: a click closes the dialog and sends the offer on in a KeyTradeInEvent.
 */
#include "main/shop/views/KeyPerformTradeInDialog.h"

#include "main/Core.h"
#include "main/shop/events/KeyTradeInEvent.h"

namespace client::shop::views {

void KeyPerformTradeInDialog::initialise() {
    ILocalString& texts = *Core::localString;
    const auto question = text(texts.loadNumber("Get {number} coins?", static_cast<double>(_offer.coins)), 22);
    const auto trade = button(texts.loadNumber("{number} Keys", _offer.keys), [this] { confirmH(); },
                              {.mode = DefaultButtonModes::PURCHASE,
                               .id = ButtonIDs::BUY_KEYS_BUTTON,
                               .types = {SpecialisedButtonTypes::FACTORY_BUY_KEYS_BUTTON}});
    initialiseChrome(column(16, {themeHelper().picture("shop.tabPageExtras.CoinsPile"), question, trade}));
}

void KeyPerformTradeInDialog::confirmH() {
    // _offer is read after close(), so the dialog must last until the event has its copy.
    const Hold hold(*this);
    close();
    Core::eventBus->dispatchEvent(events::KeyTradeInEvent(_offer));
}

}  // namespace client::shop::views
