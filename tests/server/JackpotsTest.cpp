/*
 * Checks the progressive jackpot, first as plain arithmetic on Jackpot and then through spins and
 * polls at a machine that has one. The meter is kept in parts of a coin and rises with high bets
 * and with time; once it reaches its hidden hit point it pays and starts again. A player wins by a
 * spin, a computer player when time or the last step brings the meter there. The tests on a server
 * drive this by forcing spins, passing time or writing to the jackpots table.
 */
#include "server/tuning/Simulation.h"
#include "tests/server/Session.h"
#include "tests/server/SmallMachine.h"

namespace {

using base::json::write;
using server::slots::Jackpot;
using server::slots::JackpotRules;

constexpr int HIGH_BET = 300;
// A win lies between 10000 and 20000 coins, and bets below 300 do not play for it. The meter gains
// 3 coins a second by itself and rests for 120 seconds after a computer player's win.
constexpr JackpotRules RULES{.start = 10000, .trigger = 20000, .minBet = HIGH_BET, .growth = 3, .rest = 120};

// A player at a machine with a jackpot.
class JackpotsTest : public Session {
protected:
    JackpotsTest() {
        server.with([](server::Game& game) {
            server::Machine machine = smallMachine();
            machine.jackpot = RULES;
            game.catalogue.add(machine);
        });
        server.changePlayer([](server::Player& player) {
            player.coins = 1000000;
            player.level = 50;
        });
        // Comes last, so that the session begins with the machine, the coins and the level set
        // above.
        restart();
    }

