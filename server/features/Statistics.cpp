#include "base/Json.h"
#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

namespace {

constexpr int KEPT_RECORDS = 1000;
constexpr std::size_t MAX_RECORD_SIZE = 64 << 10;

// The first steps of a new player name his signature too, as `s`.
Value withoutSecrets(const HttpRequest& request) {
    Value variables = request.form();
    for (const auto& [name, value] : request.query.members()) variables.set(name, value);
    for (const char* name : {"ssig", "access_token"}) variables.remove(name);
    if (variables.has("stats")) {
        const Value steps = base::json::parse(variables["stats"].text()).value_or(Value());
        for (Value step : steps.items()) step.remove("s");
        variables.set("stats", steps.isList() ? steps : Value());
    }
    return variables;
}

HttpAnswer keepStatistics(Game& game, const HttpRequest& request) {
    const std::string record = base::json::write(withoutSecrets(request));  // may be six times what was sent
    if (record.size() > MAX_RECORD_SIZE) return {.status = 413};
    game.database.run("INSERT INTO statistics (time, page, player, record) VALUES (?, ?, ?, ?)", game.clock.now(),
                      request.path, request.variable("fb_sig_user"), record);
    game.database.run("DELETE FROM statistics WHERE id <= ?", game.database.lastId() - KEPT_RECORDS);
    return Pages::json();
}

}  // namespace

// Clients tell what their players did, also before the login, and read no answer. The newest records are kept for
// whoever wants to know.
void addStatistics(Game& game) {
    for (const char* page :
         {"remote/stat.php", "remote/ss.php", "remote/track.php", "remote/update_install.php", "og/achievement.php"}) {
        game.pages.addOpen(page, keepStatistics);
    }
}

}  // namespace server::features
