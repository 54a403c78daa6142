/*
 * Gives staff two ways to set balances, and other features the check that someone is staff. The
 * message "updateUser" changes the player who sends it, while the web form changes any player by
 * id and answers only as long as all players are staff. Both go through balancesOf and setBalance,
 * so the same fields and limits hold for both.
 */
#include "server/features/Staff.h"

#include <array>
#include <cmath>

#include "base/Number.h"
#include "server/Digest.h"
#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

namespace {

// By the names that the client's data have.
std::array<std::pair<const char*, Balance&>, 3> balancesOf(Player& player) {
    // The pairs refer to the player's own balances: assigning through them changes him, and they
    // must not outlive him.
    return {{{"cr", player.coins}, {"gems", player.gems}, {"kc", player.keys}}};
}

void setBalance(Balance& balance, const Value& wanted) {
    // A field that was not sent keeps its balance, so one request can change just one of the
    // three.
    if (wanted.isNothing()) return;
    const double amount = wanted.number(-1);
    // 2.5 is refused because its floor is 2, and a NaN because it equals nothing, not even its own
    // floor.
    if (amount < 0 || amount > double(Balance::MAX) || amount != std::floor(amount)) {
        throw Refusal("MSG_BAD_REQUEST", "A balance is a whole number, and not negative");
    }
    balance = wanted.whole();
}

Value updateUser(Game&, Player& player, const Value& message) {
    requireStaff(player);
    for (const auto& [field, balance] : balancesOf(player)) setBalance(balance, message["newVals"][field]);
    return {};
}

// Where a browser changes a player's balances, while all players are staff. The key keeps other sites' forms out.
HttpAnswer showProfile(Game& game, const HttpRequest& request, const std::string& key) {
    if (!game.players.areStaff) return {.status = 403};
    std::string outcome;
    if (request.isPost) {
        const Value form = request.form();
        if (form["key"].text() != key) return {.status = 403};
        std::optional<Player> player = game.players.find(form["uid"].text());
        if (player) {
            for (const auto& [field, balance] : balancesOf(*player)) {
                if (!form[field].text().empty()) setBalance(balance, base::number::fromText(form[field].text()));
            }
            // Reached only when each field passed: a refusal in the loop leaves before anything is
            // saved.
            game.players.save(*player);
        }
        outcome = player ? "<p>Saved. The game shows it after a restart." : "<p>No player has this id.";
    }
    std::string page = "<form method=post><input type=hidden name=key value=" + key + "><p>User id <input name=uid>";
    for (const auto& [label, field] : {std::pair{"Coins", "cr"}, {"Gems", "gems"}, {"Keys", "kc"}}) {
        page += std::string("<p>") + label + " <input name=" + field + ">";
    }
    return Pages::notice(page + "<p><button>Save</button></form>" + outcome);
}

void configureAdminMode(Game&, Player& player, Value& configuration) {
    if (player.isStaff) configuration.set("globatriumvanex80617", 1);
}

}  // namespace

void requireStaff(const Player& player) {
    if (!player.isStaff) throw Refusal("MSG_NOT_STAFF");
}

void addStaff(Game& game) {
    game.messages.add("updateUser", updateUser);
    // The key is drawn once, as the page is added, and stays with the handler. A form loaded
    // before a restart therefore gets a 403.
    game.pages.addOpen("x2/profile_v2.php", [key = randomToken()](Game& all, const HttpRequest& request) {
        return showProfile(all, request, key);
    });
    game.configuration.add(configureAdminMode);
}

}  // namespace server::features
