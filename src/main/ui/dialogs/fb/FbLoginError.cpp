/*
 * Turns an error from the social network into the text the player reads and the steps the login
 * has to take. ofAuthorisation and ofProfile both start from generalProblem and overwrite what the
 * error tells more exactly. FbLoadingDialog::fail then logs out on endsSession and logs an error
 * on isUnrecognised.
 */
#include "main/ui/dialogs/fb/FbLoginError.h"

#include "main/Core.h"
#include "main/Words.h"

namespace client::ui::dialogs::fb {

using zel::fb::FbNxError;

namespace {

FbLoginError generalProblem() {
    FbLoginError problem;
    problem.dialog.title.clear();
    problem.dialog.message = local("There was a problem logging into Facebook, please try again later.");
    problem.dialog.continueButtonLabel = local("Ok");
    return problem;
}

// An absent code becomes an empty optional, which is not the same as FB_CODE_INVALID. Compared
// with a number, an empty optional is unequal, so `==` gives false and `!=` gives true; the
// callers have to allow for that.
std::optional<double> codeOf(const FbNxError& error) {
    if (!error.hasVar(FbNxError::FB_CODE)) return std::nullopt;
    return error.getVar(FbNxError::FB_CODE).toNumber();
}

// What the network itself gives as the reason, where it gives one.
std::optional<std::string> statedReason(const FbNxError& error) {
    // The network's own message comes first, but only if it is marked for the player and is really
    // there.
    if (error.getVar(FbNxError::FB_SHOULD_NOTIFY).toBool() && error.hasVar(FbNxError::FB_MESSAGE)) {
        return local("Error logging into Facebook: ") + error.getVar(FbNxError::FB_MESSAGE).text();
    }
    if (error.getVar(FbNxError::EXCEPTION_ID).text() != FbNxError::EXCEPTION_AUTHORISATION) return std::nullopt;
    // Both cases below carry the same exception id; only the debug text tells a refused
    // application from an expired session.
    if (error.getVar(FbNxError::EXCEPTION_DEBUG).text().find("ApiException:Invalid application") != std::string::npos) {
        return local("This facebook account is not authorized to use this application.");
    }
    return local("Your Facebook session has expired. Please open the Facebook application and login again.");
}

}  // namespace

FbLoginError FbLoginError::ofAuthorisation(const FbNxError& error) {
    FbLoginError problem = generalProblem();
    error::ErrorDialogProperties& dialog = problem.dialog;
    dialog.message = statedReason(error).value_or(dialog.message);

    const std::optional<double> code = codeOf(error);
    // Without the first test an absent code would end the session too, since it is unequal to
    // FB_CODE_INVALID.
    problem.endsSession = code && code != FbNxError::FB_CODE_INVALID;
    if (code == FbNxError::FB_CODE_INVALID_TOKEN) {
        // The flag also picks the message: a changed password gets the two sentences, another
        // subcode the short one. Either replaces the stated reason from above.
        dialog.multiline =
            error.getVar(FbNxError::FB_SUBCODE).toNumber() == +FbNxError::FB_SUBCODE_SYSTEM_PASSWORD_CHANGED;
        dialog.message = dialog.multiline
                             ? local("Your Facebook password has changed.") + " " +
                                   local("Please update it by opening Settings > Facebook and tapping on your name")
                             : local("Facebook session has expired, please try again.");
    } else if (!code && error.getVar(FbNxError::LOGIN_REASON).text() == FbNxError::LOGIN_REASON_SYSTEM_DISALLOWED) {
        // Reached only without a code, so endsSession is false and no logout follows. The remedy
        // lies in the device's settings, hence no report button.
        dialog.multiline = true;
        dialog.hasReportButton = false;
        dialog.message = Core::localString->loadString(
            "Please allow access to Facebook by opening Settings>Facebook and making sure {ApplicationName} is turned "
            "on.",
            local("ApplicationName"), "{ApplicationName}");
    }
    return problem;
}

FbLoginError FbLoginError::ofProfile(const FbNxError& error) {
    FbLoginError problem = generalProblem();
    std::string& message = problem.dialog.message;
    const std::optional<double> code = codeOf(error);
    if (code == FbNxError::FB_CODE_INVALID_TOKEN || code == FbNxError::FB_CODE_INVALID_SESSION) {
        problem.endsSession = true;
        message = local("Facebook session has expired, please log in again.");
    } else if (!code && error.getVar(FbNxError::FB_CATEGORY).text() == FbNxError::FB_CATEGORY_OTHER) {
        message = local("Unable to connect with Facebook. Please check your internet connection.");
    } else if (code != FbNxError::FB_CODE_INVALID) {
        // An absent code gets here too, unless its category was caught above. FB_CODE_INVALID
        // itself does not: it keeps the general message and offers no report.
        problem.isUnrecognised = true;
        // If the network sent no message, the general one is still in `message` and follows the
        // prefix: "Facebook Error: There was a problem logging into Facebook, ...".
        message = local("Facebook Error: ") +
                  (error.hasVar(FbNxError::FB_MESSAGE) ? error.getVar(FbNxError::FB_MESSAGE).text() : message);
    }
    problem.dialog.hasReportButton = problem.isUnrecognised;
    return problem;
}

}  // namespace client::ui::dialogs::fb
