#pragma once
#include "main/ui/dialogs/hostwelcome/BaseHostWelcomeDialog.h"

namespace theme::views {

// The queen's portrait to the left of the game's sign.
class VQHostWelcomeDialog : public client::ui::dialogs::hostwelcome::BaseHostWelcomeDialog {
protected:
    void transformHost() override {
        _host->attachCenterH(-280);
        _host->attachCenterV(-9);
    }
    void transformOkButton() override {
        _okButtonBox->attachCenterH(50);
        _okButtonBox->attachCenterV(125);
    }
};

}  // namespace theme::views
