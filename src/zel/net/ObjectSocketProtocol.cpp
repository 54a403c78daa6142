/*
 * Keeps a queue of requests and sends its head over a socket that must first accept a log-in.
 * executeRequest starts the head of a queue that was empty; after that a matching reply completes
 * the head, removes it and starts the next. Opening a connection leads through connectedH and
 * loginReplyH back to runCurrentRequest, which then really writes. Time-outs repeat the head and
 * finally raise signalPendingRetry, while a lost connection is cleaned up and waits for
 * acceptRetry. disconnectSocket takes the socket down together with the timers and the log-in
 * state tied to it.
 */
#include "zel/net/ObjectSocketProtocol.h"

#include <algorithm>
#include <array>

#include "Log.h"
#include "base/Json.h"
#include "zel/Host.h"
#include "zel/debug/Debugger.h"
#include "zel/helper/ObjectHelper.h"
#include "zel/net/MessageManager.h"
#include "zel/net/NetworkStatus.h"
#include "zel/net/sockets/HostlangSocket.h"
#include "zel/net/sockets/StreamSocket.h"

namespace zel::net {

using base::Value;
using helper::ObjectHelper;
using sockets::SocketEvent;
using sockets::StreamSocket;

namespace {

constexpr int MAX_USER_RETRIES = 3;
constexpr int MAX_NO_NETWORK_TRIES = 3;
constexpr auto NO_NETWORK_DELAY = 2s;

// Whether a reply names another request than the one under way: it comes late, or twice.
bool isForAnother(const Value& reply, const Value& sent) {
    // A req missing on either side counts as a match: reply 7 against sent 8 is for another, reply
    // 7 against a request without one is not.
    return !reply["req"].isMissing() && !sent["req"].isMissing() && !reply["req"].looselyEquals(sent["req"]);
}

}  // namespace

ObjectSocketProtocol::ObjectSocketProtocol(platform::Milliseconds socketTimeout, bool autoReport)
    : ObjectProtocol("socket"), _autoReport(autoReport), _timeOutTimer(socketTimeout, 1, [this] { timeOutH(); }) {
    Log::debug(this, "Initializing ObjectSocketProtocol");
}

ObjectSocketProtocol::~ObjectSocketProtocol() {
    // The socket may be in a call of its own, with more messages to hand out.
    if (_socket) _socket->clearHandlers();
}

void ObjectSocketProtocol::setConnection(std::string host, int port) {
    Log::debug(this, "Setting Connection ", host);
    _host = std::move(host);
    _port = port;
}

void ObjectSocketProtocol::setAuthObject(const Value& authObject) {
    _authObject = authObject;
    // writeObject knows the log-in by this name and lets it pass while nothing else may.
    _authObject.set("m", "auth");
}

void ObjectSocketProtocol::setConnectTimeout(platform::Milliseconds timeout) {
    Log::debug(this, "Value of timeout for setConnectTimeout ", timeout.count());
    _connectTimeout = timeout;
    if (!_socket) return;
    _socket->setTimeout(timeout);
    _timeOutTimer.delay = timeout;
}

void ObjectSocketProtocol::setRetryPolicy(platform::Milliseconds delay, int limit) {
    Log::debug(this, "setRetryPolicy ", delay.count(), limit);
    _delayTime = delay;
    _retriesBeforeTriggerAnError = limit;
}

// The queue

ObjectRequest::Reply ObjectSocketProtocol::executeRequest(const Request& request) {
    // Taken before the request is queued or refused, so that it hears whatever comes of it.
    const ObjectRequest::Reply reply = request->asPromise();
    if (!addRequest(request)) {
        refuse(request, "Refused");
    } else if (_requestList.size() == 1) {
        Log::debug(this, "Only request found - runningCurrentRequest");
        // A longer queue has a head under way or waiting already; replyH gets to the new request
        // in its turn.
        runCurrentRequest();
    }
    return reply;
}

bool ObjectSocketProtocol::addRequest(const Request& request) {
    constexpr std::array<std::string_view, 2> DISPENSABLE{"progressiveJackpots", "getTieredLeaderboard"};
    Log::debug(this, "Adding Request : requestLength before added ", _requestList.size());
    request->protocolType = getType();
    if (!_requestList.empty()) {
        const std::string name = request->getSendObject()["m"].text();
        if (std::find(DISPENSABLE.begin(), DISPENSABLE.end(), name) != DISPENSABLE.end()) {
            Log::debug(this, "Ignoring request " + name + " because there is already a request in the queue");
            return false;
        }
        const bool mayRepeat = request->mayRepeat || name == "applyStickersToQuest";  // agreed, whoever sends it
        // Compares with the head alone: while "a" is under way and "b" waits behind it, a second
        // "b" is taken and a second "a" is refused.
        if (!mayRepeat && name == _requestList.front().request->getSendObject()["m"].text()) {
            Log::debug(this, "Ignoring request " + name + " because the same request is already in the queue");
            return false;
        }
    }
    moveRequest(request);
    return true;
}

void ObjectSocketProtocol::moveRequest(const Request& request) {
    request->protocolType = getType();
    _requestList.push_back({request});
    Log::debug(this, "pushing _requestList ", _requestList.size());
}

std::vector<ObjectProtocol::Request> ObjectSocketProtocol::getRequestList() const {
    std::vector<Request> requests;
    for (const auto& entry : _requestList) requests.push_back(entry.request);
    return requests;
}

void ObjectSocketProtocol::clear() {
    Log::debug(this, "Clear - reset socket and clear _requestList");
    // Comes first because it stops the retry timer, whose callback reads the head and must not
    // meet an empty queue.
    resetSocket(true);
    _requestList.clear();
}

// Sending

void ObjectSocketProtocol::runCurrentRequest() {
    // Stopped even if the queue is empty: a late reply may have removed the head while its repeat
    // was still pending.
    _retryTimer.stop();
    Log::debug(this, "!!!! runCurrentRequest S ", _requestList.size());
    if (_requestList.empty()) return Log::debug(this, "No RequestList.length");
    if (!_socket) {
        if (!_isFirstRun) return;  // the player opens the next one
        Log::debug(this, "runCurrentRequest New Socket");
        _timeOutTimer.stop();
        // Nothing is written yet; loginReplyH calls this method again once the log-in is accepted.
        return connectSocket();
    }
    if (!_socket->connected()) {
        Log::warn(this, "runCurrentRequest Reconnecting");
        // The new connection needs its own log-in, so the write below is skipped and the head goes
        // out after loginReplyH.
        _authenticated = false;
        _socket->connect(_host, _port);
    }
    Log::debug(this, "!!!! runCurrentRequest S Send");
    // Runs even when the write is skipped, so a log-in that gets no answer ends in timeOutH too.
    _timeOutTimer.start();
    ObjectRequest& request = *_requestList.front().request;
    request.start();
    Value sent = request.getSendObject();  // shared: the mark reaches whoever sends it next
    const std::int64_t clientServerTime = Host::session().serverTimeSec();
    Log::debug(this, "Write", "request", sent, "debugGroup", request.getDebugGroup(), "cst", clientServerTime);
    // Marked only after a real write: the first message goes out without resend, a repeat carries
    // resend 1.
    if (writeObject(sent, clientServerTime)) sent.set("resend", 1);
}

bool ObjectSocketProtocol::writeObject(const Value& object, std::int64_t clientServerTime) {
    Log::debug(this, "WritingObject | object " + base::json::write(object) + "| clientServerTime", clientServerTime);
    const bool isLogin = object["m"].text() == "auth";
    if (!isLogin && !_authenticated) {
        Log::debug(this, "writeObject for " + object["m"].text() + " skipped because _authenticated == false");
        return false;
    }
    // A fresh object takes the time, which leaves the shared send object without it.
    Value message = Value::object();
    ObjectHelper::appendObject(message, object);
    message.set("cst", clientServerTime);
    _socket->writeStream(message);
    return true;
}

void ObjectSocketProtocol::connectSocket() {
    Log::debug(this, "createSocket");
    _socket = base::create<StreamSocket>(base::create<sockets::HostlangSocket>());
    // Handlers, policy and time-out are all in place before connect, so that no early event is
    // lost.
    _socket->signalEvent.add(this, &ObjectSocketProtocol::socketEventH);
    _socket->setOnSocketMessageRecieved([this](const Value& reply) { messageH(reply); });
    const auto closedH = [this] {
        Log::debug(this, "onSocketClosedEvent");
        connectionLostH();
    };
    _socket->setReconnectionPolicy(closedH, MAX_USER_RETRIES);
    _socket->setTimeout(_connectTimeout);
    _socket->connect(_host, _port);
}

// What the connection tells

void ObjectSocketProtocol::socketEventH(const SocketEvent& event) {
    // A listener may let go of this carrier during the call; the extra reference keeps it alive to
    // the end.
    const auto self = sharedFrom(this);
    if (event.type == SocketEvent::CONNECTED) return connectedH();
    // An I/O error counts as a lost connection and leaves the queue here. Other errors raise
    // signalConnectError, on which the owner may move the queue to another protocol.
    if (event.type != SocketEvent::IO_ERROR) return connectErrorH(event);
    Log::debug(this, "onIOSocketErrorEvent: socket reached timeout limit.");
    _errorObject = createErrorObject("Socket Connect Error: " + event.text);
    if (_autoReport) reportFailure(event.errorId, event.text);
    connectionLostH();
}

void ObjectSocketProtocol::connectedH() {
    if (debug::Debugger::instance().getRegister("block_all_node_requests")->get().flag()) {
        Log::debug(this, "Node request blocked as toggled in debug (Profile > Network)");
        // The socket stays open without a log-in, and the stopped timer keeps the queue from being
        // repeated.
        return _timeOutTimer.stop();
    }
    _isFirstRun = false;
    // Stays true until disconnectSocket, so a reconnect of the same socket logs in again without
    // announcing success a second time.
    if (!std::exchange(_isConnected, true)) {
        Host::connection().closeConnectionLostDialogue();
        signalConnectSuccess.dispatch(*this);
        if (!_socket) return;
    }
    _timeOutTimer.start();
    writeObject(_authObject, 0);
    Host::connection().lockClicks(true);
}

void ObjectSocketProtocol::connectErrorH(const SocketEvent& event) {
    const bool isSecurity = event.type == SocketEvent::SECURITY_ERROR;
    const std::string name = isSecurity ? "onSocketSecurityErrorEvent" : "onSocketUncaughtErrorEvent";
    Log::error(this, "Connect " + std::string(isSecurity ? "SECURITY" : "UNCAUGHT") + " Error: " + event.text);
    _timeOutTimer.stop();
    if (_autoReport) reportFailure(event.errorId, event.text);
    _errorObject = createErrorObject("Socket " + name + ": " + event.text);
    // The socket isn't taken down here. ObjectProtocolManager does that by clearing this carrier
    // when it moves the queue.
    signalConnectError.dispatch(*this);
}

void ObjectSocketProtocol::messageH(const Value& reply) {
    const auto self = sharedFrom(this);
    // Set anew by each message. A fatal one takes the socket down, and as long as the flag stands
    // tryNewSocket opens no other.
    _hasFatalError = MessageManager::parseForErrors(reply) == MessageManager::FATAL;
    if (_hasFatalError) return fatalErrorH(reply);
    if (reply.has("err")) Log::debug(this, "Non-fatal error", reply["err"]);
    if (reply["err"].text() == "MSG_OLD_SESSION") {
        Log::debug(this, "Old session - dispatch error");
        _errorObject = reply;
        return signalError.dispatch(*this);
    }
    // Until the log-in is accepted writeObject lets nothing else out, so a reply is taken for its
    // answer.
    if (!_authenticated) return loginReplyH(reply);
    if (_requestList.empty() || isForAnother(reply, _requestList.front().request->getSendObject())) {
        return Log::debug(this, "onSocketMessageRecieved: no request found for response ", reply);
    }
    // A copy of its own, because listeners may clear the queue while replyH still uses the
    // request.
    replyH(Request(_requestList.front().request), reply);
}

void ObjectSocketProtocol::loginReplyH(const Value& reply) {
    if (MessageManager::isTimeout(reply)) {
        // The pause ends with the socket: disconnectSocket stops this timer, so the callback
        // doesn't meet a null _socket.
        return _loginTimer.once(_delayTime, [this] { writeObject(_authObject, 0); });
    }
    // Only status "ok" without err passes. A refusal that has no err is wrapped as
    // "receivedObject", so the owner finds err either way.
    if (reply.has("err") || reply["status"].text() != "ok") {
        Log::error(this, "onSocketMessageRecieved: Auth Error");
        _errorObject = reply.has("err") ? reply : createErrorObject("receivedObject", reply);
        return signalError.dispatch(*this);
    }
    Log::debug(this, "Authenticated in onSocketMessageRecieved: _authenticated=true _userRetry=0");
    _authenticated = true;
    _userRetry = 0;
    runCurrentRequest();
}

void ObjectSocketProtocol::replyH(const Request& request, const Value& reply) {
    if (MessageManager::isTimeout(reply)) {
        Log::warn(this, "The server ran out of time: ", reply);
        // Otherwise the timer could run out later and count the same failure twice.
        _timeOutTimer.stop();
        return timeOutH();  // as if nothing had come
    }
    // A reply with resendReqId 5 and req 6 fails the request with that reply and tells the owner
    // "5!=6".
    if (reply["resendReqId"].toBool() && !reply["resendReqId"].looselyEquals(reply["req"])) {
        const std::string ids = reply["resendReqId"].toText() + "!=" + reply["req"].toText();
        Log::debug(this, "onSocketMessageRecieved: Resend request id doesnt match! ", ids);
        request->setErrorObject(reply);
        _errorObject = createErrorObject("Resend request id doesnt match", ids);
        return signalError.dispatch(*this);
    }
    Log::debug(this, "!!!! Request Complete [", request->getTime().count(), "ms]");
    _inRestartProcess = false;
    // The request is still the head here, so one that a listener adds lines up behind it and is
    // started by runCurrentRequest below.
    complete(*request, reply);
    // Whoever heard of it may have cleared the queue.
    if (_requestList.empty() || _requestList.front().request != request) return;
    _requestList.pop_front();
    runCurrentRequest();
}

void ObjectSocketProtocol::fatalErrorH(const Value& reply) {
    Log::debug(this, "FATAL ERROR - INITIATE RESTART", reply);
    _inRestartProcess = true;
    Log::debug(this, "Stopping Time Out Timer due to error message");
    resetSocket(true);
    Host::connection().lockClicks(true);
    Host::reports().uploadLogsAtNextStart("Error message from server in onSocketMessageRecieved: " +
                                          base::json::write(reply));
    Host::connection().automateRestart();
}

// Recovery

void ObjectSocketProtocol::timeOutH() {
    const auto self = sharedFrom(this);
    // The last reply doesn't stop the timer, so it can run out with nothing left to repeat.
    if (_requestList.empty()) return Log::debug(this, "no messages to proccess in Queue list, stop timeouttimer");
    Log::warn(this, "timeOutMethod TIME OUT");
    int& retries = _requestList.front().retries;
    // With the default limit of 3, counts 0 to 3 each allow a repeat: the head is tried again four
    // times, and the fifth time-out raises signalPendingRetry.
    if (retries <= _retriesBeforeTriggerAnError) {
        ++retries;
        return _retryTimer.once(_delayTime, [this] {
            Log::debug(this, "retrying request [" + std::to_string(_requestList.front().retries) + "]");
            runCurrentRequest();
        });
    }
    Log::debug(this, "timeOutTimerH");
    Host::reports().analyticsError("Connection timeout");
    Log::debug(this, "retryPendingAcceptance");
    // Without disconnecting: an open connection is kept for acceptRetry to use again, unless
    // whoever hears the signal clears it.
    resetSocket();
    Log::debug(this, "retryPendingAcceptance dispatching SignalPendingRetry");
    signalPendingRetry.dispatch(*this);
}

void ObjectSocketProtocol::acceptRetry() {
    Log::debug(this, "!!!! acceptRetry S");
    if (_requestList.empty()) return;
    if (_socket) {
        Log::debug(this, ":: AcceptRetry...RUNNING REQUEST ON CURRENT SOCKET");
        runCurrentRequest();
    } else {
        Log::debug(this, ":: AcceptRetry...CREATING NEW SOCKET");
        tryNewSocket();
    }
    Log::debug(this, "!!!! retrying retry timer");
}

void ObjectSocketProtocol::tryNewSocket() {
    ++_userRetry;
    Log::debug(this, "tryNewSocket _userRetry=", _userRetry);
    resetSocket(true);
    if (!_hasFatalError) connectSocket();
}

void ObjectSocketProtocol::resetSocket(bool disconnect) {
    Log::debug(this, "resetSocket: should disconnect=>", disconnect);
    if (disconnect) {
        disconnectSocket();
    } else if (isSocketConnected()) {
        // Whatever is under way keeps its time-out.
        Log::debug(this, "socket bytes available for READING ", _socket->bytesAvailable());
        Log::debug(this, "socket bytes available for WRITING ", _socket->bytesPending());
        Log::debug(this, "socket connected - flushing socket, but not closing it");
        _socket->flush();
    } else if (!_socket) {
        Log::debug(this, "No socket found in cleanupConnection | socket is null");
    }
}

void ObjectSocketProtocol::disconnectSocket() {
    Log::debug(this, "disconnectSocket");
    // The timers stop even without a socket; clear() relies on that.
    _timeOutTimer.stop();
    _retryTimer.stop();
    _loginTimer.stop();
    _authenticated = false;
    _isConnected = false;
    if (!_socket) return;
    Log::debug(this, "DISCONNECTING SOCKET...");
    // Emptying the member first means that a call coming back during the flush finds no socket and
    // can't take it down twice.
    const auto socket = std::exchange(_socket, nullptr);
    socket->signalEvent.removeOwner(*this);
    socket->flush();
    socket->clearHandlers();
    Log::debug(this, "SOCKET DESTROYED");
}

bool ObjectSocketProtocol::canReconnect() const {
    if (_userRetry < MAX_USER_RETRIES) return true;
    Log::debug(this, "canReconnect: _userRetry (" + std::to_string(_userRetry) + ") >= _userMaxRetries");
    return false;
}

bool ObjectSocketProtocol::isSocketConnected() const {
    return _socket && _socket->connected();
}

// Prepares the way back, and leaves it to the player to take it.
void ObjectSocketProtocol::connectionLostH() {
    const auto self = sharedFrom(this);
    Log::debug(this, "destroySocket");
    if (_socket) Log::debug(this, "Stopping Time Out Timer");
    disconnectSocket();
    if (_hasFatalError) return;
    Log::debug(this, "doReconnect");
    Host::connection().closeConnectionLostDialogue();
    if (!canReconnect()) {
        Log::debug(this, "cannot reconnect");
        // Just noted for inRestartProcess(); the next completed reply takes it back.
        _inRestartProcess = true;
    } else if (NetworkStatus::checkInterfacesActive({"wifi", "mobile"})) {
        Log::debug(this, "can reconnect: has connection");
    } else {
        Log::debug(this, "ObjectSocketProtocol no connection on doReconnect - deploying timer");
        _networkTimer.once(NO_NETWORK_DELAY, [this] { reEvaluateConnection(); });
    }
    // The player has to be able to tap, since nothing here reconnects by itself.
    Host::connection().lockClicks(false);
}

void ObjectSocketProtocol::reEvaluateConnection() {
    Log::debug(this, "reEvaluateConnection");
    const auto self = sharedFrom(this);
    Host::connection().lockClicks(false);
    if (NetworkStatus::checkInterfacesActive({"wifi", "mobile"})) {
        Log::debug(this, "reEvaluateConnection: has connection");
        _noNetworkTries = 0;
        Host::connection().closeConnectionLostDialogue();
    } else if (_noNetworkTries >= MAX_NO_NETWORK_TRIES) {
        Log::debug(this, "ObjectSocketProtocol: reEvaluateConnection - NO CONNECTION");
        Host::connection().onConnectionLost(*this);
    } else {
        // The first three looks without a network only count, the fourth calls onConnectionLost. A
        // look that finds one starts the count over.
        ++_noNetworkTries;
        Log::debug(this, "reEvaluateConnection: no connection: tries: ", _noNetworkTries);
    }
}

}  // namespace zel::net
