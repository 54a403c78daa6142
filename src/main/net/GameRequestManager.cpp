/*
 * Runs the game channel over a socket, over HTTP or over both, on top of the protocol manager.
 * init() builds both protocols, after which the retry policy and parseAuthData() can be applied to
 * them; reset() takes them down again. A request is stamped with `fid` and its number and handed
 * to the base class, while a spoofed one is answered here by a timer and never reaches a protocol.
 */
#include "main/net/GameRequestManager.h"

#include "base/Gate.h"
#include "main/Core.h"
#include "main/app/settings/AppSettings.h"
#include "zel/net/ObjectHttpProtocol.h"
#include "zel/net/ObjectSocketProtocol.h"

namespace client::net {

namespace {

constexpr auto CONNECT_TIMEOUT = 10s;
constexpr auto CONNECT_TIMEOUT_WITH_HTTP = 5s;  // there is another way to try

void addCredentials(Value& auth, const Value& parameters) {
    auth.set("uid", parameters["uid"]);
    auth.set("sig", parameters["ssig"]);
    auth.set("fid", parameters["fid"]);
    auth.set("container", Core::container);
    auth.set("subcontainer", Core::subContainer);
    auth.set("v", Core::settings->version);
    // Staff may play on another day than today.
    const double offset = parameters["time"].number() - parameters["realtime"].number(parameters["time"].number());
    // A `time` of 186400 with a `realtime` of 100000 gives an offset of 86400. Without `realtime`
    // the time stands in for it, so the offset is 0 and is not sent.
    if (Core::isAdmin && offset != 0) auth.set("timeOffset", offset);
}

}  // namespace

void GameRequestManager::init(const Options& options) {
    // Takes down the protocols of the last log-in before new ones replace them.
    reset();
    _lastRequestNumber = 1;
    _socketProtocol = create<zel::net::ObjectSocketProtocol>(options.socketTimeout, options.autoReportSocketErrors);
    _socketProtocol->setConnectTimeout(options.enableHttp ? CONNECT_TIMEOUT_WITH_HTTP : CONNECT_TIMEOUT);
    // The socket protocol is made even when HTTP is forced and it is not added:
    // setSocketConnectionRetryPolicy() and parseAuthData() use both protocols without a check.
    // `forceHttp` counts only with `enableHttp`, so that one protocol at least is always added.
    if (!options.enableHttp || !options.forceHttp) addProtocol(_socketProtocol, options.allowHttpFailOver);
    _httpProtocol = create<zel::net::ObjectHttpProtocol>(options.autoReportSocketErrors);
    if (options.enableHttp) addProtocol(_httpProtocol, options.allowHttpFailOver);
}

void GameRequestManager::setSocketConnectionRetryPolicy(Milliseconds delayTime, int retriesBeforeTriggerAnError) {
    _socketProtocol->setRetryPolicy(delayTime, retriesBeforeTriggerAnError);
}

void GameRequestManager::parseAuthData(const Value& parameters) {
    Log::debug(this, "parseAuthData", "uid", parameters["uid"]);
    // Host and port come from the same place. A configuration that names the host has to name the
    // port too, for that of `parameters` is then not looked at.
    const Value& address = Core::config.has("gb_host") ? Core::config : parameters;
    _host = address["gb_host"].text();
    _port = address["gb_port"].text();

    // The log-in on the socket takes number 0; the requests after it count from 1.
    Value socketAuth = Value::object({{"req", 0}});
    addCredentials(socketAuth, parameters);
    _socketProtocol->setConnection(_host, base::number::toInt32(base::number::parseInt(_port, 10)));
    _socketProtocol->setAuthObject(socketAuth);

    Value httpAuth = Value::object();
    addCredentials(httpAuth, parameters);
    _httpProtocol->setUrl("http://" + getConnectionString());
    _httpProtocol->setAuthObject(httpAuth);
}

void GameRequestManager::reset() {
    // Has to come first, since it needs the socket protocol that is given up below.
    resetSocket(true);
    ObjectProtocolManager::reset();
    _spoofTimers.clear();
    // A reply that either hands out may be what restarts the game.
    base::Gate::keep(std::exchange(_socketProtocol, nullptr));
    base::Gate::keep(std::exchange(_httpProtocol, nullptr));
}

GameRequestManager::Reply GameRequestManager::executeRequest(const Request& request) {
    // Leaves before the stamping, so a spoofed request uses up no number.
    if (request->isSpoofed) return answerSpoofed(request);
    Value sent = request->getSendObject();  // shared with the request
    sent.set("fid", Core::bootVars["fid"]);
    // The number is taken before the base class decides about the request, so a refused one leaves
    // a gap in the count.
    sent.set("req", _lastRequestNumber++);
    Log::debug(this, "executeRequest", "request", sent);
    return ObjectProtocolManager::executeRequest(request);
}

GameRequestManager::Reply GameRequestManager::send(std::string_view message, Fields fields) {
    return executeRequest(make(message, fields));
}

GameRequestManager::Reply GameRequestManager::sendEach(std::string_view message, Fields fields) {
    const Request request = make(message, fields);
    // Must be set before executeRequest(), where a request like one under way would otherwise be
    // refused.
    request->mayRepeat = true;
    return executeRequest(request);
}

GameRequestManager::Request GameRequestManager::make(std::string_view message, Fields fields) {
    Value sent = Value::object({{"m", message}});
    for (const auto& [name, value] : fields) sent.set(name, value);
    return create<GameRequest>(sent);
}

GameRequestManager::Reply GameRequestManager::answerSpoofed(const Request& request) {
    Log::debug(this, "executeRequest, spoofed", "request", request->getSendObject());
    // Timers that have run out are dropped here, so the list does not grow with every spoofed
    // request.
    std::erase_if(_spoofTimers, [](const platform::Timer& timer) { return !timer.isRunning(); });
    // The captured pointer keeps the request alive until its delay is over, even if the caller
    // drops it.
    _spoofTimers.emplace_back().once(request->serverDelay, [request] {
        request->spoofedRequestComplete = true;
        request->signalComplete.dispatch(*request);
    });
    return request->asPromise();
}

// There is no socket protocol before the first init() or after a reset(). This and the calls below
// then do nothing or answer false.
void GameRequestManager::resetSocket(bool disconnect) {
    if (_socketProtocol) _socketProtocol->resetSocket(disconnect);
}

void GameRequestManager::tryReconnect() {
    if (_socketProtocol) _socketProtocol->tryNewSocket();
}

bool GameRequestManager::canReconnect() const {
    return _socketProtocol && _socketProtocol->canReconnect();
}

bool GameRequestManager::inRestartProcess() const {
    return _socketProtocol && _socketProtocol->inRestartProcess();
}

bool GameRequestManager::checkSocketIfConnected() const {
    return _socketProtocol && _socketProtocol->isSocketConnected();
}

bool GameRequestManager::socketHasFatalError() const {
    return _socketProtocol && _socketProtocol->hasFatalError();
}

}  // namespace client::net
