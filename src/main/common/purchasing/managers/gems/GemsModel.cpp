/*
 * Sorts store records into two lists of gem packs, those of the shop and those that arrived among
 * other goods, and offers both together as products to buy. takeGems tells gems by the product's
 * name and hands the rest back to its caller.
 */
#include "main/common/purchasing/managers/gems/GemsModel.h"

namespace client::common::purchasing::managers::gems {

namespace {

constexpr std::string_view GEMS_IAP_STORE_IDENTIFIER = "gems_v3";  // in the names of the store's products

}  // namespace

void GemsModel::addPricePoints(const Value& records) {
    if (records.isMissing()) {
        Log::debug(this, "Property: [gemPricePoints] was not sent by BE, using default value: []");
    }
    for (const Value& record : records.items()) addNew(_pricePoints, record);
}

Value GemsModel::takeGems(const Value& records) {
    Value others = Value::list();
    for (const Value& record : records.items()) {
        // The mark counts anywhere in the id: "a.gems_v3.b" is taken as gems, while "a.gems_v2.b"
        // goes back to the caller.
        if (record["item_id"].text().find(GEMS_IAP_STORE_IDENTIFIER) == std::string::npos) {
            others.push(record);
        } else {
            addNew(_otherPricePoints, record);
        }
    }
    return others;
}

Skus GemsModel::getInAppPurchasePricePoints() const {
    // The shop's packs come first. The lists are joined as they are, so a pack that is in both
    // appears twice.
    Skus all(_pricePoints.begin(), _pricePoints.end());
    all.insert(all.end(), _otherPricePoints.begin(), _otherPricePoints.end());
    return all;
}

}  // namespace client::common::purchasing::managers::gems
