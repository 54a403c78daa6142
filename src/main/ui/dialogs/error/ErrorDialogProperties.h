#pragma once
#include <string>

namespace client::ui::dialogs::error {

// What an error dialog says and offers. Whoever meets a failure makes one, and changes what differs. All texts are
// shown as they stand; those that it starts with are in the player's language.
struct ErrorDialogProperties {
    explicit ErrorDialogProperties(std::string message = {}, std::string errorCode = {});

    std::string title;  // empty: no such line, as with the message
    std::string message;
    bool hasReportButton = true;
    std::string reportButtonLabel;
    std::string continueButtonLabel;  // empty: the player can't close it
    bool toSplash = true;             // for the restart that follows, where one does
    bool multiline = false;
    std::string errorCode;  // not shown
};

}  // namespace client::ui::dialogs::error
