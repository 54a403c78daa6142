#pragma once
#include <functional>
#include <map>
#include <stdexcept>
#include <string>

#include "base/Value.h"
#include "server/Players.h"

namespace server {

// What a message does to the player who sent it, and the reply to it.
using MessageHandler = std::function<base::Value(Player& player, const base::Value& message)>;

// Thrown by a handler that turns a message down: nothing of it is kept, and the client gets `id` as the error.
class Refusal : public std::runtime_error {
public:
    explicit Refusal(std::string id, const std::string& reason = {}) : std::runtime_error(reason), id(std::move(id)) {}
    const std::string id;
};

// The message channel behind both its roads. A message is known by its player, session and number `req`: it is carried
// out once, together with the storing of its reply, and whoever sends it again gets that reply again. One thread takes
// one message after the other, so a repeat always finds the first one finished.
class Messages {
public:
    Messages(Database& database, Players& players) : _database(database), _players(players) {}

    void add(const std::string& name, MessageHandler handler) { _handlers[name] = std::move(handler); }

    // A connection logs in once; `uid` is empty until then.
    base::Value fromConnection(std::string& uid, const base::Value& message);
    // A post carries the login with every message.
    base::Value fromPost(const base::Value& message);

private:
    void checkLogin(const base::Value& login);
    base::Value carryOut(const std::string& uid, const base::Value& message);

    Database& _database;
    Players& _players;
    std::map<std::string, MessageHandler, std::less<>> _handlers;
};

}  // namespace server
