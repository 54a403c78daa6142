#pragma once
#include "Vocabulary.h"

namespace client::deepcut::events {

// The player wants the other prize system.
class LegacyPrizeSystemEvent : public Event {
public:
    static constexpr EventType<LegacyPrizeSystemEvent> TOGGLE{"LegacyPrizeSystemEvent_TOGGLE"};

    LegacyPrizeSystemEvent() : Event(TOGGLE) {}
};

}  // namespace client::deepcut::events
