#pragma once
#include "Vocabulary.h"

namespace client::settings {

// The player wants his account deleted, and has said so twice.
class SettingsDeleteAccountEvent : public Event {
public:
    static constexpr EventType<SettingsDeleteAccountEvent> DELETE{"SettingsDeleteAccountEvent_DELETE"};

    using Event::Event;
};

}  // namespace client::settings
