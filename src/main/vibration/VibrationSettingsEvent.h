#pragma once
#include "main/settings/SwitchEvent.h"

namespace client::vibration {

// The switch of vibration in the settings.
class VibrationSettingsEvent : public settings::SwitchEvent {
public:
    static constexpr EventType<VibrationSettingsEvent> UPDATE{"VibrationSettingsEvent_UPDATE"};

    using SwitchEvent::SwitchEvent;
};

}  // namespace client::vibration
