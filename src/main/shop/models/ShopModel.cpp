/*
 * Looks up the offers and boxes that the parser has put into the model. The pointers lead into the
 * model's own vectors, so they hold only until the next record replaces a list; copy what must
 * last longer.
 */
#include "main/shop/models/ShopModel.h"

namespace client::shop::models {

const PurchaseStickersVO* ShopModel::getPurchaseStickerVoById(std::string_view id) const {
    const auto found =
        std::ranges::find(purchaseStickersVOs, id, [](const PurchaseStickersVO& offer) { return offer.stickerVO->id; });
    return found == purchaseStickersVOs.end() ? nullptr : &*found;
}

const ChestVO* ShopModel::getChestVOByType(std::string_view type) const {
    const auto found = std::ranges::find(chestsTypesVOs, type, &ChestVO::type);
    return found == chestsTypesVOs.end() ? nullptr : &*found;
}

std::vector<ChestVO> ShopModel::getPurchasableChests() const {
    std::vector<ChestVO> sold;
    // With equal prices this order stands: at 50, 20 and 20 the result is PLATINUM, DIAMOND,
    // EMERALD.
    for (const std::string_view type : {ChestTypes::EMERALD, ChestTypes::PLATINUM, ChestTypes::DIAMOND}) {
        // A type that the model doesn't hold is left out.
        if (const ChestVO* const box = getChestVOByType(type)) sold.push_back(*box);
    }
    std::ranges::stable_sort(sold, {}, &ChestVO::price);
    return sold;
}

}  // namespace client::shop::models
