#include "main/common/purchasing/managers/gems/GemsModel.h"

namespace client::common::purchasing::managers::gems {

namespace {

void addUnique(GemsPricePoints& pricePoints, const Value& record) {
    auto pricePoint = std::make_shared<const GemsPricePointData>(record);
    if (std::ranges::count(pricePoints, pricePoint->sku, &GemsPricePointData::sku) > 0) return;
    pricePoints.push_back(std::move(pricePoint));
}

}  // namespace

void GemsModel::addPricePoints(const Value& records) {
    for (const Value& record : records.items()) addUnique(_pricePoints, record);
}

void GemsModel::addUniqueGemPricePoint(const Value& record) {
    addUnique(_otherPricePoints, record);
}

Skus GemsModel::getInAppPurchasePricePoints() const {
    Skus all(_pricePoints.begin(), _pricePoints.end());
    all.insert(all.end(), _otherPricePoints.begin(), _otherPricePoints.end());
    return all;
}

}  // namespace client::common::purchasing::managers::gems
