/*
 * Checks each second after start() whether the prize shop's offers have run out by the server's
 * clock. While time is left it sends the rest as a ShopStickersTimerEvent; after that it asks for
 * new stickers and passes the reply on as PARSE_NEW_DATA. It writes nothing to ShopModel itself,
 * so the countdown begins anew only when the update time there has moved on.
 */
#include "main/shop/models/PrizeShopClock.h"

#include "main/app/events/AppEvent.h"
#include "main/net/GameRequestManager.h"
#include "main/shop/events/ShopStickersDataEvent.h"
#include "main/shop/events/ShopStickersTimerEvent.h"

namespace client::shop::models {

using events::ShopStickersDataEvent;

PrizeShopClock::PrizeShopClock(const ShopModel& model, const TimeManager& time, GameRequestManager& requests,
                               EventDispatcher& eventBus)
    : _model(model), _time(time), _requests(requests), _eventBus(eventBus) {
    _eventBus.add(app::events::AppEvent::SOFT_RESET, this, [this] { _timer.stop(); });
}

void PrizeShopClock::start() {
    _mayAskFrom = 0ms;
    _timer.every(1s, [this] { secondH(); });
}

// Whatever comes of it, it is asked again a minute later at the earliest.
void PrizeShopClock::secondH() {
    constexpr auto PAUSE = 1min;
    const Milliseconds now = _time.serverTimeMs();
    // Updated at 10:00 with an interval of 24 h, at 09:59 the next day this gives 60,000 ms.
    const Milliseconds left = _model.lastTimeStickersUpdatedMs + _model.refreshIntervalMs - now;
    if (left > 0ms) {
        _eventBus.dispatchEvent(events::ShopStickersTimerEvent(left));
    } else if (now >= _mayAskFrom) {
        // Set before the request goes out, so the ticks that follow don't send another while the
        // reply is awaited.
        _mayAskFrom = now + PAUSE;
        refresh();
    }
}

// A direct call ignores _mayAskFrom and doesn't move it.
void PrizeShopClock::refresh() {
    _requests.sendEach("getShopStickers")
        .then(this, &PrizeShopClock::refreshedH)
        .otherwise(this,
                   [this](const Value& error) { Log::debug(this, "Error refreshing stickers. Reason: ", error); });
}

void PrizeShopClock::refreshedH(const Value& reply) {
    _eventBus.dispatchEvent(ShopStickersDataEvent(ShopStickersDataEvent::PARSE_NEW_DATA, reply["userQuestData"]));
    _eventBus.dispatchEvent(ShopStickersDataEvent(ShopStickersDataEvent::REFRESHED));
}

}  // namespace client::shop::models
