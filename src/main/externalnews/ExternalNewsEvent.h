#pragma once
#include "Vocabulary.h"

namespace client::externalnews {

// The web page that the server may name for the start is asked for, and has closed.
class ExternalNewsEvent : public Event {
public:
    using Type = EventType<ExternalNewsEvent>;

    static constexpr Type SHOW_EXTERNAL_NEWS_DIALOG{"ExternalNewsEvent_SHOW_EXTERNAL_NEWS_DIALOG"};
    static constexpr Type EXTERNAL_NEWS_DIALOG_CLOSED{"ExternalNewsEvent_EXTERNAL_NEWS_DIALOG_CLOSED"};

    using Event::Event;
};

}  // namespace client::externalnews
