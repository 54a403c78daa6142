/*
 * Sets up what a player shares with friends for one log-in. The managers are created and held
 * first, then the inbox takes the requests that came with the boot values, and last the friends
 * are loaded where the account and the server allow it.
 */
#include "main/Core.h"
#include "main/app/PlayerLoad.h"
#include "main/app/RtAppMain.h"
#include "main/common/bootvars/Spoof.h"
#include "main/fb/GameFbManager.h"
#include "main/fb/RequestInManager.h"
#include "main/fb/RequestOutManager.h"
#include "main/fb/WallPostManager.h"

namespace client {

void loadFriends(const app::PlayerLoad& load) {
    load.forLogin.hold(Core::gameFb, create<GameFbManager>());
    load.forLogin.hold(Core::wallPostManager, std::make_shared<fb::WallPostManager>());
    load.forLogin.hold(Core::requestOutManager, create<RequestOutManager>(load.vars));
    RequestInManager& inbox = load.forLogin.hold(Core::requestInManager, create<RequestInManager>(load.vars));
    Log::debug(&inbox, "Requests val", load.vars["requests"]);
    inbox.canDoServerRequest() ? inbox.addRequests(load.vars["requests"]) : Spoof::addSpoofRequests();
    // Not forced, so going back to the lobby often doesn't ask the server each time.
    Core::app->signalReturningToLobby.add(&inbox, [&inbox] { inbox.checkForNewRequests(); });
    if (!Core::localMode && Core::isFbLoginEnabled && RequestOutManager::isSharingEnabled()) {
        Core::gameFb->friends().loadIfAllowed();
    }
}

}  // namespace client
