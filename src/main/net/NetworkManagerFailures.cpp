// What the player is told when the server does not answer, or answers with an error.
#include "constants/ServerClientErrors.h"
#include "main/Core.h"
#include "main/Words.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/analytics/LogAnalytics.h"
#include "main/app/RtAppMain.h"
#include "main/common/errorhandling/Remedy.h"
#include "main/net/GameRequestManager.h"
#include "main/net/NetworkManager.h"
#include "main/net/NetworkUtil.h"
#include "main/net/ServerManager.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/connection/RetryConnectionDialog.h"
#include "main/ui/dialogs/connection/RetryStatusDialog.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"
#include "zel/cache/request/CacheRequest.h"
#include "zel/net/NetworkStatus.h"

namespace client::net {

using constants::ServerClientErrors;
using ui::dialogs::connection::RetryConnectionDialog;
using ui::dialogs::connection::RetryStatusDialog;
using zel::cache::request::CacheRequest;
using zel::net::NetworkStatus;

namespace {

// displayRetry() waits this long between showing the status and connecting again.
constexpr auto RECONNECT_DELAY = 500ms;
// The period of the check in lockClicks(): a request that starts to wait 3 s after the clicks are
// unlocked is noticed at 8 s, one that starts at 9 s is noticed at 16 s.
constexpr auto TAP_PATIENCE = 8s;
constexpr const char* UNREACHABLE = "Unable to reconnect to server.";
constexpr const char* NOTHING_IS_LOST = "Don't worry, you won't lose your progress or your coins.";

template <class D>
void closeAll() {
    for (const auto& dialog : Core::dialogEngine->getDialogsByType<D>()) dialog->close();
}

// An open status is closed before the new one opens, so repeated retries don't stack one on
// another.
void showRetryStatus() {
    closeAll<RetryStatusDialog>();
    Dialog::openRetryStatus();
}

// Only a reply ends the status: without a request that waits for one it would stay for ever.
void retryGameRequests() {
    // The retry is accepted before the count is read, so the status depends on what still waits
    // after it.
    Core::gameRequestManager->acceptRetry();
    if (Core::gameRequestManager->getProtocolRequestLength() > 0) showRetryStatus();
}

// The states go out as the texts "true" and "false", not as booleans, and are read at the moment
// of the event.
void logNetworkEvent(const std::string& name) {
    const auto isActive = [](const char* kind) {
        return NetworkStatus::checkInterfacesActive({kind}) ? "true" : "false";
    };
    Core::analyticsManager->logEvent(name, Value::object({{"wifi", isActive("wifi")}, {"mobile", isActive("mobile")}}));
}

// What can be reached is read in the log.
void probeHosts() {
    // The page server is probed in any case. The two addresses of the game channel follow only if
    // the server path can be parsed and the channel's manager exists, as a failure may come before
    // there is one. The protocol keeps its colon, so "https:" needs just "//" before the host.
    NetworkStatus::checkHttp(Core::serverPath);
    const auto server = NetworkUtil::getLocation(Core::serverPath);
    if (!server || !Core::gameRequestManager) return;
    NetworkStatus::checkHttp(server->protocol + "//" + Core::gameRequestManager->getConnectionHost());
    NetworkStatus::checkHttp(server->protocol + "//" + Core::gameRequestManager->getConnectionString());
}

// True where the failure is a reply that did not come.
bool describeInterruption(ErrorDialogProperties& properties, std::string_view error) {
    // When this returns false the properties are untouched, so a caller may try it on any error
    // and go on with its own text. An empty response gets the same words as a timeout, but sets
    // off no probe.
    const bool isTimeout = error == ServerClientErrors::REQUEST_TIMEOUT || error == ServerClientErrors::SOCKET_TIMEOUT;
    if (!isTimeout && error != ServerClientErrors::REQUEST_EMPTY_RESPONSE) return false;
    if (isTimeout) probeHosts();
    properties.message = local("The Connection to the server was interrupted") + ".\n";
    properties.message += local(NOTHING_IS_LOST);
    properties.continueButtonLabel = local("Reconnect");
    return true;
}

// Overwrites the title, message, button and report flag, whatever the caller had put there, so it
// must run after the properties are built.
void describeOtherSession(ErrorDialogProperties& properties) {
    properties.title.clear();
    properties.message = Core::localString->loadString("There's another {ApplicationName} session active elsewhere.",
                                                       local("ApplicationName"), "{ApplicationName}");
    properties.message += "\n" + local("To stay in sync, we need to restart this session.");
    properties.continueButtonLabel = local("Ok");
    properties.hasReportButton = false;
}

// For an error of the channel that has no text of its own.
void describeGameError(ErrorDialogProperties& properties, std::string_view error) {
    if (describeInterruption(properties, error)) return;
    properties.continueButtonLabel = local("Ok");
    properties.message =
        local(error == ServerClientErrors::UNRECOGNISED_USER
                  ? "Sorry, our system got confused. We'll have to do a quick restart to get this sorted out."
                  : common::errorhandling::Remedy::SOMETHING_WRONG);
}

}  // namespace

// The text for the player is looked up under a key made from the error id, so a failure without an
// "err" is reported as "IDS_null". Logging comes first, since each way out below ends in a dialog.
void NetworkManager::gameErrorH() {
    const Value failure = Core::gameRequestManager->getErrorObject();
    const std::string error = failure["err"].text("null");
    Core::logError(failure["dbg"].text("null"), error);
    const std::string textId = "IDS_" + error;
    Core::analytics().error("Connection error: " + textId, failure);
    Log::warn(this, textId);

    ErrorDialogProperties properties(local(textId), textId);
    // Another session is settled before the lookup is judged: it has fixed words of its own and
    // leads to a restart dialog instead of the fatal error.
    if (error == ServerClientErrors::OLD_SESSION) {
        describeOtherSession(properties);
        return Core::showRestart(properties);
    }
    // This relies on local() giving the key itself back when no text exists for it. A message
    // equal to its key must not reach the player, so a general one replaces it.
    if (properties.message == textId) describeGameError(properties, error);
    Core::fatalError(properties);
}

// Requests without a retry dialog end here. An id that neither helper knows keeps the general
// message set in the first line.
void NetworkManager::httpErrorH(const ServerRequest& request) {
    ErrorDialogProperties properties(local("Error contacting the server"));
    if (request.getErrorMessageId() == ServerClientErrors::OLD_SESSION) describeOtherSession(properties);
    describeInterruption(properties, request.getErrorMessageId());
    Core::fatalError(properties);
}

// No retry is offered at this point: the dialog leads to a restart, so nothing is sent again and
// no prompt is remembered.
void NetworkManager::onConnectionLost(zel::net::ObjectProtocol& /*protocol*/) {
    probeHosts();
    ErrorDialogProperties properties(local(UNREACHABLE));
    properties.title = local("CONNECTION LOST");
    properties.continueButtonLabel = local("Restart");
    properties.reportButtonLabel = local("Report");
    Core::showRestart(properties);
}

void NetworkManager::gameRetryH() {
    // A prompt that only asked for a tap has had it, in vain: from now on the requests wait for its answer.
    if (const auto open = _gamePrompt.lock()) {
        // askForTap() keeps its dialog in the same prompt, and its handler does not accept the
        // retry. Swapping the handler makes the open dialog serve the failed requests too, and
        // offerRetry() below then finds it open and adds no second one. Removing before adding
        // also keeps a repeated failure from hooking up the retry twice.
        open->signalPostClose.removeOwner(*this);
        if (!open->isClosed()) open->signalPostClose.add(this, retryGameRequests);
    }
    offerRetry(_gamePrompt, Core::gameRequestManager->sequentialretryAttempt, retryGameRequests);
}

void NetworkManager::httpRetryH() {
    // Sending comes before the status here. It is shown without a count, because httpRetryH()
    // answers a request that has just been put aside for the player's word.
    const auto retry = [] {
        Core::server->acceptRetry();
        showRetryStatus();
    };
    offerRetry(_httpPrompt, Core::server->sequentialretryAttempt, retry,
               Core::localString->loadString(UNREACHABLE, local("ApplicationName")), local("Try again"));
}

// Nothing covers the screen between his answer and the next question: he may leave the machine that does not come.
void NetworkManager::downloadInterrupted(CacheRequest& request) {
    if (Core::dialogEngine->containsDialog<RetryConnectionDialog>()) return;  // asked already, for another road
    // The dialog may stay open longer than the download lives. The weak pointer keeps the dialog
    // from holding the request, and an answer given after its end does nothing.
    const auto retry = [waiting = weakFrom(&request)] {
        if (const auto download = waiting.lock()) download->retryNow();
    };
    offerRetry(_downloadPrompt, _downloadAttempts, retry,
               Core::localString->loadString(UNREACHABLE, local("ApplicationName")), local("Try again"));
}

void NetworkManager::downloadResumed() {
    _downloadAttempts = 0;
    const auto open = _downloadPrompt.lock();
    if (!open) return;
    // The handler must go before the dialog closes, or closing it would count as the player's
    // answer and retry a download that is already running again.
    open->signalPostClose.removeOwner(*this);
    open->closeAndCancelPending();
}

// The old timer is stopped whichever way the lock changes, so each unlocking begins a full wait
// and a locked screen has none. Before the app is preloaded the question comes at once.
void NetworkManager::lockClicks(bool locked) {
    _areClicksLocked = locked;
    _tapTimer.stop();
    if (locked) return;
    // A player taps soon enough, but not on the splash, nor while he watches reels that wait for their result.
    if (!Core::app->isPreloaded()) return askForTap();
    _tapTimer.every(TAP_PATIENCE, [this] {
        // The timer repeats, so lock and queue are looked at anew on every round. A round with
        // nothing waiting asks nothing, and one that finds the prompt still open is turned away by
        // offerRetry().
        if (!_areClicksLocked && Core::gameRequestManager->getProtocolRequestLength() > 0) askForTap();
    });
}

void NetworkManager::askForTap() {
    // Once the app is preloaded, the status is shown only if a request waits, since a reply is
    // what takes it away. The tap itself is passed on to clickH() in either case.
    offerRetry(_gamePrompt, Core::gameRequestManager->sequentialretryAttempt, [this] {
        if (!Core::app->isPreloaded() || Core::gameRequestManager->getProtocolRequestLength() > 0) showRetryStatus();
        clickH();
    });
}

void NetworkManager::offerRetry(Prompt& prompt, int& attempts, std::function<void()> retry, std::string message,
                                std::string button) {
    // The prompt is held weakly: a dialog that is gone, or closed but still alive, leaves the road
    // free for a new question. While one is open the call ends here, before anything is logged or
    // counted.
    if (const auto open = prompt.lock(); open && !open->isClosed()) return;
    probeHosts();
    closeAll<RetryStatusDialog>();
    Log::debug(this, "Disconnected (Connection lost)");
    Core::analytics().error("Connection lost");
    logNetworkEvent("network_disconnected");
    // The flag tells the dialog whether this is a repeated question. With attempts at 0 it is
    // false and the counter becomes 1; the next question passes true. The owner of the counter
    // sets it back to 0 once something gets through.
    const auto dialog = Dialog::openRetryConnection(std::move(message), std::move(button), attempts++ > 0);
    dialog->signalPostClose.add(this, std::move(retry));
    prompt = dialog;
}

void NetworkManager::displayRetry() {
    // With wifi or mobile active the absence is explained by inactivity, otherwise by an
    // unreachable server. This dialog does not go through offerRetry(), so it is not remembered in
    // a prompt and raises no attempt counter.
    const auto dialog =
        NetworkStatus::checkInterfacesActive({"wifi", "mobile"})
            ? Dialog::openRetryConnection(local("You have been disconnected due to inactivity."), local("KEEP PLAYING"),
                                          false, "CONNECTION TIMEOUT", "Your progress and coins have been saved.")
            : Dialog::openRetryConnection(local(UNREACHABLE));
    dialog->signalPostClose.add(this, [this] {
        showRetryStatus();
        reconnectAfter(RECONNECT_DELAY);
    });
}

void NetworkManager::resendPending() {
    // Without a game channel there is nothing to send again.
    if (Core::gameRequestManager) retryGameRequests();
}

void NetworkManager::httpCompleteH(const ServerRequest& request) {
    // Requests that never ask the player for a retry leave the status alone when they complete.
    if (request.canDialogRetry()) noteReconnection("server request");
}

void NetworkManager::noteReconnection(const std::string& kind) {
    // The open status is the mark that a retry is under way. Ordinary replies find none and stop
    // here, so a reconnection is logged once, and the status is closed last.
    if (!Core::dialogEngine->containsDialog<RetryStatusDialog>()) return;
    Log::debug(this, "Reconnected");
    Core::analytics().warn("Reconnected " + kind);
    logNetworkEvent("network_reconnected");
    closeAll<RetryStatusDialog>();
}

// The first kind opens the second as it closes.
void NetworkManager::closeConnectionLostDialogue() {
    closeAll<RetryConnectionDialog>();
    closeAll<RetryStatusDialog>();
}

}  // namespace client::net
