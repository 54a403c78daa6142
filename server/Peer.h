#pragma once
#include <boost/asio/ip/tcp.hpp>
#include <chrono>

#include "server/Login.h"

namespace server {

// The other end of one connection. The server may close its socket at any time.
struct Peer {
    boost::asio::ip::tcp::socket socket;
    Login login;
    std::chrono::steady_clock::time_point lastSign = std::chrono::steady_clock::now();

    bool isStranger() const { return login.player == 0; }

    // A request or a piece of an answer got through. Single bytes don't count: they could trickle for ever.
    void showedLife() { lastSign = std::chrono::steady_clock::now(); }

    void close() {
        boost::system::error_code ignored;
        socket.shutdown(boost::asio::ip::tcp::socket::shutdown_both, ignored);
        socket.close(ignored);
    }
};

}  // namespace server
