#include "server/FrameConnection.h"

#include "base/Json.h"
#include "server/Messages.h"

namespace server {

namespace {

constexpr std::size_t MAX_MESSAGE = 1 << 20;

}  // namespace

void FrameConnection::read() {
    auto self = shared_from_this();
    _peer->socket.async_read_some(boost::asio::buffer(_arrived), [this, self](auto error, std::size_t count) {
        if (error) return close();
        _pending.append(_arrived.data(), count);
        if (!takeFrames() || _pending.size() > MAX_MESSAGE) return close();
        readAfterSending();
    });
}

bool FrameConnection::takeFrames() {
    std::size_t start = 0;
    for (std::size_t end; isOpen() && (end = _pending.find('\0', start)) != std::string::npos; start = end + 1) {
        if (!takeMessage(std::string_view(_pending).substr(start, end - start))) return false;
    }
    _pending.erase(0, start);
    return true;
}

bool FrameConnection::takeMessage(std::string_view text) {
    const base::Value message = base::json::parse(text).value_or(base::Value());
    if (!message.isObject()) return false;
    _peer->showedLife();
    const std::string name = message["m"].text();
    if (_faults.loses(name)) return true;
    send(name, base::json::write(_messages.fromConnection(_peer->login, message)) + '\0');
    if (_peer->isStranger() && name != Messages::LOG_IN) closeAfterSending();
    return true;
}

}  // namespace server
