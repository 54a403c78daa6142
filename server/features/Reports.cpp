#include <zlib.h>

#include "base/Json.h"
#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

namespace {

constexpr int KEPT_REPORTS = 50;
constexpr std::int64_t KEPT_LOG_BYTES = 32 << 20;  // of all reports together
constexpr std::int64_t MAX_PARTS = 200;
constexpr std::size_t MAX_FIELDS_SIZE = 256 << 10;
constexpr std::size_t MAX_PART_SIZE = 64 << 20;  // unpacked; the client's longest log has 40 MB

bool canBeUnpacked(const std::string& packed) {
    z_stream stream{};
    stream.next_in = reinterpret_cast<Bytef*>(const_cast<char*>(packed.data()));
    stream.avail_in = uInt(packed.size());
    if (inflateInit(&stream) != Z_OK) throw std::bad_alloc();
    int result = Z_OK;
    Bytef piece[65536];
    while (result == Z_OK && stream.total_out < MAX_PART_SIZE) {
        stream.next_out = piece;
        stream.avail_out = sizeof piece;
        result = inflate(&stream, Z_NO_FLUSH);
    }
    inflateEnd(&stream);
    return result == Z_STREAM_END;
}

HttpAnswer announceReport(Game& game, const HttpRequest& request) {
    if (request.body.size() > MAX_FIELDS_SIZE) return {.status = 413};
    const std::string fields = base::json::write(request.form());  // may be six times what was sent
    if (fields.size() > MAX_FIELDS_SIZE) return {.status = 413};
    Database& database = game.database;
    database.run("INSERT INTO reports (time, player, fields) VALUES (?, ?, ?)", game.clock.now(),
                 request.variable("fb_sig_user"), fields);
    const std::int64_t id = database.lastId();
    database.run("DELETE FROM reports WHERE id <= ?", id - KEPT_REPORTS);
    database.run("DELETE FROM report_logs WHERE report <= ?", id - KEPT_REPORTS);
    return Pages::json(Value::object({{"dbg_id", id}}));
}

// Logs are kept as they come, packed; the oldest make room.
HttpAnswer takeLog(Database& database, const HttpRequest& request) {
    const std::int64_t id = request.query["dbg_id"].whole();
    const std::int64_t part = request.query["part"].whole();
    const bool isPacked = request.variable("compressed") == "1";
    if (!database.integer("SELECT 1 FROM reports WHERE id = ?", id) || part < 2 || part > MAX_PARTS) {
        throw Refusal("MSG_BAD_REPORT", "No such report or part");
    }
    if (isPacked && !canBeUnpacked(request.body)) throw Refusal("MSG_BAD_REPORT", "The log can't be unpacked");
    database.run("INSERT OR REPLACE INTO report_logs (report, part, packed, log) VALUES (?, ?, ?, ?)", id, part,
                 int(isPacked), Database::Bytes{request.body});
    while (database.integer("SELECT SUM(LENGTH(log)) FROM report_logs") > KEPT_LOG_BYTES) {
        database.run("DELETE FROM report_logs WHERE rowid = (SELECT MIN(rowid) FROM report_logs)");
    }
    return Pages::json();
}

// The first part announces a report and learns its number; the logs follow under that number.
HttpAnswer takeReport(Game& game, const HttpRequest& request) {
    return request.variable("dbg_id").empty() ? announceReport(game, request) : takeLog(game.database, request);
}

}  // namespace

// Who can't log in has most to report, so anybody may.
void addReports(Game& game) {
    constexpr const char* PAGE = "remote/reportProblem.php";
    game.pages.addOpen(PAGE, takeReport);
    game.pages.allowUploads(PAGE);
}

}  // namespace server::features
