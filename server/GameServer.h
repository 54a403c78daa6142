#pragma once
#include <cstdint>
#include <memory>
#include <string>

#include "server/Faults.h"
#include "server/Messages.h"

namespace server {

// The peer that the game talks to: the message channel (frames over TCP, or HTTP posts), the HTTP addresses and the
// content files, all on one port of the loopback interface. It runs on a thread of its own from start() to stop(), or
// to its end; every function here may be called from any other thread.
class GameServer {
public:
    struct Options {
        std::uint16_t port = 0;             // 0: any free one
        std::string database = ":memory:";  // the file that keeps the players
        std::string content;                // the folder of built content
        std::string control;                // a named pipe that takes orders of `Control`; empty for none
    };

    explicit GameServer(Options options);
    ~GameServer();
    GameServer(const GameServer&) = delete;
    GameServer& operator=(const GameServer&) = delete;

    // Throws std::runtime_error when the port is taken or the database can't be opened.
    void start();
    void stop();

    std::uint16_t port() const;
    std::string serverPath() const;   // what addresses such as "remote/bootvars.php" are appended to
    std::string contentPath() const;  // what a version, "/" and the path of a content file are appended to

    // For tests, while the server runs. A member set here replaces the one that the start-up configuration would carry;
    // `json` is its value.
    void configure(const std::string& name, const std::string& json);
    void addMessage(const std::string& name, MessageHandler handler);
    Faults& faults() { return _faults; }
    // The server goes away, with all its connections, and comes back on the same port.
    void stopListening();
    void listenAgain();

private:
    class Running;
    Options _options;
    Faults _faults;
    std::unique_ptr<Running> _running;
};

}  // namespace server
