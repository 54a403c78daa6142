#pragma once
#include "main/common/purchasing/managers/coins/CoinPricePointData.h"
#include "platform/Loop.h"

namespace client::ui::panels::coinsale {
class CoinSaleBannerPanel;
}

namespace client::common::purchasing::managers::coins {

// A sale: for a time it replaces the packs of the shop.
class CoinSaleData : public Object {
public:
    explicit CoinSaleData(const Value& record);  // one without an id never takes place

    bool isActive() const;
    Milliseconds getTimeRemaining() const;  // 0 if it has no end
    std::shared_ptr<ui::panels::coinsale::CoinSaleBannerPanel> getBanner(std::shared_ptr<TextureGroup> textureGroup);

    Signal<> expireSignal;

    const int id;
    const int vipMachineId;  // a locked machine that comes with every purchase, or -1
    const std::string vipMachineTooltip;
    const std::string promoDialogUrl;  // of its poster
    const Value strings;               // for its banner: `banner.header`, `banner.time`, `dialog.header`
    const std::optional<CoinPricePoints> replacementPricePoints;

private:
    const Milliseconds _expiry;  // on the server's clock; 0: none
    platform::Timer _expiryTimer;
};

}  // namespace client::common::purchasing::managers::coins

using client::common::purchasing::managers::coins::CoinSaleData;
