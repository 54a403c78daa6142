#pragma once
#include "Vocabulary.h"

namespace client::app::events {

// The player's data are in place, and with them everything that the lobby needs.
class PreloadInitEvent : public Event {
public:
    static constexpr EventType<PreloadInitEvent> POST{"PreloadInitEvent_POST"};

    using Event::Event;
};

}  // namespace client::app::events
