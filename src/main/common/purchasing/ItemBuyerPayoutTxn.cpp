/*
 * Turns a store purchase into a payout transaction and carries it through the saved form and back.
 * A new transaction takes the server's time, the app version and the machine from the moment it is
 * made; a restored one takes them from the saved data, so they still describe the original
 * purchase. What the buyer data holds depends on the store.
 */
#include "main/common/purchasing/ItemBuyerPayoutTxn.h"

#include "main/Core.h"
#include "main/app/settings/AppSettings.h"
#include "main/common/machines/MachinesModel.h"
#include "main/common/time/TimeManager.h"
#include "main/data/Record.h"

namespace client::common::purchasing {

namespace {

constexpr int NO_MACHINE = -1;

// The open machine, or else the one played last.
int findMachine() {
    const auto& machines = Core::injector->getInstance<MachinesModel>();
    if (!machines.isInitialised()) return NO_MACHINE;
    // An id of 0 or below means that no machine is open.
    if (const int open = machines.getCurrentMachineId(); open > 0) return open;
    const auto& all = machines.playableMachineThemeDatas();
    const auto last = std::ranges::max_element(all, {}, &PlayableMachineThemeData::getLastUse);
    // A last use of 0 means never played. If the machines show 0, 500 and 900 ms, the third is
    // chosen; if all show 0, or the list is empty, the result is -1.
    return last == all.end() || (*last)->getLastUse() == 0ms ? NO_MACHINE : (*last)->getId();
}

Value describe(const platform::store::Purchase& purchase, std::string_view type) {
    if (type == ItemBuyerPayoutTxn::APPLE) {
        Value bought = Value::object({{"productId", purchase.productId},
                                      {"transactionId", purchase.transactionId},
                                      {"receipt", purchase.receipt}});
        // The locale is left out when empty, so the key appears only with a value.
        if (!purchase.localeId.empty()) bought.set("localeId", purchase.localeId);
        return bought;
    }
    return Value::object({{"productId", purchase.productId},
                          {"transactionId", purchase.transactionId},
                          {"signature", purchase.signature},
                          {"response", purchase.data},
                          {"developerPayload", purchase.developerPayload},
                          {"itemType", "inapp"}});
}

}  // namespace

ItemBuyerPayoutTxn::ItemBuyerPayoutTxn(std::string receipt, const platform::store::Purchase& purchase,
                                       std::string seller, const char* store)
    : id(std::move(receipt)),
      type(store),
      buyerData(describe(purchase, store)),
      source(std::move(seller)),
      inAppPID(purchase.productId),
      time(Core::timeManager->serverTimeMs()),
      appVersion(Core::settings->version),
      machineId(findMachine()) {}

// Reads the keys that getSaveData writes, so the two must change together. A saved transaction
// without a machine gets -1.
ItemBuyerPayoutTxn::ItemBuyerPayoutTxn(const Value& saved)
    : id(saved["id"].text()),
      type(saved["type"].text()),
      buyerData(saved["buyerData"]),
      source(saved["source"].text()),
      inAppPID(saved["inAppPID"].text()),
      time(saved["time"].number()),
      appVersion(saved["appVersion"].text()),
      machineId(data::toInt(saved["machineId"], NO_MACHINE)),
      isFromCookie(true),
      state(saved["recorded"].toBool() ? State::RECORDED : State::PENDING) {}

// Only the difference between recorded and not recorded is kept. One that failed in this session
// is saved as not recorded and comes back as pending, which gives it its new try.
Value ItemBuyerPayoutTxn::getSaveData() const {
    return Value::object({{"id", id},
                          {"type", type},
                          {"buyerData", buyerData},
                          {"source", source},
                          {"inAppPID", inAppPID},
                          {"recorded", state == State::RECORDED},
                          {"time", time.count()},
                          {"appVersion", appVersion},
                          {"machineId", machineId}});
}

}  // namespace client::common::purchasing
