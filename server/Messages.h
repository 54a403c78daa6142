#pragma once
#include <functional>
#include <map>
#include <optional>
#include <string>
#include <string_view>

#include "base/Value.h"
#include "server/Login.h"

namespace server {

struct Game;
class Player;

// The message channel behind both its roads. A message is known by its player, session and number `req`: it is carried
// out once, together with the storing of its reply, and whoever sends it again gets that reply again. One thread takes
// one message after the other, so a repeat always finds the first one finished.
class Messages {
public:
    // What a message does to the player who sent it, and the reply to it; nothing is an empty reply.
    using Handler = std::function<base::Value(Game& game, Player& player, const base::Value& message)>;

    // The client announces what a `udata` changes. Until it has read its start-up data all would be news to it, so the
    // replies of the start carry none.
    enum class UserData { ATTACHED, LEFT_OUT };

    static constexpr std::string_view LOG_IN = "auth";

    explicit Messages(Game& game) : _game(game) {}

    void add(const std::string& name, Handler handler, UserData userData = UserData::ATTACHED);  // once a name
    void remove(const std::string& name) { _kinds.erase(name); }

    // A connection logs in once. It belongs to that player and session: their next needs another one.
    base::Value fromConnection(Login& login, const base::Value& message);
    // A post carries the login with every message.
    base::Value fromPost(const base::Value& message);

private:
    struct Kind {
        Handler handler;
        UserData userData;
    };

    Login checkLogin(const base::Value& message);
    base::Value carryOut(Login& login, const base::Value& message);
    std::optional<base::Value> earlierReply(const Player& player, const base::Value& message);
    void keepReply(const Player& player, const base::Value& message, const base::Value& reply);

    Game& _game;
    std::map<std::string, Kind, std::less<>> _kinds;
};

}  // namespace server
