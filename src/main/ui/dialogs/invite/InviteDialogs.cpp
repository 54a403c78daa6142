/*
 * Opens the dialogs for sharing with friends or asking them, each with the PRIORITY turn. The
 * friend picker has two gates before it: canShare must allow it, and a local account gets the
 * Facebook loading dialog in its place.
 */
#include "main/ui/dialogs/invite/InviteDialogs.h"

#include "main/Core.h"
#include "main/fb/RequestOutManager.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/fb/FbLoadingDialog.h"
#include "main/ui/dialogs/invite/AskForPrizesDialog.h"
#include "main/ui/dialogs/invite/InviteDialogAppFriends.h"
#include "main/ui/dialogs/invite/ShareCoinsDialog.h"

namespace client::Dialog {

using namespace ui::dialogs::invite;

Opened<DisplayDialog> openInviteAppFriends(const std::string& requestType, const std::string& title, int subType) {
    if (!canShare()) return nullptr;
    if (Core::localMode) return openFBLoadingDialog();
    return open<InviteDialogAppFriends>(Turn::PRIORITY, requestType, title, subType);
}

// A local account counts as able to share only while Facebook login is enabled, because for it
// openInviteAppFriends leads to that login and not to a picker.
bool canShare() {
    return RequestOutManager::isSharingEnabled() && (!Core::localMode || Core::isFbLoginEnabled);
}

Opened<AskForPrizesDialog> openAskForPrizes(int machineId, int symbolId, const data::CollectionTierData& tierData) {
    return open<AskForPrizesDialog>(Turn::PRIORITY, machineId, symbolId, tierData);
}

Opened<ShareCoinsDialog> openShareCoinsDialog() {
    return open<ShareCoinsDialog>(Turn::PRIORITY);
}

}  // namespace client::Dialog
