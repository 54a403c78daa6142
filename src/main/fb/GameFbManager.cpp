/*
 * Listens to the network manager and turns failures into another try. A failure either offers the
 * player a button to send again, or goes through fbRetry(), which logs out and asks for a new
 * sign-in. _requestWaits and _dialogWaits remember across that sign-in what is to be resumed, and
 * signedInH() clears them. Openings and completions of dialogs go on to the statistics.
 */
#include "main/fb/GameFbManager.h"

#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/fb/GameFbDialog.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/alert/AlertDialog.h"
#include "zel/fb/FbNxManager.h"

namespace client::fb {

using zel::fb::FbNxDialog;
using zel::fb::FbNxError;
using zel::fb::FbNxRequest;

namespace {

bool hasCode(const std::optional<FbNxError>& error, FbNxError::Code code) {
    return error && error->getVar(FbNxError::FB_CODE) == Value(int{code});
}

void report(const char* event, const FbNxDialog& dialog) {
    // Dialogs of another class have no type to record, and are passed over.
    const auto* const sent = dynamic_cast<const GameFbDialog*>(&dialog);
    if (sent) Core::analyticsManager->logEvent(event, sent->getRecordObject());
}

}  // namespace

GameFbManager::GameFbManager() {
    Core::fb->signalRequestError.add(this, &GameFbManager::requestErrorH);
    Core::fb->signalDialogError.add(this, &GameFbManager::dialogErrorH);
    Core::fb->signalDialogOpened.add(this, [](const FbNxDialog& dialog) { report("fbdialog_open", dialog); });
    Core::fb->signalDialogComplete.add(this, [](const FbNxDialog& dialog) { report("fbdialog_sent", dialog); });
}

bool GameFbManager::isFBConnected() {
    return !Core::localMode;
}

void GameFbManager::requestErrorH(const FbNxRequest& request) {
    if (!request.canRetry()) return;
    // Only this code gets a plain second try; a request with another code, or with no error data,
    // goes through a new sign-in. For dialogs it is the other way round: one code leads to the
    // sign-in.
    if (hasCode(request.getError(), FbNxError::FB_CODE_INVALID)) {
        offerAgain([] { Core::fb->resumeRequests(); });
    } else {
        fbRetry(_requestWaits);
    }
}

void GameFbManager::dialogErrorH(const FbNxDialog& dialog) {
    if (!dialog.canRetry()) return;
    if (hasCode(dialog.getErrorData(), FbNxError::FB_CODE_COOKIE_FAIL)) {
        alert(Core::localString->load("Your Facebook session has expired, and may require you to login again."),
              Core::localString->load("Ok"), [this] { fbRetry(_dialogWaits); });
    } else {
        offerAgain([] { Core::fb->retryDialog(); });
    }
}

// The listeners stay until a sign-in has worked, whoever asked for it.
void GameFbManager::fbRetry(bool& waits) {
    // Without this, a second failure before the sign-in would add every listener twice.
    stopListening();
    // The other flag is left as it is, so one sign-in can resume both a request and a dialog.
    waits = true;
    Core::fb->logout();
    Core::fb->signalAuthSuccess.add(this, &GameFbManager::signedInH);
    Core::fb->signalAuthError.add(this, [this] { offerAgain([] { Core::fb->authorise(); }); });
    // Cancelling leaves the flag set, so a later sign-in still resumes what waits.
    Core::fb->signalAuthCancel.add(this, [this] {
        const std::string name = Core::localString->load("ApplicationName");
        alert(Core::localString->loadString("{ApplicationName} requires a facebook session to use this feature.", name,
                                            "{ApplicationName}"),
              "", [] {});
    });
    Core::fb->authorise();
}

void GameFbManager::signedInH() {
    // This comes before anything is resumed: a new failure may call fbRetry() again, and its fresh
    // listeners must not be removed here.
    stopListening();
    if (std::exchange(_requestWaits, false)) Core::fb->resumeRequests();
    if (std::exchange(_dialogWaits, false)) Core::fb->retryDialog();
}

void GameFbManager::stopListening() {
    Core::fb->signalAuthSuccess.removeOwner(*this);
    Core::fb->signalAuthError.removeOwner(*this);
    Core::fb->signalAuthCancel.removeOwner(*this);
}

void GameFbManager::offerAgain(Action tryAgain) {
    alert(Core::localString->load("Unable to connect with Facebook."), Core::localString->load("Try again"),
          std::move(tryAgain));
}

void GameFbManager::alert(const std::string& message, const std::string& button, Action closed) {
    const auto dialog = Dialog::openAlert(message, button, /*priority=*/true);
    // The action hangs on the closing of the alert, and doesn't ask which button was used.
    dialog->signalPostClose.add(this, std::move(closed));
}

}  // namespace client::fb
