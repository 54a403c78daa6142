/*
 * Checks that a wrong clock costs the player nothing once it is right again. A signed-in player
 * visits while the server's time is hours or years off, the time is then corrected, and the tests
 * look at his gifts, boxes, boost, cards, tournament and daily wheel. The first group has him take
 * all he can while the clock is ahead and wants each thing to come back in its usual time. The
 * second makes one visit at a wrong time, ahead or behind, and compares what he had before. Both
 * also make sure that a requested deletion isn't carried out early.
 */
#include <set>

#include "tests/server/Session.h"
#include "tests/server/SmallMachine.h"

namespace {

using server::Clock;
using server::Player;

// In hours, like the tests' parameters: 8760, without leap days.
constexpr int YEAR = 365 * 24;

constexpr const char* FIFTY_BETS = R"({"symbols": [[6,3,8],[6,3,8],[6,3,8],[6,3,8],[6,3,8]]})";

class Visitor : public Session {
protected:
    // He signs in before his record is changed, as there is no such player until then.
    Visitor() {
        server.with([](server::Game& game) {
            for (const int id : {1, 2}) game.catalogue.add(smallMachine(id));
        });
        signIn();
        server.changePlayer([](Player& player) {
            player.coins = 1'000'000;
            player.gems = 1000;
            player.level = 10;
        });
    }

    // The same network and user number each time bring back the same player, at whatever time the
    // server believes to be. The starts of client->startUp() are those of others.
    void signIn() {
        enter(client->http("POST", "/slots/remote/bootvars.php?fb_sig_network=net&access_token=t&fb_sig_user=1234")
                  .json());
    }
    Value openFreeBox() { return ask("openChest", {{"type", "free"}})["chestContents"]; }
    // The start data is asked for first, as a client would do before it claims. False means that
    // there was no wheel to turn.
    bool turnWheel() {
        ask("getInitData");
        return ask("claimDailyReward")["reward"]["success"].flag();
    }
    void spin(const char* forced) {
        server.forceSpin(forced);
        ask("spin", {{"sm", 1}, {"tbet", BET}});
    }
};

// A signed-in player, who takes whatever there is while the computer's clock is ahead by so many hours. Then it is put
// right.
class WrongClockTest : public Visitor, public testing::WithParamInterface<int> {
protected:
    // The gifts are those listed at the last sign-in, so sign in again after moving the clock. Ids
    // are joined with a comma after each: 5 and 7 are sent as "5,7,". The result is what the coins
    // grew by.
    std::int64_t collectGifts() {
        const std::int64_t before = coins();
        std::string ids;
        for (const Value& gift : configuration["requests"].items()) ids += gift["id"].toText() + ",";
        post("requestcenter/remote/query.php",
             "req_batch=" + base::url::encode(R"([{"accept_req_ids":")" + ids + "\"}]"));
        return coins() - before;
    }
    // Starts whatever keeps a time or a day: wheel, free box, tournament, baking, new cards, shop
    // stickers, gifts and boost. The 30 losing spins come before the baking, since a box must lie
    // in the tray's place 1 by then.
    void takeAll() {
        turnWheel();
        openFreeBox();
        for (int spins = 0; spins < 30; ++spins) spin(NOTHING);
        spin(FIFTY_BETS);  // enough to join the tournament
        ask("startChestBake", {{"chestIdx", 1}});
        const Value cards = ask("getQuestData")["userQuestData"]["sortOrder"];
        for (const Value& card : cards.items()) ask("replaceQuest", {{"questId", card}});
        ask("getShopStickers");
        collectGifts();
        buy("piggy_1");
        buy("double_xp_60");
        ask("startDoubleXP");
        ask("updatePref", {{"pref", "psc"}, {"value", 1}});
        ask("updatePref", {{"pref", "psc"}, {"value", 2}});
        for (const char* type : {"8", "20"}) {
            post("remote/add_requests.php", "",
                 "&recip_ids%5B0%5D=700000001&request_ids%5B0%5D=a1&request_data%5Btype%5D=" + std::string(type));
        }
    }

