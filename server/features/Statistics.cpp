#include <ctime>

#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

namespace {

constexpr int KEPT_RECORDS = 1000;
constexpr std::size_t MAX_SIZE = 64 << 10;

}  // namespace

// Clients tell what their players did and read no answer; the newest records are kept for whoever wants to know.
void addStatistics(Game& game) {
    game.database.run(
        "CREATE TABLE IF NOT EXISTS statistics (id INTEGER PRIMARY KEY AUTOINCREMENT, time INTEGER, page TEXT,"
        " player TEXT, record TEXT)");
    for (const char* page : {"remote/stat.php", "remote/ss.php"}) {
        game.pages.add(page, [&game, page](const HttpRequest& request) {
            if (request.body.size() > MAX_SIZE) return HttpAnswer{.status = 413};
            game.database.run("INSERT INTO statistics (time, page, player, record) VALUES (?, ?, ?, ?)",
                              std::int64_t{std::time(nullptr)}, page, request.variable("fb_sig_user"), request.body);
            game.database.run("DELETE FROM statistics WHERE id <= ?", game.database.lastId() - KEPT_RECORDS);
            return Pages::json(base::Value::object());
        });
    }
}

}  // namespace server::features
