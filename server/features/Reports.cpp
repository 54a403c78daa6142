#include "server/features/Reports.h"

#include <filesystem>
#include <fstream>

#include "base/Json.h"
#include "server/Digest.h"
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

void removeReport(Game& game, std::int64_t id) {
    removeLogs(game, "report = ?", id);
    game.database.run("DELETE FROM reports WHERE id = ?", id);
}

// Whoever says who he is must prove it. All others are one sender, so that they push out each other's reports only.
std::string senderOf(Game& game, const HttpRequest& request) {
    const std::optional<Player> player = game.players.find(request.variable("fb_sig_user"));
    return player && game.players.hasSignature(*player, request.variable("ssig")) ? player->uid : "";
}

HttpAnswer announceReport(Game& game, const HttpRequest& request) {
    if (request.body.size() > MAX_FIELDS_SIZE) return {.status = 413};
    const std::string fields = base::json::write(request.form());  // may be six times what was sent
    if (fields.size() > MAX_FIELDS_SIZE) return {.status = 413};
    const std::string key = randomToken();
    game.database.run("INSERT INTO reports (time, player, fields, key) VALUES (?, ?, ?, ?)", game.clock.now(),
                      senderOf(game, request), fields, key);
    while (game.database.integer("SELECT COUNT(*) FROM reports") > KEPT_REPORTS) {
        removeReport(game, game.database.integer("SELECT MIN(id) FROM reports GROUP BY player "
                                                 "ORDER BY COUNT(*) DESC, (SELECT id FROM players WHERE uid = player) "
                                                 "DESC NULLS FIRST, MIN(id) LIMIT 1"));
    }
    return Pages::json(Value::object({{"dbg_id", key}}));
}

// Logs are kept as they come, each in a file: in the database a large one would hold up all players for a second, and
// so would unpacking it. Who has sent most makes room, his oldest first.
HttpAnswer takeLog(Game& game, const HttpRequest& request) {
    const std::int64_t id = game.database.integer("SELECT id FROM reports WHERE key = ?", request.variable("dbg_id"));
    const std::int64_t part = request.query["part"].whole();
    if (id == 0 || part < 2 || part > MAX_PARTS) {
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
        removeReport(game, game.database.integer("SELECT MIN(report) FROM report_logs JOIN reports ON id = report "
                                                 "GROUP BY player ORDER BY SUM(size) DESC LIMIT 1"));
    }
    return Pages::json();
}

// The first part announces a report and learns its key; the logs follow under that key.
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
