/*
 * Holds the price points for lost coins, sorted by the loss from which each applies, and picks the
 * one that fits a given loss. Prices and thresholds lie in two lists that share their indexes, so
 * they must be filled together.
 */
#include "main/recoupyourlosses/RYLModel.h"

namespace client::recoupyourlosses {

using common::purchasing::managers::coins::CoinPricePointData;

void RYLModel::reset(const Value& vars) {
    if (vars["ryl_price_points"].isMissing()) {
        Log::debug(this, "Property: [ryl_price_points] was not sent by BE, using default value: []");
    }
    const auto& items = vars["ryl_price_points"].items();
    std::vector<Value> records(items.begin(), items.end());
    // Without a numeric "ryl" a record has no place in the order.
    std::erase_if(records, [](const Value& record) { return !record["ryl"].isNumber(); });
    std::ranges::stable_sort(records, {}, [](const Value& record) { return record["ryl"].whole(); });
    _pricePoints.clear();
    _thresholds.clear();
    for (const Value& record : records) {
        _pricePoints.push_back(std::make_shared<CoinPricePointData>(record));
        _thresholds.push_back(static_cast<double>(record["ryl"].whole()));
    }
}

CoinPricePoint RYLModel::getRYLPricePoint(double loss) const {
    if (_pricePoints.size() < 2) return _pricePoints.empty() ? nullptr : _pricePoints.front();
    // Written as a negation so that a loss that is not a number also gets null.
    if (!(loss >= _thresholds.front())) return nullptr;
    if (loss == _thresholds.back()) return _pricePoints[_pricePoints.size() - 2];  // the highest is for more than that
    const auto above = std::ranges::upper_bound(_thresholds, loss);
    // With thresholds 100, 500 and 1000, a loss of 700 finds 1000 above it and takes the price for
    // 500. The check against the lowest threshold keeps this index from going below zero.
    return _pricePoints[static_cast<std::size_t>(above - _thresholds.begin()) - 1];
}

bool RYLModel::containsSKUID(std::string_view sku) const {
    return std::ranges::any_of(_pricePoints, [&](const CoinPricePoint& each) { return each->sku == sku; });
}

}  // namespace client::recoupyourlosses
