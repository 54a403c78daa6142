/*
 * Decides which special offers may stand on a shop page, and keeps the mediators of those that are
 * open. hasStrip and highlightOf ask the model by way of canShow; open then gives a place its
 * mediator, and clear ends what is open. The CREATE event and the mediators' own signals both end
 * in signalChanged, so a listener has one place to hear that its choice is stale.
 */
#include "main/shop/views/PageOffers.h"

#include "main/common/time/TimeManager.h"
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferEvent.h"

namespace client::shop::views {

PageOffers::PageOffers(const PlayerSegmentationOfferModel& model, const PlayerSegmentationUIMediatorFactory& mediators,
                       const common::purchasing::StoreModel& store, const TimeManager& time, EventDispatcher& eventBus)
    : _model(model), _mediators(mediators), _store(store), _time(time) {
    using playersegmentationoffers::events::PlayerSegmentationOfferEvent;
    eventBus.add(PlayerSegmentationOfferEvent::CREATE, this, [this] { signalChanged.dispatch(); });
}

// One whose pack has not come yet would only hide the tile's own goods.
bool PageOffers::canShow(const playersegmentationoffers::models::PlayerSegmentationOfferVO& offer) const {
    const double left = offer.secondsLeft(_time.serverTimeSec());
    return offer.isLoaded() && left > 0;
}

bool PageOffers::hasStrip(std::string_view offerID) const {
    const auto offer = _model.getOfferVOByID(std::string(offerID));
    return offer && canShow(*offer);
}

std::string PageOffers::highlightOf(const StockKeepingUnit& goods, std::string_view type) const {
    for (const auto& offer : _model.offerVOs()) {
        if (offer->type != type || !offer->getSKUIDS() || !canShow(*offer)) continue;
        for (const std::string& sku : *offer->getSKUIDS()) {
            const Sku offered = _store.getStockUnit(sku);
            // The first showable offer in the model's order wins. A sku the store doesn't know is
            // passed over.
            if (offered && offered->usdPrice == goods.usdPrice) return offer->id();
        }
    }
    return {};
}

void PageOffers::open(OfferPlace& place) {
    const auto& mediator = _open.emplace_back(_mediators.produce(place));
    mediator->signalViewDestroy.add(this, [this] { signalChanged.dispatch(); });
    mediator->signalClear.add(this, [this] { signalChanged.dispatch(); });
    mediator->open();
}

void PageOffers::clear() {
    // The list is emptied before the loop, so a clear() that came during destroy() would find
    // nothing to end twice. Letting go of signalViewDestroy first keeps this ending from being
    // told as a change.
    for (const auto& mediator : std::exchange(_open, {})) {
        mediator->signalViewDestroy.removeOwner(*this);
        mediator->destroy();
    }
}

}  // namespace client::shop::views
