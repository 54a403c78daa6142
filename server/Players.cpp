/*
 * Keeps the players' accounts in the database: creates, finds, checks, saves, merges and ends
 * them. Both find() methods go through read(), which restores the record and notes the visit; what
 * is then changed in the Player lasts only if save() writes it. The session number stands outside
 * the record and is raised by openSession(), after which loggedIn() refuses the older ones. Ended
 * accounts that keep their row are marked in `merged`, and find() leaves them out.
 */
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

// How an account has ended, in the column `merged`; 0 if it has not.
constexpr int MERGED = 1;
constexpr int REMOVED = 2;

constexpr int KEPT_IDLE = 5000;

// Every request reads and writes it whole. No honest player's comes near.
constexpr std::size_t MAX_RECORD = 200 << 10;

// SQLite keeps the highest id ever given here, even when its row is gone, so no id comes back.
constexpr std::string_view LAST_ID = "SELECT seq FROM sqlite_sequence WHERE name = 'players'";

}  // namespace

Player Players::create(std::string_view installId) {
    // If 41 was the last id, the number is 900000000000042 and the new row gets id 42, the id that
    // wasForgotten() works out from the number.
    std::int64_t number = FIRST_NUMBER + _database.integer(LAST_ID) + 1;
    // The social network's numbers are not ours to choose: one of them may stand in the way.
    while (isTaken(base::number::toText(number))) ++number;
    return add(base::number::toText(number), {}, installId);
}

Player Players::createSocial(std::string_view uid, std::string_view token, std::string_view installId) {
    return add(uid, token, installId);
}

Player Players::add(std::string_view uid, std::string_view token, std::string_view installId) {
    _database.run(
        "INSERT INTO players (uid, social, token, install, session, record, idle) VALUES (?, ?, ?, ?, 0, '{}', 1)", uid,
        int(!token.empty()), token.empty() ? std::string() : sha256(token), installId);
    // Can't reach the new row: it has the highest id and so is among the idle ones that are kept.
    forgetIdle();
    return find(uid).value();
}

void Players::forgetIdle() {
    // Skips the 5000 newest idle players and takes the next: with 5001 of them only the oldest
    // goes. With 5000 or fewer there is no such row, and nothing is deleted.
    const std::int64_t last =
        _database.integer("SELECT id FROM players WHERE idle = 1 ORDER BY id DESC LIMIT 1 OFFSET ?", KEPT_IDLE);
    if (last == 0) return;
    // Replies go first, because the inner query needs the players' rows.
    _database.run("DELETE FROM replies WHERE player IN (SELECT id FROM players WHERE idle = 1 AND id <= ?)", last);
    _database.run("DELETE FROM players WHERE idle = 1 AND id <= ?", last);
}

// The books and records of `into` give way entirely to those of `from`, and references got from
// its record() are no longer valid. The caller has to save `into`, and must not save `from`
// afterwards: that would write its record back into the ended row.
void Players::merge(const Player& from, Player& into) {
    into.restore(from.saved());
    into.isIdle = into.isIdle && from.isIdle;
    _database.run("UPDATE players SET merged = ?, heir = ?, leaving = 0, record = '{}' WHERE id = ?", MERGED, into.id,
                  from.id);
    _database.run("DELETE FROM replies WHERE player = ?", from.id);
}

bool Players::hasEnded(int how, std::string_view uid, std::string_view signature) {
    return _database.integer("SELECT 1 FROM players WHERE uid = ? AND merged = ? AND signature = ?", uid, how,
                             sha256(signature)) != 0;
}

bool Players::wasMerged(std::string_view uid, std::string_view signature) {
    return hasEnded(MERGED, uid, signature);
}

bool Players::wasRemoved(std::string_view uid, std::string_view signature) {
    return hasEnded(REMOVED, uid, signature);
}

// The social network's number is the player's own, and may come back.
void Players::remove(const Player& player) {
    _database.run("DELETE FROM replies WHERE player = ?", player.id);
    if (player.isSocial) return _database.run("DELETE FROM players WHERE id = ?", player.id);
    // The row stays with its signature, so that wasRemoved() finds it and wasForgotten() doesn't
    // count the number as forgotten.
    _database.run("UPDATE players SET merged = ?, leaving = 0, record = '{}', install = '' WHERE id = ?", REMOVED,
                  player.id);
}

bool Players::isTaken(std::string_view uid) {
    return _database.integer("SELECT 1 FROM players WHERE uid = ?", uid) != 0;
}

