#pragma once
#include "Vocabulary.h"
#include "platform/Loop.h"

namespace client::data {

// Whether a gift or a request may be sent now. Once barred, it turns true again by itself.
class CanGiftActiveBoolean : public ActiveBoolean {
public:
    using ActiveBoolean::ActiveBoolean;

    void setAllowTimer(double time);   // false until then, in seconds of the server's clock
    double waitTimeRemaining() const;  // milliseconds; negative once it has passed

private:
    platform::Timer _allowTimer;
    double _expireTime = 0;
};

}  // namespace client::data
