#include "main/common/purchasing/managers/gems/GemsModel.h"

namespace client::common::purchasing::managers::gems {

namespace {

constexpr std::string_view GEMS_IAP_STORE_IDENTIFIER = "gems_v3";  // in the names of the store's products

void addUnique(GemsPricePoints& pricePoints, const Value& record) {
    auto pricePoint = std::make_shared<const GemsPricePointData>(record);
    if (std::ranges::count(pricePoints, pricePoint->sku, &GemsPricePointData::sku) > 0) return;
    pricePoints.push_back(std::move(pricePoint));
}

}  // namespace

void GemsModel::addPricePoints(const Value& records) {
    for (const Value& record : records.items()) addUnique(_pricePoints, record);
}

Value GemsModel::takeGems(const Value& records) {
    Value others = Value::list();
    for (const Value& record : records.items()) {
        if (record["item_id"].text().find(GEMS_IAP_STORE_IDENTIFIER) == std::string::npos) {
            others.push(record);
        } else {
            addUnique(_otherPricePoints, record);
        }
    }
    return others;
}

Skus GemsModel::getInAppPurchasePricePoints() const {
    Skus all(_pricePoints.begin(), _pricePoints.end());
    all.insert(all.end(), _otherPricePoints.begin(), _otherPricePoints.end());
    return all;
}

}  // namespace client::common::purchasing::managers::gems
