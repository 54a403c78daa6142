#include "server/Messages.h"

#include <cstdio>

#include "base/Json.h"

namespace server {

using base::Value;

namespace {

template <class Work>
Value answered(const Value& message, Work work) {
    Value reply;
    try {
        reply = work();
    } catch (const Refusal& refusal) {
        reply = Value::object({{"err", refusal.id}, {"dbg", refusal.what()}});
    } catch (const std::exception& error) {
        // The client may send it again: nothing of it was kept.
        std::fprintf(stderr, "%s failed: %s\n", message["m"].text().c_str(), error.what());
        reply = Value::object({{"err", "MSG_SERVER_INTERNAL_TIMEOUT"}});
    }
    reply.set("m", message["m"].text());
    reply.set("req", message["req"].whole());
    return reply;
}

}  // namespace

Value Messages::fromConnection(std::string& uid, const Value& message) {
    return answered(message, [&] {
        if (message["m"].text() != "auth") return carryOut(uid, message);
        checkLogin(message);
        uid = message["uid"].text();
        return Value::object({{"status", "ok"}});
    });
}

Value Messages::fromPost(const Value& message) {
    return answered(message, [&] {
        checkLogin(message);
        return carryOut(message["uid"].text(), message);
    });
}

void Messages::checkLogin(const Value& login) {
    const std::optional<Player> player = _players.find(login["uid"].text());
    if (!player || !_players.hasSignature(*player, login["sig"].text())) throw Refusal("MSG_UNRECOGNISED_USER");
    if (login["fid"].whole() != player->session) throw Refusal("MSG_OLD_SESSION");
}

Value Messages::carryOut(const std::string& uid, const Value& message) {
    Database::Transaction transaction(_database);
    std::optional<Player> player = _players.find(uid);
    if (!player) throw Refusal("MSG_SESSION_NO_USER");
    if (message["fid"].whole() != player->session) throw Refusal("MSG_OLD_SESSION");

    const std::int64_t number = message["req"].whole();
    if (auto rows = _database.query("SELECT reply FROM replies WHERE player = ? AND req = ?", player->id, number);
        rows.next()) {
        Value reply = base::json::parse(rows.text(0)).value();
        reply.set("resendReqId", number);
        return reply;
    }

    const auto handler = _handlers.find(message["m"].text());
    if (handler == _handlers.end() || number < 1) throw Refusal("MSG_UNKNOWN_REQUEST", message["m"].text());
    const std::string before = base::json::write(player->record());
    Value reply = handler->second(*player, message);
    if (!reply.isObject()) reply = Value::object();
    const Value record = player->record();
    if (base::json::write(record) != before) {
        _players.save(*player);
        reply.set("udata", record);
    }
    _database.run("INSERT INTO replies (player, req, reply) VALUES (?, ?, ?)", player->id, number,
                  base::json::write(reply));
    transaction.commit();
    return reply;
}

}  // namespace server
