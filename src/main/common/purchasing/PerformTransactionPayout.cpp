/*
 * Runs the steps that follow a confirmed order, with amounts taken from _reply. execute reports
 * and unlocks first, then lets the providers pay out, and last asks the server for the player's
 * new data. Only when that has come is the order marked RECORDED, through a reference to the
 * caller's own object, so PayoutComponent finds the new state when it saves. If the request fails,
 * the goods are handed out but the order keeps its old state, and the caller learns of it through
 * the promise.
 */
#include "main/common/purchasing/PerformTransactionPayout.h"

#include "main/Core.h"
#include "main/Dialog.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/common/machines/MachinesModel.h"
#include "main/common/purchasing/PurchaseCelebrationDialog.h"
#include "main/common/purchasing/StoreModel.h"
#include "main/common/purchasing/events/PurchaseEvent.h"
#include "main/common/time/TimeManager.h"
#include "main/data/PlayerData.h"
#include "main/data/Record.h"
#include "main/data/UserManager.h"
#include "main/net/GameRequestManager.h"
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferEvent.h"
#include "main/ui/panels/lobby/machineselector/MachineSelectorEvent.h"

namespace client::common::purchasing {

using events::PurchaseEvent;
using playersegmentationoffers::events::PlayerSegmentationOfferEvent;
using ui::panels::lobby::machineselector::MachineSelectorEvent;

namespace {

constexpr auto LATE = 1min;  // from then on the player is told what it was

}  // namespace

Promise<bool> PerformTransactionPayout::execute() {
    // Has to come before the player data is updated below, since is_ftb asks whether the player
    // has paid before this purchase.
    recordAnalytics();
    unlockMachines();
    Core::eventBus->dispatchEvent(PurchaseEvent(PurchaseEvent::PROCESS, _reply));
    payOut();
    Core::eventBus->dispatchEvent(PlayerSegmentationOfferEvent(PlayerSegmentationOfferEvent::DESTROY_ALL));
    return Core::gameRequestManager->sendEach("uData", {{"extraAttributes", Value::object({{"gbwn", 1}})}})
        .then(this, [this](const Value& user) {
            Core::userManager->currentPlayer()->updatePlayerDataAfterPurchase(user);
            _txn.state = ItemBuyerPayoutTxn::State::RECORDED;
            Core::eventBus->dispatchEvent(PurchaseEvent(PurchaseEvent::COMPLETE, _reply));
            return true;
        });
}

void PerformTransactionPayout::recordAnalytics() const {
    AnalyticsManager& analytics = *Core::analyticsManager;
    const double price = _reply["usdPrice"].number(0);
    // A reply without an item skips only the detailed event. The two reports at the end go out
    // regardless, with a price of 0 if usdPrice is missing.
    if (const Value& item = _reply["item"]; item.isObject()) {
        Value event = Value::object({{"iap_id", _txn.inAppPID},
                                     {"usd_price", price},
                                     {"is_ftb", !Core::userManager->currentPlayer()->isPayingUser()}});
        for (const char* member : {"sku", "item_id", "cohort", "sale_type", "txn_id", "xp_mins", "prizes"}) {
            event.set(member, item[member]);
        }
        event.set("machine_id", _reply["machineId"]);
        event.set("coins", item["coins"]);
        analytics.logEvent("iap_bought", event);
    }
    analytics.logIAPPurchase(price);
    analytics.appsFlyer().logPurchaseEvent(_txn.buyerData["response"].text(), price);
}

void PerformTransactionPayout::unlockMachines() const {
    const Value& unlocked = _reply["machine_unlocks"];
    if (unlocked.items().empty()) return;
    for (const Value& id : unlocked.items()) {
        const auto machine = Core::injector->getInstance<MachinesModel>().getThemeDataById(data::toInt(id));
        if (!machine) continue;
        // Asked before unlock, so the event is logged only for a machine that was still locked.
        // Ids that the model doesn't know are passed over, and without any ids the selector isn't
        // told to filter.
        if (machine->isLocked()) {
            Core::analyticsManager->logEvent("machine_unlock", Value::object({{"machine_id", machine->getIdName()},
                                                                              {"exits_machine", "false"},
                                                                              {"fromPayout", "true"}}));
        }
        machine->unlock();
    }
    Core::eventBus->dispatchEvent(MachineSelectorEvent(MachineSelectorEvent::FILTER));
}

// Coins and chips fly in over it; all else has a dialog of its own.
void PerformTransactionPayout::celebrate() const {
    // An addedCredits of 5000 without addedGems opens the dialog with coins alone; a reply with
    // neither opens none. If the store has no such sku, the VIP points are 0 and the dialog leaves
    // them out.
    const bool hasCoins = _reply["addedCredits"].number(0) > 0;
    const bool hasChips = _reply["addedGems"].number(0) > 0;
    if (!hasCoins && !hasChips) return;
    const Sku goods = Core::injector->getInstance<StoreModel>().getStockUnit(_reply["item"]["sku"].text());
    Dialog::open<PurchaseCelebrationDialog>(Dialog::Turn::PRIORITY, hasCoins, hasChips,
                                            goods ? data::toInt(goods->rawData["vipPoints"]) : 0);
}

// What the server has paid before comes as 0: the balances of this log-in have it already.
void PerformTransactionPayout::payOut() const {
    // An order of 59 seconds ago is paid with doPayout and celebrated. One of 61 seconds ago goes
    // to handleDelayedPayout along with its time, and the celebration is left out. Exactly one
    // minute is not late yet.
    const bool isLate = _txn.time < Core::timeManager->serverTimeMs() - LATE;
    for (const auto& [type, provider] : _providers) {
        // Written as a negation so that a NaN would be skipped just like 0.
        if (!(_reply[type].number(0) > 0)) continue;
        if (isLate) {
            provider->handleDelayedPayout(_reply, _txn.time);
        } else {
            provider->doPayout(_reply);
        }
    }
    if (!isLate) celebrate();
}

}  // namespace client::common::purchasing
