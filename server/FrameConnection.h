#pragma once
#include <array>
#include <string>

#include "server/Connection.h"

namespace server {

class Messages;

// The message channel over TCP: each message is JSON text and one zero byte, both ways.
class FrameConnection : public Connection {
public:
    FrameConnection(std::shared_ptr<Peer> peer, Faults& faults, Messages& messages)
        : Connection(std::move(peer), faults), _messages(messages) {}

    void read() override;

private:
    bool takeMessage(std::string_view text);  // false when the peer talks nonsense

    Messages& _messages;
    std::string _pending;
    std::array<char, 16384> _arrived;
};

}  // namespace server
