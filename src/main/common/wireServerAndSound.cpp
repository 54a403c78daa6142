/*
 * Registers the classes that talk to the game server and those that play music, effects and
 * voice-overs. They are bound under their own class names, with no interface between, so users
 * depend on these classes directly.
 */
#include "Vocabulary.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/net/GameRequestFactory.h"
#include "main/net/GameRequestManager.h"
#include "main/net/ServerManager.h"
#include "main/net/ServerRequestFactory.h"
#include "main/voiceover/VoiceOverSoundEngine.h"

namespace client {

void wireServerAndSound(Wiring& w) {
    w.single<GameRequestManager>();
    w.single<GameRequestFactory>();
    w.single<net::ServerManager>();
    w.single<net::ServerRequestFactory>();
    w.single<managers::sound::SFXEngine>();
    w.single<managers::sound::MusicEngine>();
    w.single<VoiceOverSoundEngine>();
}

}  // namespace client
