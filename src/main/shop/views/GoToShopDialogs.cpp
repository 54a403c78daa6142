#include "main/shop/views/GoToShopDialogs.h"

#include "main/Core.h"
#include "main/shop/ShopPages.h"
#include "main/shop/events/ShopDialogEvent.h"

namespace client::shop::views {

void GoToShopDialog::build(const char* title, const char* message, const char* action, std::string_view page) {
    enableDefaultClose();
    const auto go = mainButton(local(action), [this, page] {
        const Hold hold(*this);
        close();
        Core::eventBus->dispatchEvent(ShopDialogEvent(ShopDialogEvent::OPEN, "not_enough_gems_dialog", page));
    });
    initTitleDialog(column(16, {text(local(message), 18, CREAM, 400), go}), title, {.hasCloseButton = true});
}

void NotEnoughKeysDialog::initialise() {
    build("Not enough keys!", "You're out of keys.\nVisit the shop to get some more!", "Go to Shop", ShopPages::KEYS);
}

void NotEnoughGemsDialog::initialise() {
    build("Not enough chips!", "You are out of chips.\nVisit the shop to get some more!",
          _isShopOpen ? "Buy Chips" : "Go to Shop", ShopPages::CHIPS);
}

}  // namespace client::shop::views
