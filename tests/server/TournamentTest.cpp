/*
 * Plays the daily tournament through a client's requests and checks who joins it, how a day is
 * settled, what its prize pays and what a league adds to the shop and to boxes. The fixture starts
 * a server with one small machine and a rich player; the tests then force spins, move the server's
 * clock or write a step into the saved record, and read the replies. The ladder and the rivals are
 * checked by themselves, without a server. Configuration holds what the last start brought, so a
 * test restarts before it looks there for new values.
 */
#include "server/Economy.h"
#include "server/features/TournamentRivals.h"
#include "tests/server/Session.h"
#include "tests/server/SmallMachine.h"

namespace {

using base::json::write;
using server::Clock;
using server::Player;
using server::features::TournamentStage;

constexpr const char* FIFTY_BETS = R"({"symbols": [[6,3,8],[6,3,8],[6,3,8],[6,3,8],[6,3,8]]})";

class TournamentTest : public Session {
protected:
    // Just the tournament is switched on, so that no other surprise mixes into the replies and
    // coins compared below. The restart comes last, because the client has to start with the
    // changed player.
    TournamentTest() {
        server.setSurprises({server::Surprise::TOURNAMENT});
        server.with([](server::Game& game) { game.catalogue.add(smallMachine()); });
        server.changePlayer([](Player& player) {
            player.coins = 1000000;
            player.level = 10;
        });
        restart();
    }

    // The period is the day that the client believes in. It is sent along with each spin, and the
    // server answers with its own day if the two differ.
    Value spin(const char* forced, std::int64_t period = TODAY) {
        server.forceSpin(forced);
        return ask("spin", {{"sm", 1}, {"tbet", BET}, {"tlbPeriod", period}});
    }
    Value board(const std::string& query = {}) { return post("remote/tieredLeaderboard.php", {}, query); }
    // This goes straight to the stored records. The statement has no WHERE, so it sets the step of
    // each player in the database, not just of this one.
    void setStep(int step) {
        server.with([=](server::Game& game) {
            game.database.run("UPDATE players SET record = json_set(record, '$.tournament.step', ?)", step);
        });
    }
    // Enough to lead.
    void win() {
        for (int spins = 0; spins < 250; ++spins) spin(FIFTY_BETS);
    }
    // Days count from TODAY, not from the server's present time: a call with 1 and then one with 2
    // end two days after TODAY, not three. The 60 seconds put the clock just past midnight, when
    // the day before is over.
    static void nextDay(server::GameServer& server, int days = 1) { server.setTime((TODAY + days) * Clock::DAY + 60); }
    std::int64_t gems() { return server.player().gems; }

