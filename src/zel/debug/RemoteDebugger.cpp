/*
 * Sends framed packets to a desktop over one socket, in one of three states. While idle, write()
 * drops what it gets; after connect() it collects packets in _queue; once connectedH() has run, it
 * sends them straight away. A failure, a close or an incoming packet leads through end() back to
 * idle, where _meta is kept for the next connection.
 */
#include "zel/debug/RemoteDebugger.h"

#include "Log.h"
#include "base/Json.h"

namespace zel::debug {

namespace {

constexpr std::size_t HEADER_SIZE = 5;
constexpr std::size_t MOST_PENDING = 64 << 20;

std::string bigEndian(std::uint32_t number) {
    std::string bytes;
    for (int shift = 24; shift >= 0; shift -= 8) bytes += static_cast<char>(number >> shift);
    return bytes;
}

// Type 1 with the content "ab" gives the bytes 01 00 00 00 02 61 62.
std::string packet(std::uint8_t type, std::string_view content) {
    std::string bytes(1, static_cast<char>(type));
    bytes += bigEndian(static_cast<std::uint32_t>(content.size()));
    bytes += content;
    return bytes;
}

}  // namespace

RemoteDebugger::RemoteDebugger()
    : _socket({.connected = [this] { connectedH(); },
               .received = [this] { receivedH(); },
               .closed = [this] { end(); },
               .failed = [this](const platform::net::Failure&) { end(); }}) {}

void RemoteDebugger::connect(const std::string& host, int port, const std::optional<std::string>& prependLog) {
    // Must come before the queue is made, as end() clears it.
    end();
    _queue.emplace();
    if (prependLog) *_queue += packet(PACKET_LOG_LIST, *prependLog);
    if (_meta.size() > 0) *_queue += packet(PACKET_CLIENT_META, base::json::write(_meta));
    _socket.connect(host, port);
}

void RemoteDebugger::appendMeta(const base::Value& data) {
    for (const auto& [key, value] : data.members()) _meta.set(key, value);
    Log::debug(this, _isConnected ? "write packet socket" : "write packet queue");
    write(PACKET_CLIENT_META, base::json::write(data));
}

void RemoteDebugger::write(std::uint8_t type, std::string_view content) {
    if (_isConnected) {
        _socket.send(packet(type, content));
        // When the desktop reads too slowly, unsent bytes pile up in the socket; past 64 MiB the
        // connection is given up.
        if (_socket.pending() > MOST_PENDING) end();
    } else if (_queue) {
        *_queue += packet(type, content);
    }
}

void RemoteDebugger::connectedH() {
    _socket.send(bigEndian(1));
    _isConnected = true;
    Log::debug(this, "write queue to socket");
    if (_queue) _socket.send(*_queue);
    _queue.reset();
}

void RemoteDebugger::receivedH() {
    if (_socket.available() < HEADER_SIZE) return;
    const auto type = static_cast<std::uint8_t>(_socket.read(HEADER_SIZE).front());
    // Comes before the warning, so that a log line which finds its way back to write() is dropped.
    end();
    Log::warn(this, "Packet type not supported " + std::to_string(type));
}

void RemoteDebugger::end() {
    _isConnected = false;
    _queue.reset();
    _socket.close();
}

}  // namespace zel::debug
