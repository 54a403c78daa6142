/*
 * Holds a table of tasks and the rules that move a player's count towards each goal. A task is
 * known by its id, which is its place in the table plus FIRST_ACHIEVEMENT. drawAchievement picks
 * an id; the caller keeps the count, passes it to doneAfterSpin or doneAfterGamble and gets the
 * new one back, and percentDone measures it against the goal. No progress is stored here, so an id
 * must come with the count that belongs to it.
 */
#include "server/features/Achievements.h"

#include <algorithm>
#include <vector>

namespace server::features {

namespace {

using slots::Outcome;

struct Achievement {
    const char* type;
    const char* symbol;  // what stands on it: a number, or the name of a picture
    std::int64_t goal;
    std::int64_t (*afterSpin)(std::int64_t done, const Outcome& spin);  // none: it is earned by gambling
    const char* english;
    const char* french;
};

// A spin that brings only a bag thus counts as won, and ends a losing streak.
std::int64_t winOf(const Outcome& spin) {
    return spin.win + spin.bag;
}

// The order fixes the ids: the first row is 101 and the last 112. A new row belongs at the end, or
// ids already given out would mean another task. Totals add up, best results keep the larger
// value, and streaks fall back to 0. The multiple of the bet is a whole division: 499 won on a bet
// of 100 counts as 4.
constexpr Achievement ACHIEVEMENTS[] = {
    {"AchievementSpin", "25", 25, [](std::int64_t done, const Outcome&) { return done + 1; }, "Spin 25 times",
     "Lancez les rouleaux 25 fois"},
    {"AchievementWinCumulative", "coins", 25000,
     [](std::int64_t done, const Outcome& spin) { return done + winOf(spin); }, "Win 25,000 coins in all",
     "Gagnez 25 000 pièces en tout"},
    {"AchievementWin", "win", 2500, [](std::int64_t done, const Outcome& spin) { return std::max(done, winOf(spin)); },
     "Win 2,500 coins in one spin", "Gagnez 2 500 pièces en un tour"},
    {"AchievementWinStreak", "3", 3,
     [](std::int64_t done, const Outcome& spin) { return winOf(spin) > 0 ? done + 1 : 0; }, "Win 3 spins in a row",
     "Gagnez 3 tours de suite"},
    {"AchievementWinBonus", "bonus", 1,
     [](std::int64_t done, const Outcome& spin) { return done + int(spin.hasBonus); }, "Win the bonus game",
     "Gagnez le jeu bonus"},
    {"AchievementWinBig", "big", 1,
     [](std::int64_t done, const Outcome& spin) { return done + int(spin.grade() >= slots::Grade::BIG); },
     "Get a Big Win", "Obtenez un gros gain"},
    {"AchievementWinDoubleUp", "double", 2, nullptr, "Double your win 2 times", "Doublez votre gain 2 fois"},
    {"AchievementLoseStreak", "5", 5,
     [](std::int64_t done, const Outcome& spin) { return winOf(spin) > 0 ? 0 : done + 1; },
     "Win nothing 5 times in a row", "Ne gagnez rien 5 fois de suite"},
    {"AchievementBet", "20K", 20000,
     [](std::int64_t done, const Outcome& spin) { return done + (spin.isFree ? 0 : spin.totalBet); },
     "Bet 20,000 coins in all", "Misez 20 000 pièces en tout"},
    {"AchievementDoubleUpUse", "cards", 3, nullptr, "Gamble your win 3 times", "Remettez votre gain en jeu 3 fois"},
    {"AchievementWinCount", "10", 10,
     [](std::int64_t done, const Outcome& spin) { return done + int(winOf(spin) > 0); }, "Win 10 spins",
     "Gagnez 10 tours"},
    {"AchievementWinBetMultiple", "x5", 5,
     [](std::int64_t done, const Outcome& spin) { return std::max(done, winOf(spin) / spin.totalBet); },
     "Win 5 times your bet", "Gagnez 5 fois votre mise"},
};

// Places in the table, counted from 0, which must change if their rows move: 4 is
// AchievementWinBonus and 6 is AchievementWinDoubleUp.
constexpr int BONUS_GAME = 4;
constexpr int GAMBLE_WON = 6;

// The id must lie between 101 and 112, as others point outside the table.
const Achievement& achievement(int id) {
    return ACHIEVEMENTS[id - FIRST_ACHIEVEMENT];
}

}  // namespace

void listAchievements(const Language& language, Value& library) {
    const std::string here(language.choose(" on {machine name}", " sur {machine name}"));
    const std::string anywhere(language.choose(" on any machine", " sur n’importe quelle machine"));
    int id = FIRST_ACHIEVEMENT;
    for (const Achievement& each : ACHIEVEMENTS) {
        const std::string goal(language.choose(each.english, each.french));
        library.push(Value::object({{"id", keyOf(id++)},
                                    {"name", goal},
                                    {"type", each.type},
                                    {"symbolText", each.symbol},
                                    {"infoMsg", goal + here},
                                    {"infoMsgAGC", goal + anywhere}}));
    }
}

int drawAchievement(Chance& chance, const Machine* machine) {
    std::vector<int> offered;
    for (int place = 0; place < int(std::size(ACHIEVEMENTS)); ++place) {
        // The bonus game needs a machine that has one. Without a machine it is left out, since the
        // player may be on one that has none.
        if (place != BONUS_GAME || (machine && machine->tables.bonus)) offered.push_back(FIRST_ACHIEVEMENT + place);
    }
    return chance.among(offered);
}

std::int64_t doneAfterSpin(int id, std::int64_t done, const Outcome& spin) {
    // The gambling tasks have no function, so a spin leaves their count as it was.
    const auto count = achievement(id).afterSpin;
    return count ? count(done, spin) : done;
}

std::int64_t doneAfterGamble(int id, std::int64_t done, bool isWon) {
    if (achievement(id).afterSpin) return done;
    // Of the two gambling tasks, 107 counts only the picks that were won, while 110 counts each
    // pick.
    return done + int(isWon || id != FIRST_ACHIEVEMENT + GAMBLE_WON);
}

int percentDone(int id, std::int64_t done) {
    // Rounded down and held at 100: 12,345 of 25,000 coins are 49 percent. A broken streak brings
    // it back to 0.
    return int(std::min<std::int64_t>(100, done * 100 / achievement(id).goal));
}

}  // namespace server::features
