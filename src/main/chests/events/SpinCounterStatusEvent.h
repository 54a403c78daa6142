#pragma once
#include "Vocabulary.h"

namespace client::chests::events {

// Asks whether spins bring the next box nearer, which a SpinCounterEvent answers.
class SpinCounterStatusEvent : public Event {
public:
    static constexpr EventType<SpinCounterStatusEvent> UPDATE{"SpinCounterStatusEvent_UPDATE"};

    SpinCounterStatusEvent() : Event(UPDATE) {}
};

}  // namespace client::chests::events
