#include "server/FrameConnection.h"

#include <algorithm>

#include "base/Json.h"
#include "server/Messages.h"

namespace server {

namespace {

constexpr std::size_t MAX_MESSAGE = 1 << 20;
constexpr std::size_t MAX_LOG_IN = 4 << 10;  // To read a larger one holds up all players, and anybody can send it.

}  // namespace

// One message at a time: a burst of them waits its turn, as all other clients' messages do.
void FrameConnection::read() {
    const std::size_t end = _pending.find('\0');
    if (std::min(end, _pending.size()) > (_peer->isStranger() ? MAX_LOG_IN : MAX_MESSAGE)) return close();
    if (end != std::string::npos) {
        const std::string text = _pending.substr(0, end);
        _pending.erase(0, end + 1);
        return takeMessage(text) ? readAfterSending() : close();
    }
    _peer->socket.async_read_some(boost::asio::buffer(_arrived),
                                  [this, self = shared_from_this()](auto error, std::size_t count) {
                                      if (error) return close();
                                      _pending.append(_arrived.data(), count);
                                      read();
                                  });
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
