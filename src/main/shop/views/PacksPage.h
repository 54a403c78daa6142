#pragma once
#include "main/shop/views/MoneyPage.h"
#include "main/shop/views/PageOffers.h"
#include "platform/Loop.h"

namespace client::shop::views {

// A page of packs that bring more the more they cost. A special offer may stand in a strip over them, or take the place
// of the one whose price it has.
class PacksPage : public MoneyPage {
public:
    void activate() override;
    void destroy() override;

protected:
    struct Places {
        std::string_view row;
        std::string_view strip;          // the id of the offer that may stand there
        std::string_view highlightType;  // of PlayerSegmentationOfferTypes
    };

    PacksPage(const Tab& itsTab, const Places& places, const ItemBuyer& store, IPurchaseController& purchases,
              std::shared_ptr<PageOffers> offers)
        : MoneyPage(itsTab, store, purchases), _places(places), _offers(std::move(offers)) {}

    virtual Skus packs() const = 0;
    virtual std::shared_ptr<ShopTile> createTile(std::size_t index) const = 0;
    virtual Item pictureOf(std::size_t index) const = 0;

private:
    void offersChangedH();
    void showStrip();
    std::shared_ptr<ShopTile> createOfferTile(std::size_t index, const std::string& offerID);

    const Places _places;
    const std::shared_ptr<PageOffers> _offers;
    platform::Timer _changeTimer;
};

}  // namespace client::shop::views
