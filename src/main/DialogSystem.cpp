/*
 * Opens the dialogs that concern the app as a whole: alerts, errors, loading, lost connections,
 * sign-in, updates, sales and the welcome. Most functions make one dialog, queue it straight away
 * over the one on the screen and return it, so that the caller can listen to its signals. The
 * sales dialogs take another path through openOnceLoaded, which queues them only when their
 * graphic has arrived. Some functions also reach the app, the translations or the injector through
 * Core, which must be filled in before they are called.
 */
#include "main/Core.h"
#include "main/Dialog.h"
#include "main/RtAppMain.h"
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

namespace client {

namespace dialogs = ui::dialogs;

namespace {

// The dialog is returned before it is queued. It enters the queue, with the given turn, when its
// graphic has loaded; if that signal never comes, it never opens.
Dialog::Opened<dialogs::sale::SalesDialog> openOnceLoaded(Dialog::Turn turn, const std::string& url) {
    const auto dialog = create<dialogs::sale::SalesDialog>(url);
    // The closure holds a plain pointer because the signal belongs to the dialog: a shared pointer
    // here would make the dialog own itself and never be freed. sharedFrom gets the shared pointer
    // back when the engine needs one.
    dialog->signalSaleGraphicLoaded.add(dialog.get(),
                                        [turn, loaded = dialog.get()] { Dialog::queue(turn, sharedFrom(loaded)); });
    return dialog;
}

}  // namespace

// The caller builds the dialog, so this only queues it, behind those that wait.
Dialog::Opened<ChromeUIDialog> Dialog::openChrome(Opened<ChromeUIDialog> dialog) {
    return queue(Turn::LAST, std::move(dialog));
}

// Like openChrome it takes a finished dialog, but puts it over the one on the screen.
Dialog::Opened<GameDialog> Dialog::openPayTableDialog(Opened<GameDialog> dialog) {
    return queue(Turn::PRIORITY, std::move(dialog));
}

Dialog::Opened<dialogs::alert::AlertDialog> Dialog::openAlert(std::string message, std::string buttonText,
                                                              bool priority, bool multiline) {
    // The flag chooses between two turns only: true gives PRIORITY, false gives LAST. An alert
    // never gets NEXT.
    return open<dialogs::alert::AlertDialog>(priorityIf(priority), std::move(message), std::move(buttonText),
                                             multiline);
}

void Dialog::openIAPBlockDialog(std::string message) {
    // The empty braces pass an empty button text, and true puts the alert over the current dialog.
    openAlert(std::move(message), {}, true);
}

Dialog::Opened<dialogs::alert::VarDialog> Dialog::openVar(std::string header, std::string body,
                                                          std::vector<dialogs::alert::VarButton> buttons,
                                                          bool showCloseButton) {
    return open<dialogs::alert::VarDialog>(Turn::PRIORITY, std::move(header), std::move(body), std::move(buttons),
                                           showCloseButton);
}

Dialog::Opened<dialogs::status::StatusDialog> Dialog::openStatus(std::string message) {
    return open<dialogs::status::StatusDialog>(Turn::PRIORITY, std::move(message));
}

Dialog::Opened<dialogs::update::UpdateDialog> Dialog::openUpdate(bool optional, std::string changeLog) {
    return open<dialogs::update::UpdateDialog>(Turn::PRIORITY, optional, std::move(changeLog));
}

void Dialog::openGDPR(std::string url) {
    open<dialogs::gdpr::GDPRDialog>(Turn::PRIORITY, std::move(url));
}

// Callers get only the interface, so the concrete FAQ class can change without touching them.
Dialog::Opened<dialogs::faq::IFaqDialog> Dialog::openFaq() {
    return open<dialogs::faq::FaqDialog>(Turn::PRIORITY);
}

Dialog::Opened<dialogs::error::ErrorDialog> Dialog::openError(dialogs::error::ErrorDialogProperties properties) {
    return open<dialogs::error::ErrorDialog>(Turn::PRIORITY, std::move(properties));
}

Dialog::Opened<dialogs::reportproblem::ReportProblemDialog> Dialog::openErrorReport() {
    return open<dialogs::reportproblem::ReportProblemDialog>(Turn::PRIORITY);
}

Dialog::Opened<dialogs::error::NativeXReportDialog> Dialog::openNativeXReportDialog() {
    return open<dialogs::error::NativeXReportDialog>(Turn::PRIORITY);
}

Dialog::Opened<dialogs::error::TrialPayReportDialog> Dialog::openTrialPayReportDialog() {
    return open<dialogs::error::TrialPayReportDialog>(Turn::PRIORITY);
}

// Returns null when Facebook login is switched off, so callers must check the result before they
// use it.
Dialog::Opened<dialogs::fb::FbLoadingDialog> Dialog::openFBLoadingDialog(bool awardCoinsForConnect) {
    using dialogs::fb::FbLoadingDialog;
    if (!Core::isFbLoginEnabled) return nullptr;
    const auto dialog = open<FbLoadingDialog>(Turn::PRIORITY, false, awardCoinsForConnect);
    // Listening after the dialog is queued is early enough, since it opens after the next frame at
    // the earliest.
    dialog->signalSuccess.add(dialog.get(), &FbLoadingDialog::restartIntoAccount);
    // The closure captures nothing, so the nag dialog it opens doesn't depend on the loading
    // dialog still being there.
    dialog->signalFail.add(dialog.get(), [] { open<dialogs::fbnag::FbNagDialog>(Turn::PRIORITY, true); });
    return dialog;
}

Dialog::Opened<dialogs::apple::AppleSignInDialog> Dialog::openAppleSignInLoadingDialog() {
    const auto dialog = open<dialogs::apple::AppleSignInDialog>(Turn::PRIORITY);
    // addOnce drops the listener after its first call, so a repeated success signal can't restart
    // the app twice.
    dialog->signalSuccess.addOnce(dialog.get(), [] {
        Core::app->restart(false, true);
        // Called on the same app object once restart has returned, so the login step comes after
        // the restart call.
        Core::app->postAppleLogin();
    });
    return dialog;
}

Dialog::Opened<dialogs::gamecircle::GameCircleNagDialog> Dialog::openGameCircleNag(std::string message) {
    return open<dialogs::gamecircle::GameCircleNagDialog>(Turn::PRIORITY, std::move(message));
}

Dialog::Opened<dialogs::loading::LoadingDialog> Dialog::openLoading(std::string id) {
    return open<dialogs::loading::LoadingDialog>(Turn::PRIORITY, std::move(id));
}

Dialog::Opened<dialogs::loading::MessageLoadingDialog> Dialog::openMessageLoading(std::string message) {
    return open<dialogs::loading::MessageLoadingDialog>(Turn::PRIORITY, std::move(message));
}

Dialog::Opened<dialogs::loading::ProgressLoadingDialog> Dialog::openProgressLoading(std::string message) {
    return open<dialogs::loading::ProgressLoadingDialog>(Turn::PRIORITY, std::move(message));
}

Dialog::Opened<dialogs::loading::CancelLoadingDialog> Dialog::openCancelLoading(std::string message) {
    return open<dialogs::loading::CancelLoadingDialog>(Turn::PRIORITY, std::move(message));
}

Dialog::Opened<dialogs::connection::RetryStatusDialog> Dialog::openRetryStatus() {
    return open<dialogs::connection::RetryStatusDialog>(Turn::PRIORITY);
}

// An empty message or button label stands for a default text, while the title and the note are
// passed on as they are, even when empty.
Dialog::Opened<dialogs::connection::RetryConnectionDialog> Dialog::openRetryConnection(std::string message,
                                                                                       std::string buttonLabel,
                                                                                       bool enableReportError,
                                                                                       std::string titleString,
                                                                                       std::string noteString) {
    // The defaults are looked up at each call, so they come from the translations loaded at that
    // moment. Both must be filled in before the strings are moved into the dialog below.
    if (message.empty()) message = Core::localString->load("The connection to the server was interrupted.");
    if (buttonLabel.empty()) buttonLabel = Core::localString->load("Retry");
    return open<dialogs::connection::RetryConnectionDialog>(Turn::PRIORITY, std::move(message), std::move(buttonLabel),
                                                            enableReportError, std::move(titleString),
                                                            std::move(noteString));
}

Dialog::Opened<dialogs::sale::SalesDialog> Dialog::openSalesDialog(std::string url) {
    return openOnceLoaded(Turn::PRIORITY, url);
}

Dialog::Opened<dialogs::sale::SalesDialog> Dialog::openWhatsNewDialog(std::string url) {
    return openOnceLoaded(Turn::PRIORITY, url);
}

// Waits for its graphic as the sales dialog does, but then goes behind the waiting dialogs instead
// of over the current one.
Dialog::Opened<dialogs::sale::SalesDialog> Dialog::openCrosspromoDialog(std::string adImgUrl) {
    return openOnceLoaded(Turn::LAST, adImgUrl);
}

// The theme's factory, found through the injector, makes the dialog, so each theme can supply its
// own. That is why this calls queue and not open, which would construct the class itself.
Dialog::Opened<dialogs::hostwelcome::BaseHostWelcomeDialog> Dialog::openHostWelcomeDialog() {
    return queue(Turn::PRIORITY,
                 Core::injector->getInstance<theme::factories::IThemeViewFactory>().createHostWelcomeDialog());
}

}  // namespace client
