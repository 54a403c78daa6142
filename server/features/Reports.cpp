#include "server/features/Reports.h"

#include <filesystem>
#include <fstream>

#include "base/Json.h"
#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

namespace {

constexpr int KEPT_REPORTS = 50;
constexpr std::int64_t KEPT_LOG_BYTES = 32 << 20;  // of all reports together
constexpr std::int64_t MAX_PARTS = 200;
constexpr std::size_t MAX_FIELDS_SIZE = 256 << 10;

void writeLog(const std::filesystem::path& file, const std::string& log) {
    std::error_code ignored;
    std::filesystem::create_directories(file.parent_path(), ignored);
    if (!(std::ofstream(file, std::ios::binary) << log << std::flush)) {
        throw std::runtime_error("Can't write " + file.string());
    }
}

void removeLogs(Game& game, const std::string& condition, const auto& value) {
    auto logs = game.database.query("SELECT file FROM report_logs WHERE " + condition, value);
    std::error_code ignored;
    while (logs.next()) std::filesystem::remove(logs.text(0), ignored);
    game.database.run("DELETE FROM report_logs WHERE " + condition, value);
}

void removeLogsUpTo(Game& game, std::int64_t report) {
    removeLogs(game, "report <= ?", report);
}

HttpAnswer announceReport(Game& game, const HttpRequest& request) {
    if (request.body.size() > MAX_FIELDS_SIZE) return {.status = 413};
    const std::string fields = base::json::write(request.form());  // may be six times what was sent
    if (fields.size() > MAX_FIELDS_SIZE) return {.status = 413};
    game.database.run("INSERT INTO reports (time, player, fields) VALUES (?, ?, ?)", game.clock.now(),
                      request.variable("fb_sig_user"), fields);
    const std::int64_t id = game.database.lastId();
    game.database.run("DELETE FROM reports WHERE id <= ?", id - KEPT_REPORTS);
    removeLogsUpTo(game, id - KEPT_REPORTS);
    return Pages::json(Value::object({{"dbg_id", id}}));
}

// Logs are kept as they come, each in a file: in the database a large one would hold up all players for a second, and
// so would unpacking it. The oldest make room.
HttpAnswer takeLog(Game& game, const HttpRequest& request) {
    const std::int64_t id = request.query["dbg_id"].whole();
    const std::int64_t part = request.query["part"].whole();
    if (!game.database.integer("SELECT 1 FROM reports WHERE id = ?", id) || part < 2 || part > MAX_PARTS) {
        throw Refusal("MSG_BAD_REPORT", "No such report or part");
    }
    std::string file;
    if (!game.logFolder.empty()) {
        const char* const kind = request.variable("compressed") == "1" ? ".log.zlib" : ".log";
        file = game.logFolder + '/' + keyOf(id) + '-' + keyOf(part) + kind;
        writeLog(file, request.body);
    }
    game.database.run("INSERT OR REPLACE INTO report_logs (report, part, file, size) VALUES (?, ?, ?, ?)", id, part,
                      file, std::ssize(request.body));
    while (game.database.integer("SELECT SUM(size) FROM report_logs") > KEPT_LOG_BYTES) {
        removeLogsUpTo(game, game.database.integer("SELECT MIN(report) FROM report_logs"));
    }
    return Pages::json();
}

// The first part announces a report and learns its number; the logs follow under that number.
HttpAnswer takeReport(Game& game, const HttpRequest& request) {
    return request.variable("dbg_id").empty() ? announceReport(game, request) : takeLog(game, request);
}

}  // namespace

void removeReportsOf(Game& game, std::string_view uid) {
    removeLogs(game, "report IN (SELECT id FROM reports WHERE player = ?)", uid);
    game.database.run("DELETE FROM reports WHERE player = ?", uid);
}

// Who can't log in has most to report, so anybody may.
void addReports(Game& game) {
    constexpr const char* PAGE = "remote/reportProblem.php";
    game.pages.addOpen(PAGE, takeReport);
    game.pages.allowUploads(PAGE);
}

}  // namespace server::features
