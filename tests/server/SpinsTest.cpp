/*
 * Checks spins from the request to the reply and the books: line wins, free spins, bonus games,
 * the gamble on a win, and cheats for staff. A test forces the symbols or stops it needs, sends
 * the client's messages, and compares the replies with coins() or gain(). Some messages claim
 * absurd amounts such as 1e9, to show that the server goes by its own records. Free spins and open
 * bonuses stay with the player from spin to spin and over restart(), so the order of the steps
 * matters.
 */
#include <algorithm>

#include "server/features/Recoup.h"
#include "tests/server/Session.h"
#include "tests/server/SmallMachine.h"

namespace {

using base::json::write;
using server::Machine;
using server::Player;

// Each inner list is a reel from top to bottom. The middle line reads 4, 0, 4, where 0 stands in
// for 4, and three of symbol 4 pay 5 times the 10 of a line.
constexpr const char* WIN_50 = R"({"symbols": [[6,4,8],[6,0,8],[6,4,8],[6,7,8],[6,7,8]]})";
// Three of symbol 1 bring two free spins, by awards[3] of smallMachine(). No line wins.
constexpr const char* SCATTERS = R"({"symbols": [[1,7,8],[6,1,8],[6,7,1],[6,7,8],[6,7,8]]})";
// Three of symbol 2 open the bonus game. No line wins, so the balance falls by the whole bet.
constexpr const char* BONUS = R"({"symbols": [[2,7,8],[6,2,8],[6,7,2],[6,7,8],[6,7,8]]})";

class SpinsTest : public Session {
protected:
    SpinsTest() {
        server.setSurprises({});
        install(smallMachine());
    }

    void install(const Machine& machine) {
        // FeaturesReachTheReplyInTheClientsForm adds machine 1 anew for each case and counts on
        // the newest one being played.
        server.with([&](server::Game& game) { game.catalogue.add(machine); });
    }
    Value spin(const char* forced, int machine = 1) {
        server.forceSpin(forced);
        return ask("spin", {{"sm", machine}, {"tbet", BET}});
    }
    // What a message adds to the balance.
    std::int64_t gain(const std::string& name, std::initializer_list<std::pair<std::string_view, Value>> members = {}) {
        const std::int64_t before = coins();
        // An error could pass for a gain of 0, so it is ruled out here.
        EXPECT_FALSE(ask(name, members).has("err"));
        return coins() - before;
    }
    Value openBonus(int crashCollect = 0) {
        return ask("bonusGame", {{"sm", 1}, {"crashCollect", crashCollect}})["result"];
    }

