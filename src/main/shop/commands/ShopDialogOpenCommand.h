#pragma once
#include "main/Core.h"
#include "main/shop/ShopDialogs.h"
#include "main/shop/events/ShopDialogEvent.h"
#include "main/shop/views/ShopDialog.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::shop::commands {

// Shows a page of the shop, in the shop that is there or in a new one.
class ShopDialogOpenCommand : public Command {
public:
    explicit ShopDialogOpenCommand(const ShopDialogEvent& event) : _event(event) {}

    void execute() override {
        const auto shop = Core::dialogEngine->getDialogByType<views::ShopDialog>();
        if (shop && !shop->isClosing() && !shop->isClosed()) return shop->activatePage(_event.tabPageID);
        Dialog::openShopDialog(_event.source, _event.tabPageID, Dialog::Turn::PRIORITY);
    }

private:
    const ShopDialogEvent& _event;
};

}  // namespace client::shop::commands