    // No record may have a time or a day of the wrong date. Only the daily wheel remembers that it has turned then.
    static void expectNone(const Value& record, const std::string& path, std::int64_t from) {
        if (path == "record.dailyReward") return;
        if (record.isObject()) {
            for (const auto& [name, member] : record.members()) expectNone(member, path + "." + name, from);
        } else if (record.isList()) {
            for (const Value& item : record.items()) expectNone(item, path + "[]", from);
        } else {
            const std::int64_t number = record.whole();
            EXPECT_FALSE(number >= from && number < from + 30 * Clock::DAY) << path;
            EXPECT_FALSE(number >= from / Clock::DAY && number < from / Clock::DAY + 8) << path;
        }
    }
};

TEST_P(WrongClockTest, KeepsNothingFromThePlayerOnceItIsRight) {
    server.passTime(std::chrono::hours(GetParam()));
    signIn();
    takeAll();
    // Two hours are longer than the boost of 60 minutes, which so begins and ends in the wrong
    // time.
    server.passTime(std::chrono::hours(2));
    ask("uData");  // the boost is over
    const std::int64_t wrong = NOON + std::int64_t{GetParam()} * 3600;
    server.setTime(NOON + 60);
    signIn();
    ask("getInitData");
    EXPECT_EQ(ask("uData")["dxp"].whole(), 0);
    EXPECT_LE(ask("startDoubleXP")["dxpTimerSecsRemaining"].whole(), 3 * 3600);

    server.passTime(std::chrono::hours(1));
    EXPECT_GT(openFreeBox().size(), 0u);
    const Value quests = ask("getQuestData")["userQuestData"];
    EXPECT_EQ(quests["tonqbt"][0].whole(), (NOON / Clock::DAY + 1) * Clock::DAY) << "or his goals would end in a year";
    const Value tray = quests["nfcs"];
    // Baking may last no longer than its full time, counted from the moment when the clock was put
    // right. An end kept from the wrong date would lie beyond that.
    EXPECT_TRUE(tray["1"]["nbt"].whole() > 0 && tray["1"]["nbt"].whole() <= NOON + 60 + tray["1"]["tbt"].whole());
    server.passTime(std::chrono::hours(4));
    const Value shop = ask("getShopStickers")["userQuestData"];
    EXPECT_LE(shop["lsu"].whole(), NOON + 6 * 3600);
    signIn();
    EXPECT_GT(collectGifts(), 0);

    // A day after the first noon the wheel must turn again, although it was turned on a later date
    // under the wrong clock.
    server.setTime(NOON + Clock::DAY);
    signIn();
    EXPECT_TRUE(configuration["requests"].isList());
    EXPECT_TRUE(turnWheel());
    const Value cards = ask("getQuestData")["userQuestData"];
    EXPECT_EQ(cards["tonqbt"][0].whole(), (NOON / Clock::DAY + 2) * Clock::DAY) << "today's cards end tonight";

    server.setTime(NOON + 2 * Clock::DAY);
    signIn();
    ask("getInitData");
    EXPECT_TRUE(ask("uData")["lbr"].isObject()) << "the tournament's day has ended";
    // Only a year is far enough away for this. With 8, 24 or 72 hours, the forbidden thirty days
    // would include times that the right clock reaches or sets in this very test.
    if (GetParam() == YEAR) expectNone(server.player().saved(), "record", wrong);
}

// He asks to be deleted, and 77 coins mark his record: a player made anew at the next sign-in
// would have another sum. The other players' starts give the server occasion to delete him while
// its clock is ahead, and the real time is then only a day later.
TEST_P(WrongClockTest, DeletesNobodyBeforeHisTime) {
    EXPECT_TRUE(post("gdpr.php", "consented=0")["success"].flag());
    server.changePlayer([](Player& player) { player.coins = 77; });
    server.passTime(std::chrono::hours(GetParam()));
    for (int others = 0; others < 3; ++others) client->startUp();
    server.setTime(NOON + Clock::DAY);
    signIn();
    EXPECT_EQ(coins(), 77);
}

INSTANTIATE_TEST_SUITE_P(Ahead, WrongClockTest, testing::Values(8, 24, 72, YEAR),
                         [](const auto& hours) { return std::to_string(hours.param) + "Hours"; });

// Twenty-five years of 365 days back, or -219000 hours. The tests also compare with this value to
// tell the far past from the near.
constexpr std::int64_t TO_2000 = -25 * YEAR;

// One visit at a wrong time, and what he has to lose there. He may gain: whatever he waits for comes at once, and a
// date on which he has never been brings its own wheel.
struct WrongTime {
    const char* name;
    std::int64_t hours;
    // If set, he doesn't sign in again after the correction, so the server has to cope with the
    // change between two requests of one session.
    bool isPutRightInPlay = false;
};

