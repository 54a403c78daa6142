#pragma once
#include "main/ui/dialogs/error/NativePanel.h"

namespace client::ui::dialogs::error {

// For a failure before there are dialogs. Its button writes to support, or ends the program.
class NativeErrorDialog : public NativePanel {
public:
    NativeErrorDialog(std::string title, std::string body, std::string emailSubject, std::string emailBody,
                      bool sendReport = true);

private:
    void clickH() override;

    const std::string _emailSubject;
    const std::string _emailBody;
    const bool _sendReport;
};

}  // namespace client::ui::dialogs::error
