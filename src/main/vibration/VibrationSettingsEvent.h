#pragma once
#include "main/settings/SwitchEvent.h"

namespace client::vibration {

// Whether the player wants vibration. The settings have no switch for it, so nobody sends this yet.
class VibrationSettingsEvent : public settings::SwitchEvent {
public:
    static constexpr EventType<VibrationSettingsEvent> UPDATE{"VibrationSettingsEvent_UPDATE"};

    using SwitchEvent::SwitchEvent;
};

}  // namespace client::vibration
