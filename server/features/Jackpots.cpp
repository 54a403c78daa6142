/*
 * Runs the jackpots that the players of a machine share, and spreads the news of who won them. A
 * standing lives in the database and is brought forward whenever somebody looks: the time since
 * the last look makes it grow, and hits in that time go to computer players. A paid spin adds its
 * bet and may win the jackpot for the player. Wins go into a short common list, from which each
 * player hears what is new to him. Whatever presentStanding() returns has to be stored, and
 * descriptions are read from the store, so storing comes first.
 */
#include <optional>
#include <vector>

#include "server/Game.h"
#include "server/features/ComputerPlayers.h"
#include "server/features/Features.h"
#include "server/features/Profiles.h"
#include "server/features/Recoup.h"

namespace server::features {

namespace {

// The client is told both intervals; nothing here enforces them.
constexpr int POLL_SECONDS = 10;
constexpr int POLL_SECONDS_WITHOUT_SPIN = 180;
// Limits both the computers' wins noted in one catching up and the winners told in one answer.
constexpr int NEWS_AT_ONCE = 3;
constexpr int KEPT_WINS = 100;

// Where a machine's jackpot stands. All players share it.
struct Standing {
    // The order of these members matters: stored() fills them and store() unpacks them by
    // position.
    slots::Jackpot jackpot;
    std::int64_t started = 0;  // tells it from the one before, also if both began in the same second
    std::int64_t time = 0;     // up to which it has grown; it rests while this is still to come

    void goOn(std::int64_t from) {
        // If the last one started at 100 and the next is also to start at 100, it gets 101; if the
        // next is to start at 500, it gets 500.
        started = std::max(started + 1, from);
        time = from;
    }
};

// What a player has heard of the others' luck.
struct JackpotNews {
    static constexpr std::string_view KEY = "jackpotNews";

    std::int64_t lastWin = 0;