class WrongVisitTest : public Visitor, public testing::WithParamInterface<WrongTime> {
protected:
    // A hundred days after the account began, so a visit three days behind still lies within its
    // life. One in the year 2000 doesn't.
    static constexpr std::int64_t START = NOON + 100 * Clock::DAY;
    static constexpr std::int64_t FIRST_PRIZE = 25000;

    // The spin comes first, because it makes him join; only then is there a score to raise. The
    // score is far above what rivals reach, so he is sure of the first place.
    void lead() {
        spin(FIFTY_BETS);
        server.with([](server::Game& game) {
            game.database.run("UPDATE players SET record = json_set(record, '$.tournament.score', 1000000000)");
        });
    }
    // A boost can be running or waiting: dxp is the second in which the running one ends, pdxp the
    // seconds still kept for later. One that ends 600 seconds from now with 3000 kept gives 3600;
    // one that has ended counts as zero.
    std::int64_t boostLeft(std::int64_t now) {
        const Value user = ask("uData");
        return std::max<std::int64_t>(0, user["dxp"].whole() - now) + user["pdxp"].whole();
    }
    // A set, as only the cards themselves matter and not their order.
    std::set<std::string> cards() {
        std::set<std::string> ids;
        const Value order = ask("getQuestData")["userQuestData"]["sortOrder"];
        for (const Value& card : order.items()) ids.insert(card.toText());
        return ids;
    }
};

// Six regular days come first. He leads on the fifth and the sixth, so at the wrong visit one
// prize waits to be claimed and another is still being played for. Both must be paid afterwards,
// each on its own day.
TEST_P(WrongVisitTest, TakesNothing) {
    std::int64_t now = START;
    for (int day = 1; day <= 6; ++day, now += Clock::DAY) {
        server.setTime(now);
        signIn();
        EXPECT_EQ(ask("getInitData")["dailyReward"]["streak"].whole(), day);
        turnWheel();
        if (day >= 5) lead();
    }
    // The loop has gone one step too far, so this returns to the sixth day, whose wheel has been
    // turned.
    now -= Clock::DAY;
    buy("double_xp_60");
    ask("startDoubleXP");
    const std::set<std::string> before = cards();

    server.setTime(now + 60 + GetParam().hours * 3600);
    signIn();
    ask("getInitData");
    // A result without coins is put away as a client would do it, to see that this doesn't take
    // the waiting prize along.
    if (!ask("uData")["lbr"].has("cr")) ask("markTieredLeaderboardLossMessageAsRead");
    spin(NOTHING);

    server.setTime(now += 120);
    if (!GetParam().isPutRightInPlay) signIn();
    const bool hasTurnedAnother = turnWheel();
    // A visit a few days back must not free today's wheel for a second turn. After a visit in the
    // year 2000 or in the future a further turn is allowed, and it is remembered for the next day.
    EXPECT_FALSE(hasTurnedAnother && GetParam().hours > TO_2000 && GetParam().hours < 0) << "today's has been turned";
    EXPECT_GE(ask("claimTieredLeaderboardReward")["reward"]["cr"].whole(), FIRST_PRIZE);
    // Of 3600 seconds, 120 have passed since the purchase. The remaining 3480 are above the 3300
    // asked for, so the wrong visit may use up three minutes at most.
    EXPECT_GT(boostLeft(now), 55 * 60);
    // After a visit in the future the cards may rightly have been replaced, so they are compared
    // only if the clock was behind.
    if (GetParam().hours < 0) {
        EXPECT_EQ(cards(), before);
    }
    EXPECT_EQ(post("remote/tieredLeaderboard.php", {})["lb"][0]["naid"].text(), configuration["naid"].text());

    server.setTime(now += Clock::DAY);
    signIn();
    EXPECT_TRUE(turnWheel() || hasTurnedAnother);
    EXPECT_GE(ask("claimTieredLeaderboardReward")["reward"]["cr"].whole(), FIRST_PRIZE);

    server.setTime(now += Clock::DAY);
    signIn();
    // Eight visits on eight days: the one at a wrong time neither broke the row nor added to it.
    EXPECT_EQ(ask("getInitData")["dailyReward"]["streak"].whole(), 8);
}

