#pragma once
#include "Vocabulary.h"
#include "platform/Loop.h"

namespace client::data {

// Whether a gift or a request may be sent now. Once barred, it turns true again by itself.
class CanGiftActiveBoolean : public ActiveBoolean {
public:
    using ActiveBoolean::ActiveBoolean;

    void setAllowTimer(Seconds time);        // false until then, on the server's clock
    Milliseconds waitTimeRemaining() const;  // negative once it has passed

private:
    platform::Timer _allowTimer;
    Milliseconds _expireTime = 0ms;
};

}  // namespace client::data
