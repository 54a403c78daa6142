/*
 * Ties the settings together: it registers the shared model, names the command that answers each
 * event, and pairs the dialog with its mediator. The dialog's toggles and the buttons on the
 * screens reach their commands only by way of these events.
 */
#include "Vocabulary.h"
#include "main/app/events/AppEvent.h"
#include "main/audio/AudioEvent.h"
#include "main/audio/DisableAudioCommand.h"
#include "main/audio/EnableAudioCommand.h"
#include "main/settings/SettingsBootVarsCommand.h"
#include "main/settings/SettingsDeleteAccountCommand.h"
#include "main/settings/SettingsDeleteAccountEvent.h"
#include "main/settings/SettingsDialogMediator.h"
#include "main/settings/SettingsOpenDialogCommand.h"
#include "main/settings/SettingsSoftRestartCommand.h"
#include "main/settings/SwitchSoundCommand.h"

namespace client {

void wireSettings(Wiring& w) {
    using namespace settings;
    // One instance for everybody, so the mediator reads the same model that the soft restart
    // empties.
    w.single<SettingsModel>();
    w.on<audio::EnableAudioCommand>(audio::AudioEvent::ENABLE_AUDIO);
    w.on<audio::DisableAudioCommand>(audio::AudioEvent::DISABLE_AUDIO);
    w.on<SettingsBootVarsCommand>(common::bootvars::BootvarsEvent::PROCESS);
    w.on<SettingsSoftRestartCommand>(app::events::AppEvent::SOFT_RESET);
    w.on<SettingsOpenDialogCommand>(SettingsDialogEvent::OPEN);
    // The events differ only in type, so each kind of sound needs its own line to reach its
    // engine.
    w.on<SettingsUpdateSFxSettingCommand>(SettingsSoundSettingEvent::UPDATED);
    w.on<SettingsUpdateMusicSettingCommand>(SettingsMusicSettingEvent::UPDATED);
    w.on<SettingsUpdateVoiceSettingCommand>(SettingsVoiceSettingEvent::UPDATED);
    w.on<SettingsDeleteAccountCommand>(SettingsDeleteAccountEvent::DELETE);
    w.mediate<SettingsDialog, SettingsDialogMediator>();
}

}  // namespace client
