/*
 * Repeats a callback at a fixed delay and counts the firings, with each start setting that count
 * back.
 */
#include "zel/net/TimeOutTimer.h"

#include "Log.h"

namespace zel::net {

void TimeOutTimer::start() {
    Log::debug(this, "Timeout START");
    restart();
}

void TimeOutTimer::restart() {
    Log::debug(this, "Restarting Time Out Timer");
    _fired = 0;
    _timer.every(delay, [this] { firedH(); });
}

void TimeOutTimer::stop() {
    Log::debug(this, "Timeout STOP");
    _timer.stop();
}

void TimeOutTimer::firedH() {
    // Stopped before the last call of the listener, so that the listener may start it again.
    if (++_fired == _repeatCount) _timer.stop();
    _listener();
}

}  // namespace zel::net
