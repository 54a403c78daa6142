#pragma once
#include "main/common/purchasing/managers/coins/CoinPricePointData.h"
#include "main/ui/panels/coinsale/ICoinSale.h"
#include "platform/Loop.h"

namespace client::common::purchasing::managers::coins {

// A sale: for a time it replaces the packs of the shop.
class CoinSaleData : public ui::panels::coinsale::ICoinSale {
public:
    explicit CoinSaleData(const Value& record);  // one without an id never takes place

    bool isActive() const;
    double getTimeRemaining() const override;  // milliseconds; 0 if it has no end
    const Value& strings() const override { return _strings; }

    const int id;
    const int vipMachineId;  // a locked machine that comes with every purchase, or -1
    const std::string vipMachineTooltip;
    const std::string promoDialogUrl;  // of its poster
    const std::optional<CoinPricePoints> replacementPricePoints;

private:
    const Value _strings;
    const double _expiry;  // of the server's clock, in milliseconds; 0: none
    platform::Timer _expiryTimer;
};

}  // namespace client::common::purchasing::managers::coins

using client::common::purchasing::managers::coins::CoinSaleData;
