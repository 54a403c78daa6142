/*
 * Opens the player's stored choices and switches the three sound engines by them. Reasons for
 * silence are kept as a set; while it holds one, the stored choices are not applied.
 * Core::settingsCookie must be set before init(), and init() must run before applySound(), which
 * reads the entries.
 */
#include "main/app/settings/LocalSettings.h"

#include "main/Core.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/voiceover/VoiceOverSoundEngine.h"

namespace client::app::settings {

namespace {

LocalSettings::Setting open(std::string_view name, const Value& defaultValue) {
    auto setting = Core::settingsCookie->getData(name);
    setting->setDefault(defaultValue);
    return setting;
}

}  // namespace

void LocalSettings::init() {
    sfxCookie = open("sfx", true);
    musicCookie = open("music", true);
    voiceCookie = open("voice", true);
    emailCookie = open("email", "");
    autoLogCookie = open("autoLog", "0");
    autoLogbugDescCookie = open("autoLogbugDesc", "");
}

void LocalSettings::applySound() {
    // A choice changed during silence waits here until endSilence() removes the last reason.
    if (!_silences.empty()) return;
    Core::sfxEngine->setEnabled(sfxCookie->get().toBool());
    Core::musicEngine->setEnabled(musicCookie->get().toBool());
    Core::injector->getInstance<VoiceOverSoundEngine>().setEnabled(voiceCookie->get().toBool());
}

void LocalSettings::silence(Silence reason) {
    // Reasons are not counted: AWAY given twice is ended once. With AWAY and ADVERT both in,
    // ending ADVERT leaves the sound off.
    _silences.insert(reason);
    Core::sfxEngine->setEnabled(false, 0);
    Core::injector->getInstance<VoiceOverSoundEngine>().setEnabled(false, 0);
    Core::musicEngine->setEnabled(false, 0);
}

void LocalSettings::endSilence(Silence reason) {
    _silences.erase(reason);
    applySound();
}

}  // namespace client::app::settings
