/*
 * Joins the piggy banks to the rest of the game. wirePiggyBank() has to run first, since
 * loadPiggyBank() takes the model from the injector, fills it and passes it to the store with its
 * payout. When the store pays out, PiggyBankSpinsPurchasePayout raises PBSessionPurchaseEvent, and
 * the command wired to that opens the dialog of the breaking.
 */
#include "main/Core.h"
#include "main/app/PlayerLoad.h"
#include "main/common/purchasing/PurchaseDialogs.h"
#include "main/common/purchasing/events/StoreEvent.h"
#include "main/common/purchasing/managers/AmountPayout.h"
#include "main/piggybank/PBCommands.h"
#include "main/piggybank/PBPicture.h"

namespace client {

namespace {

class PiggyBankSpinsPurchasePayout : public IClientPayoutInterface {
public:
    // Also the name of the field that holds the amount: a reply with 5000 under it pays out 5000
    // coins.
    std::string_view getType() const override { return "addedPbSpinsCoins"; }
    void doPayout(const Value& reply) override { payOut(reply[getType()].whole()); }
    void handleDelayedPayout(const Value& reply, Milliseconds transactionTimeMs) override {
        static constexpr common::purchasing::managers::DelayedGoods SAVINGS{
            "A piggy bank purchase of {coinAmount} coins from {number} day ago was delayed.", "{coinAmount}",
            "Collect"};
        const std::int64_t coins = reply[getType()].whole();
        // The amount is captured by value, as the reply may be gone by the time the player
        // collects.
        Dialog::openDelayedGoods(SAVINGS, coins, transactionTimeMs, [coins](Point) { payOut(coins); });
    }

private:
    static void payOut(std::int64_t coins) { Core::eventBus->dispatchEvent(piggybank::PBSessionPurchaseEvent(coins)); }
};

}  // namespace

void wirePiggyBank(Wiring& w) {
    using namespace piggybank;
    w.single<PBModel>();
    w.on<PBSpinResultProcessingCommand>(SpinRequestEvent::RETURNED);
    w.on<PBGeneralPurchaseProcessingCommand>(common::purchasing::events::PurchaseEvent::PROCESS);
    w.on<PBSessionPurchaseCompleteCommand>(PBSessionPurchaseEvent::SUCCESS);
}

void loadPiggyBank(const app::PlayerLoad& load) {
    auto& model = Core::injector->getInstance<PBModel>();
    // Comes before the store event, so that the store finds the price points of the present banks.
    model.reset(load.vars);
    // Also for who has no bank now: he may have paid on another day.
    Core::eventBus->dispatchEvent(
        common::purchasing::events::StoreEvent(model, std::make_shared<PiggyBankSpinsPurchasePayout>()));
    if (const PBAccountVO* const account = model.getAccount()) {
        // Fetched now, so that the dialogs need not wait. Either address may be empty, and
        // preload() passes over it.
        for (const std::string& url : {account->iconUrl, account->smashUrl}) piggybank::PBPicture::preload(url);
    }
}

}  // namespace client
