#pragma once
#include "Vocabulary.h"

namespace client::appnews {

// The time has come for news that the player has not seen.
class AppNewEvent : public Event {
public:
    static constexpr EventType<AppNewEvent> SHOW_NEWS_ON_STARTUP{"AppNewEvent_SHOW_NEWS_ON_STARTUP"};

    using Event::Event;
};

}  // namespace client::appnews
