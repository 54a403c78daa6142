#pragma once
#include <functional>
#include <memory>
#include <string>

#include "base/Value.h"
#include "zel/net/sockets/ISocket.h"

namespace zel::net::sockets {

// Makes whole messages of a byte stream: each is JSON text and one zero byte, both ways. It is spent after
// clearHandlers(), which may be called from any of its callbacks.
class StreamSocket : public base::Object {
public:
    using MessageCallback = std::function<void(const base::Value& message)>;
    using CloseCallback = std::function<void()>;

    explicit StreamSocket(std::shared_ptr<ISocket> socket) : _socket(std::move(socket)) {}

    void connect(const std::string& host, int port);
    void reconnect();  // to where it was
    bool canReconnect() const { return _tries < _maxTries; }
    void setTimeout(platform::Milliseconds timeout);  // of an attempt to connect
    void close();
    void clearHandlers();
    void resetCallbacks() { clearHandlers(); }

    void setOnSocketMessageRecieved(MessageCallback callback) { _messageCallback = std::move(callback); }
    void setReconnectionPolicy(CloseCallback closedByServer, int maxTries);

    void writeStream(const base::Value& object);
    void processSocketData();
    void flush();

    bool connected() const { return _socket && _socket->connected(); }
    std::size_t bytesAvailable() const { return connected() ? _socket->bytesAvailable() : 0; }
    std::size_t bytesPending() const { return connected() ? _socket->bytesPending() : 0; }

    signals::Signal<const SocketEvent&> signalEvent;  // CONNECTED and the errors

protected:
    void setUp() override;

private:
    void eventH(const SocketEvent& event);

    std::shared_ptr<ISocket> _socket;
    std::string _pending;  // the beginning of a message
    MessageCallback _messageCallback;
    CloseCallback _closeCallback;
    std::string _host;
    int _port = -1;
    int _tries = 1;
    int _maxTries = 3;
};

}  // namespace zel::net::sockets
