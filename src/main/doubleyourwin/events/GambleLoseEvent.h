#pragma once
#include "Vocabulary.h"

namespace client::doubleyourwin::events {

// The player leaves the table with nothing.
class GambleLoseEvent : public Event {
public:
    static constexpr EventType<GambleLoseEvent> LOSE{"DoubleYourWinDialogEvent_LOSE"};

    GambleLoseEvent() : Event(LOSE) {}
};

}  // namespace client::doubleyourwin::events
