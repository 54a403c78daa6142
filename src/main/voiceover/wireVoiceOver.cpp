/*
 * Registers the voice-over model and service and ties each command to its event.
 */
#include "main/voiceover/GlobalVoiceOverCommands.h"

namespace client {

void wireVoiceOver(Wiring& w) {
    using namespace voiceover;
    using common::bootvars::BootvarsEvent;
    w.single<GlobalVoiceOverModel>();
    w.single<VoiceOver>();
    // PROCESS must come before POST_BOOTVARS_INIT, whose command reads the id stored here.
    w.on<GlobalVoiceOverProcessBootVarsCommand>(BootvarsEvent::PROCESS);
    w.on<GlobalVoiceOverPostBootVarsInitPreloadCommand>(BootvarsEvent::POST_BOOTVARS_INIT);
    w.on<GlobalVoiceOverPlaySoundCommand>(GlobalVoiceOverSoundEvent::PLAY);
}

}  // namespace client
