/*
 * Carries out client messages by the name in `m` and turns results, refusals and failures into
 * reply objects. Both roads run inside answered() and, but for a log-in, go on to carryOut(),
 * where one transaction spans reading the player, looking for an earlier reply, the handler,
 * saving and storing the new reply. A connection keeps its Login between messages; a post is
 * checked each time. earlierReply() reads what keepReply() wrote, so both depend on the same
 * digest and on KEPT_REPLIES.
 */
#include "server/Messages.h"

#include <algorithm>
#include <cstdio>
#include <stdexcept>

#include "base/Json.h"
#include "server/Digest.h"
#include "server/Game.h"

namespace server {

namespace {

constexpr std::int64_t KEPT_REPLIES = 100;  // a client has one message under way at a time
constexpr std::size_t MAX_PLAIN_QUESTION = 500;

Value failure(const Value& message, const char* id, const std::exception& error) {
    std::fprintf(stderr, "%s failed: %s\n", message["m"].text().c_str(), error.what());
    return Value::object({{"err", id}});
}

// Makes a reply of what the work returns or throws. Database::Busy is a std::exception too, so its
// catch must come first for the client to be told of a timeout.
template <class Work>
Value answered(const Value& message, Work work) {
    Value reply;
    try {
        reply = work();
    } catch (const Refusal& refusal) {
        reply = Value::object({{"err", refusal.id}, {"dbg", refusal.what()}});
    } catch (const Database::Busy& error) {
        reply = failure(message, "MSG_SERVER_INTERNAL_TIMEOUT", error);
    } catch (const std::exception& error) {
        reply = failure(message, "MSG_SERVER_ERROR", error);
    }
    // Set after the catches, so that refusals and failures too name the message they answer.
    reply.set("m", message["m"].text());
    reply.set("req", message["req"].whole());
    return reply;
}

// Tells what a message asks from anything else, without what its road adds. A short one speaks for itself.
std::string digestOf(const Value& message) {
    constexpr std::string_view ENVELOPE[] = {"uid", "sig",        "fid", "container", "subcontainer",
                                             "v",   "timeOffset", "req", "cst",       "resend"};
    Value question = message.copy();
    for (const std::string_view name : ENVELOPE) question.remove(name);
    const std::string text = base::json::write(question);
    return text.size() <= MAX_PLAIN_QUESTION ? text : sha256(text);
}

}  // namespace

void Messages::add(const std::string& name, Handler handler, UserData userData) {
    if (!_kinds.try_emplace(name, Kind{std::move(handler), userData}).second) {
        throw std::logic_error("Two features answer " + name);
    }
}

Value Messages::fromConnection(Login& login, const Value& message) {
    return answered(message, [&] {
        if (message["m"].text() != LOG_IN) return carryOut(login, message);
        // If checkLogin() throws, nothing is assigned and the connection keeps the login it had.
        login = checkLogin(message);
        return Value::object({{"status", "ok"}});
    });
}

Value Messages::fromPost(const Value& message) {
    return answered(message, [&] {
        Login login = checkLogin(message);
        return carryOut(login, message);
    });
}

Login Messages::checkLogin(const Value& message) {
    const Player player = _game.players.loggedIn(message["uid"].text(), message["sig"].text(), message["fid"].whole());
    return {player.id, player.session, player.isIdle};
}

Value Messages::carryOut(Login& login, const Value& message) {
    Database::Transaction transaction(_game.database);
    std::optional<Player> player = _game.players.find(login.player);
    if (!player) throw Refusal("MSG_SESSION_NO_USER");
    // If the connection logged in with session 4 and the player is at 5 by now, the first test
    // refuses even a message that names 5.
    if (player->session != login.session || player->session != message["fid"].whole()) throw Refusal("MSG_OLD_SESSION");
    const auto kind = _kinds.find(message["m"].text());
    if (kind == _kinds.end() || message["req"].whole() < 1) throw Refusal("MSG_UNKNOWN_REQUEST", message["m"].text());
    // A repeat ends here, before the handler could act a second time.
    if (auto reply = earlierReply(*player, message)) return *reply;
    if (_game.clock.isBehindSystem()) {
        player->noteWrongClock();
        _game.players.save(*player);
        // The throw below skips the commit at the end, so without this one the note about the
        // clock would be lost.
        transaction.commit();
        throw Refusal("MSG_SESSION_NO_USER", "The computer's clock has been put right");
    }

    // The handler's value may be a table that all players share.
    const Value answer = kind->second.handler(_game, *player, message);
    Value reply = Value::object();
    for (const auto& [name, value] : answer.members()) reply.set(name, value);
    if (kind->second.userData == UserData::ATTACHED) {
        player->isIdle = false;
        // Runs before `udata` is built and the player is saved, so that what it changes in him is
        // in both.
        _game.atReply.run(_game, *player, reply);
        reply.set("udata", _game.userData.of(*player));
    }

    _game.players.save(*player);
    // Stored without `m` and `req`, which answered() sets on the reply to a repeat as well.
    keepReply(*player, message, reply);
    transaction.commit();
    // After the commit, so that a failure before it leaves the connection's login as it was.
    login.isIdle = player->isIdle;
    return reply;
}

std::optional<Value> Messages::earlierReply(const Player& player, const Value& message) {
    const std::int64_t number = message["req"].whole();
    auto kept =
        _game.database.query("SELECT question, reply FROM replies WHERE player = ? AND req = ?", player.id, number);
    if (kept.next()) {
        if (kept.text(0) != digestOf(message)) throw Refusal("MSG_BAD_REQUEST", "Another message had this number");
        Value reply = base::json::parse(kept.text(1)).value();
        reply.set("resendReqId", number);
        return reply;
    }
    auto newest = _game.database.query("SELECT MAX(req) FROM replies WHERE player = ?", player.id);
    // If the newest is 250, numbers up to 150 are refused, the same that keepReply() has deleted.
    // A late 200 without a stored reply is still carried out.
    if (newest.next() && number <= newest.integer(0) - KEPT_REPLIES) {
        throw Refusal("MSG_BAD_REQUEST", "Too old to tell whether it was carried out");
    }
    return std::nullopt;
}

void Messages::keepReply(const Player& player, const Value& message, const Value& reply) {
    const std::int64_t number = message["req"].whole();
    _game.database.run("INSERT INTO replies (player, req, question, reply) VALUES (?, ?, ?, ?)", player.id, number,
                       digestOf(message), base::json::write(reply));
    _game.database.run("DELETE FROM replies WHERE player = ? AND req <= ?", player.id, number - KEPT_REPLIES);
}

}  // namespace server
