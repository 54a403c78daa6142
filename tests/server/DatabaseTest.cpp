/*
 * Works on real database files in a temporary folder. The first tests let the server make a
 * current file, undo parts of its schema with SQL and set user_version back, so that the next
 * opening has to upgrade it. The others watch the write-ahead log: how large it grows, when its
 * content reaches the main file and when it goes away. They judge by file sizes, which is why they
 * write megabytes.
 */
#include "server/Database.h"

#include <gtest/gtest.h>

#include <thread>

#include "server/Players.h"
#include "tests/server/Client.h"

namespace {

TEST(DatabaseTest, AnOlderFileIsUpgradedAndANewerOneLeftAlone) {
    const Folder folder;
    const std::string path = folder.path / "players.db";
    // Whatever an upgrade step adds has to be removed here, or the step would meet a column or
    // table that already exists. Indexes go first, as SQLite refuses to drop a column that one of
    // them uses. The unnamed Database closes the file at the end of the statement.
    server::Database(path).runScript(R"(PRAGMA user_version = 0; ALTER TABLE players DROP COLUMN merged;
        DROP TABLE store_key; DROP TABLE store_orders; DROP TABLE receipts; DROP TABLE jackpots; DROP TABLE jackpot_wins;
        DROP INDEX players_leaving; DROP INDEX players_competing; DROP INDEX players_idle;
        ALTER TABLE players DROP COLUMN leaving; ALTER TABLE players DROP COLUMN due; ALTER TABLE players DROP COLUMN period;
        ALTER TABLE players DROP COLUMN score; ALTER TABLE players DROP COLUMN idle; ALTER TABLE players DROP COLUMN heir;
        ALTER TABLE reports DROP COLUMN key;
        INSERT INTO players (uid, session, record) VALUES ('7', 1, '{"cr":123,"gems":4}'))");
    {
        server::Database database(path);
        EXPECT_EQ(server::Players(database, server::Clock()).find("7")->coins, 123);
        // Far above any version the server knows, so the next opening must throw and not touch the
        // data.
        database.runScript("PRAGMA user_version = 1000");
    }
    EXPECT_THROW(server::Database{path}, std::runtime_error);
}

TEST(DatabaseTest, WhoLeavesOrCompetesIsFoundInAnOlderFile) {
    const Folder folder;
    const std::string path = folder.path / "players.db";
    // In this version the values lay only inside the JSON record, with indexes on expressions over
    // it. The upgrade must copy them into columns of their own: 5, 20000 and 70 for player 7.
    server::Database(path).runScript(R"(PRAGMA user_version = 8; DROP INDEX players_idle;
        DROP INDEX players_leaving; DROP INDEX players_competing;
        ALTER TABLE players DROP COLUMN leaving; ALTER TABLE players DROP COLUMN due; ALTER TABLE players DROP COLUMN period;
        ALTER TABLE players DROP COLUMN score; ALTER TABLE players DROP COLUMN idle; ALTER TABLE players DROP COLUMN heir;
        ALTER TABLE store_orders DROP COLUMN payload;
        CREATE INDEX players_leaving ON players (record ->> '$.farewell.asked');
        CREATE INDEX players_competing ON players (record ->> '$.tournament.round.period');
        INSERT INTO players (uid, session, record) VALUES ('6', 1, '{}'),
            ('7', 1, '{"farewell": {"asked": 5}, "tournament": {"round": {"period": 20000}, "score": 70}}'))");
    server::Database database(path);
    EXPECT_EQ(database.integer("SELECT uid FROM players WHERE leaving = 5 AND period = 20000 AND score = 70"), 7);
    // Player 6 has none of these values and must get zeros. A NULL in any of the columns would
    // make the sum NULL, and the row would not be counted.
    EXPECT_EQ(database.integer("SELECT COUNT(*) FROM players WHERE leaving + period + score + idle = 0"), 1);
}

TEST(DatabaseTest, TheLogStaysShortWhileCommitsFollowEachOther) {
    const Folder folder;
    const std::string path = folder.path / "players.db";
    constexpr std::int64_t COMMITS = 100;
    constexpr std::size_t MEGABYTE = 1 << 20;
    {
        server::Database database(path);
        database.run("INSERT INTO reports (id) VALUES (1)");
        for (std::int64_t i = 1; i <= COMMITS; ++i) {
            server::Database::Transaction transaction(database);
            // Rewrites one row, so the data stays at a megabyte while about a hundred pass through
            // the log.
            database.run("UPDATE reports SET time = ?, fields = ? WHERE id = 1", i, std::string(MEGABYTE, 'x'));
            transaction.commit();
        }
        // Has to be measured while the database is open, because SQLite deletes the log when the
        // last connection closes.
        EXPECT_LT(std::filesystem::file_size(path + "-wal"), 40 * MEGABYTE);
    }
    EXPECT_FALSE(std::filesystem::exists(path + "-wal"));
    EXPECT_EQ(server::Database(path).integer("SELECT time FROM reports WHERE id = 1"), COMMITS);
}

TEST(DatabaseTest, WhatAReaderHeldUpIsMovedAfterTheNextCommits) {
    const Folder folder;
    const std::string path = folder.path / "players.db";
    constexpr std::size_t LOG = 17 << 20;  // enough to be moved
    server::Database database(path);
    const auto commit = [&](std::size_t size) {
        server::Database::Transaction transaction(database);
        database.run("INSERT INTO reports (fields) VALUES (?)", std::string(size, 'x'));
        transaction.commit();
    };
    {
        server::Database other(path);
        other.run("BEGIN");
        // BEGIN alone holds nothing up; the snapshot starts with the first read. While it lasts,
        // SQLite cannot move newer pages from the log past it, so the main file stays small.
        other.integer("SELECT COUNT(*) FROM reports");
        commit(LOG);
        for (int i = 0; i < 10; ++i) commit(1);
        EXPECT_LT(std::filesystem::file_size(path), LOG);
    }
    // The reader is gone, but the move need not come with the very next commit. Small commits go
    // on for about a minute at most, 600 times 100 milliseconds, and stop once the main file has
    // taken in the large row.
    for (int commits = 0; commits < 600 && std::filesystem::file_size(path) < LOG; ++commits) {
        commit(1);
        std::this_thread::sleep_for(std::chrono::milliseconds(100));
    }
    EXPECT_GE(std::filesystem::file_size(path), LOG);
}

}  // namespace