    // The division drops the time of day and leaves the number of the day. The tournament's
    // periods are such numbers, and (TODAY + 1) * DAY is the second in which today's ends.
    static constexpr std::int64_t TODAY = NOON / Clock::DAY;
};

// At both ends the ladder cuts movements short. On step 0 the last place stays where it is, on 19
// the winner climbs one step instead of two, and on 20 nobody climbs. The lowest step is also
// kinder in the middle: place 10 rises there, but not from step 7.
TEST(TournamentLadderTest, MovesWithinItsEnds) {
    const struct {
        int step;
        int movements[5];  // of the places 1, 4, 10, 20 and 30
    } cases[] = {{0, {2, 1, 1, 0, 0}},
                 {7, {2, 1, 0, 0, -1}},
                 {18, {2, 1, 0, 0, -1}},
                 {19, {1, 1, 0, 0, -1}},
                 {20, {0, 0, 0, 0, -1}}};
    constexpr int PLACES[] = {1, 4, 10, 20, 30};
    for (const auto& [step, movements] : cases) {
        for (int each = 0; each < 5; ++each) {
            EXPECT_EQ(TournamentStage{step}.movementOf(PLACES[each]), movements[each]) << step << ' ' << PLACES[each];
        }
    }
}

TEST(TournamentRivalsTest, ThreeHundredSpinsEndInTheMiddleOfBronze) {
    for (int player = 1; player <= 20; ++player) {
        const server::features::TournamentRound round{.period = 20000, .group = player, .level = 30};
        const auto countAhead = [&](std::int64_t seconds, std::int64_t score) {
            const auto rivals = server::features::rivalsIn(round, seconds);
            return std::count_if(rivals.begin(), rivals.begin() + 29,
                                 [&](const auto& each) { return each.score >= score; });
        };
        const std::int64_t points = server::economy::BETS_OF_THE_MIDDLE * 600 * 2;
        EXPECT_NEAR(double(countAhead(Clock::DAY, points)), 14.5, 2);
        EXPECT_EQ(countAhead(0, 1), 29) << "all have begun";
        // Rivals may only gain points as the day goes on, so the number of those ahead of a fixed
        // score must not fall from one hour to the next.
        for (std::int64_t hour = 1; hour < 24; ++hour) {
            EXPECT_LE(countAhead((hour - 1) * 3600, points), countAhead(hour * 3600, points));
        }
    }
}

// Before he joins, the board answers with a message in place of rows. Losing spins don't bring him
// in; the large win does, and its reply carries all 30 places. The next losing spin changes
// nothing, so it has no list again.
TEST_F(TournamentTest, ALargeWinJoinsAndOnlyNewsAreTold) {
    EXPECT_TRUE(configuration["enableTieredLbs"].flag());
    const Value start = ask("getInitData");
    EXPECT_EQ(start["tieredLeaderboardEndTime"].whole(), (TODAY + 1) * Clock::DAY);
    EXPECT_EQ(start["tlb"].size(), 0u);
    EXPECT_FALSE(board()["msg"].text().empty());

    EXPECT_FALSE(spin(NOTHING).has("tlb"));
    EXPECT_EQ(spin(NOTHING, TODAY - 1)["tlbPeriod"].whole(), TODAY);
    const Value reply = spin(FIFTY_BETS);
    ASSERT_EQ(reply["tlb"].size(), 30u);
    EXPECT_FALSE(spin(NOTHING).has("tlb"));

    const Value shown = board();
    EXPECT_FALSE(shown.has("msg"));
    // Starting from the largest number lets the first row pass; from then on no score may exceed
    // the one above it. Equal scores are allowed.
    std::int64_t above = std::numeric_limits<std::int64_t>::max();
    for (std::size_t place = 0; place < 30; ++place) {
        const Value& row = shown["lb"][place];
        EXPECT_EQ(row["naid"].text(), reply["tlb"][place]["naid"].text());
        EXPECT_LE(row["score"].whole(), above);
        above = row["score"].whole();
        const bool isOwn = row["naid"].text() == configuration["naid"].text();
        EXPECT_EQ(row["name"].text().ends_with("(computer)"), !isOwn);
        EXPECT_NE(row["pic_supplied"].whole(), 0);
        if (isOwn) {
            // He has won on a single spin so far, so his score must be exactly that spin's win.
            EXPECT_EQ(above, reply["spinRes"]["p"].whole());
        }
    }
    Client other(server);
    const Value account = other.startUp();
    other.ask(Client::login(account));
    server.changePlayer([](Player& player) { player.level = 10; });
    server.forceSpin(FIFTY_BETS);
    other.ask(Value::object({{"m", "spin"}, {"sm", 1}, {"tbet", BET}, {"req", 1}, {"fid", 1}}));
    const Value everybody = board("&cohort=global");
    // The global board isn't cut to 30 places: 62 rows are two people and 60 computer players.
    EXPECT_EQ(everybody["lb"].size(), 62u) << "he, the other one and all computer players";
    EXPECT_FALSE(everybody.has("msg"));
}

// The machine is added again with sacks in place of free spins. Bag 1 means the first sack,
// counted from one, which pays 10 bets. The coins are paid, but the reply brings no board, so he
// hasn't joined.
TEST_F(TournamentTest, ASackOfCoinsScoresNothing) {
    server.with([](server::Game& game) {
        server::Machine machine = smallMachine();
        machine.tables.freeSpins = {};
        machine.tables.sacks = {{.bets = 10}, {.bonus = true}};
        game.catalogue.add(machine);
    });
    const Value reply = spin(R"({"symbols": [[6,4,8],[6,0,8],[6,0,8],[2,7,8],[6,7,8]], "bag": 1})");
    EXPECT_EQ(reply["spinRes"]["bag"]["win"].whole(), 10 * BET);
    EXPECT_FALSE(reply.has("tlb"));
}

// The reward has to survive a restart, the message that a loss was read, and a second claim. He
// starts on step 0 and climbs two, which the client sees as 3 because it counts stages from one.
TEST_F(TournamentTest, ADayIsSettledOnceAndItsRewardPaidOnce) {
    win();
    const Value first = board()["lb"][0];
    ASSERT_EQ(first["naid"].text(), configuration["naid"].text());
    nextDay(server);
    const Value poll = ask("getTieredLeaderboard", {{"tlbPeriod", TODAY}, {"clientTimerExpired", 1}});
    EXPECT_EQ(poll["tlbPeriod"].whole(), TODAY + 1);
    EXPECT_FALSE(poll.has("clientLbPeriodEndPollSecs"));
    const Value result = poll["udata"]["lbr"];
    EXPECT_EQ(result["cr"].whole(), 25000);
    // With 86400 seconds in a day this is (50000 + 86400) / 10 = 13640, so the claim below adds
    // 25000 + 13640 = 38640 coins.
    EXPECT_EQ(result["pp_cr"].whole(), (50000 + Clock::DAY) / 10);
    EXPECT_EQ(poll["udata"]["lbs"].whole(), 3) << "two stages higher";
    restart();
    // Coins and gems are read after the restart, so that whatever a start may bring isn't taken
    // for a part of the reward.
    const std::int64_t coinsBefore = coins();
    const std::int64_t gemsBefore = gems();
    EXPECT_TRUE(ask("markTieredLeaderboardLossMessageAsRead")["udata"].has("lbr")) << "a reward is never lost so";
    const Value claimed = ask("claimTieredLeaderboardReward");
    EXPECT_EQ(claimed["reward"]["rank"].whole(), 1);
    EXPECT_FALSE(claimed["udata"].has("lbr"));
    EXPECT_FALSE(ask("claimTieredLeaderboardReward").has("reward"));
    EXPECT_EQ(coins(), coinsBefore + 25000 + (50000 + Clock::DAY) / 10);
    EXPECT_EQ(gems(), gemsBefore + 10);
}

// The prize of TODAY can be had on the next day. On the second day the claim is answered as
// expired, pays nothing and removes the result, while the stage reached stays even a week later.
TEST_F(TournamentTest, ARewardWaitsForADay) {
    win();
    nextDay(server);
    EXPECT_TRUE(ask("uData")["lbr"].has("cr"));
    nextDay(server, 2);
    const std::int64_t before = coins();
    const Value late = ask("claimTieredLeaderboardReward");
    EXPECT_TRUE(late["reward"]["expired"].flag());
    EXPECT_FALSE(late["udata"].has("lbr"));
    EXPECT_EQ(coins(), before);
    nextDay(server, 9);
    EXPECT_EQ(ask("uData")["lbs"].whole(), 3) << "who doesn't play keeps his stage";
}

// The server's day isn't over here. A client that says its timer has run out is told in how many
// seconds to ask again; one whose timer still runs gets no such number.
TEST_F(TournamentTest, AClientWhoseClockIsAheadAsksOnceMore) {
    EXPECT_GT(
        ask("getTieredLeaderboard", {{"tlbPeriod", TODAY}, {"clientTimerExpired", 1}})["clientLbPeriodEndPollSecs"]
            .whole(),
        0);
    EXPECT_FALSE(ask("getTieredLeaderboard", {{"tlbPeriod", TODAY}, {"clientTimerExpired", 0}})
                     .has("clientLbPeriodEndPollSecs"));
}

// Each bad form is the good one with a field added at its end, which works because the last of two
// equal names counts. The first bad picture is one above the 60 avatars, and the name has 31
// characters.
TEST_F(TournamentTest, ABadProfileIsTurnedDownInWords) {
    const auto save = [&](const std::string& form) { return post("remote/updateProfile.php", form); };
    const std::string good = "name=Zo%C3%A9&msg=Salut&age=33&gender=F&location=Lyon&pic_supplied=60";
    EXPECT_EQ(write(save(good)["customProfile"]),
              R"({"name":"Zoé","msg":"Salut","age":33,"gender":"F","location":"Lyon","pic_supplied":60})");
    // Besides the three letters, the name holds a mark that turns the direction of writing, a zero
    // byte, a second direction mark and a line feed. All four are dropped, and the rest is
    // accepted.
    EXPECT_EQ(save(good + "&name=%E2%80%AEeva%00%E2%81%A6%0A")["customProfile"]["name"].text(), "eva");
    save(good);
    for (const char* bad :
         {"&pic_supplied=61", "&pic_supplied=0", "&age=17", "&gender=x", "&name=0123456789012345678901234567890"}) {
        const Value reply = save(good + bad);
        EXPECT_NE(reply["status"].text(), "ok") << bad;
        EXPECT_FALSE(reply["msg"].text().empty());
        EXPECT_FALSE(reply.has("err"));
    }
    // After the restart the good profile must still be there, which shows that none of the refused
    // forms was stored in part.
    restart();
    EXPECT_EQ(configuration["customProfile"]["name"].text(), "Zoé");
    EXPECT_EQ(configuration["customProfile"]["avatars"].size(), 60u);
}

// Two openings in six visits make one in three on average. Nothing is said of which visits they
// are, so a change of their order keeps the test valid.
TEST_F(TournamentTest, TheBoardOpensByItselfNowAndThenButNotOnTheFirstDay) {
    const auto timesInSixVisits = [&] {
        int times = 0;
        for (int visit = 0; visit < 6; ++visit) {
            restart();
            times += configuration["enableLbPopupOnFirstGameLoad"].flag();
        }
        return times;
    };
    EXPECT_EQ(timesInSixVisits(), 0);
    nextDay(server);
    EXPECT_EQ(timesInSixVisits(), 2);
}

TEST_F(TournamentTest, RankAndLeaguePayMoreAndSaySo) {
    server.changePlayer([](Player& player) { player.vipPoints = 600; });
    setStep(10);
    restart();
    EXPECT_EQ(configuration["pricePoints"][0]["cr"].whole(), 145000);
    const Value user = ask("uData");
    EXPECT_EQ(user["shop_vipb"].text(), "VIP +25%");
    EXPECT_EQ(user["shop_lbtb"].text(), "Gold Tier +20%");
    EXPECT_EQ(user["hourly_lbtb"].text(), "Bonus +40%");
    const Value loot = ask("openChest", {{"numGems", 0}, {"chestIdx", 0}, {"type", "free"}})["chestContents"];
    EXPECT_EQ(loot["bonus_coins"].whole(), loot["coins"].whole() * 40 / 100);

    // The step falls without a restart, so the client still shows the old price, and that is what
    // it must get. An order keeps its price too, even over a new day and two starts; only a
    // purchase after them pays the lower amount.
    setStep(0);
    EXPECT_EQ(buy("coins_1")["addedCredits"].whole(), 145000) << "what the shop had shown";
    const Value order = store("buy", "attempt=1&account=late&product=coins_1")["order"];
    nextDay(server);
    restart();
    restart();
    EXPECT_EQ(present(order)["addedCredits"].whole(), 145000) << "as he paid, before the game was cut off";
    EXPECT_EQ(buy("coins_1")["addedCredits"].whole(), 125000);
}

// The spins that fill the tray come before the step is raised, so the box was won in a low league
// and is opened in the highest. Its stickers must follow the latter, which is entry 4 of the list,
// counted from zero.
TEST_F(TournamentTest, ABoxHasWhatTheLeaguePromisesWhenItIsOpened) {
    server.setSurprises({server::Surprise::TOURNAMENT, server::Surprise::BOXES});
    for (int spins = 0; spins < 3; ++spins) spin(NOTHING);
    setStep(TournamentStage::HIGHEST);
    const Value start = ask("getInitData");
    const auto silver =
        std::ranges::find(start["chestTypes"].items(), "silver", [](const Value& box) { return box["type"].text(); });
    const Value opened = ask("openChest", {{"numGems", 0}, {"chestIdx", 0}, {"type", "silver"}});
    EXPECT_EQ(opened["chestContents"]["stickers"].size(), std::size_t((*silver)["totalStickersByLbTier"][4].whole()));
}

}  // namespace
