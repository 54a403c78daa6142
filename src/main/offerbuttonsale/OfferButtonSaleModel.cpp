/*
 * Runs the sale as a loop over two lists, the offers and the lengths of time they stand, which
 * advance together but wrap separately. reset() reads both users' cycles and starts a timer;
 * secondH() then either reports the time left or moves on to the next offer. Everything about the
 * current offer is worked out when asked for, since the player may change cycle during the
 * session. A running timer is also the sign that there is a sale at all.
 */
#include "main/offerbuttonsale/OfferButtonSaleModel.h"

#include "main/Core.h"
#include "main/app/events/AppEvent.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/offerbuttonsale/OfferButtonSaleTimerEvent.h"
#include "zel/data/Cookie.h"

namespace client::offerbuttonsale {

namespace {

std::vector<std::int64_t> readSeconds(const Value& list) {
    std::vector<std::int64_t> seconds;
    for (const Value& each : list.items()) seconds.push_back(each.whole());
    return seconds;
}

std::vector<OfferButtonOfferVO> readOffers(const Value& list) {
    std::vector<OfferButtonOfferVO> offers;
    for (const Value& each : list.items()) offers.push_back({each["sku"].text(), each["img_id"].text()});
    return offers;
}

// The index that follows, back to 0 at the end: with a length of 3, 1 gives 2 and 2 gives 0.
// SIZE_MAX overflows to 0, so "none yet" leads to the first entry, and an empty list gives 0 too.
std::size_t after(std::size_t index, std::size_t length) {
    return index + 1 < length ? index + 1 : 0;
}

}  // namespace

OfferButtonSaleModel::OfferButtonSaleModel(const TimeManager& time, const common::purchasing::StoreModel& store,
                                           GemsModel& gems, EventDispatcher& eventBus)
    : _time(time), _store(store), _gems(gems), _eventBus(eventBus) {
    _eventBus.add(app::events::AppEvent::SOFT_RESET, this, [this] { _timer.stop(); });
}

void OfferButtonSaleModel::reset(const Value& vars) {
    const Value& sale = vars["offerbuttonsale"];
    _ofPayingUsers = {readSeconds(sale["payingUserIntervalSecs"]), readOffers(sale["payingUserOffers"])};
    _ofOthers = {readSeconds(sale["nonPayingUserIntervalSecs"]), readOffers(sale["nonPayingUserOffers"])};
    _coinPricePoints = common::purchasing::managers::coins::readPricePoints(_gems.takeGems(sale["pricePoints"]));
    const std::int64_t index = Core::cookie->getData("OFFER_BUTTON_SALE_INDEX")->get().whole();  // only ever read
    // A negative number would turn into a huge index when cast. One that is too large is left to
    // offerIndex().
    _offerIndex = static_cast<std::size_t>(std::max<std::int64_t>(0, index));
    // Stopped before the check below, so that a configuration without a sale also ends the one
    // before it.
    _timer.stop();
    if (sale["pricePoints"].size() == 0) return Log::debug(this, "offerbuttonsale not found");
    // Advances before anything is shown: a stored index of 0 with three offers begins with offer
    // 1, then come 2 and 0.
    startNext();
    _timer.every(1s, [this] { secondH(); });
}

const OfferButtonSaleModel::Cycle& OfferButtonSaleModel::cycle() const {
    return Core::userManager->currentPlayer()->isPayingUser() ? _ofPayingUsers : _ofOthers;
}

// His first purchase may have taken him to a shorter cycle.
std::size_t OfferButtonSaleModel::offerIndex() const {
    return _offerIndex < cycle().offers.size() ? _offerIndex : 0;
}

// The pointer leads into the model's own list and is good only until the next reset(). A product
// that the store does not know counts as no offer.
const OfferButtonOfferVO* OfferButtonSaleModel::getCurrentOffer() const {
    const Cycle& current = cycle();
    if (!_timer.isRunning() || current.offers.empty() || current.intervalSecs.empty()) return nullptr;
    const OfferButtonOfferVO& offer = current.offers[offerIndex()];
    if (_store.getStockUnit(offer.sku)) return &offer;
    Log::debug(this, "could not find sku " + offer.sku);
    return nullptr;
}

Sku OfferButtonSaleModel::getCurrentProduct() const {
    const OfferButtonOfferVO* const offer = getCurrentOffer();
    return offer ? _store.getStockUnit(offer->sku) : nullptr;
}

std::int64_t OfferButtonSaleModel::secondsLeft() const {
    return std::max<std::int64_t>(0, _end - _time.serverTimeSec());
}

void OfferButtonSaleModel::startNext() {
    const Cycle& current = cycle();
    // Counted from now and not from the old end, so after a long pause one new offer starts and
    // the missed ones are not made up for. Set before the return below, it leaves no time when
    // there are no intervals.
    _end = _time.serverTimeSec();
    if (current.intervalSecs.empty()) return;  // nothing is for sale to him
    _offerIndex = after(offerIndex(), current.offers.size());
    _intervalIndex = after(_intervalIndex, current.intervalSecs.size());
    _end += current.intervalSecs[_intervalIndex];
}

void OfferButtonSaleModel::secondH() {
    using Event = OfferButtonSaleTimerEvent;
    // The last second still belongs to the offer: with an end of 1000, the call at 1000 reports 0
    // left and the one at 1001 starts the next.
    if (_end >= _time.serverTimeSec()) return void(_eventBus.dispatchEvent(Event(Event::UPDATE, secondsLeft())));
    startNext();
    _eventBus.dispatchEvent(Event(Event::NEXT_COUNTDOWN_STARTED, secondsLeft()));
}

}  // namespace client::offerbuttonsale
