/*
 * Runs the login behind a spinner in two steps: the authorisation, then a request for the profile.
 * With _skipAuth the first step is left out. Success, failure and cancelling all pass through end,
 * which detaches the listeners, dispatches one of the two signals and closes. restartIntoAccount
 * relies on the profile that the finished request holds.
 */
#include "main/ui/dialogs/fb/FbLoadingDialog.h"

#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/app/RtAppMain.h"
#include "main/data/UserData.h"
#include "main/data/UserManager.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "zel/fb/FbNxManager.h"

namespace client::ui::dialogs::fb {

using data::user::FbData;
using zel::fb::FbNxError;

namespace {

const std::string PROFILE_FIELDS = FbData::getMeFieldList();

}  // namespace

void FbLoadingDialog::initialise() {
    initialiseSpinner(local("Connecting to Facebook..."));
    // A dialog that is closed by now must not start a login.
    if (isClosed()) return;
    if (_skipAuth) return startGraphTest();
    Core::fb->signalAuthSuccess.add(this, &FbLoadingDialog::startGraphTest);
    Core::fb->signalAuthError.add(this, &FbLoadingDialog::authErrorH);
    // A cancel counts as a failure but opens no error dialog, since the player chose it.
    Core::fb->signalAuthCancel.add(this, [this] { end(signalFail); });
    Core::fb->authorise();
}

void FbLoadingDialog::authErrorH(const FbNxError& error) {
    Log::error(this, "fb code " + error.getVar(FbNxError::FB_CODE).text() + " : " +
                         error.getVar(FbNxError::FB_SUBCODE).text() + " : " +
                         error.getVar(FbNxError::LOGIN_REASON).text());
    fail(FbLoginError::ofAuthorisation(error));
}

void FbLoadingDialog::startGraphTest() {
    // Core::fb is shared and outlives this step: a later signal of its authorisation must not
    // start a second request.
    stopListening();
    _profileRequest = create<zel::fb::FbNxRequest>("me", Value::object({{"fields", PROFILE_FIELDS}}));
    _profileRequest->disableRetry();
    _profileRequest->signalComplete.add(this, &FbLoadingDialog::profileH);
    _profileRequest->signalError.add(this, &FbLoadingDialog::profileErrorH);
    Core::fb->graph(_profileRequest);
}

void FbLoadingDialog::profileH() {
    const Value profile = getFbMeData();
    Core::analyticsManager->appsFlyer().logFBConnect();
    Core::uid = profile["id"].text();
    // The user's data is filled before signalSuccess goes out, so its listeners find the profile
    // in place.
    FbData& fbData = Core::userManager->logIn(Core::uid).getFbData();
    fbData.parseGraph(FbData::ALL, profile, true);
    fbData.setAuthedSinceAppStart(true);
    end(signalSuccess);
}

void FbLoadingDialog::profileErrorH() {
    fail(FbLoginError::ofProfile(_profileRequest->getError().value_or(FbNxError())));
}

void FbLoadingDialog::fail(const FbLoginError& problem) {
    if (problem.endsSession) {
        // The session ends before the error is shown and signalFail is dispatched, so a listener
        // that tries again does not meet the old one.
        Core::fb->logout();
        Log::debug(this, "Session error, logout");
    }
    if (problem.isUnrecognised) Core::logError("FacebookError", "Request");
    Dialog::openError(problem.dialog);
    end(signalFail);
}

void FbLoadingDialog::end(Signal<FbLoadingDialog&>& outcome) {
    // A listener may end this dialog, as restartIntoAccount does; the hold keeps it usable until
    // close has run.
    const Hold hold(*this);
    stopListening();
    outcome.dispatch(*this);
    close();
}

void FbLoadingDialog::restartIntoAccount() {
    const Hold hold(*this);  // the restart ends all dialogs
    Core::app->restart(false, true);
    // The profile and the flag are read from this dialog after the restart, so the hold has to
    // last until here.
    Core::app->postFacebookLogin(getFbMeData(), _awardCoinsForConnect);
}

// Runs after the authorisation, at the end and on destruction, so it has to bear repeated calls, a
// Core::fb that is gone and a request that was never made.
void FbLoadingDialog::stopListening() {
    if (Core::fb) {
        Core::fb->signalAuthSuccess.removeOwner(*this);
        Core::fb->signalAuthError.removeOwner(*this);
        Core::fb->signalAuthCancel.removeOwner(*this);
    }
    if (!_profileRequest) return;
    _profileRequest->signalComplete.removeOwner(*this);
    _profileRequest->signalError.removeOwner(*this);
}

void FbLoadingDialog::destroy() {
    stopListening();
    SpinnerDialog::destroy();
}

}  // namespace client::ui::dialogs::fb
