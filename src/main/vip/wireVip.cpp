#include "Vocabulary.h"
#include "main/Core.h"
#include "main/app/PlayerLoad.h"
#include "main/app/events/AppEvent.h"
#include "main/vip/PlayerVIPPointsChangedCommand.h"
#include "main/vip/VIPContext.h"
#include "main/vip/VIPStartupCommand.h"

namespace client {

void wireVip(Wiring& w) {
    using namespace vip;
    w.single<VIPTierHelpers>();
    w.single<VIPTierFactory>();
    w.single<VIPModel>();
    w.single<VIPContext>();
    w.on<VIPStartupCommand>(app::events::AppEvent::INIT);
    w.on<PlayerVIPPointsChangedCommand>(UserVIPPointsChangedEvent::VIPPOINTS_CHANGED);
}

void loadVip(const app::PlayerLoad& /*load*/) {
    Core::vip = &Core::injector->getInstance<vip::VIPContext>();
}

}  // namespace client
