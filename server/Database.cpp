#include "server/Database.h"

#include <sqlite3.h>

#include <algorithm>
#include <cstdio>

#include "base/Number.h"
#include "server/Schema.h"

namespace server {

namespace {

// Pages of the log. Each time that it begins anew, a commit waits for the disk, so it had better be long.
constexpr int PAGES_TO_MOVE = 4000;
constexpr int MAX_PAGES = 8000;

// Gives how many of the log's pages the database has now. Another program that reads it may hold up the rest.
int moveLog(const char* path) {
    const auto noteMoved = [](void* moved, int, char** row, char**) {
        *static_cast<int*>(moved) = base::number::toInt32(row[2]);
        return 0;
    };
    int moved = 0;
    sqlite3* handle = nullptr;
    if (sqlite3_open(path, &handle) != SQLITE_OK ||
        sqlite3_exec(handle, "PRAGMA wal_checkpoint", noteMoved, &moved, nullptr) != SQLITE_OK) {
        std::fprintf(stderr, "Database: its log can't be moved: %s\n", sqlite3_errmsg(handle));
    }
    sqlite3_close(handle);
    return std::max(moved, 0);
}

}  // namespace

Database::Database(const std::string& path) {
    if (sqlite3_open(path.c_str(), &_handle) != SQLITE_OK) {
        const std::string reason = sqlite3_errmsg(_handle);
        sqlite3_close(_handle);
        throw std::runtime_error("Can't open the players' database " + path + ": " + reason);
    }
    sqlite3_busy_timeout(_handle, 5000);
    try {
        // A commit is in the log before its reply leaves; only a power cut, not a crash, could take back the last ones.
        runScript("PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL");
        const auto noteLength = [](void* pages, sqlite3*, const char*, int count) {
            *static_cast<int*>(pages) = count;
            return SQLITE_OK;
        };
        sqlite3_wal_hook(_handle, noteLength, &_logPages);
        upgrade(*this);
    } catch (...) {
        close();
        throw;
    }
}

Database::~Database() {
    close();
}

void Database::close() {
    if (_moving.valid()) _moving.wait();
    for (const auto& [sql, statements] : _idle) {
        for (sqlite3_stmt* statement : statements) sqlite3_finalize(statement);
    }
    sqlite3_close(_handle);
}

// While commits follow each other without a pause, the log is never quite empty, and grows. In the end they wait for
// it. What could not be moved is tried again after the next one.
void Database::shortenLog() {
    const bool isMoving = _moving.valid() && _moving.wait_for(std::chrono::seconds(0)) != std::future_status::ready;
    if (isMoving && _logPages < MAX_PAGES) return;
    if (_moving.valid()) _movedPages = _moving.get();
    if (_logPages < _movedPages) _movedPages = 0;  // it has begun anew
    if (_logPages - _movedPages < PAGES_TO_MOVE) return;
    // The default policy runs it in a wait() if there can't be another thread: the commit is done, and must not throw.
    _moving = std::async(moveLog, sqlite3_db_filename(_handle, nullptr));
    if (_logPages >= MAX_PAGES) _moving.wait();
}

void Database::runScript(const std::string& statements) {
    if (sqlite3_exec(_handle, statements.c_str(), nullptr, nullptr, nullptr) != SQLITE_OK) fail();
}

std::int64_t Database::lastId() const {
    return sqlite3_last_insert_rowid(_handle);
}

void Database::fail() const {
    const char* const path = sqlite3_db_filename(_handle, nullptr);
    const std::string reason = "Database " + std::string(path ? path : "") + ": " + sqlite3_errmsg(_handle);
    if (sqlite3_errcode(_handle) == SQLITE_BUSY) throw Busy(reason);
    throw std::runtime_error(reason);
}

Database::Rows::Rows(Database& database, std::string_view sql, std::nullptr_t) : _database(database) {
    auto found = database._idle.find(sql);
    if (found == database._idle.end()) found = database._idle.emplace(sql, std::vector<sqlite3_stmt*>()).first;
    _sql = found->first;
    if (!found->second.empty()) {
        _statement = found->second.back();
        found->second.pop_back();
    } else if (sqlite3_prepare_v2(database._handle, sql.data(), int(sql.size()), &_statement, nullptr) != SQLITE_OK) {
        database.fail();
    }
}

Database::Rows::~Rows() {
    sqlite3_reset(_statement);
    sqlite3_clear_bindings(_statement);
    _database._idle.find(_sql)->second.push_back(_statement);
}

bool Database::Rows::next() {
    const int result = sqlite3_step(_statement);
    if (result == SQLITE_ROW) return true;
    if (result != SQLITE_DONE) _database.fail();
    return false;
}

std::int64_t Database::Rows::integer(int column) const {
    return sqlite3_column_int64(_statement, column);
}

std::string Database::Rows::text(int column) const {
    const void* bytes = sqlite3_column_blob(_statement, column);
    return std::string(static_cast<const char*>(bytes), std::size_t(sqlite3_column_bytes(_statement, column)));
}

void Database::Rows::bind(int index, std::int64_t value) {
    sqlite3_bind_int64(_statement, index, value);
}

void Database::Rows::bind(int index, std::string_view value) {
    sqlite3_bind_text(_statement, index, value.data(), int(value.size()), SQLITE_TRANSIENT);
}

void Database::Rows::bind(int index, Bytes value) {
    sqlite3_bind_blob(_statement, index, value.bytes.data(), int(value.bytes.size()), SQLITE_TRANSIENT);
}

Database::Transaction::~Transaction() {
    if (_open) sqlite3_exec(_database._handle, "ROLLBACK", nullptr, nullptr, nullptr);
}

void Database::Transaction::commit() {
    _database.run("COMMIT");
    _open = false;
    _database.shortenLog();
}

}  // namespace server
