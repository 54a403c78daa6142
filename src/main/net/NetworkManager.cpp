// The game channel while all is well, and its way back when it was lost.
#include "main/net/NetworkManager.h"

#include "base/Gate.h"
#include "main/Core.h"
#include "main/data/UserData.h"
#include "main/jackpots/events/JackpotServerDataEvent.h"
#include "main/net/GameRequestManager.h"
#include "main/net/ServerDataEvent.h"
#include "main/net/ServerManager.h"
#include "zel/rigwork/extensions/eventdispatching/LoggingEventDispatcher.h"

namespace client::net {

namespace {

constexpr auto SWITCH_TO_SOCKET_DELAY = 3s;
constexpr int DEFAULT_RESEND_DELAY = 1000;
constexpr int DEFAULT_RESENDS = 3;

// Zero and negative numbers count as not set: 0 gives the fallback, 250 stays 250.
int positiveOr(const Value& value, int fallback) {
    const int number = base::number::toInt32(value.number());
    return number > 0 ? number : fallback;
}

// Passes the achievements of a game reply on to the web server, one request for each, except for
// unlocked machines.
void forwardAchievements(const Value& achievements) {
    for (const Value& achievement : achievements.items()) {
        if (achievement["type"].text() == "machine_unlock") continue;
        const auto request = ServerRequest::report("og/achievement.php");
        request->appendGetObject(achievement);
        request->addGetVar("trigger", 1);
        Log::debug(typeid(NetworkManager), "achievement", achievement);
        Core::server->executeRequest(request);
    }
}

// A reply is in the log already, and large.
void broadcast(const std::string& message, const Value& reply) {
    using jackpots::events::JackpotServerDataEvent;
    // The bus is muted only for these events; unmute() has to follow, or later events would be
    // missing from the log too.
    auto& bus = Core::injector->getInstance<zel::rigwork::extensions::eventdispatching::LoggingEventDispatcher>();
    bus.mute();
    // The jackpots go out before the reply as a whole, except after a `progressiveJackpots`
    // message, whose listeners get the general event alone.
    base::Gate::enter([&] {
        if (message != "progressiveJackpots") {
            bus.dispatchEvent(JackpotServerDataEvent(JackpotServerDataEvent::RETURNED, reply["jackpots"]));
        }
        bus.dispatchEvent(ServerDataEvent(ServerDataEvent::RETURNED, reply));
    });
    bus.unmute();
}

}  // namespace

// Connects the handlers for the web server's requests; those of the game channel follow in
// initGameRequestManager(), once there is a start-up configuration to set it up with.
void NetworkManager::setUp() {
    Core::server->signalError.add(this, &NetworkManager::httpErrorH);
    Core::server->signalFatalError.add(this, &NetworkManager::httpErrorH);
    Core::server->signalPendingRetry.add(this, &NetworkManager::httpRetryH);
    Core::server->signalRequestComplete.add(this, &NetworkManager::httpCompleteH);
}

void NetworkManager::initGameRequestManager() {
    GameRequestManager& channel = Core::injector->getInstance<GameRequestManager>();
    Core::gameRequestManager = &channel;
    // gameSoftReset() takes these handlers off again one signal at a time, so a signal added here
    // needs its line there.
    channel.signalError.add(this, &NetworkManager::gameErrorH);
    channel.signalPendingRetry.add(this, &NetworkManager::gameRetryH);
    channel.signalRequestComplete.add(this, &NetworkManager::gameReplyH);

    const Value& vars = Core::bootVars;
    channel.init({.enableHttp = vars["allowHttp"].looselyEquals(1),
                  .forceHttp = vars["forceHttp"].looselyEquals(1),
                  .allowHttpFailOver = vars["allowHttpFailover"].toBool(),
                  .autoReportSocketErrors = vars["autoReportSocketErrors"].toBool()});
    // Only after init(), which makes the socket protocol that this sets. Without usable numbers in
    // the configuration it waits 1000 ms and allows 3 retries.
    channel.setSocketConnectionRetryPolicy(
        Milliseconds(positiveOr(vars["socketDelayBeforeRetry"], DEFAULT_RESEND_DELAY)),
        positiveOr(vars["socketRetriesBeforeTriggerAnError"], DEFAULT_RESENDS));
    // Gives address and credentials to the protocols that init() has just made, so it cannot come
    // before it.
    channel.parseAuthData(vars);
}

void NetworkManager::gameSoftReset() {
    // The timers stop even when there is no channel yet. A reconnection still waiting would
    // otherwise act on a channel that has been reset.
    _reconnectTimer.stop();
    _tapTimer.stop();
    _areClicksLocked = true;
    GameRequestManager* const channel = Core::gameRequestManager;
    if (!channel) return;
    // The handlers go before the reset, so that nothing the channel signals while it shuts down is
    // taken for news of a running game.
    channel->signalError.removeOwner(*this);
    channel->signalPendingRetry.removeOwner(*this);
    channel->signalRequestComplete.removeOwner(*this);
    channel->reset();
}

void NetworkManager::gameReplyH(zel::net::ObjectRequest& request) {
    noteReconnection("game request");
    const Value reply = request.getReceivedObject();
    const std::string message = request.getSendObject()["m"].text();
    PlayerData& player = Core::userData->getPlayerData();
    if (message == "uData") player.storeDebugData(reply);
    // The player's data is stored before the broadcast, so listeners that read it find the state
    // of this reply and not the one before.
    if (reply["udata"].isObject()) player.storeServerData(reply["udata"]);
    // Achievements are forwarded only for a social log-in; BootVarRequest sets this mode when it
    // is made.
    if (!Core::localMode) forwardAchievements(reply["achievements"]);
    broadcast(message, reply);
}

void NetworkManager::clickH() {
    // The first click that gets here locks out the ones after it, so a burst of taps starts one
    // attempt. During an automatic restart the lock is not even touched.
    if (Core::inAutomateRestartPhase || std::exchange(_areClicksLocked, true)) return;
    GameRequestManager* const channel = Core::gameRequestManager;
    if (!channel || channel->checkSocketIfConnected()) return;
    // A new socket is the milder remedy and is tried first. When the channel is already restarting
    // or cannot reconnect, the whole game restarts instead.
    if (!channel->inRestartProcess() && channel->canReconnect()) return channel->tryReconnect();
    Core::automateRestart();
}

void NetworkManager::automateRestart() {
    Core::automateRestart();
}

void NetworkManager::forceSwtichToSocket() {
    reconnectAfter(SWITCH_TO_SOCKET_DELAY);
}

void NetworkManager::reconnectAfter(Milliseconds delay) {
    // The channel is looked up when the timer fires, not when it is set, so it must still exist
    // then; gameSoftReset() stops the timer for that reason.
    _reconnectTimer.once(delay, [] { Core::gameRequestManager->tryReconnect(); });
}

}  // namespace client::net
