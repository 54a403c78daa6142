#pragma once
#include "main/common/purchasing/IPurchaseable.h"
#include "main/data/Record.h"

namespace client::common::purchasing::managers::gems {

// Gems that the store sells; players know them as chips.
struct GemsPricePointData : StockKeepingUnit {
    explicit GemsPricePointData(const Value& record)
        : StockKeepingUnit(record),
          name(record["ch"].text()),
          gems(data::toInt(record["gems"])),
          originalGems(data::toInt(record["ogems"])),
          bonusPercent(data::toInt(record["bc"])),
          vipPoints(data::toInt(record["vipPoints"])),
          xpMins(data::toInt(record["xp_mins"])) {}

    const std::string name;
    const int gems;
    const int originalGems;  // before a sale; a given name, which nobody reads
    const int bonusPercent;
    const int vipPoints;
    const int xpMins;  // of double experience
};

using GemsPricePoints = std::vector<std::shared_ptr<const GemsPricePointData>>;

// The packs of gems. It lives as long as the program, and keeps the first of those with the same id.
class GemsModel : public IPurchaseable {
public:
    void addPricePoints(const Value& records);  // of the shop
    // For a feature that sells coins as well as gems: takes the gems, and answers the others.
    Value takeGems(const Value& records);

    const GemsPricePoints& storeGemPricePoints() const { return _pricePoints; }
    Skus getInAppPurchasePricePoints() const override;

private:
    GemsPricePoints _pricePoints;
    GemsPricePoints _otherPricePoints;
};

}  // namespace client::common::purchasing::managers::gems

using client::common::purchasing::managers::gems::GemsModel;
using client::common::purchasing::managers::gems::GemsPricePoints;
