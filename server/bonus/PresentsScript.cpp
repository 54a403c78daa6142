/*
 * Plays a game of presents that are opened in order until one ends it, and pays the sum of their
 * wins times a multiplier. Two wheels are laid out before the first present, and some presents are
 * settled by a sector of one of them. The records hold wins in line bets until addCoins turns them
 * into coins. meanPoints plays draw itself many times, so it follows changes to the rules by
 * itself.
 */
#include "server/bonus/PresentsScript.h"

namespace server::bonus {

using base::Value;

namespace {

constexpr int PRESENTS = 28;
constexpr int MOST_PICKS = 20;
constexpr int SECTORS = 6;
constexpr int SIMULATED_GAMES = 60000;

enum class Content { COINS, FACTOR, CAKE, SECOND_CHANCE, COLLECT };

struct Likelihood {
    Content kind;
    int weight;
};

// The weights add up to 100, so they read as percentages.
constexpr Likelihood CONTENTS[] = {{Content::COINS, 61},
                                   {Content::FACTOR, 12},
                                   {Content::CAKE, 12},
                                   {Content::SECOND_CHANCE, 8},
                                   {Content::COLLECT, 7}};
// Added to the multiplier; 1 is twice as likely as 2.
constexpr int FACTORS[] = {1, 1, 2};

// The members of a record that is worth this.
Value coins(std::int64_t win) {
    return Value::object({{"win", win}});
}
Value factor(int increment) {
    return Value::object({{"win", 0}, {"multiplierIncrement", increment}});
}
Value flag(const char* name) {
    return Value::object({{"win", 0}, {name, 1}});
}

Value sectors(std::initializer_list<Value> records) {
    Value wheel = Value::object();
    int number = 0;
    for (const Value& record : records) wheel.set(std::to_string(number++), record);
    return wheel;
}

// A record of a present that was settled by a wheel.
Value from(const Value& wheel, const char* origin, Chance& chance) {
    // A copy, so that the mark of its origin stays off the wheel, and addCoins can multiply the
    // record and the sector separately.
    Value record = wheel[std::to_string(chance.below(SECTORS))].copy();
    record.set(origin, 1);
    return record;
}

}  // namespace

Script::Drawn PresentsScript::draw(const Prizes& prizes, int, Chance& chance) const {
    const auto prize = [&] { return coins(chance.weighted(prizes).value); };
    const auto large = [&] { return coins(std::int64_t(2) * chance.weighted(prizes).value); };
    // Both wheels are drawn once for the game, so each present that leads to one meets the same
    // sectors, and the client is given the wheel that was used. Their coins are worth twice a
    // drawn prize.
    const Value cake = sectors({large(), factor(1), large(), factor(2), large(), flag("instantCollect")});
    // Two sectors let the game go on; the four with coins pay and end it.
    const Value second = sectors({flag("secondChance"), large(), flag("secondChance"), large(), large(), large()});
    const auto present = [&](Content kind) {
        switch (kind) {
            case Content::FACTOR:
                return factor(chance.among(FACTORS));
            case Content::CAKE:
                return from(cake, "fromMinigame", chance);
            case Content::SECOND_CHANCE:
                return from(second, "fromSecondChanceWheel", chance);
            case Content::COLLECT:
                return flag("instantCollect");
            default:
                return prize();
        }
    };

    Value entries = Value::list();
    std::int64_t sum = 0;
    // Starts at one and grows by each increment. It applies to the whole sum, whatever the order:
    // wins of 10 and 20 with an increment of 2 between them make 30 times 3, or 90.
    std::int64_t multiplier = 1;
    int picks = 0;
    for (int number = 0; number < PRESENTS; ++number) {
        const bool isFirst = number == 0;  // which is sure to hold coins
        // The twentieth present ends the game if nothing before it has, so `picks` is always set
        // by then.
        const bool mustEnd = number + 1 == MOST_PICKS;
        const Value record = present(isFirst   ? Content::COINS
                                     : mustEnd ? Content::COLLECT
                                               : chance.weighted(CONTENTS).kind);
        entries.push(record);
        // Zero means that the game is still on. Presents after the end are drawn and listed, but
        // no longer change the points.
        if (picks > 0) continue;
        sum += record["win"].whole();
        multiplier += record["multiplierIncrement"].whole();
        // Coins from the second chance's wheel are the last win: only its own "secondChance"
        // sectors continue.
        const bool endsByWheel = record.has("fromSecondChanceWheel") && !record.has("secondChance");
        if (record.has("instantCollect") || endsByWheel) picks = number + 1;
    }
    return {sum * multiplier,
            Value::object(
                {{"picks", picks}, {"picksMade", entries}, {"minigameOpts", cake}, {"secondChanceOpts", second}})};
}

// Too many ways lead through it: it is played, and always with the same luck.
double PresentsScript::meanPoints(const Prizes& prizes, int lines) const {
    Chance chance(1);
    double sum = 0;
    for (int game = 0; game < SIMULATED_GAMES; ++game) sum += double(draw(prizes, lines, chance).points);
    return sum / SIMULATED_GAMES;
}

// Multiplies the wins of all the presents, opened or not, and of both wheels' sectors, so that
// everything shown is in coins. It must run only once on the same members. The multiplier is not
// included in these wins.
void PresentsScript::addCoins(Value& members, std::int64_t lineBet) const {
    const auto pay = [lineBet](Value record) { record.set("win", record["win"].whole() * lineBet); };
    for (const Value& record : members["picksMade"].items()) pay(record);
    for (const char* wheel : {"minigameOpts", "secondChanceOpts"}) {
        for (int sector = 0; sector < SECTORS; ++sector) pay(members[wheel][std::to_string(sector)]);
    }
}

}  // namespace server::bonus
