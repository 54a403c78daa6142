#pragma once
#include "main/ui/dialogs/invite/AbstractInviteDialog.h"

namespace client::ui::dialogs::invite {

// The ordinary picker: to share coins, to ask for some, or to invite. The machine waits for it.
class InviteDialogAppFriends : public AbstractInviteDialog {
public:
    explicit InviteDialogAppFriends(const std::string& requestType, std::string title = {}, int subType = 0);

protected:
    Labels labels() const override { return _labels; }

private:
    Labels _labels;
};

}  // namespace client::ui::dialogs::invite
