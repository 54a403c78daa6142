#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/net/ServerManager.h"
#include "main/net/ServerRequestFactory.h"
#include "rigwork/Wiring.h"

namespace client {

void wireServerAndSound(rigwork::Wiring& w) {
    w.single<net::ServerManager>();
    w.single<net::ServerRequestFactory>();
    w.single<managers::sound::SFXEngine>();
    w.single<managers::sound::MusicEngine>();
}

}  // namespace client
