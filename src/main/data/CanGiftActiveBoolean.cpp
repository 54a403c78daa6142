/*
 * Bars the value until a given server time, with a one-shot timer to free it again.
 */
#include "main/data/CanGiftActiveBoolean.h"

#include "main/Core.h"

namespace client::data {

void CanGiftActiveBoolean::setAllowTimer(Seconds time) {
    // Stopped first, or an earlier timer could set true while the new time still runs.
    _allowTimer.stop();
    _expireTime = time;
    const Milliseconds wait = waitTimeRemaining();
    const bool isBarred = wait > 0ms;
    if (isBarred) _allowTimer.once(wait, [this] { set(true); });
    set(!isBarred);
}

Milliseconds CanGiftActiveBoolean::waitTimeRemaining() const {
    return _expireTime - Core::getTimeMS();
}

}  // namespace client::data
