#include <zlib.h>

#include <ctime>

#include "base/Json.h"
#include "base/Number.h"
#include "base/Url.h"
#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

using base::Value;

namespace {

constexpr int KEPT_REPORTS = 50;
constexpr std::int64_t MAX_PARTS = 200;
constexpr std::size_t MAX_PART_SIZE = 64 << 20;  // unpacked; the client's longest log has 40 MB

std::string inflated(const std::string& packed) {
    std::string text;
    z_stream stream{};
    stream.next_in = reinterpret_cast<Bytef*>(const_cast<char*>(packed.data()));
    stream.avail_in = uInt(packed.size());
    if (inflateInit(&stream) != Z_OK) throw std::bad_alloc();
    int result = Z_OK;
    char part[65536];
    while (result == Z_OK && text.size() < MAX_PART_SIZE) {
        stream.next_out = reinterpret_cast<Bytef*>(part);
        stream.avail_out = sizeof part;
        result = inflate(&stream, Z_NO_FLUSH);
        text.append(part, sizeof part - stream.avail_out);
    }
    inflateEnd(&stream);
    if (result != Z_STREAM_END) throw Refusal("MSG_BAD_REPORT", "The log can't be unpacked");
    return text;
}

// The first part announces a report and learns its number; the logs follow under that number.
HttpAnswer report(Database& database, const HttpRequest& request) {
    const std::string reportId = request.variable("dbg_id");
    if (reportId.empty()) {
        database.run("INSERT INTO reports (time, player, fields) VALUES (?, ?, ?)", std::int64_t{std::time(nullptr)},
                     request.variable("fb_sig_user"), base::json::write(base::url::decodeVariables(request.body)));
        const std::int64_t id = database.lastId();
        database.run("DELETE FROM reports WHERE id <= ?", id - KEPT_REPORTS);
        database.run("DELETE FROM report_logs WHERE report <= ?", id - KEPT_REPORTS);
        return Pages::json(Value::object({{"dbg_id", id}}));
    }

    const std::int64_t id = base::number::toInt64(base::number::fromText(reportId));
    const std::int64_t part = base::number::toInt64(base::number::fromText(request.variable("part")));
    auto known = database.query("SELECT 1 FROM reports WHERE id = ?", id);
    if (!known.next() || part < 2 || part > MAX_PARTS) throw Refusal("MSG_BAD_REPORT", "No such report or part");
    database.run("INSERT OR REPLACE INTO report_logs (report, part, log) VALUES (?, ?, ?)", id, part,
                 request.variable("compressed") == "1" ? inflated(request.body) : request.body);
    return Pages::json(Value::object());
}

}  // namespace

void addReports(Game& game) {
    game.database.run(
        "CREATE TABLE IF NOT EXISTS reports (id INTEGER PRIMARY KEY AUTOINCREMENT, time INTEGER, player TEXT,"
        " fields TEXT)");
    game.database.run(
        "CREATE TABLE IF NOT EXISTS report_logs (report INTEGER, part INTEGER, log TEXT, PRIMARY KEY (report, part))");
    game.pages.add("remote/reportProblem.php",
                   [&game](const HttpRequest& request) { return report(game.database, request); });
}

}  // namespace server::features
