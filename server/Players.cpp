#include "server/Players.h"

#include <utility>

#include "base/Json.h"
#include "base/Number.h"
#include "server/Digest.h"
#include "server/Refusal.h"

namespace server {

namespace {

// Our own players count from here, out of the way of the social network's numbers.
constexpr std::int64_t FIRST_NUMBER = 900000000000000;

}  // namespace

Player Players::create(std::string_view installId) {
    // The social network's numbers are not ours to choose: one of them may stand in the way.
    std::int64_t number = FIRST_NUMBER + _database.integer("SELECT MAX(id) FROM players") + 1;
    while (find(base::number::toText(number))) ++number;
    return add(base::number::toText(number), {}, installId);
}

Player Players::createSocial(std::string_view uid, std::string_view token, std::string_view installId) {
    return add(uid, token, installId);
}

Player Players::add(std::string_view uid, std::string_view token, std::string_view installId) {
    _database.run("INSERT INTO players (uid, social, token, install, session, record) VALUES (?, ?, ?, ?, 0, '{}')",
                  uid, int(!token.empty()), token.empty() ? std::string() : sha256(token), installId);
    return find(uid).value();
}

void Players::merge(const Player& from, Player& into) {
    into.restore(from.saved());
    _database.run("DELETE FROM players WHERE id = ?", from.id);
    _database.run("DELETE FROM replies WHERE player = ?", from.id);
}

std::optional<Player> Players::find(std::string_view uid) {
    auto rows = _database.query("SELECT id, session, social, record FROM players WHERE uid = ?", uid);
    if (!rows.next()) return std::nullopt;
    Player player;
    player.id = rows.integer(0);
    player.uid = uid;
    player.session = rows.integer(1);
    player.isSocial = rows.integer(2) != 0;
    player.isStaff = areStaff;
    player.restore(base::json::parse(rows.text(3)).value());
    return player;
}

Player Players::loggedIn(std::string_view uid, std::string_view signature, std::int64_t session) {
    const std::optional<Player> player = find(uid);
    if (!player || !hasSignature(*player, signature)) throw Refusal("MSG_UNRECOGNISED_USER");
    if (session != player->session) throw Refusal("MSG_OLD_SESSION");
    return *player;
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
    _database.run("UPDATE players SET record = ? WHERE id = ?", base::json::write(player.saved()), player.id);
}

void Players::openSession(Player& player) {
    ++player.session;
    _database.run("UPDATE players SET session = ? WHERE id = ?", player.session, player.id);
    _database.run("DELETE FROM replies WHERE player = ?", player.id);
    _latest = player.uid;
    for (const Change& change : std::exchange(_waitingChanges, {})) change(player);
}

void Players::changeLatest(Change change) {
    std::optional<Player> player = latest();
    if (!player) return _waitingChanges.push_back(std::move(change));
    change(*player);
    save(*player);
}

}  // namespace server
