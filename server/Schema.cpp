#include "server/Schema.h"

#include <iterator>
#include <stdexcept>

#include "base/Number.h"
#include "server/Database.h"

namespace server {

namespace {

// A database of version n has taken the first n steps. A step that was released is never changed.
constexpr const char* STEPS[] = {
    R"(
        CREATE TABLE IF NOT EXISTS players (id INTEGER PRIMARY KEY AUTOINCREMENT, uid TEXT UNIQUE, social INTEGER,
            signature TEXT, token TEXT, install TEXT, session INTEGER, record TEXT);
        UPDATE players SET record =
            json_object('books', json_object('coins', record ->> 'cr', 'gems', record ->> 'gems'));
        DROP TABLE IF EXISTS replies;
        CREATE TABLE replies (player INTEGER, req INTEGER, question TEXT, reply TEXT, PRIMARY KEY (player, req))
            WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS reports (id INTEGER PRIMARY KEY AUTOINCREMENT, time INTEGER, player TEXT,
            fields TEXT);
        DROP TABLE IF EXISTS report_logs;
        CREATE TABLE report_logs (report INTEGER, part INTEGER, packed INTEGER, log BLOB, PRIMARY KEY (report, part));
        CREATE TABLE IF NOT EXISTS statistics (id INTEGER PRIMARY KEY AUTOINCREMENT, time INTEGER, page TEXT,
            player TEXT, record TEXT);
    )",
    // The questions are digests from now on. Who has one under way logs in again, so that nothing is carried out twice.
    R"(
        ALTER TABLE players ADD COLUMN merged INTEGER NOT NULL DEFAULT 0;
        DELETE FROM replies;
        UPDATE players SET session = session + 1;
        DROP TABLE report_logs;
        CREATE TABLE report_logs (report INTEGER, part INTEGER, file TEXT, size INTEGER, PRIMARY KEY (report, part));
    )",
    // The local store's key and orders, and the receipts that have been paid out.
    R"(
        CREATE TABLE store_key (key TEXT);
        INSERT INTO store_key VALUES (lower(hex(randomblob(32))));
        CREATE TABLE store_orders (number INTEGER PRIMARY KEY AUTOINCREMENT, id TEXT UNIQUE, account TEXT, attempt TEXT,
            product TEXT, time INTEGER, finished INTEGER NOT NULL DEFAULT 0, consumed INTEGER NOT NULL DEFAULT 0,
            UNIQUE (account, attempt));
        CREATE TABLE receipts (id TEXT PRIMARY KEY, player INTEGER, session INTEGER, reply TEXT) WITHOUT ROWID;
    )",
    // Short questions are kept as they are from now on.
    R"(
        DELETE FROM replies;
        UPDATE players SET session = session + 1;
    )",
    // The jackpots, and who won them: a player, or a computer player.
    R"(
        CREATE TABLE jackpots (machine INTEGER PRIMARY KEY, parts INTEGER, hit INTEGER, started INTEGER, time INTEGER);
        CREATE TABLE jackpot_wins (id INTEGER PRIMARY KEY AUTOINCREMENT, machine INTEGER, coins INTEGER, player INTEGER,
            computer INTEGER);
    )",
    // Each log-in looks for accounts that are to go, and the tournament's board for who plays today.
    R"(
        CREATE INDEX players_leaving ON players (record ->> '$.farewell.asked');
        CREATE INDEX players_competing ON players (record ->> '$.tournament.round.period');
    )",
    // The board takes the best of them.
    R"(
        DROP INDEX players_competing;
        CREATE INDEX players_competing ON players (record ->> '$.tournament.round.period',
            record ->> '$.tournament.score');
    )",
    // Only who has announced a report knows its key, without which no log is taken.
    R"(
        ALTER TABLE reports ADD COLUMN key TEXT;
    )",
    // What these indexes need of a record stands beside it: they parsed it whole whenever it was saved. `due`
    // is the first day that found a leaver's time over; idle are the accounts in whose name nothing was ever done.
    R"(
        DROP INDEX players_leaving;
        DROP INDEX players_competing;
        ALTER TABLE players ADD COLUMN idle INTEGER NOT NULL DEFAULT 0;
        ALTER TABLE players ADD COLUMN leaving INTEGER NOT NULL DEFAULT 0;
        ALTER TABLE players ADD COLUMN due INTEGER NOT NULL DEFAULT 0;
        ALTER TABLE players ADD COLUMN period INTEGER NOT NULL DEFAULT 0;
        ALTER TABLE players ADD COLUMN score INTEGER NOT NULL DEFAULT 0;
        UPDATE players SET leaving = IFNULL(record ->> '$.farewell.asked', 0),
            period = IFNULL(record ->> '$.tournament.round.period', 0),
            score = IFNULL(record ->> '$.tournament.score', 0);
        CREATE INDEX players_idle ON players (id) WHERE idle = 1;
        CREATE INDEX players_leaving ON players (leaving) WHERE leaving > 0;
        CREATE INDEX players_competing ON players (period, score) WHERE period > 0;
    )",
    // An order names who has placed it, and an account that was merged the one in which its game goes on.
    R"(
        ALTER TABLE store_orders ADD COLUMN payload TEXT NOT NULL DEFAULT '';
        ALTER TABLE players ADD COLUMN heir INTEGER NOT NULL DEFAULT 0;
    )",
};

}  // namespace

void upgrade(Database& database) {
    Database::Transaction transaction(database);
    const std::int64_t version = database.integer("PRAGMA user_version");
    if (version > std::ssize(STEPS)) throw std::runtime_error("The players' database is of a newer server");
    for (std::int64_t step = version; step < std::ssize(STEPS); ++step) database.runScript(STEPS[step]);
    database.runScript("PRAGMA user_version = " + base::number::toText(std::int64_t{std::ssize(STEPS)}));
    transaction.commit();
}

}  // namespace server
