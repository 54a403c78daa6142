#pragma once
#include "Vocabulary.h"

namespace client::common::purchasing {

// A package that the store sells for money, as the server describes it. Each kind of goods derives its own, which adds
// what the package holds.
class StockKeepingUnit {
public:
    // The store is asked for the prices of the first before those of the second.
    enum class Priority { FIRST = 1, SECOND = 2 };

    explicit StockKeepingUnit(Value record, Priority order = Priority::FIRST, bool isPriceAsked = true)
        : rawData(std::move(record)),
          sku(rawData["sku"].text()),
          rawInAppPriceID(rawData["item_id"].text()),
          usdPrice(rawData["price"].number()),
          priority(order),
          attemptLocalisation(isPriceAsked) {}
    virtual ~StockKeepingUnit() = default;

    const Value rawData;
    const std::string sku;              // by which server and features name it
    const std::string rawInAppPriceID;  // the store's product, as the server writes it
    const double usdPrice;
    const Priority priority;
    const bool attemptLocalisation;
};

using Sku = std::shared_ptr<const StockKeepingUnit>;
using Skus = std::vector<Sku>;

// Adds the package of a record, unless there is one of that id.
template <std::derived_from<StockKeepingUnit> Package>
void addNew(std::vector<std::shared_ptr<const Package>>& packages, const Value& record) {
    auto package = std::make_shared<const Package>(record);
    if (std::ranges::count(packages, package->sku, &StockKeepingUnit::sku) > 0) return;
    packages.push_back(std::move(package));
}

}  // namespace client::common::purchasing

using client::common::purchasing::Sku, client::common::purchasing::Skus, client::common::purchasing::StockKeepingUnit;