// The other way round: the boost and the lead begin at the wrong time and have to last into the
// right one. Which day settles that tournament depends on the shift, so he asks for the prize on
// up to three days and stops at the first that pays.
TEST_P(WrongVisitTest, LetsGoOnWhatHeBeganThen) {
    std::int64_t now = START;
    server.setTime(now);
    signIn();
    server.setTime(now + GetParam().hours * 3600);
    signIn();
    lead();
    buy("double_xp_60");
    ask("startDoubleXP");

    server.setTime(now += 120);
    if (!GetParam().isPutRightInPlay) signIn();
    EXPECT_GT(boostLeft(now), 55 * 60);
    std::int64_t prize = 0;
    for (int day = 0; day < 3 && prize == 0; ++day) {
        prize = ask("claimTieredLeaderboardReward")["reward"]["cr"].whole();
        server.setTime(now += Clock::DAY);
        signIn();
    }
    EXPECT_GE(prize, FIRST_PRIZE);
}

// The request is made at the right time, and others come a day later by a wrong clock. On day 29
// he must still be there with his 77 coins. By day 61 he must be gone, so the wrong visit may not
// cancel the deletion either.
TEST_P(WrongVisitTest, DeletesNobodyBeforeHisTime) {
    const auto othersCome = [&](std::int64_t now) {
        server.setTime(now);
        client->startUp();
    };
    server.setTime(START);
    signIn();
    server.changePlayer([](Player& player) { player.coins = 77; });
    EXPECT_TRUE(post("gdpr.php", "consented=0")["success"].flag());
    othersCome(START + Clock::DAY + GetParam().hours * 3600);
    for (const int day : {3, 28, 29}) othersCome(START + day * Clock::DAY);
    signIn();
    EXPECT_EQ(coins(), 77);
    for (const int day : {34, 35, 60, 61}) othersCome(START + day * Clock::DAY);
    signIn();
    EXPECT_NE(coins(), 77);
}

INSTANTIATE_TEST_SUITE_P(Visit, WrongVisitTest,
                         testing::ValuesIn(std::initializer_list<WrongTime>{{"FiveHoursBehind", -5},
                                                                            {"ThirteenHoursBehind", -13},
                                                                            {"ADayBehind", -24},
                                                                            {"ThreeDaysBehind", -72},
                                                                            {"InTheYear2000", TO_2000},
                                                                            {"FiveHoursBehindInPlay", -5, true},
                                                                            {"ThirteenHoursBehindInPlay", -13, true},
                                                                            {"ThreeDaysBehindInPlay", -72, true},
                                                                            {"InTheYear2000InPlay", TO_2000, true},
                                                                            {"FiveHoursAhead", 5},
                                                                            {"ThirteenHoursAhead", 13},
                                                                            {"ADayAhead", 24},
                                                                            {"ThreeDaysAhead", 72},
                                                                            {"AYearAhead", YEAR}}),
                         [](const auto& visit) { return visit.param.name; });

using OnlyVisitOfADayTest = WrongVisitTest;

// The fifth day has no visit but the one at the wrong time. He led on the fourth, so that prize
// falls due just then. The sum over all days must be one first prize exactly: less would mean that
// it was lost, more that it was paid twice.
TEST_P(OnlyVisitOfADayTest, KeepsTheStreakAndThePrizeOfTheDayBefore) {
    std::int64_t now = START;
    std::int64_t prizes = 0;
    for (int day = 1; day <= 7; ++day, now += Clock::DAY) {
        server.setTime(day == 5 ? now + GetParam().hours * 3600 : now);
        signIn();
        const std::int64_t streak = ask("getInitData")["dailyReward"]["streak"].whole();
        // Only this day is compared. On the fifth the streak depends on the wrong date, but on the
        // sixth it must have counted that visit as the fifth day.
        if (day == 6) {
            EXPECT_EQ(streak, day);
        }
        turnWheel();
        prizes += ask("claimTieredLeaderboardReward")["reward"]["cr"].whole();
        if (day == 4) lead();
    }
    EXPECT_EQ(prizes, FIRST_PRIZE);
}

INSTANTIATE_TEST_SUITE_P(Visit, OnlyVisitOfADayTest,
                         testing::ValuesIn(std::initializer_list<WrongTime>{{"ThreeDaysBehind", -72},
                                                                            {"InTheYear2000", TO_2000},
                                                                            {"FiveHoursAhead", 5},
                                                                            {"TwoDaysAhead", 48},
                                                                            {"AYearAhead", YEAR}}),
                         [](const auto& visit) { return visit.param.name; });

}  // namespace