    Value spin(int bet = HIGH_BET, const char* wish = NOTHING) {
        server.forceSpin(wish);
        return ask("spin", {{"sm", 1}, {"tbet", bet}});
    }
    // Its reels show nothing else.
    Value winJackpot() {
        return spin(HIGH_BET, R"({"symbols": [[6,7,8],[6,7,8],[6,7,8],[6,7,8],[6,7,8]], "jackpot": 1})");
    }
    Value poll() { return ask("progressiveJackpots"); }
    // The column is pasted into the query. No row has to be chosen, as the one machine here has
    // the one jackpot.
    std::int64_t stored(const std::string& column) {
        std::int64_t value = 0;
        server.with([&](server::Game& game) { value = game.database.integer("SELECT " + column + " FROM jackpots"); });
        return value;
    }
};

TEST(JackpotTest, NoPartOfACoinIsLostAndItHitsBeforeTheMeterIsFull) {
    server::Chance chance(1);
    Jackpot jackpot = Jackpot::drawn(RULES, chance);
    std::int64_t parts = jackpot.parts;
    std::int64_t won = 0;
    std::int64_t wins = 0;
    for (int bet = 1; bet < 5000; ++bet) {
        const std::int64_t before = jackpot.parts;
        jackpot.addBet(RULES, bet);
        // Adds what the meter has really gained, not what the bet should give, because the share
        // of a high bet is capped.
        parts += jackpot.parts - before;
        parts += jackpot.grow(RULES, 2) * RULES.growth * Jackpot::PARTS;
        while (jackpot.isHit()) {
            const std::int64_t coins = jackpot.pay(RULES, chance);
            EXPECT_GT(coins, RULES.start);
            EXPECT_LT(coins, RULES.trigger);
            won += coins;
            ++wins;
        }
    }
    EXPECT_GT(wins, 10);
    // What went in equals what came out. If a meter goes from 10000 to 15000, pays and starts
    // again at 10000, then 15000 + 10000 of new start money stand against 15000 won + 10000 left.
    // A fraction dropped in pay would break the balance.
    EXPECT_EQ(parts + wins * RULES.start * Jackpot::PARTS, won * Jackpot::PARTS + jackpot.parts);
    // For these rules the cap is 10000 / 500, or 20 coins a bet.
    EXPECT_EQ(Jackpot::highestShare(RULES), RULES.start * Jackpot::PARTS / 500) << "whoever bets more adds no more";
}

TEST(JackpotTest, ReturnsTheSameShareAndIsNotWorthWaitingFor) {
    EXPECT_NEAR(server::tuning::jackpotReturn(RULES, HIGH_BET, 20000000, 1), 0.02, 0.001);

    // Of those that have come three quarters of the way, few are hit by the next bets.
    server::Chance chance(1);
    // This is 17500. Of the hit points above it, those up to 17600 are counted as hit by the next
    // bets. If they were spread evenly, that would be 100 of 2500, or 4 percent, well under the
    // tenth allowed.
    const std::int64_t high = RULES.start + (RULES.trigger - RULES.start) * 3 / 4;
    int left = 0;
    int hit = 0;
    for (int drawn = 0; drawn < 200000; ++drawn) {
        const std::int64_t hitPoint = Jackpot::drawn(RULES, chance).hitPoint;
        left += hitPoint > high;
        hit += hitPoint > high && hitPoint <= high + RULES.start / 100;
    }
    EXPECT_LT(hit, left / 10);
}

TEST_F(JackpotsTest, AnOwnWinIsPaidOnceAndToldInItsReplyAlone) {
    const Value before = poll()["activeJackpots"][0];
    const std::int64_t had = coins();
    const Value reply = winJackpot();
    const Value& winner = reply["jackpots"]["winners"][0];
    const std::int64_t won = winner["win_amount"].whole();
    EXPECT_GE(won, RULES.start);
    EXPECT_EQ(winner["uid"].toText(), configuration["uid"].toText());
    EXPECT_EQ(reply["spinRes"]["p"].whole(), 0);
    EXPECT_EQ(coins(), had - HIGH_BET + won);
    const Value& next = reply["jackpots"]["activeJackpots"][0];
    // The winning bet already feeds the next jackpot: each coin bet adds one part, and the
    // division leaves the whole coins.
    EXPECT_EQ(next["jackpot_amount"].whole(), RULES.start + HIGH_BET / Jackpot::PARTS);
    EXPECT_NE(next["start_date"].whole(), before["start_date"].whole()) << "though in the same second";

    // Built by hand with the number of the first reply, so that the server takes it for a
    // repetition. It must tell the same win again and leave the coins alone.
    const Value again = Value::object(
        {{"sm", 1}, {"tbet", HIGH_BET}, {"m", "spin"}, {"req", reply["req"]}, {"fid", configuration["fid"]}});
    EXPECT_EQ(write(client->ask(again)["jackpots"]), write(reply["jackpots"]));
    EXPECT_EQ(coins(), had - HIGH_BET + won);
    EXPECT_EQ(poll()["winners"].size(), 0u);
    restart();
    EXPECT_FALSE(configuration["jackpots"].has("winners"));
    EXPECT_EQ(poll()["winners"].size(), 0u);
    EXPECT_EQ(coins(), had - HIGH_BET + won);
}

TEST_F(JackpotsTest, OnlyPaidBetsThatAreHighEnoughPlayForIt) {
    const std::int64_t start = stored("parts");
    EXPECT_FALSE(spin(BET, R"({"jackpot": 1})").has("jackpots"));
    EXPECT_EQ(stored("parts"), start);
    // These reels give free spins. The spin itself is still paid and adds its 300 parts, but the
    // next one is free, so it neither wins nor adds.
    spin(HIGH_BET, R"({"symbols": [[1,7,8],[1,7,8],[1,7,8],[6,7,8],[6,7,8]]})");
    EXPECT_EQ(stored("parts"), start + HIGH_BET);
    EXPECT_FALSE(winJackpot().has("jackpots"));
    EXPECT_EQ(stored("parts"), start + HIGH_BET) << "a free spin";
}

TEST_F(JackpotsTest, TimeLetsComputerPlayersWinAndOthersHearOfItOnce) {
    server.passTime(std::chrono::hours(24 * 30));
    const Value news = poll();
    // The meter needs at most 3334 seconds for its 10000 coins and then rests for 120, so a month
    // holds some 750 wins. The news are cut to three.
    ASSERT_EQ(news["winners"].size(), 3u);
    for (const Value& winner : news["winners"].items()) {
        EXPECT_TRUE(winner["winner_name"].text().ends_with(" (computer)")) << winner["winner_name"].text();
    }
    EXPECT_EQ(poll()["winners"].size(), 0u);
    server.passTime(std::chrono::hours(24 * 30));
    restart();
    EXPECT_EQ(poll()["winners"].size(), 0u) << "from before he came";
    while (poll()["activeJackpots"].size() == 0) server.passTime(std::chrono::seconds(RULES.rest));

    // Must have logged in before the win, as nobody is told of wins from before he came. The loop
    // above has waited until a jackpot is open, since one that rests cannot be won.
    Client other(server);
    other.ask(Client::login(other.startUp()));
    winJackpot();
    const auto ask = [&](int number) {
        return other.ask(Value::object({{"m", "progressiveJackpots"}, {"req", number}, {"fid", 1}}))["winners"];
    };
    const Value heard = ask(1);
    ASSERT_EQ(heard.size(), 1u);
    EXPECT_EQ(heard[0]["uid"].toText(), configuration["uid"].toText());
    // Has a new number, because a repeated one would bring back the first reply with its winner.
    EXPECT_EQ(ask(2).size(), 0u);
}

TEST_F(JackpotsTest, WhoeverWaitsForItsLastStepFindsThatAComputerPlayerHasWon) {
    const std::int64_t had = coins();
    server.with([](server::Game& game) {
        // Puts the hit point at the start of the last step and the meter one part below it. The
        // next bet is sure to reach it, and yet the spin must win nothing.
        const std::int64_t last = Jackpot::startOfStep(RULES, Jackpot::STEPS - 1);
        game.database.run("UPDATE jackpots SET hit = ?, parts = ?", last, last * Jackpot::PARTS - 1);
    });
    EXPECT_FALSE(spin().has("jackpots"));
    EXPECT_EQ(coins(), had - HIGH_BET);
    const Value news = poll();
    EXPECT_EQ(news["activeJackpots"].size(), 0u) << "it rests";
    ASSERT_EQ(news["winners"].size(), 1u);
    EXPECT_TRUE(news["winners"][0]["winner_name"].text().ends_with(" (computer)"));
}

TEST_F(JackpotsTest, ItRestsAfterAComputerPlayerHasWon) {
    const std::int64_t missing = stored("hit") * Jackpot::PARTS - stored("parts");
    const std::int64_t perSecond = RULES.growth * Jackpot::PARTS;
    // The last whole second before the hit. With 6 parts missing and 3 a second this gives 5 / 3 =
    // 1, and the second after it fills the meter; without the - 1 it would be full already.
    server.passTime(std::chrono::seconds((missing - 1) / perSecond));
    EXPECT_EQ(poll()["activeJackpots"].size(), 1u);
    server.passTime(std::chrono::seconds(1));
    const Value news = poll();
    EXPECT_EQ(news["activeJackpots"].size(), 0u);
    EXPECT_EQ(news["winners"].size(), 1u);
    EXPECT_FALSE(winJackpot().has("jackpots"));
    server.passTime(std::chrono::seconds(RULES.rest));
    // Less than one second's growth has been added, so the meter has stood still while it rested.
    // Otherwise it would have gained 360 coins.
    EXPECT_LT(poll()["activeJackpots"][0]["jackpot_amount"].whole(), RULES.start + RULES.growth);
}

}  // namespace
