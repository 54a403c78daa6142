#pragma once
#include "Vocabulary.h"

namespace client::offers {

// The player has emptied his free box, and the next one is not ready yet.
class FreeCoinsCollectedEvent : public Event {
public:
    static constexpr EventType<FreeCoinsCollectedEvent> COLLECTED{"FreeCoinsCollectedEvent_COLLECTED"};

    FreeCoinsCollectedEvent() : Event(COLLECTED) {}
};

}  // namespace client::offers
