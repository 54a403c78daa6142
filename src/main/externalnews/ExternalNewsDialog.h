#pragma once
#include "main/ui/dialogs/WebPageDialog.h"

namespace client::externalnews {

// A web page of the server's, on whatever it wants to say at the start.
class ExternalNewsDialog : public ui::dialogs::WebPageDialog {
public:
    using WebPageDialog::WebPageDialog;

    void resizeH() override;

private:
    void missesWayOut() override;

    std::shared_ptr<IButton> _closeButton;
};

}  // namespace client::externalnews
