#include "server/Players.h"

#include "base/Json.h"
#include "base/Number.h"
#include "server/Digest.h"

namespace server {

namespace {

// Our own players count from here, out of the way of the social network's numbers.
constexpr std::int64_t FIRST_NUMBER = 900000000000000;

}  // namespace

Players::Players(Database& database) : _database(database) {
    _database.run(
        "CREATE TABLE IF NOT EXISTS players (id INTEGER PRIMARY KEY AUTOINCREMENT, uid TEXT UNIQUE, social INTEGER,"
        " signature TEXT, token TEXT, install TEXT, session INTEGER, record TEXT)");
    _database.run(
        "CREATE TABLE IF NOT EXISTS replies (player INTEGER, req INTEGER, reply TEXT, PRIMARY KEY (player, req))"
        " WITHOUT ROWID");
}

Player Players::create(std::string_view installId) {
    Player player = add({}, {}, installId);
    player.uid = base::number::toText(FIRST_NUMBER + player.id);
    _database.run("UPDATE players SET uid = ?, social = 0 WHERE id = ?", player.uid, player.id);
    return player;
}

Player Players::createSocial(std::string_view uid, std::string_view token, std::string_view installId) {
    return add(uid, token, installId);
}

Player Players::add(std::string_view uid, std::string_view token, std::string_view installId) {
    Player player;
    player.uid = uid;
    player.isSocial = !uid.empty();
    _database.run("INSERT INTO players (uid, social, token, install, session, record) VALUES (?, ?, ?, ?, 0, ?)", uid,
                  int(player.isSocial), token.empty() ? std::string() : sha256(token), installId,
                  base::json::write(player.record()));
    player.id = _database.lastId();
    return player;
}

std::optional<Player> Players::find(std::string_view uid) {
    auto rows = _database.query("SELECT id, session, social, record FROM players WHERE uid = ?", uid);
    if (!rows.next()) return std::nullopt;
    Player player;
    player.id = rows.integer(0);
    player.uid = uid;
    player.session = rows.integer(1);
    player.isSocial = rows.integer(2) != 0;
    player.setRecord(base::json::parse(rows.text(3)).value_or(base::Value()));
    return player;
}

bool Players::hasSignature(const Player& player, std::string_view signature) {
    auto rows = _database.query("SELECT 1 FROM players WHERE id = ? AND signature = ?", player.id, sha256(signature));
    return !signature.empty() && rows.next();
}

bool Players::hasToken(const Player& player, std::string_view token) {
    auto rows = _database.query("SELECT 1 FROM players WHERE id = ? AND token = ?", player.id, sha256(token));
    return !token.empty() && rows.next();
}

std::string Players::newSignature(const Player& player) {
    const std::string signature = randomToken();
    _database.run("UPDATE players SET signature = ? WHERE id = ?", sha256(signature), player.id);
    return signature;
}

bool Players::isSocialInstall(std::string_view installId) {
    auto rows = _database.query("SELECT 1 FROM players WHERE install = ? AND social = 1", installId);
    return !installId.empty() && rows.next();
}

void Players::save(const Player& player) {
    _database.run("UPDATE players SET record = ? WHERE id = ?", base::json::write(player.record()), player.id);
}

void Players::openSession(Player& player) {
    ++player.session;
    _database.run("UPDATE players SET session = ? WHERE id = ?", player.session, player.id);
    _database.run("DELETE FROM replies WHERE player = ?", player.id);
}

}  // namespace server
