#pragma once
#include "main/Dialog.h"

// clang-format off
namespace client::data { struct CollectionTierData; }
namespace client::ui::dialogs::invite { class AskForPrizesDialog; class ShareCoinsDialog; }
// clang-format on

// Choosing friends, to share with them or to ask them.
namespace client::Dialog {

// The friend picker for a request of this type (RequestType), over all else; the title in English. On a local account
// it is the sign-in instead, which restarts the game. Null if nothing opens.
Opened<DisplayDialog> openInviteAppFriends(const std::string& requestType, const std::string& title = {},
                                           int subType = 0);
// Whether that would open something: else there is no button for it.
bool canShare();

Opened<ui::dialogs::invite::AskForPrizesDialog> openAskForPrizes(int machineId, int symbolId,
                                                                 const data::CollectionTierData& tierData);
Opened<ui::dialogs::invite::ShareCoinsDialog> openShareCoinsDialog();

}  // namespace client::Dialog
