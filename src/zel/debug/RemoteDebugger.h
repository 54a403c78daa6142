#pragma once
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

#include "base/Object.h"
#include "base/Value.h"
#include "platform/net/Socket.h"

namespace zel::debug {

// Shows the running program's log on a developer's desktop (tools/watch-log). It stays idle until it is told to
// connect, and never connects by itself. What is logged while it connects is sent after the log so far.
//
// The connection opens with the number 1 in four bytes; then come packets: type, size in four bytes, content. All
// numbers have their highest byte first. A desktop that sends a packet, or reads none for long, is left.
class RemoteDebugger : public base::Object {
public:
    static constexpr std::uint8_t PACKET_LOG = 1;          // one log line
    static constexpr std::uint8_t PACKET_LOG_LIST = 2;     // the log of this run so far
    static constexpr std::uint8_t PACKET_COMMAND = 3;      // not used
    static constexpr std::uint8_t PACKET_CLIENT_META = 4;  // facts about this client, as JSON

    RemoteDebugger();

    // Ends an earlier connection, and starts anew.
    void connect(const std::string& host, int port, const std::optional<std::string>& prependLog = std::nullopt);

    void writeSingleLog(std::string_view buffer) { write(PACKET_LOG, buffer); }

    // Facts given at any time are sent on every connection.
    void appendMeta(const base::Value& data);

private:
    void write(std::uint8_t type, std::string_view content);
    void connectedH();
    void receivedH();
    void end();

    platform::net::Socket _socket;
    bool _isConnected = false;
    std::optional<std::string> _queue;  // packets that wait for the connection
    base::Value _meta = base::Value::object();
};

}  // namespace zel::debug
