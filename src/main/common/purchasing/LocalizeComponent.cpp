/*
 * Asks the store for product prices in batches and answers price queries from the best source at
 * hand. Registered items hold this run's prices, and a cookie holds the last known ones across
 * runs. Each answer fills in prices and starts the next batch, until nothing may be asked any
 * more; a timer repeats the question when no answer comes.
 */
#include "main/common/purchasing/LocalizeComponent.h"

#include "base/Json.h"
#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/common/purchasing/StoreIds.h"
#include "platform/Device.h"
#include "zel/convert/CurrencyConvert.h"
#include "zel/data/Cookie.h"

namespace client::common::purchasing {

namespace {

constexpr std::size_t MOST_IDS = 1000;  // in one question
constexpr int RETRIES = 3;
constexpr auto RETRY_INTERVAL = 3s;

// Goes by the first preferred language alone: "en-US" counts, "en-GB" does not, nor does an empty
// list.
bool countsInDollars() {
    const std::vector<std::string> languages = platform::Device::preferredLanguages();
    return !languages.empty() && languages.front().ends_with("-US");
}

}  // namespace

LocalizeComponent::LocalizeComponent(platform::store::Billing& billing)
    : _billing(billing), _stored(Core::cookie->getData("ItemBuyerCachePrice")) {
    const auto known = base::json::parse(_stored->get().text());
    // A cache that can't be parsed, or isn't an object, is ignored, and _known stays an empty
    // object.
    if (known && known->isObject()) _known = *known;
    _billing.signalProducts.add(this, &LocalizeComponent::productsH);
    _billing.signalProductsFailed.add(this, [this] { signalRetriesFail.dispatch(); });  // nobody waits for the retries
}

void LocalizeComponent::registerPrices(const Skus& pricePoints) {
    _isReported = false;
    for (const Sku& sku : pricePoints) {
        // Products registered at an earlier log-in keep their entry, and with it the price already
        // loaded.
        if (sku->attemptLocalisation) _items.try_emplace(sku->rawInAppPriceID, PriceItem{.priority = sku->priority});
    }
}

void LocalizeComponent::loadPriceList() {
    if (_isPaused) return;
    resumeBatching();
    // Done after the batch has gone out, so its products may be asked for again. If A and B are
    // asked and only A is priced, productsH asks for B a second time; that batch leaves B's flag
    // off, so a further answer without B ends the round.
    for (auto& [id, item] : _items) item.mayAsk = true;
    _wasAsked = true;
}

void LocalizeComponent::resumeBatching() {
    std::vector<std::pair<const std::string, PriceItem>*> due;
    for (auto& entry : _items) {
        if (entry.second.mayAsk && entry.second.price.empty()) due.push_back(&entry);
    }
    if (due.empty()) return signalEmtpyPriceList.dispatch();
    // The lowest priority value goes first and ties keep the order of their ids. This decides who
    // waits when there are more than 1000: of 1500 due products, 500 are left for a later batch.
    std::ranges::stable_sort(due, {}, [](const auto* entry) { return entry->second.priority; });
    if (due.size() > MOST_IDS) due.resize(MOST_IDS);
    std::vector<std::string> ids;
    for (auto* entry : due) {
        entry->second.mayAsk = false;
        ids.push_back(getFormatedIAPForStore(_billing, entry->first));
    }
    // The count rests at -1, so the first question of a round brings it to 0.
    ++_failures;
    _retryTimer.every(RETRY_INTERVAL, [this] { retryH(); });
    _billing.findProducts(ids);
}

void LocalizeComponent::retryH() {
    if (_failures < RETRIES) {
        // A tick during a pause counts as well, although loadPriceList then returns without
        // asking.
        ++_failures;
        return loadPriceList();
    }
    Log::debug(this, "GIVING UP LOADING DETAILS");
    _retryTimer.stop();
    _failures = -1;
    signalRetriesFail.dispatch();
}

// What the store has left out is asked for once more, also where it has left out everything.
void LocalizeComponent::productsH(const std::vector<platform::store::Product>& products) {
    // Any answer, even an empty one, ends the waiting and resets the count for the next batch.
    _retryTimer.stop();
    _failures = -1;
    for (const auto& product : products) {
        // The store's id is brought back to the form under which the product was registered.
        const auto item = _items.find(cleanInAppPriceID(_billing, product.id));
        if (item == _items.end()) {
            Core::logError("inAppPriceID not updated :" + product.id, "INAPPPRICEID_NOTFOUND");
            continue;
        }
        item->second.price = product.price;
        _known.set(item->first, product.price);
    }
    if (!products.empty()) _stored->set(base::json::write(_known));
    resumeBatching();
}

// Tries this run's price, then the one remembered from earlier runs, then the dollar price. A
// product that was never registered gets the bare number followed by USD.
std::string LocalizeComponent::getFormattedPrice(const StockKeepingUnit& sku) {
    const auto item = _items.find(sku.rawInAppPriceID);
    if (item != _items.end() && !item->second.price.empty()) return item->second.price;
    if (const std::string known = _known[sku.rawInAppPriceID].text(); !known.empty()) return known;
    // The order of the tests matters: a query before the store was first asked does not use up the
    // single report allowed per registration.
    if (_wasAsked && !std::exchange(_isReported, true)) reportUnpriced(sku);
    if (item == _items.end()) return base::number::toText(sku.usdPrice) + "USD";
    const std::string dollars = zel::convert::CurrencyConvert::formatCurrency(sku.usdPrice);
    return countsInDollars() ? dollars : dollars + " USD";
}

bool LocalizeComponent::isLocalised(const StockKeepingUnit& sku) const {
    const auto item = _items.find(sku.rawInAppPriceID);
    return item != _items.end() && !item->second.price.empty();
}

bool LocalizeComponent::allLoadedPricesLocalised() const {
    // Also true when no product is registered.
    return std::ranges::none_of(_items, [](const auto& entry) { return entry.second.price.empty(); });
}

void LocalizeComponent::reportUnpriced(const StockKeepingUnit& sku) {
    const std::string& id = sku.rawInAppPriceID;
    Core::analyticsManager->logEvent("UNRECOGNISED_IAP", Value::object({{"_inAppPriceID", id}}));
    if (!_items.contains(id)) Core::logError("inAppPriceID not loaded :" + id, "INAPPPRICEID_NOTFOUND");
}

}  // namespace client::common::purchasing
