#include "main/shop/BuyCoinsDialogOpener.h"
#include "main/shop/ShopDialogMediator.h"
#include "main/shop/commands/KeyTradeInConfirmedCommand.h"
#include "main/shop/commands/PrizeShopCommands.h"
#include "main/shop/commands/PurchaseCoinsCommand.h"
#include "main/shop/commands/PurchaseStickersCommand.h"
#include "main/shop/commands/ShopDialogOpenCommand.h"
#include "main/shop/commands/ShopProcessInitDataCommand.h"
#include "main/shop/commands/StickersParseNewDataCommand.h"
#include "main/shop/views/PageOffers.h"

namespace client {

void wireShop(Wiring& w) {
    using namespace shop;
    w.single<ShopModel>();
    w.single<BuyCoinsDialogOpener>();
    w.single<PrizeShopClock>();
    w.each<views::PageOffers>();
    w.on<commands::ShopProcessInitDataCommand>(data::InitDataEvent::PROCESS);
    w.on<commands::ShopDialogOpenCommand>(ShopDialogEvent::OPEN);
    w.on<commands::KeyTradeInConfirmedCommand>(events::KeyTradeInEvent::CONFIRMED);
    w.on<commands::PurchaseCoinsCommand>(events::PurchaseCoinsEvent::CONFIRM);
    w.on<commands::PurchaseStickersCommand>(events::PurchaseStickersEvent::CONFIRMED);

    using events::ShopStickersDataEvent;
    w.on<commands::StickersParseNewDataCommand>(ShopStickersDataEvent::PARSE_NEW_DATA);
    w.on<commands::ShopStickersUpdateTimeCountCommand>(ShopStickersDataEvent::PROCESSED);
    w.on<commands::StickersRequestUpdateCommand>(ShopStickersDataEvent::REQUEST_UPDATE);
    w.mediate<views::ShopDialog, ShopDialogMediator>();
}

}  // namespace client
