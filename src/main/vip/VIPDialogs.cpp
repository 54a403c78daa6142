/*
 * Opens the VIP dialogs from the state that Core holds, putting them last in turn.
 */
#include "main/vip/VIPDialogs.h"

#include "main/Core.h"
#include "main/data/UserManager.h"
#include "main/vip/VIPBenefitsDialog.h"
#include "main/vip/VIPContext.h"
#include "main/vip/VIPTierUpDialog.h"

namespace client::Dialog {

void openVIPTierups() {
    // Empties the list before the first dialog opens, so a second call does not announce a tier
    // twice.
    for (const vip::Tier& tier : std::exchange(Core::vip->model.unannounced, {})) {
        open<vip::VIPTierUpDialog>(Turn::LAST, tier);
    }
}

void openVIPBenefits() {
    const vip::VIPStatusViewModel status = Core::vip->helpers.statusOf(Core::userManager->currentPlayer()->vipPoints());
    // VIPStatus reads currentTier unchecked, so a player without a tier gets no dialog.
    if (status.currentTier) open<vip::VIPBenefitsDialog>(Turn::LAST, status);
}

}  // namespace client::Dialog
