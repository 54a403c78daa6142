#pragma once
#include "main/ui/dialogs/WebPageDialog.h"

namespace client::ui::dialogs::gdpr {

// The server's page on privacy.
class GDPRDialog : public WebPageDialog {
public:
    using WebPageDialog::WebPageDialog;
};

}  // namespace client::ui::dialogs::gdpr
