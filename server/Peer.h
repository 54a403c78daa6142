#pragma once
#include <boost/asio/ip/tcp.hpp>
#include <chrono>
#include <string>

namespace server {

// The other end of one connection. The server may close its socket at any time.
struct Peer {
    boost::asio::ip::tcp::socket socket;
    std::string uid;  // who has logged in on it
    std::chrono::steady_clock::time_point lastSign = std::chrono::steady_clock::now();

    // A request or a piece of an answer got through. Single bytes don't count: they could trickle for ever.
    void showedLife() { lastSign = std::chrono::steady_clock::now(); }

    void close() {
        boost::system::error_code ignored;
        socket.shutdown(boost::asio::ip::tcp::socket::shutdown_both, ignored);
        socket.close(ignored);
    }
};

}  // namespace server
