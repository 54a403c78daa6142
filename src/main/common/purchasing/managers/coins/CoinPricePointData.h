#pragma once
#include "main/common/purchasing/StockKeepingUnit.h"
#include "main/data/Record.h"

namespace client::common::purchasing::managers::coins {

// Coins that the store sells, with what comes beside them.
struct CoinPricePointData : StockKeepingUnit {
    explicit CoinPricePointData(const Value& record)
        : StockKeepingUnit(record),
          name(record["ch"].text()),
          coins(record["cr"].whole()),
          originalCoins(record["ocr"].whole()),
          bonusPercent(data::toInt(record["bc"])),
          vipPoints(data::toInt(record["vipPoints"])),
          gems(data::toInt(record["gems"])),
          machineKeys(data::toInt(record["machine_keys"])),
          xpMins(data::toInt(record["xp_mins"])) {}

    bool isFormatInUSD() const;  // its price is shown as the plain amount in dollars

    const std::string name;
    const std::int64_t coins;
    const std::int64_t originalCoins;  // before a sale; 0 if there is none
    const int bonusPercent;            // that it brings more than the smallest for its price
    const int vipPoints;
    const int gems;
    const int machineKeys;
    const int xpMins;  // of double experience
};

using CoinPricePoint = std::shared_ptr<const CoinPricePointData>;
using CoinPricePoints = std::vector<CoinPricePoint>;

inline CoinPricePoints readPricePoints(const Value& records) {
    CoinPricePoints pricePoints;
    for (const Value& record : records.items()) pricePoints.push_back(std::make_shared<CoinPricePointData>(record));
    return pricePoints;
}

}  // namespace client::common::purchasing::managers::coins

using client::common::purchasing::managers::coins::CoinPricePoint;
using client::common::purchasing::managers::coins::CoinPricePoints;
