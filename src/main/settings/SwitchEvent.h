/*
 * Describes an on/off choice once and gives each kind of sound its own subclass. The subclasses
 * differ in their event type, by which the bus picks the command, while the value is read through
 * the common base.
 */
#pragma once
#include "Vocabulary.h"

namespace client::settings {

// The player has switched something on or off.
class SwitchEvent : public Event {
public:
    // Open to the event type of any subclass, so that they can inherit this constructor.
    template <class E>
    SwitchEvent(EventType<E> type, bool value) : Event(type), value(value) {}

    Value fields() const override { return Value::object({{"value", value}}); }

    const bool value;
};

class SettingsSoundSettingEvent : public SwitchEvent {
public:
    static constexpr EventType<SettingsSoundSettingEvent> UPDATED{"SoundSettingEvent_UPDATED"};
    using SwitchEvent::SwitchEvent;
};

class SettingsMusicSettingEvent : public SwitchEvent {
public:
    static constexpr EventType<SettingsMusicSettingEvent> UPDATED{"MusicSettingEvent_UPDATED"};
    using SwitchEvent::SwitchEvent;
};

class SettingsVoiceSettingEvent : public SwitchEvent {
public:
    static constexpr EventType<SettingsVoiceSettingEvent> UPDATED{"SettingsVoiceSettingEvent_UPDATED"};
    using SwitchEvent::SwitchEvent;
};

}  // namespace client::settings
