/*
 * Opens the system's dialogs by handing a dialog class, its turn and its arguments to open(), or
 * by queueing a dialog that was made beforehand. Turn::PRIORITY is the rule; openAlert() lets its
 * caller choose, and openCrosspromoDialog() takes Turn::LAST. The picture dialogs go through
 * openOnceLoaded(), which holds them out of the queue until their graphic has come. The two
 * sign-in dialogs get their follow-up here, through signals.
 */
#include "main/ui/dialogs/SystemDialogs.h"

#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/ui/dialogs/alert/AlertDialog.h"
#include "main/ui/dialogs/alert/VarDialog.h"
#include "main/ui/dialogs/apple/AppleSignInDialog.h"
#include "main/ui/dialogs/connection/RetryConnectionDialog.h"
#include "main/ui/dialogs/connection/RetryStatusDialog.h"
#include "main/ui/dialogs/error/ErrorDialog.h"
#include "main/ui/dialogs/error/NativeXReportDialog.h"
#include "main/ui/dialogs/error/TrialPayReportDialog.h"
#include "main/ui/dialogs/faq/FaqDialog.h"
#include "main/ui/dialogs/fb/FbLoadingDialog.h"
#include "main/ui/dialogs/fbnag/FbNagDialog.h"
#include "main/ui/dialogs/gamecircle/GameCircleNagDialog.h"
#include "main/ui/dialogs/gdpr/GDPRDialog.h"
#include "main/ui/dialogs/hostwelcome/BaseHostWelcomeDialog.h"
#include "main/ui/dialogs/loading/CancelLoadingDialog.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"
#include "main/ui/dialogs/loading/MessageLoadingDialog.h"
#include "main/ui/dialogs/loading/ProgressLoadingDialog.h"
#include "main/ui/dialogs/reportproblem/ReportProblemDialog.h"
#include "main/ui/dialogs/sale/SalesDialog.h"
#include "main/ui/dialogs/status/StatusDialog.h"
#include "main/ui/dialogs/update/UpdateDialog.h"
#include "theme/factories/IThemeViewFactory.h"