    // Expected balances are built on a new player's books, so nothing else may be given to him
    // before the first spin.
    const std::int64_t start = server::Books().coins;
};

TEST_F(SpinsTest, AMachineTellsItsTables) {
    const Value reply = ask("getMachine", {{"sm", 1}});
    EXPECT_EQ(write(reply["payTable"]), "[null,null,null,[2,30,75,150],[0,5,10,20]]");
    EXPECT_EQ(write(reply["scatterRules"]["rewards"]), R"([0,0,0,{"s":2,"rs":1,"fs":1},{"s":4,"rs":1,"fs":1}])");
    // Bets are told for all three lines: 10 and 100 a line make 30 and 300.
    EXPECT_EQ(write(reply["totalBetOpts"]), "[30,300]");
    EXPECT_EQ(write(reply["totalBetOptsLevels"]), "[1,50]");
    EXPECT_EQ(reply["reels"].size(), 5u);
    EXPECT_FALSE(reply.has("freeSpinReels"));
}

TEST_F(SpinsTest, AResultSaysWhatAppliesAndNoMore) {
    // A stop is the place on the strip that shows at the top: 2 gives 5, 0, 6. The middle line is
    // 4, 0, 4, 7, 7 and wins 50.
    const Value reply = spin(R"({"indexes": [0, 2, 0, 4, 4]})");
    EXPECT_EQ(write(reply["spinRes"]), R"({"r":[[3,4,5],[5,0,6],[3,4,5],[6,7,1],[6,7,1]],"ridx":[0,2,0,4,4],)"
                                       R"("wl":[{"id":0,"numPos":3,"symbolId":4,"win":50,"wc":1}],"p":50})");
    EXPECT_EQ(reply["udata"]["cr"].whole(), start - BET + 50);
    EXPECT_EQ(reply["udata"]["xp"].whole(), BET);
    EXPECT_EQ(reply["udata"]["s"].whole(), 1);
    EXPECT_FALSE(reply.has("levelUps"));
}

TEST_F(SpinsTest, FeaturesReachTheReplyInTheClientsForm) {
    using Tables = server::slots::Tables;
    const auto withMystery = [](Tables& tables) {
        tables.reels[0].insert(tables.reels[0].end(), {13, 16});
        tables.mystery = {{3}, {4}};
    };
    // Five of symbol 3 pay 150 times 10, so 1500, and 4, 0, 4, 4 pays 10 times 10, so 100. The
    // sack adds 10 bets of 30 to a line win of 50, so 350. In pbridx, null and omitted stops are
    // filled from indexes: [null, 1] becomes [0,1,0,0,1].
    const struct {
        // A lambda converts to a plain function pointer only if it captures nothing.
        void (*change)(Tables&);
        const char* forced;
        const char* expected;
    } cases[] = {
        {[](Tables&) {}, R"({"symbols": [[6,3,8],[6,3,8],[6,3,8],[6,3,8],[6,3,8]]})",
         R"({"p":1500,"fiar":1,"bw":1,"sbw":1,"mbw":1})"},
        {withMystery, R"({"symbols": [[6,16,8],[6,13,8],[6,4,8],[6,7,8],[6,7,8]], "mys": [4]})",
         R"({"p":50,"preMys":[4],"postreplace":[{"16":4},{"16":4},{"16":4},{"16":4},{"16":4}]})"},
        {[](Tables& tables) { tables.respin.emplace(); }, R"({"indexes": [0, 2, 0, 0, 1]})",
         R"({"prridx":[0,2,0,0,1],"prp":100,"rreels":[0,2,3]})"},
        {[](Tables&) {}, R"({"indexes": [0, 2, 0, 0, 1], "pbridx": [null, 1]})", R"({"pbridx":[0,1,0,0,1],"p":100})"},
        {[](Tables& tables) {
             tables.freeSpins = {}, tables.sacks = {{.bets = 10}, {.bonus = true}};
         },
         R"({"symbols": [[6,4,8],[6,0,8],[6,0,8],[2,7,8],[6,7,8]], "bag": 1})",
         R"({"p":350,"bag":{"win":300,"bw":1}})"},
    };
    for (const auto& [change, forced, expected] : cases) {
        SCOPED_TRACE(forced);
        Machine machine = smallMachine();
        change(machine.tables);
        install(machine);
        const Value reply = spin(forced);
        const Value members = base::json::parse(expected).value();
        // Just the members named in expected are compared, so a case says nothing about others in
        // the reply.
        for (const auto& [name, value] : members.members()) {
            EXPECT_EQ(write(reply["spinRes"][name]), write(value)) << name;
        }
    }
}

TEST_F(SpinsTest, APaidSpinNeedsAnOpenMachineAnAllowedBetAndTheCoins) {
    Machine locked = smallMachine(2);
    locked.unlockLevel = 9;
    install(locked);
    // One coin short of the lowest bet, so each request lacks the money. A closed machine or a
    // wrong bet must therefore be noticed before the coins are. The fs in the request claims a
    // free spin and changes nothing.
    server.changePlayer([](Player& player) { player.coins = BET - 1; });
    const struct {
        int machine;
        Value bet;
        const char* error;
    } cases[] = {
        {3, BET, "MSG_UNKNOWN_MACHINE"}, {2, BET, "MSG_MACHINE_LOCKED"}, {1, 0, "MSG_INVALID_BET"},
        {1, -BET, "MSG_INVALID_BET"},    {1, 300, "MSG_INVALID_BET"},    {1, BET, "MSG_INSUFFICIENT_FUNDS"},
    };
    for (const auto& [machine, bet, error] : cases) {
        EXPECT_EQ(ask("spin", {{"sm", machine}, {"tbet", bet}, {"fs", 1}})["err"].text(), error);
    }
    EXPECT_EQ(ask("getMachine", {{"sm", 2}})["err"].text(), "MSG_MACHINE_LOCKED");
    server.setStaff(true);
    EXPECT_FALSE(ask("getMachine", {{"sm", 2}}).has("err"));
}

TEST_F(SpinsTest, TheNextEveningBeginsAtTheLastBetIfHeCanAffordIt) {
    EXPECT_EQ(configuration["initial_bet_amount"].whole(), server::Machine::FIRST_BET);
    // 100000 coins hold 33 bets of 3000, which is enough to keep it. 6000 hold two, and the bet
    // drops to 600, where it stays even for 20 coins.
    const std::pair<std::int64_t, std::int64_t> cases[] = {{100'000, 3000}, {6000, 600}, {20, 600}};
    for (const auto& [coins, bet] : cases) {
        server.changePlayer([coins](Player& player) {
            player.record<server::features::Loss>().lastBet = 3000;
            player.coins = coins;
        });
        restart();
        EXPECT_EQ(configuration["initial_bet_amount"].whole(), bet) << coins;
    }
    // He still has the 20 coins of the last case, yet a last bet below 600 is kept.
    server.changePlayer([](Player& player) { player.record<server::features::Loss>().lastBet = 50; });
    restart();
    EXPECT_EQ(configuration["initial_bet_amount"].whole(), 50);
}

TEST_F(SpinsTest, FreeSpinsOutliveAKillAndKeepTheirBet) {
    EXPECT_EQ(spin(SCATTERS)["spinRes"]["fsm"].whole(), 3);
    restart();
    EXPECT_EQ(write(ask("uData")["pfs"]["ms"]), R"({"1":{"s":2,"tbet":30,"b":10,"l":3,"m":3,"played":0,"won":0}})");

    server.forceSpin(WIN_50);
    // The request names a bet of 300 and denies the free spin. The server plays the stored bet of
    // 30: the win of 50 times the multiplier 3 is 150, and no bet is taken.
    EXPECT_EQ(gain("spin", {{"sm", 1}, {"tbet", 300}, {"fs", 0}}), 150);
    EXPECT_EQ(write(ask("uData")["pfs"]["ms"]), R"({"1":{"s":1,"tbet":30,"b":10,"l":3,"m":3,"played":1,"won":150}})");
    const Value last = spin(NOTHING);
    EXPECT_EQ(last["spinRes"]["freeSpinUsed"].whole(), 1);
    EXPECT_FALSE(last["spinRes"].has("fs"));
    EXPECT_EQ(last["udata"]["pfs"]["ms"].size(), 0u);
    // Only the paid spin has brought experience.
    EXPECT_EQ(last["udata"]["xp"].whole(), BET);
}

TEST_F(SpinsTest, LockedWildsAreToldInEveryReplyOfTheirMachine) {
    Machine machine = smallMachine();
    machine.tables.freeSpins = {.awards = {0, 0, 0, 1}, .inRun = true, .locksWilds = true};
    install(machine);
    const auto told = [&](const char* forced) { return write(spin(forced)["udata"]["pfs"]["lws"]["1"]); };
    // wpos holds reel and row, counted from 0, of each symbol 14. When the free spin is used up,
    // the entry remains with s 0 and an empty list.
    EXPECT_EQ(told(R"({"symbols": [[1,7,14],[6,14,8],[6,7,8],[6,7,8],[6,7,8]]})"),
              R"({"s":1,"wpos":[[0,2],[1,1]],"b":10,"l":3})");
    EXPECT_EQ(told(NOTHING), R"({"s":0,"wpos":[],"b":10,"l":3})");
}

TEST_F(SpinsTest, OnlyStaffMayCheat) {
    const auto cheat = [&](const char* requirements, const Value& forced = {}) -> Value {
        const Value wanted = base::json::parse(requirements).value();
        return ask("spin",
                   {{"sm", 1}, {"tbet", BET}, {"requirements", wanted}, {"forcedSpinResult", forced}})["spinRes"];
    };
    const Value stops = Value::object({{"indexes", Value::list({1, 2, 3, 4, 5})}});
    const Value honest = cheat(R"({"cp": 1})", stops);
    EXPECT_FALSE(honest.has("cps"));
    // The fixed seed gives the same stops on each run, so this can't fail by a chance hit.
    EXPECT_NE(write(honest["ridx"]), "[1,2,3,4,5]");

    server.setStaff(true);
    EXPECT_EQ(write(cheat("{}", stops)["ridx"]), "[1,2,3,4,5]");
    for (const char* key : {"bgw", "fiar", "bw", "mbw"}) {
        // The string that write() returns lives until the end of the statement, so its c_str()
        // stays valid during the call.
        EXPECT_TRUE(cheat(write(Value::object({{key, 1}})).c_str()).has(key)) << key;
    }
    EXPECT_TRUE(cheat(R"({"fsw": 1})").has("fs"));
    EXPECT_TRUE(cheat(R"({"winRatioMin": 1e9})").has("r")) << "what can't be met gives a plain spin";

    const Value prize = cheat(R"({"p": 0, "cp": 1, "gp": 0})");
    EXPECT_EQ(prize["p"].whole(), 0);
    // No strip has a 12, so the prize has put it there. cps names the collected symbol, which the
    // machine's progress must then count once.
    EXPECT_EQ(prize["r"][4][1].whole(), 12);
    const Value collected = ask("getInitData")["collections"]["userProgress"]["machines"]["1"];
    EXPECT_EQ(collected["symbols"][prize["cps"].toText()]["np"].whole(), 1);
}

TEST_F(SpinsTest, TheClientsCountEqualsTheServersToTheCoin) {
    Machine locked = smallMachine(2);
    locked.unlockLevel = 2;
    locked.keys = 3;
    install(locked);
    std::int64_t counted = start;
    for (int turn = 0; turn < 300; ++turn) {
        const Value reply = ask("spin", {{"sm", 1}, {"tbet", BET}});
        counted += reply["spinRes"]["p"].whole() - (reply["spinRes"].has("freeSpinUsed") ? 0 : BET);
        for (const Value& level : reply["levelUps"].items()) {
            // levelUps may name levels he has yet to reach, whose prize is not in the balance.
            if (level["level"].whole() <= reply["udata"]["xpl"].whole()) counted += level["prize"]["cr"].whole();
            EXPECT_EQ(write(reply["lmkr"]), R"({"2":0})");
        }
        // After one difference the later turns would differ too, so the test ends here.
        ASSERT_EQ(reply["udata"]["cr"].whole(), counted);
    }
    // Without a level gained, the loop might never have counted a prize.
    EXPECT_GT(server.player().level, 1);
}

TEST_F(SpinsTest, ABonusPaysItsStoredWinOnce) {
    EXPECT_EQ(ask("bonusGame", {{"sm", 1}})["err"].text(), "MSG_NO_BONUS_GAME");
    EXPECT_EQ(spin(BONUS)["spinRes"]["bgw"].whole(), 1);
    EXPECT_EQ(coins(), start - BET);
    const Value result = openBonus();
    // The win is stored at its first opening, so opening again must not draw another.
    EXPECT_EQ(write(openBonus()), write(result));
    EXPECT_EQ(result["betAmount"].whole(), 10);
    EXPECT_EQ(gain("bonusGameCollect", {{"amount", 1e9}}), result["winAmount"].whole());
    EXPECT_EQ(gain("bonusGameCollect", {{"amount", 1e9}}), 0);
    restart();
    EXPECT_FALSE(ask("uData").has("pbg"));
}

TEST_F(SpinsTest, UnfinishedBonusesAreOfferedOneAStartAndPaidOnceByEitherRoad) {
    std::vector<std::int64_t> wins;
    for (int left = 0; left < 3; ++left) {
        spin(BONUS);
        wins.push_back(openBonus()["winAmount"].whole());
        // The bonuses are left in three states: one coin short of the win, claiming far more than
        // the win, and with no progress told.
        if (left == 0) ask("bonusGameProgress", {{"sm", 1}, {"bp", wins[0] - 1}});
        if (left == 1) ask("bonusGameProgress", {{"sm", 1}, {"bp", 1e9}});
    }
    // A start offers one bonus, the oldest first. bp is the progress told before, held to the win,
    // so the 1e9 comes back as wins[1].
    const auto expectOffer = [&](std::int64_t win, std::int64_t progress) {
        restart();
        const Value user = ask("uData");
        EXPECT_TRUE(user["pbg"].flag());
        EXPECT_EQ(user["bm"].whole(), 1);
        EXPECT_EQ(user["bp"].whole(), progress);
        EXPECT_EQ(ask("bonusGameCompensationAmount", {{"sm", 1}})["bcomp"].whole(), win);
    };

    expectOffer(wins[0], wins[0] - 1);
    // Collecting after a crash pays the progress reached, wins[0] - 1, though the offer named the
    // whole win.
    EXPECT_EQ(gain("bonusGameCollect", {{"amount", 1e9}, {"crashCollect", 1}}), wins[0] - 1);
    EXPECT_EQ(gain("bonusGameCompensation", {{"crashCollect", 1}}), 0);

    expectOffer(wins[1], wins[1]);
    EXPECT_EQ(openBonus(1)["winAmount"].whole(), wins[1]);
    EXPECT_EQ(gain("bonusGameCollect", {{"crashCollect", 1}}), wins[1]);

    expectOffer(wins[2], 0);
    // Compensation pays the whole win although no progress was told.
    EXPECT_EQ(gain("bonusGameCompensation", {{"amount", 1e9}}), wins[2]);
    EXPECT_EQ(gain("bonusGameCollect", {{"crashCollect", 1}}), 0);
}

TEST_F(SpinsTest, OfBonusesThatNobodyCollectsTheOldestArePaid) {
    spin(BONUS);
    const std::int64_t oldest = openBonus()["winAmount"].whole();
    for (int more = 0; more < 9; ++more) spin(BONUS);
    restart();
    EXPECT_EQ(coins(), start - 10 * BET);
    // Ten bonuses may wait, and this is the eleventh. The spin itself takes just the bet, and the
    // oldest win is booked at the next start.
    spin(BONUS);
    EXPECT_EQ(coins(), start - 11 * BET) << "which is what the client counts";
    restart();
    EXPECT_EQ(coins(), start - 11 * BET + oldest);
}

TEST_F(SpinsTest, AGambleIsSettledByWhatWasDrawnWithTheSpin) {
    const int picks = int(configuration["doubleYourWin"]["maxIterations"].whole());
    const auto pick = [&](int factor) { return ask("doubleYourWinCardPicked", {{"gamble", factor}, {"cardId", "h"}}); };
    for (int round = 0; round < 20; ++round) {
        const int factor = round % 2 ? 2 : 4;
        const Value results = spin(WIN_50)["doubleYourWin"]["results"];
        ASSERT_EQ(results.size(), std::size_t(picks));
        // A refused factor must not use up a card, as the loop below begins with results[0].
        EXPECT_TRUE(pick(100).has("err"));
        // The spin has already booked its 50, so the stake is part of the balance and is taken out
        // here.
        const std::int64_t others = coins() - 50;
        std::int64_t stake = 50;
        for (int turned = 0; turned < picks && stake > 0; ++turned) {
            // Factor 2 wins from 0.5 up, factor 4 from 0.75. At factor 4, results of 0.8 and 0.6
            // turn 50 into 200 and then into 0, which ends the loop.
            stake *= results[turned].number() >= (factor == 2 ? 0.5 : 0.75) ? factor : 0;
            EXPECT_EQ(pick(factor)["udata"]["cr"].whole(), others + stake);
        }
        EXPECT_TRUE(pick(factor).has("err"));
        EXPECT_EQ(gain("closeDoubleYourWin", {{"collectAmount", 1e9}}), 0);
    }

    spin(WIN_50);
    EXPECT_FALSE(spin(NOTHING).has("doubleYourWin"));
    EXPECT_TRUE(pick(2).has("err")) << "the next spin ends the offer";
    spin(SCATTERS);
    EXPECT_FALSE(spin(WIN_50).has("doubleYourWin")) << "a free spin";
    restart();
    // Twenty rounds have turned more cards than this, so the list is held to six.
    EXPECT_EQ(write(configuration["doubleYourWin"]["previousCards"]), R"(["h","h","h","h","h","h"])");
}

}  // namespace
