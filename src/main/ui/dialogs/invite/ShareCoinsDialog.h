#pragma once
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::ui::dialogs::invite {

// After free coins: the player may send his friends some too.
class ShareCoinsDialog : public TitleDialog {
public:
    void initialise() override;

private:
    void shareH();
};

}  // namespace client::ui::dialogs::invite
