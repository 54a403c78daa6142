#include "server/features/AccountDeletion.h"

#include <vector>

#include "server/Game.h"
#include "server/features/Features.h"
#include "server/features/Reports.h"

namespace server::features {

namespace {

constexpr std::int64_t TIME_TO_RETURN = 30 * Clock::DAY;

struct Farewell {
    static constexpr std::string_view KEY = "farewell";

    Deadline<> asked;  // when he wanted his account deleted; 0 if he stays

    void fields(auto&& field) { field("asked", asked); }
};

Value askForDeletion(Game&, Player& player, const HttpRequest& request) {
    if (request.form()["consented"].text() != "0") throw Refusal("MSG_BAD_REQUEST", "No such choice");
    Deadline<>& asked = player.record<Farewell>().asked;
    if (asked == 0) asked = player.present.latest;
    return Value::object({{"success", true}});
}

void removeAccount(Game& game, const Player& player) {
    removeReportsOf(game, player.uid);
    game.database.run("DELETE FROM statistics WHERE player = ?", player.uid);
    game.database.run("DELETE FROM jackpot_wins WHERE player = ?", player.id);
    game.database.run("DELETE FROM store_orders WHERE id IN (SELECT id FROM receipts WHERE player = ?)", player.id);
    // The receipts stay, without him: none may be paid out again.
    game.database.run("UPDATE receipts SET player = 0, session = 0, reply = ? WHERE player = ?",
                      R"({"addedCredits":0})", player.id);
    game.players.remove(player);
}

}  // namespace

bool isLeaving(Player& player) {
    return player.record<Farewell>().asked != 0;
}

// The clock may be ahead for a day, on which he asks, or on which his time seems to be over. So it must be over on a
// second day, too. While it is behind, nobody's time begins anew.
void removeLeavers(Game& game) {
    const std::int64_t now = game.clock.now();
    if (now < Clock::EARLIEST) return;
    const std::int64_t end = now - TIME_TO_RETURN;
    const std::int64_t today = game.clock.today();
    game.database.run("UPDATE players SET leaving = ? WHERE leaving > 0 AND leaving NOT BETWEEN ? AND ?", now,
                      Clock::EARLIEST + 1, now + TIME_TO_RETURN);
    game.database.run(
        "UPDATE players SET due = ? WHERE leaving > 0 AND leaving <= ? AND "
        "due NOT BETWEEN (leaving + ?) / ? AND ?",
        today, end, TIME_TO_RETURN, Clock::DAY, today);
    std::vector<std::int64_t> leavers;
    {
        auto due =
            game.database.query("SELECT id FROM players WHERE leaving > 0 AND leaving <= ? AND due < ?", end, today);
        while (due.next()) leavers.push_back(due.integer(0));
    }
    for (const std::int64_t id : leavers) removeAccount(game, game.players.find(id).value());
}

void addAccountDeletion(Game& game) {
    game.pages.add("gdpr.php", askForDeletion);
    game.afterSpin.add([](Game&, Player& player, const Spin&, Value&) { player.record<Farewell>().asked = 0; });
    game.configuration.add(
        [](Game&, Player&, Value& configuration) { configuration.set("settingsDeleteAccountEnabled", 1); });
}

}  // namespace server::features
