#pragma once
#include <cstdint>
#include <deque>
#include <memory>
#include <string>

#include "platform/Loop.h"
#include "zel/net/ObjectProtocol.h"
#include "zel/net/TimeOutTimer.h"

namespace zel::net {

namespace sockets {
struct SocketEvent;
class StreamSocket;
}  // namespace sockets

// Takes requests to the game server over one connection, which logs in before anything else. Only the head of the queue
// is ever under way; a reply belongs to it, unless it names another request.
//
// A head without a reply is sent again, a few times. A connection that got lost is opened again only when the player
// asks for it: with a tap, or by answering the prompt that follows signalPendingRetry.
class ObjectSocketProtocol : public ObjectProtocol {
public:
    explicit ObjectSocketProtocol(platform::Milliseconds socketTimeout = 15s, bool autoReport = false);
    ~ObjectSocketProtocol() override;

    void setConnection(std::string host, int port);
    void setAuthObject(const base::Value& authObject);  // the log-in message, but for its name
    void setConnectTimeout(platform::Milliseconds timeout);
    void setRetryPolicy(platform::Milliseconds delay = 1s, int limit = 3);  // of the head of the queue

    ObjectRequest::Reply executeRequest(const Request& request) override;
    // Refuses what is asked already, and what can be done without while there is anything else to do. A request counts
    // until its signals are through: to ask the same again on its reply, use the promise.
    bool addRequest(const Request& request) override;
    void moveRequest(const Request& request) override;
    std::vector<Request> getRequestList() const override;
    void clear() override;
    void acceptRetry() override;
    base::Value getErrorObject() const override { return _errorObject; }

    void tryNewSocket();
    void resetSocket(bool disconnect = false);
    bool canReconnect() const;
    bool inRestartProcess() const { return _inRestartProcess; }
    bool isSocketConnected() const;
    bool hasFatalError() const { return _hasFatalError; }

private:
    struct ObjectSocketProtocolRequest {
        Request request;
        int retries = 0;
    };

    void runCurrentRequest();
    bool writeObject(const base::Value& object, std::int64_t clientServerTime);
    void connectSocket();

    void socketEventH(const sockets::SocketEvent& event);
    void connectedH();
    void connectErrorH(const sockets::SocketEvent& event);
    void messageH(const base::Value& reply);
    void loginReplyH(const base::Value& reply);
    void replyH(const Request& request, const base::Value& reply);
    void fatalErrorH(const base::Value& reply);

    void timeOutH();
    void disconnectSocket();
    void connectionLostH();
    void reEvaluateConnection();

    std::deque<ObjectSocketProtocolRequest> _requestList;
    base::Value _authObject = base::Value::object();
    base::Value _errorObject = base::Value::object();
    std::string _host;
    int _port = 0;
    std::shared_ptr<sockets::StreamSocket> _socket;
    bool _isFirstRun = true;  // nothing was ever connected
    bool _isConnected = false;
    bool _authenticated = false;

    const bool _autoReport;
    platform::Milliseconds _connectTimeout = 10s;
    platform::Milliseconds _delayTime = 1s;
    int _retriesBeforeTriggerAnError = 3;
    int _userRetry = 0;  // connections opened since the last accepted log-in
    int _noNetworkTries = 0;
    bool _hasFatalError = false;
    bool _inRestartProcess = false;
    TimeOutTimer _timeOutTimer;
    platform::Timer _retryTimer;  // the pause before the head is sent again; it ends with the head
    platform::Timer _loginTimer;  // likewise before the log-in
    platform::Timer _networkTimer;
};

}  // namespace zel::net
