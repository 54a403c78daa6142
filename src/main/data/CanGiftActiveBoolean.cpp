#include "main/data/CanGiftActiveBoolean.h"

#include "main/Core.h"

namespace client::data {

void CanGiftActiveBoolean::setAllowTimer(double time) {
    _allowTimer.stop();
    _expireTime = time * 1000;
    const double wait = waitTimeRemaining();
    const bool isBarred = wait > 0;
    if (isBarred) _allowTimer.once(platform::Milliseconds(wait), [this] { set(true); });
    set(!isBarred);
}

double CanGiftActiveBoolean::waitTimeRemaining() const {
    return _expireTime - Core::getTimeMS();
}

}  // namespace client::data
