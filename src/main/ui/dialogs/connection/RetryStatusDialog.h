#pragma once
#include "main/ui/dialogs/loading/SpinnerDialog.h"

namespace client::ui::dialogs::connection {

// Shows while a connection is tried again; whoever watches over it closes this.
class RetryStatusDialog : public loading::SpinnerDialog {
public:
    void initialise() override { initialiseSpinner(local("Trying to connect to the server...")); }
};

}  // namespace client::ui::dialogs::connection
