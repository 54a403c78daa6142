#include "main/common/purchasing/managers/gems/GemsModel.h"

namespace client::common::purchasing::managers::gems {

void GemsModel::addPricePoints(const Value& records) {
    for (const Value& record : records.items()) {
        auto pricePoint = std::make_shared<const GemsPricePointData>(record);
        const bool isKnown =
            std::ranges::any_of(_pricePoints, [&](const auto& known) { return known->sku == pricePoint->sku; });
        if (!isKnown) _pricePoints.push_back(std::move(pricePoint));
    }
}

}  // namespace client::common::purchasing::managers::gems
