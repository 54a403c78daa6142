/*
 * Sets up purchasing in two stages. wirePurchasing registers the shared objects and ties commands
 * to events; loadPurchasing later fills the managers from what the log-in brought, announces them
 * with their payouts, and starts the buyer. The order in loadPurchasing matters: goods are filled
 * in before they are announced, and announced before the buyer gets the list of products.
 */
#include "main/Core.h"
#include "main/app/PlayerLoad.h"
#include "main/app/events/AppEvent.h"
#include "main/common/FeatureCommonContext.h"
#include "main/common/purchasing/PurchaseController.h"
#include "main/common/purchasing/commands/PurchaseCompleteCommand.h"
#include "main/common/purchasing/commands/PurchaseProcessBootVarsCommand.h"
#include "main/common/purchasing/commands/StoreRegisterPurchasePurchaseAbleTypeCommand.h"
#include "main/common/purchasing/managers/AmountPayout.h"
#include "main/common/purchasing/managers/CoinPurchaseManager.h"
#include "main/common/purchasing/managers/MultiXpManager.h"
#include "main/common/purchasing/managers/MysteryPrizePackManager.h"
#include "main/common/purchasing/managers/gems/GemsModel.h"
#include "main/common/purchasing/managers/keys/KeysModel.h"
#include "main/common/time/TimeManager.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"

namespace client {

using common::purchasing::StoreModel;
using common::purchasing::events::StoreEvent;

void wirePurchasing(Wiring& w) {
    using namespace common::purchasing;
    w.single<ItemBuyer>();
    w.single<StoreModel>();
    w.single<PurchaseModel>();
    // Code that asks for the interface gets the PurchaseController.
    w.single<IPurchaseController, PurchaseController>();
    w.single<common::FeatureCommonContext>();
    w.single<CoinPurchaseManager>();
    w.single<MysteryPrizePackManager>();
    w.single<GemsModel>();
    w.single<KeysModel>();
    w.on<commands::PurchaseProcessBootVarsCommand>(common::bootvars::BootvarsEvent::PROCESS);
    w.on<commands::PurchaseCompleteCommand>(events::PurchaseEvent::COMPLETE);
    w.on<commands::StoreRegisterPurchasePurchaseAbleTypeCommand>(StoreEvent::REGISTER_PURCHASEABLE_TYPE);
}

// Other features register their goods in rows before this one.
void loadPurchasing(const app::PlayerLoad& load) {
    using common::purchasing::managers::AmountPayout;
    using common::purchasing::managers::MultiXpPurchasePayout;
    using common::purchasing::managers::MysteryPrizePackPayout;
    Injector& injector = *Core::injector;
    auto& coins = injector.getInstance<CoinPurchaseManager>();
    auto& gems = injector.getInstance<GemsModel>();
    auto& keys = injector.getInstance<KeysModel>();
    auto& mysteryPacks = injector.getInstance<MysteryPrizePackManager>();
    const double boostEnd = Core::userData->getPlayerData().dxpOnSessionStart();
    // Converted from milliseconds to seconds, the unit in which the end of the boost is compared
    // with it.
    const double now = Seconds(Core::timeManager->serverTimeMs()).count();
    // Made anew at every load, unlike the four managers above, which come from the injector. It is
    // given the seconds of boost that are left: an end at 5000 with the clock at 4400 gives 600,
    // and an end already past gives a negative number.
    auto& multiXp =
        load.forLogin.hold(Core::multiXpManager, create<MultiXpManager>(load.vars["xpPricePoints"], boostEnd - now));
    coins.reset(load.vars);
    mysteryPacks.reset(load.vars);
    // Gems and keys are added to what earlier loads left, whereas coins and mystery packs are
    // reset.
    gems.addPricePoints(load.vars["gemPricePoints"]);
    keys.addPricePoints(load.vars["machineUnlockPricePoints"]);
    // Pairs each kind of goods with the payout that belongs to it; a new kind needs a line here,
    // after its manager is filled.
    Core::eventBus->dispatchEvent(StoreEvent(coins, AmountPayout::ofCoins()));
    Core::eventBus->dispatchEvent(StoreEvent(mysteryPacks, std::make_shared<MysteryPrizePackPayout>()));
    Core::eventBus->dispatchEvent(StoreEvent(multiXp, std::make_shared<MultiXpPurchasePayout>()));
    Core::eventBus->dispatchEvent(StoreEvent(gems, AmountPayout::ofGems()));
    Core::eventBus->dispatchEvent(StoreEvent(keys, AmountPayout::ofKeys()));
    // These addresses are set only after the events above, so a handler of those events should not
    // count on them during the first load.
    Core::common = &injector.getInstance<common::FeatureCommonContext>();
    Core::buyer = &injector.getInstance<ItemBuyer>();
    Core::coinPurchaseManager = &coins;
    Core::mysteryPrizePackManager = &mysteryPacks;
    // Comes last, because the list is taken from the StoreModel at this moment: goods registered
    // later would not be in it.
    Core::buyer->start(injector.getInstance<StoreModel>().getInAppPurchasePricePoints());
}

}  // namespace client
