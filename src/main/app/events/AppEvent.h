#pragma once
#include "Vocabulary.h"

namespace client::app::events {

// The phases of the application's life.
class AppEvent : public Event {
public:
    using Type = EventType<AppEvent>;

    static constexpr Type PRE_INIT{"AppEvent_PRE_INIT"};    // wired, nothing opened yet
    static constexpr Type INIT{"AppEvent_INIT"};            // the settings store and the file cache are open
    static constexpr Type POST_INIT{"AppEvent_POST_INIT"};  // the GPU stage is asked for
    static constexpr Type STAGE_RESIZED{"AppEvent_STAGE_RESIZED"};
    static constexpr Type FIX_MENU{"AppEvent_FIX_MENU"};
    static constexpr Type SOFT_RESET{"AppEvent_SOFT_RESET"};  // a restart: features forget the session
    static constexpr Type APP_BACK_TO_LOBBY{"AppEvent_APP_BACK_TO_LOBBY"};
    static constexpr Type ATTEMPT_BACK_TO_LOBBY{"AppEvent_ATTEMPT_BACK_TO_LOBBY"};
    static constexpr Type GDPR_FORGET_ME{"AppEvent_GDPR_FORGET_ME"};
    static constexpr Type GDPR_ACCEPTED{"AppEvent_GDPR_ACCEPTED"};

    using Event::Event;
};

}  // namespace client::app::events
