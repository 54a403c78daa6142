/*
 * Builds the two dialogs for a player who lacks keys or chips. Each initialise() picks the wording
 * and a page of the shop, then hands them to build(), which adds the button that leads there. A
 * click closes the dialog and sends ShopDialogEvent::OPEN, so opening the shop or turning its page
 * is left to the listeners.
 */
#include "main/shop/views/GoToShopDialogs.h"

#include "main/Core.h"
#include "main/common/purchasing/managers/keys/KeysModel.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/shop/ShopPages.h"
#include "main/shop/events/ShopDialogEvent.h"

namespace client::shop::views {

// page is kept as a view until the click, so it must point to text that outlives the dialog, such
// as a constant of ShopPages.
void GoToShopDialog::build(const char* title, std::shared_ptr<UIObject> content, const char* action,
                           std::string_view page) {
    enableDefaultClose();
    const auto go = mainButton(local(action), [this, page] {
        // page is still read after close(), so the dialog and this handler must last until the
        // event is out.
        const Hold hold(*this);
        close();
        Core::eventBus->dispatchEvent(ShopDialogEvent(ShopDialogEvent::OPEN, "not_enough_gems_dialog", page));
    });
    initTitleDialog(column(16, {std::move(content), go}), title, {.hasCloseButton = true});
}

std::shared_ptr<UIObject> GoToShopDialog::message(const char* pictureId, const char* words) const {
    constexpr double PICTURE_HEIGHT = 76;
    const auto picture = themeHelper().picture(pictureId);
    picture->scaleToHeight(PICTURE_HEIGHT);
    return column(10, {picture, text(local(words), 18, CREAM, 400)});
}

void NotEnoughKeysDialog::initialise() {
    constexpr const char* TITLE = "Not enough keys!";
    constexpr const char* KEYS = "shop.tabPageExtras.KeyRing";
    // Once all games are open, only packs of coins bring some.
    const bool areSold = !Core::injector->getInstance<KeysModel>().storeKeyPricePoints().empty();
    // Without price points for keys the KEYS page has none to sell, so the button leads to COINS.
    const std::string_view page = areSold ? ShopPages::KEYS : ShopPages::COINS;
    // With 2 keys in hand the picture is enough; with 0 the text says that none are left.
    if (Core::userManager->currentPlayer()->keysCollected()->get() > 0) {  // only too few
        build(TITLE, themeHelper().picture(KEYS), "Buy Keys", page);
    } else {
        build(TITLE, message(KEYS, "You're out of keys.\nVisit the shop to get some more!"), "Go to Shop", page);
    }
}

void NotEnoughGemsDialog::initialise() {
    constexpr const char* TITLE = "Not enough chips!";
    constexpr const char* CHIPS = "shop.tabPageGems.GemsPile_1";
    // The wording depends on the shop being open, not on the balance; both ways lead to CHIPS.
    if (_isShopOpen) {
        build(TITLE, themeHelper().picture(CHIPS), "Buy Chips", ShopPages::CHIPS);
    } else {
        build(TITLE, message(CHIPS, "You are out of chips.\nVisit the shop to get some more!"), "Go to shop",
              ShopPages::CHIPS);
    }
}

}  // namespace client::shop::views
