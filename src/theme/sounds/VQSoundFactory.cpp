/*
 * Makes the lobby and the loading music from the program's sound assets, with one create() for
 * each request.
 */
#include "theme/sounds/VQSoundFactory.h"

#include "vq/sfx/Sounds.h"

namespace theme::sounds {

std::shared_ptr<platform::sound::Sound> VQSoundFactory::getLobbySound() {
    return vq::sfx::LobbyMusicLoopS.create();
}

std::shared_ptr<platform::sound::Sound> VQSoundFactory::getMachineLoadingSound() {
    return vq::sfx::MachineLoadingS.create();
}

}  // namespace theme::sounds
