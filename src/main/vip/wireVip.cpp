/*
 * Registers the VIP classes, ties commands to events, and publishes the context through Core.
 */
#include "Vocabulary.h"
#include "main/Core.h"
#include "main/app/PlayerLoad.h"
#include "main/app/events/AppEvent.h"
#include "main/vip/PlayerVIPPointsChangedCommand.h"
#include "main/vip/VIPContext.h"
#include "main/vip/VIPLaunchButtonMediator.h"
#include "main/vip/VIPPointsEarntFloatingTextContainerMediator.h"
#include "main/vip/VIPStartupCommand.h"
#include "main/vip/VIPTierUpCommand.h"

namespace client {

void wireVip(Wiring& w) {
    using namespace vip;
    w.single<VIPTierHelpers>();
    w.single<VIPTierFactory>();
    w.single<VIPModel>();
    w.single<VIPContext>();
    w.on<VIPStartupCommand>(app::events::AppEvent::INIT);
    w.on<PlayerVIPPointsChangedCommand>(UserVIPPointsChangedEvent::VIPPOINTS_CHANGED);
    // This one leaves a tier unannounced while a turn runs; the next line catches the case where
    // the player goes back to the lobby before the turn ends.
    w.on<VIPTierUpCommand>(UserTierupEvent::CHANGED);
    w.on<VIPTierUpAnnounceCommand>(app::events::AppEvent::APP_BACK_TO_LOBBY);
    w.mediate<VIPLaunchButton, VIPLaunchButtonMediator>();
    w.mediate<VIPPointsEarntFloatingTextContainer, VIPPointsEarntFloatingTextContainerMediator>();
}

void loadVip(const app::PlayerLoad& /*load*/) {
    // wireVip must have run, since the injector finds the context by its registration.
    Core::vip = &Core::injector->getInstance<vip::VIPContext>();
}

}  // namespace client
