/*
 * Sends the request to delete the account and tells the player how it went. execute() passes the
 * request to await(), and the outcome is handled in repliedH() or failedH(). Both end in
 * Core::showRestart() with a notice of their own.
 */
#include "main/settings/SettingsDeleteAccountCommand.h"

#include "main/Core.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"

namespace client::settings {

void SettingsDeleteAccountCommand::execute() {
    const auto request = ServerRequest::withRetry("gdpr.php");
    // This one field carries the wish; no field set here names the account.
    request->addPostVar("consented", 0);
    await(_server.executeRequest(request));
}

// There is no way on from here: the player has left.
void SettingsDeleteAccountCommand::repliedH(const Value& /*reply*/) {
    Log::debug(this, "Delete account requested");
    ErrorDialogProperties notice(Core::localString->load(
        "Your account will be deleted within 30 days.\nSpinning the reels again will cancel the deletion."));
    notice.title = Core::localString->load("Account Deletion Request Sent");
    notice.continueButtonLabel.clear();
    notice.hasReportButton = false;
    notice.multiline = true;
    Core::showRestart(notice);
}

// Unlike repliedH(), this gives the continue button a label and leaves hasReportButton at its
// default, since the text sends the player to support.
void SettingsDeleteAccountCommand::failedH(const Value& /*error*/) {
    Log::debug(this, "Error in delete account request");
    ErrorDialogProperties notice(Core::localString->load(
        "There was a problem processing your request to delete your account\nPlease try again or contact support."));
    notice.title = Core::localString->load("Account Deletion Request Failed");
    notice.continueButtonLabel = Core::localString->load("OK");
    notice.multiline = true;
    Core::showRestart(notice);
}

}  // namespace client::settings
