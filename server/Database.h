#pragma once
#include <cstddef>
#include <cstdint>
#include <functional>
#include <future>
#include <map>
#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

struct sqlite3;
struct sqlite3_stmt;

namespace server {

// The SQLite file behind the server. Every query is a prepared statement with its values bound to it; a text of SQL is
// compiled once and used again. Failures throw std::runtime_error.
class Database {
public:
    // Another program holds the file: the same may succeed later.
    struct Busy : std::runtime_error {
        using runtime_error::runtime_error;
    };
    struct Bytes {
        std::string_view bytes;
    };

    static constexpr const char* IN_MEMORY = ":memory:";  // for a path: gone with the server

    explicit Database(const std::string& path);  // with the tables of Schema.cpp
    ~Database();
    Database(const Database&) = delete;
    Database& operator=(const Database&) = delete;

    // The rows of one query, read from first to last: `while (rows.next()) rows.text(0)`.
    class Rows {
    public:
        template <class... Values>
        Rows(Database& database, std::string_view sql, const Values&... values) : Rows(database, sql, nullptr) {
            int index = 0;
            (bind(++index, values), ...);
        }
        ~Rows();
        Rows(const Rows&) = delete;
        Rows& operator=(const Rows&) = delete;

        bool next();
        std::int64_t integer(int column) const;
        std::string text(int column) const;

    private:
        Rows(Database& database, std::string_view sql, std::nullptr_t);
        void bind(int index, std::int64_t value);
        void bind(int index, int value) { bind(index, std::int64_t{value}); }
        void bind(int index, std::string_view value);
        void bind(int index, Bytes value);

        Database& _database;
        std::string_view _sql;
        sqlite3_stmt* _statement;
    };

    template <class... Values>
    Rows query(std::string_view sql, const Values&... values) {
        return Rows(*this, sql, values...);
    }

    // For statements that give no rows.
    template <class... Values>
    void run(std::string_view sql, const Values&... values) {
        Rows rows = query(sql, values...);
        while (rows.next()) continue;
    }

    void runScript(const std::string& statements);

    // The first number of the first row; 0 if there is none.
    template <class... Values>
    std::int64_t integer(std::string_view sql, const Values&... values) {
        Rows rows = query(sql, values...);
        return rows.next() ? rows.integer(0) : 0;
    }

    std::int64_t lastId() const;

    // Undone at the end of its scope unless it was committed.
    class Transaction {
    public:
        explicit Transaction(Database& database) : _database(database) { _database.run("BEGIN IMMEDIATE"); }
        ~Transaction();
        Transaction(const Transaction&) = delete;
        Transaction& operator=(const Transaction&) = delete;
        void commit();

    private:
        Database& _database;
        bool _open = true;
    };

private:
    [[noreturn]] void fail() const;
    void close();
    void shortenLog();

    sqlite3* _handle = nullptr;
    std::map<std::string, std::vector<sqlite3_stmt*>, std::less<>> _idle;  // compiled and in nobody's hands

    // What was committed moves from the log into the database on a thread of its own: that waits for the disk.
    int _logPages = 0;
    int _movedPages = 0;
    std::future<int> _moving;
};

}  // namespace server
