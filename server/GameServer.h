#pragma once
#include <chrono>
#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <string>

#include "server/Database.h"
#include "server/Faults.h"
#include "server/Player.h"
#include "server/Surprise.h"

namespace server {

struct Game;

// The peer that the game talks to: the message channel (frames over TCP, or HTTP posts), the HTTP addresses and the
// content files, all on one port of the loopback interface. It runs on a thread of its own from start() to stop(), or
// to its end; every function here may be called from any other thread.
class GameServer {
public:
    struct Options {
        std::uint16_t port = 0;                      // 0: any free one
        std::string database = Database::IN_MEMORY;  // the file that keeps the players
        std::string content;                         // the folder of built content
        std::string control;                         // a named pipe that takes orders of `Control`; empty for none
        bool admin = false;                          // whoever plays is staff
        std::map<std::string, std::string> configuration;  // as by configure()
        std::chrono::milliseconds patience{30000};         // with a silent connection on which nobody has logged in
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

    // The rest is for tests, while the server runs. No client can reach any of it.

    // A copy of the player who logged in last: `player().coins` is what the server's books say.
    Player player();
    // Changes him, or, if nobody has logged in yet, the first who will. A client learns of it at its next start.
    void changePlayer(std::function<void(Player&)> change);
    void setStaff(bool isStaff);

    // Replaces a member of the start-up configuration; `json` is its value, or empty to take it away.
    void configure(const std::string& name, const std::string& json);
    // What comes to players unasked, from now on: all of it, until a test says otherwise.
    void setSurprises(Surprises surprises);
    // Answers a message, in place of the server's own answer if it has one.
    void addMessage(const std::string& name, std::function<base::Value(Player&, const base::Value&)> handler);

    // Decides the next spin that no earlier call has decided, whoever plays it. `json` has the members of a request's
    // `forcedSpinResult` and `requirements`: {"indexes": [3, 0, 7, null, 9]}, {"symbols": [[1, 4, 5], ...]}, {"fsw":
    // 1}.
    void forceSpin(const std::string& json);

    // Either stops the server's clock.
    void setTime(std::int64_t seconds);
    void passTime(std::chrono::seconds time);
    void seed(std::uint64_t seed);

    // Anything else, on the server's thread.
    void with(const std::function<void(Game&)>& work);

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
