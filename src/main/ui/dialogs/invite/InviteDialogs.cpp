#include "main/ui/dialogs/invite/InviteDialogs.h"

#include "main/Core.h"
#include "main/fb/RequestOutManager.h"
#include "main/ui/dialogs/SystemDialogs.h"

namespace client::Dialog {

Opened<DisplayDialog> openInviteAppFriends(const std::string&, const std::string&, int) {
    if (RequestOutManager::isSharingEnabled() && Core::localMode) openFBLoadingDialog();
    return nullptr;
}

}  // namespace client::Dialog
