/*
 * Polls the server for jackpot data from a tick handler that is attached by start() and removed at
 * a soft reset. Ticks add to an idle time, which a started spin sets back to zero. The reply is
 * dispatched as a RETURNED event, and this class leaves the model as it is.
 */
#include "main/jackpots/controllers/JackpotsDataRefreshingController.h"

#include "main/app/events/AppEvent.h"
#include "main/common/spins/SpinEvent.h"
#include "main/jackpots/events/JackpotServerDataEvent.h"

namespace client::jackpots::controllers {

using events::JackpotServerDataEvent;

JackpotsDataRefreshingController::JackpotsDataRefreshingController(const JackpotsModel& model, const TimeManager& time,
                                                                   TickProvider& ticks, GameRequestManager& requests,
                                                                   EventDispatcher& eventBus)
    : _model(model), _time(time), _ticks(ticks), _requests(requests), _eventBus(eventBus) {
    _eventBus.add(SpinEvent::SPIN_STARTED, this, [this] {
        _idleTimeMs = 0ms;
        Log::debug(this, "Idle time reset");
    });
    _eventBus.add(app::events::AppEvent::SOFT_RESET, this, [this] { _ticks.tickSignal.removeOwner(*this); });
}

void JackpotsDataRefreshingController::start() {
    _idleTimeMs = 0ms;
    _lastPollMs = 0ms;
    _ticks.tickSignal.add(this, &JackpotsDataRefreshingController::tick);
}

// The channel refuses a poll behind any other request. The next one only waits for its time.
void JackpotsDataRefreshingController::tick(double dt) {
    _idleTimeMs += Seconds(dt);
    // The handler stays attached while the player idles, so the next spin is enough to let polling
    // go on.
    if (_idleTimeMs >= _model.maxIdleTimeBeforePollingStopsMs || !_model.serverTimeOfLastUpdateMs) return;
    // Counting from the later of the two times keeps a poll without a reply from being repeated on
    // the next tick: with a period of 5 s and a poll at 100 s, the next one goes out after 105 s.
    const Milliseconds last = std::max(*_model.serverTimeOfLastUpdateMs, _lastPollMs);
    if (_time.serverTimeMs() > last + _model.dataRefreshPeriodMs) poll();
}

void JackpotsDataRefreshingController::poll() {
    _lastPollMs = _time.serverTimeMs();
    _requests.send("progressiveJackpots").then(this, [this](const Value& reply) {
        _eventBus.dispatchEvent(JackpotServerDataEvent(JackpotServerDataEvent::RETURNED, reply));
    });
}

}  // namespace client::jackpots::controllers
