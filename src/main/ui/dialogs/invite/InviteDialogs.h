#pragma once
#include "main/Dialog.h"

// The pickers of friends.
namespace client::Dialog {

// For a request of this type (RequestType), over the dialog on the screen. None opens where sharing is switched off, or
// on a local account, which is offered the sign-in instead: whoever waits for it to close goes on at once.
Opened<DisplayDialog> openInviteAppFriends(const std::string& requestType, const std::string& title = {},
                                           int subType = 0);

}  // namespace client::Dialog
