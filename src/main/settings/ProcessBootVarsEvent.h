#pragma once
#include "Vocabulary.h"

namespace client::settings {

// The settings have read the start-up configuration: features now load what they have stored.
class ProcessBootVarsEvent : public Event {
public:
    static constexpr EventType<ProcessBootVarsEvent> COMPLETE{"ProcessBootVarsEvent_COMPLETE"};

    using Event::Event;
};

}  // namespace client::settings
