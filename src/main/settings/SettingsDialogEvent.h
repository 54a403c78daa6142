/*
 * Carries the request to open the settings from a button to the command that opens the dialog,
 * along with whether it came from a machine's screen.
 */
#pragma once
#include "Vocabulary.h"

namespace client::settings {

// The player has touched a settings button.
class SettingsDialogEvent : public Event {
public:
    using Type = EventType<SettingsDialogEvent>;

    static constexpr Type OPEN{"SettingsDialogEvent_OPEN"};

    SettingsDialogEvent(Type type, bool isMachineView) : Event(type), isMachineView(isMachineView) {}

    Value fields() const override { return Value::object({{"isMachineView", isMachineView}}); }

    const bool isMachineView;
};

}  // namespace client::settings

using client::settings::SettingsDialogEvent;
