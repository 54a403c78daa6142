#pragma once
#include "main/common/purchasing/managers/CoinPurchaseManager.h"
#include "main/shop/ShopDialogs.h"
#include "main/shop/models/ShopModel.h"

namespace client::ui::dialogs::loading {
class LoadingDialog;
}

namespace client::shop {

// Opens the shop, after it has asked the server which coin sale runs now.
class BuyCoinsDialogOpener : public Object {
public:
    using Shop = std::shared_ptr<DisplayDialog>;

    BuyCoinsDialogOpener(ServerManager& server, CoinPurchaseManager& coins, ShopModel& model,
                         EventDispatcher& eventBus);

    // While a shop is being opened, everybody gets that one.
    Promise<Shop> openDialog(const std::string& source, std::string_view page, Dialog::Turn turn);

private:
    struct Opening {
        std::string source;
        std::string page;
        Dialog::Turn turn;
        Deferred<Shop> shop;
        std::weak_ptr<ui::dialogs::loading::LoadingDialog> wait;
    };

    void askForSale();
    void open();

    ServerManager& _server;
    CoinPurchaseManager& _coins;
    ShopModel& _model;
    std::optional<Opening> _opening;
};

}  // namespace client::shop
