#pragma once
#include "main/common/purchasing/ItemBuyer.h"
#include "main/common/purchasing/StoreModel.h"
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferVO.h"

namespace client::playersegmentationoffers::helpers {

// Fills the tokens of an offer's texts in: how long it lasts ("{timer}"), what its goods are and cost
// ("coins_3:price"), how many packages are left, and how to write a number ("{1200000|calculateCurrency(false,true)}").
class TemplateFormatHelper {
public:
    TemplateFormatHelper(const common::purchasing::StoreModel& goods, const ItemBuyer& store)
        : _goods(goods), _store(store) {}

    static bool hasTimer(const std::string& text) { return text.find("{timer") != text.npos; }

    // Without seconds left, its timers are empty.
    std::string fill(std::string text, const models::PlayerSegmentationOfferVO& offer, double secondsLeft) const;
    static std::string format(const std::string& text);  // the numbers alone

private:
    std::string withGoods(const std::string& text) const;
    std::optional<std::string> tagOf(const StockKeepingUnit& goods, std::string_view tag) const;

    const common::purchasing::StoreModel& _goods;
    const ItemBuyer& _store;
};

}  // namespace client::playersegmentationoffers::helpers
