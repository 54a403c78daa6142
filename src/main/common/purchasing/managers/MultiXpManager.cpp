/*
 * Runs the countdown of double experience, with start and stop requests to the server and the end
 * time kept in a cookie. The time is either running (`_end`), paused (`_held`) or absent: `run`
 * enters the first state, `stoppedH` the second, and the expiry timer clears the first. Replies
 * come later than the calls, so a stop is numbered, and its reply counts only if that number is
 * still the current one.
 */
#include "main/common/purchasing/managers/MultiXpManager.h"

#include "main/Core.h"
#include "main/common/time/TimeManager.h"
#include "main/net/GameRequestManager.h"
#include "main/ui/dialogs/multiXp/MultiXpDialogs.h"
#include "zel/data/Cookie.h"

namespace client::common::purchasing::managers {

MultiXpManager::MultiXpManager(const Value& pricePoints, double secondsLeft)
    : _stored(Core::cookie->getData("DXpExpireDateCookie")) {
    for (const Value& record : pricePoints.items()) {
        _packs.push_back(std::make_shared<MultiXpPricePointData>(record));
    }
    Milliseconds left = Seconds(secondsLeft);
    if (std::isnan(secondsLeft)) {
        // The cookie holds a point in time, so now is subtracted from it; without a stored date
        // the result is negative and nothing runs.
        left = Milliseconds(_stored->get()["expDate"].number(0)) - Core::timeManager->localTimeMs();
    }
    if (left > 0ms) run(left);
}

double MultiXpManager::getSecondsRemaining() const {
    return Seconds(_end ? std::max<Milliseconds>(0ms, *_end - platform::Clock::now()) : _held).count();
}

void MultiXpManager::sendActivateDXpMessage() {
    ++_starts;
    // This start outdates a stop still under way. Zero matches no stop, as their numbers begin at
    // 1, so its late reply is ignored.
    _stop = 0;
    Core::gameRequestManager->sendEach("startDoubleXP", {{"dxpTimerSecsRemaining", getSecondsRemaining()}})
        .then(this, &MultiXpManager::startedH)
        .otherwise(this, [this] { --_starts; });
}

void MultiXpManager::startedH(const Value& reply) {
    --_starts;
    // Our server also tells what is left: it counts a pause in which nothing was played.
    const double added = reply["dxpSecsAdded"].number(0);
    // The server's total goes first; without it, 600 seconds left and 120 added give 720.
    const double seconds = reply["dxpTimerSecsRemaining"].number(getSecondsRemaining() + added);
    if (seconds > 0 || isMultiXpActive()) run(Seconds(seconds));
    if (seconds > 0) signalMultiXpIncreased.dispatch();
}

void MultiXpManager::pause() {
    _stored->set(Value());
    // An unanswered start also needs a stop, although no time runs yet; a second stop is not sent
    // while one waits.
    if ((!_end && _starts == 0) || _stop > 0) return;
    _stop = ++_stops;
    Core::gameRequestManager->sendEach("stopDoubleXP", {{"dxpTimerSecsRemaining", getSecondsRemaining()}})
        .then(this,
              [this, stop = _stop](const Value&) {
                  if (stop == _stop) stoppedH();
              })
        .otherwise(this, [this, stop = _stop] {
            if (stop == _stop) _stop = 0;
        });
}

void MultiXpManager::stoppedH() {
    _stop = 0;
    // Must be read before `_end` is cleared, or the old `_held` would be returned.
    _held = Seconds(getSecondsRemaining());
    _end.reset();
    _expiry.stop();
}

void MultiXpManager::restart() {
    if (isPaused() || _stop > 0) sendActivateDXpMessage();
}

void MultiXpManager::spinPaid() {
    _stop = 0;
    if (isPaused()) run(_held);
}

void MultiXpManager::run(Milliseconds time) {
    _held = 0ms;
    _end = platform::Clock::now() + time;
    _stored->set(Value::object({{"expDate", (Core::timeManager->localTimeMs() + time).count()}}));
    _expiry.once(time, [this] {
        _end.reset();
        signalMultiXpExpired.dispatch();
    });
}

void MultiXpPurchasePayout::doPayout(const Value& reply) {
    Dialog::openMultiXpSuccessDialog(data::toInt(reply["addedXPMins"]));
}

}  // namespace client::common::purchasing::managers