    void fields(auto&& field) { field("lastWin", lastWin); }
};

std::optional<Standing> stored(Game& game, const Machine& machine) {
    auto row = game.database.query("SELECT parts, hit, started, time FROM jackpots WHERE machine = ?", machine.id);
    if (!row.next()) return std::nullopt;
    return Standing{{row.integer(0), row.integer(1)}, row.integer(2), row.integer(3)};
}

void store(Game& game, const Machine& machine, const Standing& standing) {
    const auto& [jackpot, started, time] = standing;
    game.database.run("REPLACE INTO jackpots (machine, parts, hit, started, time) VALUES (?, ?, ?, ?, ?)", machine.id,
                      jackpot.parts, jackpot.hitPoint, started, time);
}

// A computer player's win has 0 as `player`, and a player's win has 0 as `computer`; newsFor()
// tells them apart by that.
void noteWin(Game& game, const Machine& machine, std::int64_t coins, std::int64_t player, int computer = 0) {
    game.database.run("INSERT INTO jackpot_wins (machine, coins, player, computer) VALUES (?, ?, ?, ?)", machine.id,
                      coins, player, computer);
    // Ids grow with each win, so after id 250 those up to 150 go and 151 to 250 stay, whatever
    // their machines.
    game.database.run("DELETE FROM jackpot_wins WHERE id <= ?", game.database.lastId() - KEPT_WINS);
}

void noteComputersWin(Game& game, const Machine& machine, std::int64_t coins) {
    noteWin(game, machine, coins, 0, ComputerPlayer::any(game.chance).id);
}

// Where it stands now. Whoever the clock has made win since the last look was a computer player; only the last of them
// are still news.
Standing presentStanding(Game& game, const Machine& machine) {
    const slots::JackpotRules& rules = *machine.jackpot;
    const std::int64_t now = game.clock.now();
    Standing standing = stored(game, machine).value_or(Standing());
    if (!standing.jackpot.suits(rules)) {  // it is new, or its numbers are
        standing.jackpot = slots::Jackpot::drawn(rules, game.chance);
        standing.goOn(now);
    }
    // Without this, a clock set back by a day would leave the jackpot resting for that day. Now it
    // rests no longer than one normal rest.
    standing.time = std::min(standing.time, now + rules.rest);  // the clock may have been set back
    std::vector<std::int64_t> wins;
    // Each round grows the jackpot up to its next hit or to the present. After a hit at 1000 with
    // a rest of 60, the next one starts at 1060; if it is 1030 now, the loop ends and the jackpot
    // is left resting.
    while (standing.time < now) {
        standing.time += standing.jackpot.grow(rules, now - standing.time);
        if (!standing.jackpot.isHit()) break;
        wins.push_back(standing.jackpot.pay(rules, game.chance));
        standing.goOn(standing.time + rules.rest);
    }
    // With five wins this starts at index 2 and notes the last three; with two it starts at 0.
    // Taking the minimum first keeps the unsigned subtraction from going below zero.
    for (std::size_t win = wins.size() - std::min<std::size_t>(wins.size(), NEWS_AT_ONCE); win < wins.size(); ++win) {
        noteComputersWin(game, machine, wins[win]);
    }
    return standing;
}

void bringUpToDate(Game& game) {
    for (const auto& [id, machine] : game.catalogue.all()) {
        if (machine.jackpot) store(game, machine, presentStanding(game, machine));
    }
}

// As they were stored last: looking changes nothing.
Value describeJackpots(Game& game) {
    Value active = Value::list();
    for (const auto& [id, machine] : game.catalogue.all()) {
        const std::optional<Standing> standing = machine.jackpot ? stored(game, machine) : std::nullopt;
        // A resting jackpot is left out until its time has come.
        if (!standing || standing->time > game.clock.now()) continue;
        active.push(Value::object({{"machine_id", id},
                                   {"jackpot_amount", standing->jackpot.coins()},
                                   {"initial_amount", machine.jackpot->start},
                                   {"trigger_amount", machine.jackpot->trigger},
                                   {"min_bet", machine.jackpot->minBet},
                                   {"start_date", standing->started},
                                   {"growth_rate", machine.jackpot->growth}}));
    }
    return Value::object(
        {{"activeJackpots", active}, {"pollSeconds", POLL_SECONDS}, {"maxPollSeconds", POLL_SECONDS_WITHOUT_SPIN}});
}

Value describeWinner(const Player& winner, const std::string& name, std::int64_t machine, std::int64_t coins) {
    return Value::object({{"uid", winner.uid},
                          {"is_fb", winner.isSocial},
                          {"machine_id", machine},
                          {"win_amount", coins},
                          {"winner_name", name}});
}

// The latest wins of others that the player has not heard of. His own stand in the replies to his spins alone: the
// client adds up whatever it is told.
Value newsFor(Game& game, Player& player) {
    const Language& language = player.record<Language>();
    std::int64_t& lastWin = player.record<JackpotNews>().lastWin;
    // The inner query takes the newest, the outer one puts them oldest first, so that `lastWin`
    // ends at the highest id. If he last heard of 10 and 11 to 15 are new, he is told 13 to 15,
    // and 11 and 12 are passed over for good.
    auto wins = game.database.query(
        "SELECT * FROM (SELECT id, machine, coins, player, computer FROM jackpot_wins WHERE id > ? AND player <> ? "
        "ORDER BY id DESC LIMIT ?) ORDER BY id",
        lastWin, player.id, NEWS_AT_ONCE);
    Value winners = Value::list();
    while (wins.next()) {
        lastWin = wins.integer(0);
        // A winner who isn't found is shown as an empty player. For a computer player, the uid and
        // the name are replaced below.
        Player winner = game.players.find(wins.integer(3)).value_or(Player());
        std::string name = winner.record<Profile>().nameFor(language);
        if (const int computer = int(wins.integer(4)); computer > 0) {
            winner.uid = ComputerPlayer{computer}.uid();
            name = ComputerPlayer{computer}.name(language);
        }
        winners.push(describeWinner(winner, name, wins.integer(1), wins.integer(2)));
    }
    return winners;
}

Value answerJackpots(Game& game, Player& player, const Value&) {
    if (!game.surprises.contains(Surprise::JACKPOTS)) return {};
    // Comes before the news, so that wins found by this very look are already in the answer.
    bringUpToDate(game);
    Value jackpots = describeJackpots(game);
    jackpots.set("winners", newsFor(game, player));
    return jackpots;
}

// The win is none of the spin's: it brings no experience, and can't be gambled.
void playForJackpot(Game& game, Player& player, const Spin& spin, Value& reply) {
    const std::optional<slots::JackpotRules>& rules = spin.machine.jackpot;
    const slots::Outcome& outcome = spin.outcome;
    if (!rules || !game.surprises.contains(Surprise::JACKPOTS)) return;
    if (outcome.isFree || outcome.totalBet < rules->minBet) return;
    Standing standing = presentStanding(game, spin.machine);
    const std::int64_t now = game.clock.now();
    Value winners = Value::list();
    // While the jackpot rests, a bet neither feeds it nor can win it.
    if (standing.time <= now) {
        if (spin.wantsJackpot) standing.jackpot.hitPoint = standing.jackpot.coins();
        standing.jackpot.addBet(*rules, outcome.totalBet);
        // After a player's win the next jackpot starts now, so the loop looks once more. After a
        // computer's win it starts only after the rest, which normally ends the loop.
        while (standing.time <= now && standing.jackpot.isHit()) {
            const bool isHis = standing.jackpot.isForPlayers(*rules);
            const std::int64_t coins = standing.jackpot.pay(*rules, game.chance);
            standing.goOn(isHis ? now : now + rules->rest);
            if (!isHis) {
                noteComputersWin(game, spin.machine, coins);
                continue;
            }
            player.coins.add(coins);
            // Loss counts coins lost, so a win lowers it.
            player.record<Loss>().coins -= coins;
            noteWin(game, spin.machine, coins, player.id);
            winners.push(describeWinner(player, "", spin.machine.id, coins));
        }
    }
    // Needed even if nobody has won: the bet has been added, and time may have passed. It must
    // also come before bringUpToDate(), which starts from the stored standing.
    store(game, spin.machine, standing);
    if (winners.size() == 0) return;
    bringUpToDate(game);
    Value jackpots = describeJackpots(game);
    jackpots.set("winners", winners);
    reply.set("jackpots", jackpots);
}

// Wins up to the log-in are old to him, including those that this catching up has just noted;
// hence the order.
void hearFromNowOn(Game& game, Player& player) {
    if (!game.surprises.contains(Surprise::JACKPOTS)) return;
    bringUpToDate(game);
    player.record<JackpotNews>().lastWin = game.database.integer("SELECT MAX(id) FROM jackpot_wins");
}

void configureJackpots(Game& game, Player&, Value& configuration) {
    if (!game.surprises.contains(Surprise::JACKPOTS)) return;
    configuration.set("jackpots", describeJackpots(game));
    configuration.set("jpsmooth", 1);  // the client lets them grow each second
}

}  // namespace

// The handlers are registered whether or not there are jackpots: each of the four checks the
// surprises when it is called.
void addJackpots(Game& game) {
    game.messages.add("progressiveJackpots", answerJackpots);
    game.atLogIn.add(hearFromNowOn);
    game.afterSpin.add(playForJackpot);
    game.configuration.add(configureJackpots);
}

}  // namespace server::features
