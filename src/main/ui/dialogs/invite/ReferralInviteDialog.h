#pragma once
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::ui::dialogs::invite {

// What the player gets for each friend who starts to play, and the way to invite some.
class ReferralInviteDialog : public TitleDialog {
public:
    static bool isOffered();

    void initialise() override;

private:
    std::shared_ptr<UIObject> createOffer();
    static void inviteH();
};

}  // namespace client::ui::dialogs::invite
