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
    const auto resume = [] { Core::fb->resumeRequests(); };
    if (hasCode(request.getError(), FbNxError::FB_CODE_INVALID)) {
        offerAgain(resume);
    } else {
        fbRetry(resume);
    }
}

void GameFbManager::dialogErrorH(const FbNxDialog& dialog) {
    if (!dialog.canRetry()) return;
    const auto showAgain = [] { Core::fb->retryDialog(); };
    if (hasCode(dialog.getErrorData(), FbNxError::FB_CODE_COOKIE_FAIL)) {
        alert(Core::localString->load("Your Facebook session has expired, and may require you to login again."),
              Core::localString->load("Ok"), [this, showAgain] { fbRetry(showAgain); });
    } else {
        offerAgain(showAgain);
    }
}

// The listeners stay until a sign-in has worked, whoever asked for it.
void GameFbManager::fbRetry(Action retry) {
    stopListening();
    _retry = std::move(retry);
    Core::fb->logout();
    Core::fb->signalAuthSuccess.add(this, [this] {
        stopListening();
        std::exchange(_retry, nullptr)();
    });
    Core::fb->signalAuthError.add(this, [this] { offerAgain([] { Core::fb->authorise(); }); });
    Core::fb->signalAuthCancel.add(this, [this] {
        const std::string name = Core::localString->load("ApplicationName");
        alert(Core::localString->loadString("{ApplicationName} requires a facebook session to use this feature.", name,
                                            "{ApplicationName}"),
              "", [] {});
    });
    Core::fb->authorise();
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
    dialog->signalPostClose.add(this, std::move(closed));
}

}  // namespace client::fb
