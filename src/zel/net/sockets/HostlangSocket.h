/*
 * Implements the byte socket on top of a platform socket, with writes collected in a string and
 * reads passed straight through.
 */
#pragma once
#include "platform/net/Socket.h"
#include "zel/net/sockets/ISocket.h"

namespace zel::net::sockets {

// A plain TCP connection.
class HostlangSocket : public ISocket {
public:
    HostlangSocket();

    void connect(const std::string& host, int port) override;
    void setTimeout(platform::Milliseconds timeout) override { _timeout = timeout; }
    void close() override;

    // Keeps the low eight bits: 256 is written as 0.
    void writeByte(int value) override { _written += static_cast<char>(value); }
    void writeUTFBytes(std::string_view text) override { _written += text; }
    void flush() override;

    int readByte() override;
    std::string readUTF() override;
    std::string readUTFBytes(std::size_t count) override;

    bool connected() const override { return _socket.isConnected(); }
    std::size_t bytesAvailable() const override { return _socket.available(); }
    std::size_t bytesPending() const override { return _written.size() + _socket.pending(); }

private:
    void failedH(const platform::net::Failure& failure);

    // Its callbacks hold a bare `this`, so this object must stay at its address while they can
    // run.
    platform::net::Socket _socket;
    std::string _written;
    // Read by connect(), so a change counts from the next attempt on.
    platform::Milliseconds _timeout = 20s;
};

}  // namespace zel::net::sockets
