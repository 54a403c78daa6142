/*
 * Carries out the switch of a sound toggle: the new value is logged, stored and applied to the
 * engine. The base class does all of this in execute(), and the subclasses only choose the stored
 * setting, the engine and the analytics id. Each takes its own event class, so a music event can't
 * reach the command for sound effects by mistake.
 */
#pragma once
#include "main/analytics/AnalyticsManager.h"
#include "main/app/settings/LocalSettings.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/settings/SwitchEvent.h"
#include "main/voiceover/VoiceOverSoundEngine.h"

namespace client::settings {

// Keeps the player's choice for one kind of sound, and fades its engine in or out.
class SwitchSoundCommand : public Command {
public:
    void execute() override {
        // Voice has no analytics, so its switch isn't logged.
        if (_analytics) _analytics->logEvent(_analyticsId, Value::object({{"new_value", _isOn}}));
        _stored.set(_isOn);
        _engine.setEnabled(_isOn, FADE_SECONDS);
    }

protected:
    using LocalSettings = app::settings::LocalSettings;

    SwitchSoundCommand(const SwitchEvent& event, CookieData& stored, SoundEngine& engine,
                       AnalyticsManager* analytics = nullptr, const char* analyticsId = "")
        : _isOn(event.value), _stored(stored), _engine(engine), _analytics(analytics), _analyticsId(analyticsId) {}

private:
    static constexpr double FADE_SECONDS = 0.3;

    // Copied from the event, so execute() no longer needs it.
    const bool _isOn;
    CookieData& _stored;
    SoundEngine& _engine;
    AnalyticsManager* const _analytics;
    // Just a pointer, so the text must outlive the command, as the string literals below do.
    const char* const _analyticsId;
};

class SettingsUpdateSFxSettingCommand : public SwitchSoundCommand {
public:
    // The cookie is dereferenced here, so it must be set before such a command is created. The
    // same holds for music and voice.
    SettingsUpdateSFxSettingCommand(const SettingsSoundSettingEvent& event, SFXEngine& engine,
                                    AnalyticsManager& analytics)
        : SwitchSoundCommand(event, *LocalSettings::sfxCookie, engine, &analytics, "sound_toggle") {}
};

class SettingsUpdateMusicSettingCommand : public SwitchSoundCommand {
public:
    SettingsUpdateMusicSettingCommand(const SettingsMusicSettingEvent& event, MusicEngine& engine,
                                      AnalyticsManager& analytics)
        : SwitchSoundCommand(event, *LocalSettings::musicCookie, engine, &analytics, "music_toggle") {}
};

class SettingsUpdateVoiceSettingCommand : public SwitchSoundCommand {
public:
    SettingsUpdateVoiceSettingCommand(const SettingsVoiceSettingEvent& event, VoiceOverSoundEngine& engine)
        : SwitchSoundCommand(event, *LocalSettings::voiceCookie, engine) {}
};

}  // namespace client::settings
