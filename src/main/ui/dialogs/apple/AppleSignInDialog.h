#pragma once
#include "main/ui/dialogs/loading/SpinnerDialog.h"

namespace client::ui::dialogs::apple {

// Signs in with the device maker's account, and closes with the answer, which may come before it has opened.
class AppleSignInDialog : public loading::SpinnerDialog {
public:
    Signal<> signalSuccess;
    Signal<> signalFail;  // the player has been told

    void initialise() override;

private:
    void errorH();
    void end(Signal<>& outcome);
};

}  // namespace client::ui::dialogs::apple