// Of a number that we gave there is always a row.
bool Players::wasForgotten(std::string_view uid) {
    // Text that is no number counts as 0 and, like numbers up to FIRST_NUMBER, gives no positive
    // id.
    const std::int64_t id = base::number::wholeFromText(uid).value_or(0) - FIRST_NUMBER;
    return id > 0 && id <= _database.integer(LAST_ID) &&
           _database.integer("SELECT 1 FROM players WHERE id = ?", id) == 0;
}

std::optional<Player> Players::find(std::string_view uid) {
    return read(_database.query(
        "SELECT id, uid, session, social, idle, record FROM players WHERE uid = ? AND merged = 0", uid));
}

std::optional<Player> Players::find(std::int64_t id) {
    return read(
        _database.query("SELECT id, uid, session, social, idle, record FROM players WHERE id = ? AND merged = 0", id));
}

std::optional<Player> Players::findHeir(std::int64_t id) {
    const std::int64_t heir = _database.integer("SELECT heir FROM players WHERE id = ?", id);
    return find(heir > 0 ? heir : id);
}

std::optional<Player> Players::read(Database::Rows rows) const {
    if (!rows.next()) return std::nullopt;
    Player player;
    // The indexes follow the column order of the queries in both find() methods.
    player.id = rows.integer(0);
    player.uid = rows.text(1);
    player.session = rows.integer(2);
    player.isSocial = rows.integer(3) != 0;
    player.isStaff = areStaff;
    player.isIdle = rows.integer(4) != 0;
    player.restore(base::json::parse(rows.text(5)).value());
    // Comes after restore(), since arrive() compares the clock with times kept in the record.
    if (const auto wrongEnd = player.arrive(_clock.now())) afterWrongVisit.run(player, *wrongEnd);
    return player;
}

Player Players::loggedIn(std::string_view uid, std::string_view signature, std::int64_t session) {
    const std::optional<Player> player = find(uid);
    // Another device that logs in may get a new signature: the first is told so, and not taken for a stranger. A
    // guest's account is on one device only, and keeps its own.
    if (player && player->isSocial && session > 0 && session < player->session) throw Refusal("MSG_OLD_SESSION");
    if (!player || !hasSignature(*player, signature)) throw Refusal("MSG_UNRECOGNISED_USER");
    // Catches what the first test let through: a guest's older session, or a number that is 0 or
    // too high.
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
    // From here on the former signature is refused. Only the digest is stored, so the returned
    // text can't be had again later.
    _database.run("UPDATE players SET signature = ? WHERE id = ?", sha256(signature), player.id);
    return signature;
}

bool Players::isSocialInstall(std::string_view installId) {
    auto rows = _database.query("SELECT 1 FROM players WHERE install = ? AND social = 1", installId);
    return !installId.empty() && rows.next();
}

void Players::save(const Player& player) {
    const base::Value record = player.saved();
    const std::string text = base::json::write(record);
    // Thrown before the update, so the row keeps the record it had.
    if (text.size() > MAX_RECORD) throw Refusal("MSG_BAD_REQUEST", "More than can be kept of a player");
    const base::Value tournament = record["tournament"];
    // Three values of the record are copied into columns of their own, where SQL can reach them.
    // The session isn't written here but in openSession().
    _database.run("UPDATE players SET record = ?, idle = ?, leaving = ?, period = ?, score = ? WHERE id = ?", text,
                  int(player.isIdle), record["farewell"]["asked"].whole(), tournament["round"]["period"].whole(),
                  tournament["score"].whole(), player.id);
}

void Players::openSession(Player& player) {
    ++player.session;
    _database.run("UPDATE players SET session = ? WHERE id = ?", player.session, player.id);
    // Replies are found by player and number alone: an old session's reply 1 would otherwise meet
    // the new session's message 1.
    _database.run("DELETE FROM replies WHERE player = ?", player.id);
    _latest = player.id;
    // The list is emptied before the changes run, so each runs once. What they do to the player
    // isn't saved here; that is left to the caller.
    for (const Change& change : std::exchange(_waitingChanges, {})) change(player);
}

void Players::changeLatest(Change change) {
    std::optional<Player> player = latest();
    // Without a latest player the change waits for the next openSession().
    if (!player) return _waitingChanges.push_back(std::move(change));
    change(*player);
    save(*player);
}

}  // namespace server
