/*
 * Tells whether the store's formatted price is the plain dollar amount: the first `$` and the
 * first comma are removed, and the rest must equal `usdPrice` as text.
 */
#include "main/common/purchasing/managers/coins/CoinPricePointData.h"

#include "main/Core.h"
#include "main/common/purchasing/ItemBuyer.h"

namespace client::common::purchasing::managers::coins {

bool CoinPricePointData::isFormatInUSD() const {
    std::string price = Core::buyer->getFormattedPrice(*this);
    for (const char sign : {'$', ','}) {
        if (const std::size_t place = price.find(sign); place != price.npos) price.erase(place, 1);
    }
    return price == base::number::toText(usdPrice);
}

}  // namespace client::common::purchasing::managers::coins
