#include "main/Core.h"
#include "main/app/PlayerLoad.h"
#include "main/data/UserData.h"
#include "main/fb/GameFbManager.h"
#include "main/fb/RequestInManager.h"
#include "main/fb/RequestOutManager.h"
#include "main/fb/WallPostManager.h"
#include "zel/fb/FbNxManager.h"

namespace client {

void loadFriends(const app::PlayerLoad& load) {
    load.forLogin.hold(Core::gameFb, create<GameFbManager>());
    load.forLogin.hold(Core::wallPostManager, std::make_shared<fb::WallPostManager>());
    load.forLogin.hold(Core::requestOutManager, create<RequestOutManager>(load.vars));
    load.forLogin.hold(Core::requestInManager, create<RequestInManager>(load.vars));
    const bool isAllowed = Core::userData->getFbData().hasPermission(zel::fb::FbNxManager::PERMISSION_USER_FRIENDS);
    if (!Core::localMode && Core::isFbLoginEnabled && RequestOutManager::isSharingEnabled() && isAllowed) {
        Core::gameFb->friends().load();
    }
}

}  // namespace client
