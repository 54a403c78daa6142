#include "tests/server/Session.h"
#include "tests/server/SmallMachine.h"

namespace {

using server::Clock;
using server::Player;

constexpr int YEAR = 365 * 24;

// A signed-in player, who takes whatever there is while the computer's clock is ahead by so many hours. Then it is put
// right.
class WrongClockTest : public Session, public testing::WithParamInterface<int> {
protected:
    WrongClockTest() {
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

    void signIn() {
        enter(client->http("POST", "/slots/remote/bootvars.php?fb_sig_network=net&access_token=t&fb_sig_user=1234")
                  .json());
    }
    Value openFreeBox() { return ask("openChest", {{"type", "free"}})["chestContents"]; }
    bool turnWheel() {
        ask("getInitData");
        return ask("claimDailyReward")["reward"]["success"].flag();
    }
    void spin(const char* forced) {
        server.forceSpin(forced);
        ask("spin", {{"sm", 1}, {"tbet", BET}});
    }
    std::int64_t collectGifts() {
        const std::int64_t before = coins();
        std::string ids;
        for (const Value& gift : configuration["requests"].items()) ids += gift["id"].toText() + ",";
        post("requestcenter/remote/query.php",
             "req_batch=" + base::url::encode(R"([{"accept_req_ids":")" + ids + "\"}]"));
        return coins() - before;
    }
    void takeAll() {
        turnWheel();
        openFreeBox();
        for (int spins = 0; spins < 30; ++spins) spin(NOTHING);
        spin(R"({"symbols": [[6,3,8],[6,3,8],[6,3,8],[6,3,8],[6,3,8]]})");  // enough to join the tournament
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

    // What no record may have: it would be a time, or a day, of the wrong date.
    static void expectNone(const Value& record, const std::string& path, std::int64_t from) {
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
    const std::int64_t wrong = NOON + std::int64_t{GetParam()} * 3600;
    server.setTime(NOON + 60);
    signIn();
    ask("getInitData");
    if (GetParam() == YEAR) expectNone(server.player().saved(), "record", wrong);
    EXPECT_LE(ask("startDoubleXP")["dxpTimerSecsRemaining"].whole(), 3 * 3600);

    server.passTime(std::chrono::hours(1));
    EXPECT_GT(openFreeBox().size(), 0u);
    const Value tray = ask("getQuestData")["userQuestData"]["nfcs"];
    EXPECT_TRUE(tray["1"]["nbt"].whole() > 0 && tray["1"]["nbt"].whole() <= NOON + 60 + tray["1"]["tbt"].whole());
    server.passTime(std::chrono::hours(4));
    const Value shop = ask("getShopStickers")["userQuestData"];
    EXPECT_LE(shop["lsu"].whole(), NOON + 6 * 3600);
    signIn();
    EXPECT_GT(collectGifts(), 0);

    server.setTime(NOON + Clock::DAY);
    signIn();
    EXPECT_TRUE(configuration["requests"].isList());
    EXPECT_TRUE(ask("uData")["lbr"].isObject()) << "the tournament's day has ended";
    EXPECT_TRUE(turnWheel());
    const Value cards = ask("getQuestData")["userQuestData"];
    EXPECT_EQ(cards["tonqbt"][0].whole(), (NOON / Clock::DAY + 2) * Clock::DAY) << "today's cards end tonight";
}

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

}  // namespace
