#pragma once
#include <cstddef>
#include <functional>
#include <memory>
#include <string>
#include <string_view>

#include "platform/Clock.h"
#include "platform/net/Failure.h"

namespace platform::net {

// A TCP connection to a server. Nothing here waits: what happens is told on the game's thread, through the handlers,
// and no handler is called any more once the socket was closed or has gone, which may happen inside one.
//
// A connection that was refused, or can't be made, fails with the id SECURITY; one that takes too long or gets lost
// with INPUT_OUTPUT. After either the socket is closed, and may connect again.
class Socket {
public:
    struct Handlers {
        std::function<void()> connected;
        std::function<void()> received;  // something waits to be read
        std::function<void()> closed;    // by the server
        std::function<void(const Failure&)> failed;
    };

    explicit Socket(Handlers handlers);
    Socket(const Socket&) = delete;
    Socket& operator=(const Socket&) = delete;
    ~Socket();

    // Drops a connection that there is.
    void connect(const std::string& host, int port, Milliseconds timeout = 20s);
    void send(std::string_view bytes);  // nothing while not connected
    std::string read(std::size_t most = std::string::npos);
    void close();

    bool isConnected() const;
    std::size_t available() const;  // received, not yet read
    std::size_t pending() const;    // not yet handed to the network

private:
    struct Connection;
    struct Listener;

    std::shared_ptr<Listener> _listener;
};

}  // namespace platform::net
