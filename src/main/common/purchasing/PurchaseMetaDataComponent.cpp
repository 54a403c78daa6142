/*
 * Keeps a list of purchase attempts as JSON text in the settings store and reports it to the
 * server. add appends a record and cancelLastMetaData marks the newest; both end in save, which
 * writes and sends the whole list, not just the change. Outdated records are dropped only while
 * loading, so they leave the stored text with the first save after that.
 */
#include "main/common/purchasing/PurchaseMetaDataComponent.h"

#include "base/Json.h"
#include "base/Random.h"
#include "main/Core.h"
#include "main/common/purchasing/StockKeepingUnit.h"
#include "main/common/purchasing/StoreIds.h"
#include "main/common/time/TimeManager.h"
#include "main/net/ServerManager.h"
#include "zel/data/Cookie.h"

namespace client::common::purchasing {

namespace {

constexpr double KEPT_SECONDS = 14.0 * 24 * 60 * 60;

// The second, then a random number filled up to ten digits: 1234 drawn in second 1700000000 gives
// 1700000000_0000001234. HIGHEST keeps the number within ten digits; with more, 10 - digits.size()
// would wrap round to a huge count of zeros.
std::string makeId(std::int64_t second) {
    constexpr double HIGHEST = 9'999'999'999;
    const std::string digits = base::number::toText(static_cast<std::int64_t>(base::random() * HIGHEST));
    return base::number::toText(second) + "_" + std::string(10 - digits.size(), '0') + digits;
}

}  // namespace

PurchaseMetaDataComponent::PurchaseMetaDataComponent(const platform::store::Billing& store)
    : _store(store), _stored(Core::cookie->getData("PurchaseMetaData")) {
    // Text that can't be parsed is replaced by an empty Value, so the list starts empty instead of
    // failing.
    const Value stored = base::json::parse(_stored->get().text()).value_or(Value());
    const double oldest = static_cast<double>(Core::timeManager->serverTimeSec()) - KEPT_SECONDS;
    for (const Value& record : stored.items()) {
        if (record["initDate"].number() > oldest) _records.push(record);
    }
}

void PurchaseMetaDataComponent::add(const StockKeepingUnit& sku, const std::string& localisedPrice,
                                    const std::string& origin, std::int64_t customCoins) {
    const std::int64_t now = Core::timeManager->serverTimeSec();
    _records.push(Value::object({{"fid", Core::bootVars["fid"].text()},
                                 {"transactionId", makeId(now)},
                                 {"sku", sku.sku},
                                 {"item_id", cleanInAppPriceID(_store, sku.rawInAppPriceID)},
                                 {"initDate", now},
                                 {"naid", Core::naid},
                                 {"usdAmount", sku.usdPrice},
                                 {"localisedPrice", localisedPrice},
                                 {"cancelled", 0},
                                 {"origin", origin},
                                 {"customCoins", customCoins}}));
    save();
}

void PurchaseMetaDataComponent::cancelLastMetaData(std::string_view productId) {
    if (_records.size() == 0) return;
    Value last = _records[_records.size() - 1];
    // add stores the id in the same cleaned form. Both places have to clean it alike, or no
    // attempt would match. An older attempt for the same product isn't searched for.
    if (last["item_id"].text() != cleanInAppPriceID(_store, std::string(productId))) {
        return Log::debug(typeid(*this), "The last attempt was not for", productId);
    }
    last.set("cancelled", 1);
    save();
}

std::string PurchaseMetaDataComponent::getMetaDataSerialised() const {
    return base::json::write(_records);
}

void PurchaseMetaDataComponent::save() {
    _stored->set(getMetaDataSerialised());
    const auto request = ServerRequest::report("/remote/storeTxnMetaData.php");
    request->addPostVar("action", "store");
    request->addPostVar("trans", getMetaDataSerialised());
    Core::server->executeRequest(request);
}

}  // namespace client::common::purchasing
