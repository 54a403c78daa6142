/*
 * Declares the gem page, which supplies its packs and their look to PacksPage and keeps the one
 * list that all its overrides index.
 */
#pragma once
#include "main/common/purchasing/managers/gems/GemsModel.h"
#include "main/shop/views/PacksPage.h"

namespace client::shop::views {

// Gems for money; players know them as chips.
class TabPageGems : public PacksPage {
public:
    TabPageGems(const GemsModel& gems, const ItemBuyer& store, IPurchaseController& purchases,
                std::shared_ptr<PageOffers> offers);

protected:
    // Built anew from the list at each call and in the same order, so an index means the same pack
    // here and in the tiles.
    Skus packs() const override { return {_packs.begin(), _packs.end()}; }
    std::shared_ptr<ShopTile> createTile(std::size_t index) const override;
    Item pictureOf(std::size_t index) const override;
    void tileClickedH(std::size_t index) override;

private:
    // Const, so the indices of the tiles stay valid for as long as the page lives.
    const GemsPricePoints _packs;
};

}  // namespace client::shop::views
