/*
 * Sends JSON values as text over a byte socket and cuts what comes in back into values. The
 * socket's events arrive in eventH(): DATA leads to processSocketData() and the message callback,
 * CLOSED to the close callback, and the others go out through signalEvent. An unfinished message
 * waits in _pending for more bytes. Once clearHandlers() has let go of the socket, connecting,
 * writing and flushing reach nothing.
 */
#include "zel/net/sockets/StreamSocket.h"

#include <optional>
#include <vector>

#include "Log.h"
#include "base/Json.h"

namespace zel::net::sockets {

using base::Value;

namespace {

constexpr std::size_t MAX_MESSAGE = std::size_t{64} << 20;

}  // namespace

void StreamSocket::setUp() {
    _socket->signalEvent.add(this, &StreamSocket::eventH);
}

void StreamSocket::connect(const std::string& host, int port) {
    _host = host;
    _port = port;
    _pending.clear();  // the rest of it went with the old connection
    if (_socket) _socket->connect(host, port);
}

void StreamSocket::reconnect() {
    // The first connection counts as try 1, so a maximum of 3 leaves room for two reconnections.
    ++_tries;
    // A copy, so that connect() is not given a reference to the very member it assigns.
    connect(std::string(_host), _port);
}

void StreamSocket::setTimeout(platform::Milliseconds timeout) {
    if (_socket) _socket->setTimeout(timeout);
}

void StreamSocket::setReconnectionPolicy(CloseCallback closedByServer, int maxTries) {
    _closeCallback = std::move(closedByServer);
    _maxTries = maxTries;
}

void StreamSocket::close() {
    if (connected()) _socket->close();
}

void StreamSocket::flush() {
    if (connected()) _socket->flush();
}

void StreamSocket::clearHandlers() {
    if (!_socket) return;
    Log::debug(this, "StreamSocket removing listeners");
    // Goes before close(), so that no event comes in while the rest is taken down.
    _socket->signalEvent.removeOwner(*this);
    _messageCallback = nullptr;
    _closeCallback = nullptr;
    _socket->close();
    _socket.reset();
    Log::debug(this, "StreamSocket cleared");
}

void StreamSocket::writeStream(const Value& object) {
    if (!connected()) return Log::debug(this, "Failed to write object");
    _socket->writeUTFBytes(base::json::write(object));
    _socket->writeByte(0);
    _socket->flush();
}

void StreamSocket::processSocketData() {
    if (!_socket) return;
    // What earlier calls left behind holds no zero byte, so only the new bytes need searching.
    std::size_t searched = _pending.size();
    _pending += _socket->readUTFBytes(_socket->bytesAvailable());

    std::vector<Value> messages;
    const auto take = [&](std::string_view text) {
        const std::optional<Value> message = base::json::parse(text);
        // A value that parses but counts as false is dropped, yet not reported as damaged.
        if (message && message->toBool()) messages.push_back(*message);
        return message.has_value();
    };
    std::size_t start = 0;
    for (std::size_t end; (end = _pending.find('\0', searched)) != std::string::npos; start = searched = end + 1) {
        // An empty text is, for one, the late zero byte of a message that was already taken
        // without it.
        const std::string_view text = std::string_view(_pending).substr(start, end - start);
        // Damaged on its way: what follows must not suffer for it.
        if (!text.empty() && !take(text)) Log::debug(this, "processSocketData: no message: ", text);
    }
    // After `{}`, a zero byte and `{"a`, start is 3, and the last three bytes stay for the next
    // call.
    _pending.erase(0, start);
    // A message that is whole need not wait for its zero byte.
    if (_pending.ends_with('}') && take(_pending)) _pending.clear();
    if (_pending.size() > MAX_MESSAGE) {
        Log::error(this, "processSocketData: endless message");
        _pending.clear();
    }

    // A callback may drop the last outside reference to this object. The messages were all parsed
    // beforehand, so the loop does not depend on _pending either.
    const auto self = sharedFrom(this);
    for (const Value& message : messages) {
        Log::debug(this, "processSocketData", "message", message);
        const MessageCallback callback = _messageCallback;  // it may be taken away by its own call
        if (callback) callback(message);
    }
}

void StreamSocket::eventH(const SocketEvent& event) {
    const auto self = sharedFrom(this);
    if (event.type == SocketEvent::DATA) return processSocketData();
    if (event.type == SocketEvent::CLOSED) {
        // A copy, because the callback may call clearHandlers(), which empties the member while it
        // runs.
        const CloseCallback callback = _closeCallback;
        if (callback) callback();
        return;
    }
    if (event.type == SocketEvent::UNCAUGHT_ERROR) Log::debug(this, "onUncaughtError");
    signalEvent.dispatch(event);
}

}  // namespace zel::net::sockets
