#pragma once
#include "main/common/purchasing/StoreModel.h"
#include "main/playersegmentationoffers/mediators/PlayerSegmentationUIMediator.h"
#include "main/shop/views/OfferPlace.h"

namespace client::shop::views {

// The special offers on one page of the shop, as long as they stand there.
class PageOffers : public Object {
public:
    PageOffers(const PlayerSegmentationOfferModel& model, const PlayerSegmentationUIMediatorFactory& mediators,
               const common::purchasing::StoreModel& store, const TimeManager& time, EventDispatcher& eventBus);

    bool hasStrip(std::string_view offerID) const;
    // Of one that sells something else for the same price; empty if there is none.
    std::string highlightOf(const StockKeepingUnit& goods, std::string_view type) const;

    void open(OfferPlace& place);
    void clear();

    Signal<> signalChanged;  // one has run out, or all went after a purchase and come anew

private:
    bool canShow(const playersegmentationoffers::models::PlayerSegmentationOfferVO& offer) const;

    const PlayerSegmentationOfferModel& _model;
    const PlayerSegmentationUIMediatorFactory& _mediators;
    const common::purchasing::StoreModel& _store;
    const TimeManager& _time;
    std::vector<std::shared_ptr<PlayerSegmentationUIMediator>> _open;
};

}  // namespace client::shop::views
