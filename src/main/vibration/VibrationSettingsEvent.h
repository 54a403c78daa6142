#pragma once
#include "main/settings/SwitchEvent.h"

namespace client::vibration {

class VibrationSettingsEvent : public settings::SwitchEvent {
public:
    static constexpr EventType<VibrationSettingsEvent> UPDATE{"VibrationSettingsEvent_UPDATE"};

    using SwitchEvent::SwitchEvent;
};

}  // namespace client::vibration
