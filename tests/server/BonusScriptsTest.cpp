/*
 * Plays each bonus script many times and works out every win from the drawn result alone, by the
 * steps a client would go through. playMany holds that win against the points the script reports,
 * and the mean of all games against the script's own meanPoints. Each test brings the prizes, a
 * tolerance in points and a function that reads one result. That function answers -1 for a result
 * of the wrong shape, which cannot match because points must be above zero.
 */
#include <gtest/gtest.h>

#include "base/Json.h"
#include "server/bonus/Script.h"

namespace {

using base::Value;
using server::bonus::Script;

constexpr int GAMES = 40000;
constexpr int LINES = 10;

// Whoever plays a game as the client does finds what it pays; and all of them pay their mean.
void playMany(const char* name, const Script::Prizes& prizes, double tolerance,
              const std::function<std::int64_t(const Value& result)>& findWin) {
    const Script& script = Script::named(name);
    server::Chance chance(1);
    double all = 0;
    for (int game = 0; game < GAMES; ++game) {
        const auto [points, result] = script.draw(prizes, LINES, chance);
        ASSERT_GT(points, 0);
        // A fatal failure leaves playMany at the first wrong game and prints its result, so that
        // one broken rule isn't reported thousands of times.
        ASSERT_EQ(findWin(result), points) << base::json::write(result);
        all += double(points);
    }
    EXPECT_NEAR(all / GAMES, script.meanPoints(prizes, LINES), tolerance);
}

// Symbols hold ids and not points; the pay table is keyed by the id written as decimal text.
std::int64_t prizeOf(const Value& result, const Value& id) {
    return result["payTable"][std::to_string(id.whole())].whole();
}

TEST(BonusScriptsTest, PotsPayThePrizesBeforeTheSecondStrike) {
    playMany("pots", {{10, 3}, {70, 1}}, 1.2, [](const Value& result) {
        std::int64_t win = 0;
        int strikes = 0;
        for (const Value& id : result["symbols"].items()) {
            // The strike is counted before the prize is looked at, so nothing after the second one
            // pays: prizes worth 10, strike, 70, strike, 10 give 80.
            strikes += id.whole() == -1;
            if (id.whole() != -1 && strikes < 2) win += prizeOf(result, id);
        }
        return result["symbols"].size() == 9 && strikes == 2 ? win : -1;
    });
}

TEST(BonusScriptsTest, ADetectorPaysAsManyPrizesAsItGivesPicks) {
    playMany("detector", {{10, 3}, {70, 1}}, 1.2, [](const Value& result) {
        std::int64_t win = 0;
        // Only the first `choice` of the twelve symbols pay; the rest are there to be shown.
        for (int pick = 0; pick < result["choice"].whole(); ++pick) win += prizeOf(result, result["symbols"][pick]);
        return result["symbols"].size() == 12 ? win : -1;
    });
}

TEST(BonusScriptsTest, EggsPayTheFirstKindThatIsFoundThrice) {
    playMany("eggs", {{10, 5}, {20, 4}, {30, 3}, {50, 2}, {100, 1}}, 0.5, [](const Value& result) {
        // One counter for each of the five prizes; at() throws on any other id. The loop leaves
        // `pick` on the third symbol of a kind: 0, 1, 0, 2, 0 stops at index 4. Eleven symbols are
        // enough to end it, as ten can hold at most two of each kind.
        std::vector<int> found(5);
        std::size_t pick = 0;
        while (++found.at(result["symbols"][pick].whole()) < 3) ++pick;
        return result["symbols"].size() == 15 ? prizeOf(result, result["symbols"][pick]) : -1;
    });
}

TEST(BonusScriptsTest, EachMerchantPaysUntilTheFirstSkull) {
    playMany("merchants", {{10, 5}, {20, 4}, {100, 1}}, 0.8, [](const Value& result) {
        std::int64_t win = 0;
        for (const Value& sacks : result["symbols"].items()) {
            // The type is spelt out because all returns of a lambda without a declared type must
            // agree.
            if (sacks.size() != 5) return std::int64_t(-1);
            // Only the first sack of a merchant counts, and a skull there also ends the turns of
            // the merchants after him.
            if (sacks[0].whole() == -1) break;
            win += prizeOf(result, sacks[0]);
        }
        return result["symbols"].size() == 5 ? win : -1;
    });
}

TEST(BonusScriptsTest, DishesPayAsLongAsPicksAreLeft) {
    playMany("dishes", {{10, 3}, {70, 1}}, 1.5, [](const Value& result) {
        const Value& dishes = result["picksMade"];
        std::int64_t win = 0;
        std::int64_t left = 3;
        std::int64_t picks = 0;
        // Every dish costs one pick and may give some back. With extraPicks of 1, 0, 0, 0 `left`
        // goes 3, 3, 2, 1, 0, so four dishes are opened. The bound of 9 keeps the index within the
        // dishes.
        while (left > 0 && picks < 9) {
            const Value& dish = dishes[std::size_t(picks++)];
            win += dish["win"].whole();
            left += dish["extraPicks"].whole() - 1;
        }
        return dishes.size() == 9 && picks == result["picks"].whole() ? win : -1;
    });
}

TEST(BonusScriptsTest, WishesPayWhereTheReelsStop) {
    playMany("wishes", {{2, 3}, {5, 1}, {40, 1}}, 1.5, [](const Value& drawn) {
        Value result = drawn;
        // addCoins changes its argument, hence the copy. It turns points into coins at 7 each: a
        // stop on prize 5 is 50 points with ten lines, and prizeWins must say 350.
        Script::named("wishes").addCoins(result, 7);
        std::int64_t win = 0;
        for (std::size_t reel = 0; reel < 3; ++reel) {
            const Value& strip = result["prizeList"][reel];
            const std::int64_t prize = strip[std::size_t(result["prizeStops"][reel].whole())].whole() * LINES;
            const bool isStrip = strip.size() == 54 && strip[0].whole() == 40 && strip[1].whole() < 40;
            if (!isStrip || result["prizeWins"][reel].whole() != prize * 7) return std::int64_t(-1);
            win += prize;
        }
        return win;
    });
}

TEST(BonusScriptsTest, DucksRaceUntilTheyDropOut) {
    playMany("ducks", {{2, 3}, {7, 1}}, 1.5, [](const Value& result) {
        // The worst place that still goes on to the next race. Third and then third again pays
        // both races and stops after the second; the 0 ends the last race for everyone.
        constexpr std::int64_t QUALIFIERS[] = {3, 2, 0};
        std::int64_t win = 0;
        for (std::size_t race = 0; race < 3; ++race) {
            const Value& stage = result["stages"][race];
            const std::int64_t place = stage["place"].whole();
            win += stage["winAmounts"][std::size_t(place - 1)].whole();
            if (place > QUALIFIERS[race]) break;
        }
        return win;
    });
}

TEST(BonusScriptsTest, PresentsPayTheirCoinsTimesTheFactors) {
    const Script::Prizes prizes{{10, 3}, {70, 1}};
    std::int64_t allPicks = 0;
    // The tolerance is 8 percent of the mean here, since the factors spread the wins far more than
    // in the other games.
    playMany("presents", prizes, 0.08 * Script::named("presents").meanPoints(prizes, LINES), [&](const Value& result) {
        const std::int64_t picks = result["picks"].whole();
        std::int64_t coins = 0;
        std::int64_t multiplier = 1;
        for (std::int64_t pick = 0; pick < picks; ++pick) {
            const Value& gift = result["picksMade"][std::size_t(pick)];
            // A gift from the second chance wheel ends the game only if it wins something. The
            // ending gift must be the last pick and no earlier one.
            const bool ends =
                gift.has("instantCollect") || (gift.has("fromSecondChanceWheel") && gift["win"].whole() > 0);
            if (ends != (pick + 1 == picks)) return std::int64_t(-1);
            coins += gift["win"].whole();
            // Increments add up on a start of 1 and apply to all coins, also those found earlier:
            // 100 and 200 coins with increments 1 and 2 pay 300 * 4 = 1200.
            multiplier += gift["multiplierIncrement"].whole();
        }
        allPicks += picks;
        return result["picksMade"].size() == 28 ? coins * multiplier : -1;
    });
    EXPECT_NEAR(double(allPicks) / GAMES, 8, 2);
}

}  // namespace
