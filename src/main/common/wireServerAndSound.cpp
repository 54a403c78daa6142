#include "Vocabulary.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/net/ServerManager.h"
#include "main/net/ServerRequestFactory.h"

namespace client {

void wireServerAndSound(Wiring& w) {
    w.single<net::ServerManager>();
    w.single<net::ServerRequestFactory>();
    w.single<managers::sound::SFXEngine>();
    w.single<managers::sound::MusicEngine>();
}

}  // namespace client
