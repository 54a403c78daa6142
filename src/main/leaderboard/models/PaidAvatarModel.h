#pragma once
#include "main/common/purchasing/IPurchaseable.h"
#include "main/data/Record.h"

namespace client::leaderboard::models {

// An avatar that the store sells.
struct PaidAvatarPricePointData : StockKeepingUnit {
    explicit PaidAvatarPricePointData(const Value& record)
        : StockKeepingUnit(record), avatarId(data::toInt(record["avatar_id"])) {}

    const int avatarId;  // a given name, which nobody reads
};

// All of them. It lives as long as the program, and keeps the first of those with the same id.
class PaidAvatarModel : public common::purchasing::IPurchaseable {
public:
    static constexpr std::string_view PAID_AVATAR_IAP_STORE_IDENTIFIER = "avatar_pkg";  // in the names of its products

    void addPricePoints(const Value& records) {
        for (const Value& record : records.items()) {
            const bool isAvatar = record["item_id"].text().find(PAID_AVATAR_IAP_STORE_IDENTIFIER) != std::string::npos;
            if (isAvatar) addNew(_pricePoints, record);
        }
    }
    std::shared_ptr<const PaidAvatarPricePointData> getPricePoint(std::string_view sku) const {  // or null
        const auto found = std::ranges::find(_pricePoints, sku, &StockKeepingUnit::sku);
        return found == _pricePoints.end() ? nullptr : *found;
    }
    Skus getInAppPurchasePricePoints() const override { return {_pricePoints.begin(), _pricePoints.end()}; }

private:
    std::vector<std::shared_ptr<const PaidAvatarPricePointData>> _pricePoints;
};

}  // namespace client::leaderboard::models

using client::leaderboard::models::PaidAvatarModel;
