#include "main/common/purchasing/managers/keys/KeysModel.h"

#include "main/data/Record.h"

namespace client::common::purchasing::managers::keys {

void KeysModel::addPricePoints(const Value& records) {
    for (const Value& record : records.items()) {
        auto pricePoint = std::make_shared<const KeysPricePointData>(record);
        const bool isKnown =
            std::ranges::any_of(_pricePoints, [&](const auto& known) { return known->sku == pricePoint->sku; });
        if (!isKnown) _pricePoints.push_back(std::move(pricePoint));
    }
}

void KeysModel::setKeyTradeIns(const Value& records) {
    _tradeIns.clear();
    for (const Value& record : records.items()) {
        _tradeIns.push_back({.keys = data::toInt(record["keys"]), .coins = record["cr"].whole()});
    }
}

}  // namespace client::common::purchasing::managers::keys
