#pragma once
#include "main/common/purchasing/IPurchaseable.h"
#include "main/data/Record.h"

namespace client::common::purchasing::managers::keys {

// Keys that the store sells.
struct KeysPricePointData : StockKeepingUnit {
    explicit KeysPricePointData(const Value& record)
        : StockKeepingUnit(record), machineKeys(data::toInt(record["machine_keys"])) {}

    const int machineKeys;
};

// Coins that the shop gives for keys.
struct KeyTradeInVO {
    int keys = 0;
    std::int64_t coins = 0;
};

// The packages of keys, and what keys may be traded in for. It lives as long as the program.
class KeysModel : public IPurchaseable {
public:
    void addPricePoints(const Value& records);  // those that are new
    void setKeyTradeIns(const Value& records);

    const std::vector<std::shared_ptr<const KeysPricePointData>>& storeKeyPricePoints() const { return _pricePoints; }
    const std::vector<KeyTradeInVO>& keyTradeIns() const { return _tradeIns; }
    Skus getInAppPurchasePricePoints() const override { return {_pricePoints.begin(), _pricePoints.end()}; }

private:
    std::vector<std::shared_ptr<const KeysPricePointData>> _pricePoints;
    std::vector<KeyTradeInVO> _tradeIns;
};

}  // namespace client::common::purchasing::managers::keys

using client::common::purchasing::managers::keys::KeysModel;
