/*
 * Builds the gallery rows for the app's general dialogs: alerts, errors, loading, connection,
 * sign-in, consent and sales. Nearly all of them go through Dialog, with fixed test texts where a
 * text is needed. The native error is the exception, since it is created and shown directly and so
 * is given no turn. Addresses for the consent page and the sales posters are worked out when their
 * rows run.
 */
#include "debug/gallery/DialogGallery.h"
#include "main/Core.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/alert/VarDialog.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"
#include "main/ui/dialogs/error/NativeErrorDialog.h"
#include "main/ui/dialogs/fb/FbConnectDialog.h"
#include "main/ui/dialogs/fbnag/FbNagDialog.h"

namespace debug::gallery {

namespace {

void openSales() {
    // Typed as std::string because the path is joined with +, which two plain character pointers
    // do not allow. "100" becomes externalassets/sales/100.png, which getAssetUrl then turns into
    // the full address. One run opens three dialogs.
    for (const std::string poster : {"100", "112", "122"}) {
        Dialog::openSalesDialog(Core::getAssetUrl("externalassets/sales/" + poster + ".png"));
    }
}

void showNativeError() {
    // Looks a text up by its English wording, so the sentences below serve as keys. Changing a
    // single character of one asks for a different entry.
    const auto local = [](const char* id) { return Core::localString->load(id); };
    const std::string body = local("Oops, something went wrong while loading the game.") + "\n" +
                             local("Please send us a report so we can get this fixed!");
    // Only the sentence is looked up; the dashes and line breaks around it are the same in every
    // language.
    const std::string report = "\n \n---" + local("Please add any additional information above this line") + "----\n\n";
    // The title, body and report have been through the lookup, while the line with the error
    // number is passed as it stands.
    create<client::ui::dialogs::error::NativeErrorDialog>(local("Error"), body, "Error #123 while loading", report)
        ->show();
}

}  // namespace

GalleryRows systemRows() {
    namespace dialogs = client::ui::dialogs;
    // Static, so that the lambdas can use it without a capture. Only the two Facebook rows that
    // name their dialog class need it.
    static constexpr Dialog::Turn PRIORITY = Dialog::Turn::PRIORITY;
    // The rows stand in alphabetical order, regardless of case.
    return {
        {"AlertDialog", [] { Dialog::openAlert("Alert text", "Button text", true); }},
        {"AppleSignInDialog", [] { Dialog::openAppleSignInLoadingDialog(); }},
        {"CancelLoadingDialog", [] { Dialog::openCancelLoading("Test Loading Message"); }},
        {"ErrorDialog", [] { Dialog::openError(ErrorDialogProperties("Test Error Message", "123")); }},
        {"FaqDialog", [] { Dialog::openFaq(); }},
        {"FbConnectDialog", [] { Dialog::open<dialogs::fb::FbConnectDialog>(PRIORITY, false); }},
        {"FbLoadingDialog", [] { Dialog::openFBLoadingDialog(); }},
        {"FbNagDialog", [] { Dialog::open<dialogs::fbnag::FbNagDialog>(PRIORITY, true); }},
        {"GameCircleNagDialog", [] { Dialog::openGameCircleNag(); }},
        {"GDPRDialog", [] { Dialog::openGDPR(Core::bootVars["gdprConsentURL"].text()); }},
        {"HostWelcomeDialog", [] { Dialog::openHostWelcomeDialog(); }},
        {"LoadingDialog", [] { Dialog::openLoading(); }},
        {"MessageLoadingDialog", [] { Dialog::openMessageLoading("Test Loading Message"); }},
        {"NativeErrorDialog", showNativeError},
        {"NativeXReportDialog", [] { Dialog::openNativeXReportDialog(); }},
        {"ProgressLoadingDialog", [] { Dialog::openProgressLoading("Test Loading Message"); }},
        {"ReportProblemDialog", [] { Dialog::openErrorReport(); }},
        {"RetryConnectionDialog", [] { Dialog::openRetryConnection("Test message", "Test button label", true); }},
        {"RetryStatusDialog", [] { Dialog::openRetryStatus(); }},
        {"SalesDialog", openSales},
        {"StatusDialog", [] { Dialog::openStatus("Test Status Message"); }},
        {"TrialPayReportDialog", [] { Dialog::openTrialPayReportDialog(); }},
        {"UpdateDialog", [] { Dialog::openUpdate(true, "Test message"); }},
        {"VarDialog", [] { Dialog::openVar("Test Header", "Test body text.", {}, true); }},
    };
}

}  // namespace debug::gallery