namespace client::Dialog {

namespace dialogs = ui::dialogs;

namespace {

// Makes the dialog at once but queues it only when its picture has loaded, so the returned handle
// may stand for a dialog that has no place in the queue yet.
Opened<dialogs::sale::SalesDialog> openOnceLoaded(Turn turn, const std::string& url) {
    const auto dialog = create<dialogs::sale::SalesDialog>(url);
    // The handler lives in the dialog's own signal, so it captures a plain pointer; a shared one
    // would make the dialog keep itself alive. sharedFrom() gets the shared pointer back for the
    // queue.
    dialog->signalSaleGraphicLoaded.add(dialog.get(),
                                        [turn, loaded = dialog.get()] { queue(turn, sharedFrom(loaded)); });
    return dialog;
}

}  // namespace

// An empty buttonText is passed on as it is, and AlertDialog then labels the button Continue. With
// multiline it gives the message a width of 520, otherwise 0.
Opened<dialogs::alert::AlertDialog> openAlert(std::string message, std::string buttonText, bool priority,
                                              bool multiline) {
    return open<dialogs::alert::AlertDialog>(priorityIf(priority), std::move(message), std::move(buttonText),
                                             multiline);
}

void openIAPBlockDialog(std::string message) {
    openAlert(std::move(message), {}, true);
}

// The answer isn't returned here: the caller waits for the dialog to close and then asks it for
// getButtonClicked().
Opened<dialogs::alert::VarDialog> openVar(std::string header, std::string body,
                                          std::vector<dialogs::alert::VarButton> buttons, bool showCloseButton) {
    return open<dialogs::alert::VarDialog>(Turn::PRIORITY, std::move(header), std::move(body), std::move(buttons),
                                           showCloseButton);
}

Opened<dialogs::status::StatusDialog> openStatus(std::string message) {
    return open<dialogs::status::StatusDialog>(Turn::PRIORITY, std::move(message));
}

Opened<dialogs::update::UpdateDialog> openUpdate(bool optional, std::string changeLog) {
    return open<dialogs::update::UpdateDialog>(Turn::PRIORITY, optional, std::move(changeLog));
}

// Gives back no handle, so a caller can't follow this dialog.
void openGDPR(std::string url) {
    open<dialogs::gdpr::GDPRDialog>(Turn::PRIORITY, std::move(url));
}

Opened<dialogs::faq::IFaqDialog> openFaq() {
    return open<dialogs::faq::FaqDialog>(Turn::PRIORITY);
}

Opened<dialogs::error::ErrorDialog> openError(dialogs::error::ErrorDialogProperties properties) {
    return open<dialogs::error::ErrorDialog>(Turn::PRIORITY, std::move(properties));
}

Opened<dialogs::reportproblem::ReportProblemDialog> openErrorReport() {
    Core::exitFullscreen();
    return open<dialogs::reportproblem::ReportProblemDialog>(Turn::PRIORITY);
}

Opened<dialogs::error::NativeXReportDialog> openNativeXReportDialog() {
    return open<dialogs::error::NativeXReportDialog>(Turn::PRIORITY);
}

Opened<dialogs::error::TrialPayReportDialog> openTrialPayReportDialog() {
    return open<dialogs::error::TrialPayReportDialog>(Turn::PRIORITY);
}

// Returns null while the login is switched off, so callers must check the handle before they use
// it.
Opened<dialogs::fb::FbLoadingDialog> openFBLoadingDialog(bool awardCoinsForConnect) {
    using dialogs::fb::FbLoadingDialog;
    if (!Core::isFbLoginEnabled) return nullptr;
    const auto dialog = open<FbLoadingDialog>(Turn::PRIORITY, false, awardCoinsForConnect);
    dialog->signalSuccess.add(dialog.get(), &FbLoadingDialog::restartIntoAccount);
    // A failed login leads on to the nag dialog; the lambda drops the handle that openFbNag()
    // returns.
    dialog->signalFail.add(dialog.get(), [] { openFbNag(); });
    return dialog;
}

Opened<dialogs::fbnag::FbNagDialog> openFbNag() {
    return open<dialogs::fbnag::FbNagDialog>(Turn::PRIORITY, true);
}

Opened<dialogs::apple::AppleSignInDialog> openAppleSignInLoadingDialog() {
    const auto dialog = open<dialogs::apple::AppleSignInDialog>(Turn::PRIORITY);
    // Failure needs no handler here, since AppleSignInDialog opens its own error before it reports
    // one. On success the restart runs inside the dialog's end(), which closes the dialog only
    // after this handler returns.
    dialog->signalSuccess.addOnce(dialog.get(), [] {
        Core::app->restart(false, true);
        Core::app->postAppleLogin();
    });
    return dialog;
}

Opened<dialogs::gamecircle::GameCircleNagDialog> openGameCircleNag(std::string message) {
    return open<dialogs::gamecircle::GameCircleNagDialog>(Turn::PRIORITY, std::move(message));
}

Opened<dialogs::loading::LoadingDialog> openLoading(std::string id) {
    return open<dialogs::loading::LoadingDialog>(Turn::PRIORITY, std::move(id));
}

Opened<dialogs::loading::MessageLoadingDialog> openMessageLoading(std::string message) {
    return open<dialogs::loading::MessageLoadingDialog>(Turn::PRIORITY, std::move(message));
}

Opened<dialogs::loading::ProgressLoadingDialog> openProgressLoading(std::string message) {
    return open<dialogs::loading::ProgressLoadingDialog>(Turn::PRIORITY, std::move(message));
}

Opened<dialogs::loading::CancelLoadingDialog> openCancelLoading(std::string message) {
    return open<dialogs::loading::CancelLoadingDialog>(Turn::PRIORITY, std::move(message));
}

Opened<dialogs::connection::RetryStatusDialog> openRetryStatus() {
    return open<dialogs::connection::RetryStatusDialog>(Turn::PRIORITY);
}

// Only the message and the button label have fallbacks, so a call without arguments still shows a
// text and a labelled button; an empty title or note is passed on empty.
Opened<dialogs::connection::RetryConnectionDialog> openRetryConnection(std::string message, std::string buttonLabel,
                                                                       bool enableReportError, std::string titleString,
                                                                       std::string noteString) {
    if (message.empty()) message = Core::localString->load("The connection to the server was interrupted.");
    if (buttonLabel.empty()) buttonLabel = Core::localString->load("Retry");
    return open<dialogs::connection::RetryConnectionDialog>(Turn::PRIORITY, std::move(message), std::move(buttonLabel),
                                                            enableReportError, std::move(titleString),
                                                            std::move(noteString));
}

Opened<dialogs::sale::SalesDialog> openSalesDialog(std::string url) {
    return openOnceLoaded(Turn::PRIORITY, url);
}

Opened<dialogs::sale::SalesDialog> openWhatsNewDialog(std::string url) {
    return openOnceLoaded(Turn::PRIORITY, url);
}

// Null tells the caller that there is nothing to show; no dialog is made for an empty address.
Opened<DisplayDialog> createWhatsNewDialog() {
    const std::string picture = Core::bootVars["whats_new_img_url"].text();
    return picture.empty() ? nullptr : openWhatsNewDialog(picture);
}

// Takes the last turn, and joins the queue when the picture has loaded, not at this call.
Opened<dialogs::sale::SalesDialog> openCrosspromoDialog(std::string adImgUrl) {
    return openOnceLoaded(Turn::LAST, adImgUrl);
}

// The theme's factory makes the dialog, so a theme can bring its own kind. It is queued directly
// because open() would construct a fixed class.
Opened<dialogs::hostwelcome::BaseHostWelcomeDialog> openHostWelcomeDialog() {
    return queue(Turn::PRIORITY,
                 Core::injector->getInstance<theme::factories::IThemeViewFactory>().createHostWelcomeDialog());
}

}  // namespace client::Dialog
