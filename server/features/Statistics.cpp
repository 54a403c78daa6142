#include "base/Json.h"
#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

namespace {

constexpr int KEPT_RECORDS = 1000;
constexpr std::size_t MAX_RECORD_SIZE = 64 << 10;
constexpr const char* PURCHASES_PAGE = "/remote/storeTxnMetaData.php";  // clients ask with one slash too many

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

HttpAnswer keepRecord(Game& game, const HttpRequest& request, const Value& record) {
    const std::string text = base::json::write(record);  // may be six times what was sent
    if (text.size() > MAX_RECORD_SIZE) return {.status = 413};
    game.database.run("INSERT INTO statistics (time, page, player, record) VALUES (?, ?, ?, ?)", game.clock.now(),
                      request.path, request.variable("fb_sig_user"), text);
    game.database.run("DELETE FROM statistics WHERE id <= ?", game.database.lastId() - KEPT_RECORDS);
    return Pages::json();
}

HttpAnswer keepStatistics(Game& game, const HttpRequest& request) {
    return keepRecord(game, request, withoutSecrets(request));
}

// Each time the client sends all that its player has tried to buy of late; the last entry is the new one.
Value keepPurchase(Game& game, Player& player, const HttpRequest& request) {
    const Value tried = base::json::parse(request.form()["trans"].text()).value_or(Value());
    if (tried.size() == 0) return {};
    const Value order = tried[tried.size() - 1];
    game.atOrder.run(game, player, order);
    keepRecord(game, request, order);
    return {};
}

}  // namespace

// Clients tell what their players did, also before the login, and read no answer. The newest records are kept for
// whoever wants to know.
void addStatistics(Game& game) {
    game.pages.add(PURCHASES_PAGE, keepPurchase);
    for (const char* page :
         {"remote/stat.php", "remote/ss.php", "remote/track.php", "remote/update_install.php", "og/achievement.php"}) {
        game.pages.addOpen(page, keepStatistics);
    }
}

}  // namespace server::features
