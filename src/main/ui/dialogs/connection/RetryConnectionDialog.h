#pragma once
#include "main/ui/dialogs/titledialog/TitleDialog.h"
#include "zel/ui/dialog/IUrgentDialog.h"

namespace client::ui::dialogs::connection {

// Asks before a connection is tried again. Its close is the answer, so closing it from code retries as well.
class RetryConnectionDialog : public TitleDialog, public zel::ui::dialog::IUrgentDialog {
public:
    // Title and note are translated here, and have their defaults; message and label are shown as they stand.
    RetryConnectionDialog(std::string message, std::string buttonLabel, bool enableReportError,
                          std::string titleString = {}, std::string noteString = {});

    void initialise() override;

private:
    const std::string _message;
    const std::string _buttonLabel;
    const bool _enableReportError;
    const std::string _title;
    const std::string _note;
};

}  // namespace client::ui::dialogs::connection
