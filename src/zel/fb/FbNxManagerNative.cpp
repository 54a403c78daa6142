/*
 * Carries logins, graph requests and dialogs to the device's kit and turns what the kit reports
 * into the manager's signals. init() has to come first, since it connects the handlers for logins
 * and dialogs. A request goes out in executeGraph(), and its reply ends in processRawResult() or
 * failActiveRequest(). A dialog becomes _activeDialog in dialog(), reaches share() or invite()
 * through executeDialog(), and is completed, cancelled or failed when the kit reports its end.
 * Invitations that can't be shown are completed by a timer instead.
 */
#include "zel/fb/FbNxManagerNative.h"

#include <exception>
#include <utility>

#include "Log.h"
#include "base/Json.h"
#include "base/Number.h"
#include "base/Random.h"
#include "base/Text.h"
#include "com/plim/nx/info/NxInfoAndroid.h"
#include "zel/Host.h"
#include "zel/fb/FbNxDialog.h"
#include "zel/fb/FbNxRequest.h"

namespace zel::fb {

using base::Value;
using platform::social::SocialNetwork;

namespace {

constexpr const char* APPLICATION_NAME = "Velvet Queens Dovadu";
// Lets the call that opened a skipped invitation return before the invitation ends.
constexpr auto SKIP_DELAY = 100ms;

Value listOf(const std::vector<std::string>& texts) {
    Value list = Value::list();
    for (const std::string& text : texts) list.push(text);
    return list;
}

// Sent and skipped invitations give results of the same form, so listeners need not tell them
// apart.
Value invitationResult(const std::vector<std::string>& recipients, const std::string& requestId) {
    return Value::object({{"recipients", listOf(recipients)}, {"request", requestId}});
}

// Like the ids that the network gives: a random UUID without its first hyphen.
std::string makeRequestId() {
    // The fixed 4 marks a version 4 UUID, and y takes one of 8, 9, a and b, as its variant
    // demands. A digit of 13 turns x into d, but y into 9, from 8 + 13 % 4.
    std::string id = "xxxxxxxxxxxx-4xxx-yxxx-xxxxxxxxxxxx";
    for (char& c : id) {
        const int digit = base::randomBelow(16);
        if (c == 'x') c = base::number::toRadix(digit, 16)[0];
        if (c == 'y') c = base::number::toRadix(8 + digit % 4, 16)[0];
    }
    return id;
}

}  // namespace

void FbNxManagerNative::init(const std::string&, const std::string&) {
    Log::debug(this, "init");
    bool hasStarted = false;
    try {
        if (_network.isSupported()) {
            _network.initialise();
            debugInfo();
            _network.signalLogInSuccess.add(this, &FbNxManagerNative::successHandler);
            _network.signalLogInCancel.add(this, &FbNxManagerNative::cancelHandler);
            _network.signalLogInError.add(this, &FbNxManagerNative::errorHandler);
            // For good: the end of one dialog may open the next.
            _network.signalShareEnd.add(this, &FbNxManagerNative::shareDialogEventHandler);
            _network.signalSharingInviteEnd.add(this, &FbNxManagerNative::legacyGameRequestEventHandler);
            _network.signalGamingInviteEnd.add(this, &FbNxManagerNative::gameRequestEventHandler);
            hasStarted = true;
        } else {
            Log::debug(this, "init: not supported on this platform");
        }
    } catch (const std::exception& error) {
        Log::error(this, std::string("init failed: ") + error.what());
    }
    // Requests that waited until now are dropped without a signal. _isInitialised says that init()
    // has run, not that the kit works: it is set after a failure too, and before the signal, so
    // that a listener may call authorise().
    _queue.clear();
    _isInitialised = true;
    if (!hasStarted) signalAuthError.dispatch(FbNxError());
}

void FbNxManagerNative::debugInfo() {
    Log::debug(this, "init " + _network.describe(), "supported", _network.isSupported(), "loggedIn", isSessionValid());
}

void FbNxManagerNative::authorise() {
    if (!_isInitialised) Log::error(this, "access asked for before init");
    if (!_isInitialised || !_network.isSupported()) signalAuthError.dispatch(FbNxError());
    if (!_network.isSupported()) return;
    // With a session there, success is told without a login and without the check of permissions
    // that successHandler() starts.
    if (isSessionValid()) {
        signalAuthSuccess.dispatch();
    } else {
        _network.logIn({PERMISSION_PUBLIC_PROFILE, PERMISSION_USER_FRIENDS, PERMISSION_EMAIL});
    }
}

void FbNxManagerNative::requestPermission(const std::string& permission) {
    Log::debug(this, "access to " + permission + " asked for");
    if (_network.isSupported()) {
        // A further permission is asked for by another login, so the answer comes through the same
        // handlers and signals as that of authorise().
        _network.logIn({permission});
    } else {
        signalAuthError.dispatch(FbNxError());
    }
}

void FbNxManagerNative::successHandler() {
    if (const auto* session = _network.session()) {
        Log::debug(this, "access given", "user", session->userId, "expires", session->expires.count(), "permissions",
                   base::text::join(session->permissions, ","));
    }
    // Listeners still find the former permissions in the profile here. The present ones are there
    // when signalPermissionRequestComplete follows.
    signalAuthSuccess.dispatch();
    checkAllPermissions();
}

void FbNxManagerNative::cancelHandler() {
    Log::debug(this, "access cancelled");
    signalAuthCancel.dispatch();
}

void FbNxManagerNative::errorHandler(const std::string& text) {
    Log::error(this, "access failed: " + text);
    signalAuthError.dispatch(FbNxError());
}

void FbNxManagerNative::logout() {
    // clearSession() removes just the stored token; ending the kit's session takes this call.
    _network.logOut();
    clearSession();
}

void FbNxManagerNative::clearSession() {
    com::plim::nx::info::NxInfoAndroid::clearSharedPref("access_token");
}

std::string FbNxManagerNative::getAccessToken() const {
    const auto* session = _network.session();
    // The log learns whether there is a session, not the token.
    Log::debug(this, "access token", "exists", session != nullptr);
    return session ? session->accessToken : std::string();
}

std::string FbNxManagerNative::getAuthenticationToken() const {
    const auto* session = _network.session();
    return session ? session->authenticationToken : std::string();
}

void FbNxManagerNative::executeGraph(const std::string& method, const Value& parameters, const std::string&,
                                     const std::string&, std::int64_t requestId) {
    Log::debug(this, "request " + method);
    if (!_network.isSupported()) {
        Log::debug(this, "request not supported");
        // This fails the request while its execute() is still running, which works because attempt
        // and timer were set before the call.
        failActiveRequest();
        return;
    }
    // The kit takes the field names apart from the other parameters: `fields` = "id,name" with
    // `limit` = "25" becomes the list id, name and the object {limit: 25}.
    std::vector<std::string> fields;
    Value others = Value::object();
    for (const auto& [name, value] : parameters.members()) {
        if (name == "fields") {
            fields = base::text::split(value.text(), ",");
        } else {
            others.set(name, value);
        }
    }
    // The weak pointer keeps a waiting reply from prolonging the manager's life. requestId is the
    // number of the attempt: if attempt 7 timed out and was sent again as 8, a late reply to 7
    // finds 8 and is ignored. After an end the number is 0, which no attempt ever has.
    const auto answered = [weak = base::weakFrom(this), requestId](const SocialNetwork::GraphReply& reply) {
        const auto self = weak.lock();
        // One that was asked again, given up or cleared meanwhile has nothing to do with the active request.
        if (!self || !self->_activeRequest || self->_activeRequest->attempt() != requestId) return;
        if (reply.errorCode == 0) {
            Log::debug(self.get(), "event: reply", "data", base::json::write(reply.data));
            self->processRawResult(reply.data);
        } else {
            Log::error(self.get(), "event: error", "code", reply.errorCode, "message", reply.errorMessage);
            self->failActiveRequest();
        }
    };
    _network.ask("/" + method, fields, others, answered);
}

void FbNxManagerNative::failActiveRequest() {
    // The copy keeps the request alive, as requestErrorH() may clear _activeRequest while the
    // error is being signalled.
    if (const auto request = _activeRequest) request->setResponseError(Value::object());
}

void FbNxManagerNative::dialog(const std::shared_ptr<FbNxDialog>& dialog) {
    // Set before the signal and before execute(), since the dialog may end during either and its
    // end is looked up here.
    _activeDialog = dialog;
    signalDialogOpened.dispatch(*dialog);
    if (isSessionValid()) {
        dialog->execute(*this);
    } else {
        // Without a session the dialog fails unshown but stays active, so retryDialog() can show
        // it after a login.
        dialog->setResponseError(FbNxError());
        signalDialogError.dispatch(*dialog);
    }
}

void FbNxManagerNative::retryDialog() {
    if (const auto dialog = _activeDialog) dialog->retry(*this);
}

void FbNxManagerNative::executeDialog(const std::string& action, const Value& parameters) {
    if (action == "feed") {
        share(parameters);
    } else if (action == "apprequests") {
        invite(parameters);
    } else {
        Log::error(this, "Unknown action: " + action);
        // Ended as cancelled, so that whoever opened the dialog still hears of an end.
        cancelActiveDialog();
    }
}

void FbNxManagerNative::share(const Value& parameters) {
    Log::debug(this, "dialog feed", "description", parameters["description"]);
    // Just the link goes to the kit. If the dialog shows, its end comes through
    // shareDialogEventHandler(); if not, it is cancelled here.
    const bool isShown = _network.share(parameters["link"].text());
    Log::debug(this, "dialog feed", "shown", isShown);
    if (isShown) return;
    Log::error(this, "Cannot open share link dialog");
    cancelActiveDialog();
}

void FbNxManagerNative::invite(const Value& parameters) {
    Log::debug(this, "dialog apprequests", "message", parameters["message"]);
    SocialNetwork::Invitation invitation{APPLICATION_NAME, parameters["message"].text(), {}};
    if (const std::string to = parameters["to"].text(); !to.empty()) invitation.recipients = base::text::split(to, ",");
    // Any value but "1", also a missing one, leads straight to skipActiveDialog().
    if (Host::session().bootVars()["fbAppRequestsDialogEnabled"].text() == "1") {
        // The second service is tried only if the first shows nothing, so at most one dialog
        // opens. Each service reports its end to a handler of its own.
        const bool isShown = _network.invite(SocialNetwork::Service::SHARING, invitation) ||
                             _network.invite(SocialNetwork::Service::GAMING, invitation);
        Log::debug(this, "dialog apprequests", "shown", isShown);
        if (isShown) return;
        Log::error(this, "Cannot open gameRequest dialog");
    }
    skipActiveDialog(std::move(invitation.recipients));
}

// As if the requests had been sent: the game server delivers them anyway. Nothing shows, so the next may be there
// before this one has ended.
void FbNxManagerNative::skipActiveDialog(std::vector<std::string> recipients) {
    // The dialog is kept along with its recipients because _activeDialog may be another one when
    // the timer fires.
    _skipped.push_back({_activeDialog, std::move(recipients)});
    _skip.once(SKIP_DELAY, [this] {
        // The list is emptied before the loop: a listener to a completion may open an invitation
        // that is skipped in turn, and adding it to the list being walked would spoil the loop.
        // The new one waits for the next firing.
        const std::vector<Skipped> skipped = std::exchange(_skipped, {});
        for (const Skipped& each : skipped) {
            completeDialog(each.dialog, invitationResult(each.recipients, makeRequestId()));
        }
    });
}

void FbNxManagerNative::declineDialogs() {
    // A timer that is still running then finds the list empty and completes nothing.
    _skipped.clear();
    _network.declineDialogs();
}

void FbNxManagerNative::shareDialogEventHandler(const DialogEnd& end) {
    Log::debug(this, "event: share", "kind", int{end.kind}, "post", end.id);
    // A share has no recipients, but its result carries the empty list so that the key is there as
    // for invitations.
    endActiveDialog(end, Value::object({{"recipients", Value::list()}}));
}

void FbNxManagerNative::legacyGameRequestEventHandler(const DialogEnd& end) {
    Log::debug(this, "event: game request", "kind", int{end.kind});
    endActiveDialog(end, invitationResult(end.recipients, end.id));
}

void FbNxManagerNative::gameRequestEventHandler(const DialogEnd& end) {
    Log::debug(this, "event: gaming request", "kind", int{end.kind}, "recipients",
               base::text::join(end.recipients, ","));
    // The kit's COMPLETE with no recipients counts as a cancel; otherwise listeners would hear of
    // a success that invited nobody.
    if (end.kind == DialogEnd::COMPLETE && end.recipients.empty()) {
        Log::debug(this, "event: nobody was chosen");
        cancelActiveDialog();
    } else {
        endActiveDialog(end, invitationResult(end.recipients, end.id));
    }
}

void FbNxManagerNative::endActiveDialog(const DialogEnd& end, const Value& result) {
    // The end goes to whichever dialog is active now, and without one it is ignored. `result`
    // matters for COMPLETE alone.
    switch (end.kind) {
        case DialogEnd::COMPLETE:
            completeDialog(_activeDialog, result);
            break;
        case DialogEnd::CANCEL:
            cancelActiveDialog();
            break;
        case DialogEnd::ERROR:
            Log::error(this, "dialog failed", "code", end.errorCode, "message", end.errorMessage);
            failActiveDialog();
            break;
    }
}

// Takes the pointer by value, because _activeDialog itself is passed in and a listener may change
// it before the function is done.
void FbNxManagerNative::completeDialog(std::shared_ptr<FbNxDialog> dialog, const Value& result) {
    if (!dialog) return;
    dialog->setResponseComplete(result);
    signalDialogComplete.dispatch(*dialog);
    // If a listener to the end of A has opened B, _activeDialog is already B and must not be
    // cleared.
    if (_activeDialog == dialog) _activeDialog = nullptr;
}

void FbNxManagerNative::cancelActiveDialog() {
    // As in completeDialog(), the copy outlasts a change of _activeDialog by a listener, and the
    // comparison at the end spares a dialog opened meanwhile.
    const auto dialog = _activeDialog;
    if (!dialog) return;
    dialog->setResponseCancel();
    signalDialogCancel.dispatch(*dialog);
    if (_activeDialog == dialog) _activeDialog = nullptr;
}

// It stays, to be shown again.
void FbNxManagerNative::failActiveDialog() {
    // The copy keeps the dialog alive for its signal even if its own listeners replace it.
    const auto dialog = _activeDialog;
    if (!dialog) return;
    dialog->setResponseError(FbNxError());
    signalDialogError.dispatch(*dialog);
}

}  // namespace zel::fb
