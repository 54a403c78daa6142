/*
 * Checks what the statistics classes count, what they keep in a store and what they post. The
 * machine and session tests build a second object on the same store while the first is still
 * alive, so whatever the second one reports must already have been written there. The new player
 * test queues steps, posts them to a local HTTP server and reads the batch back from the request
 * body.
 */
#include <gmock/gmock.h>

#include "base/Url.h"
#include "main/common/bootvars/BootvarsModel.h"
#include "main/common/machines/MachinesModel.h"
#include "main/net/ServerManager.h"
#include "main/stats/FirstTimeUserStats.h"
#include "main/stats/MachineStats.h"
#include "main/stats/SessionStats.h"
#include "platform/net/TestServer.h"
#include "support/Backstage.h"

namespace {

struct StatisticsTest : testing::Test, support::Backstage {};

TEST_F(StatisticsTest, AMachinesLifetimeOutlastsTheVisitAndTheRun) {
    // The unreadable value is in place before the object is built, and counting must still begin
    // at zero.
    store.getGroup("machineStats")->getData("mlts")->set("damaged");
    client::stats::MachineStats stats(store);
    stats.startMachineSession(7);
    for (const bool isFree : {false, true}) {
        stats.addSpin(7, isFree);
        // The amount does not fit in 32 bits. Both rounds pass it, but the free spin's bet is left
        // out: the session shows 3000000000, while the wins add up to 80.
        stats.addCoinsBet(7, 3'000'000'000, isFree);
        stats.addCoinsWon(7, 40);
    }
    stats.addBonusGameComplete(7, 500);
    // 2.9 seconds are reported as a length of 2, in whole seconds rounded down.
    platform::Clock::step(2900ms);
    EXPECT_EQ(base::json::write(stats.getMachineSessionData(7)),
              R"({"sessionCoinsWon":80,"sessionCoinsBet":3000000000,"sessionSpins":1,"sessionFreeSpins":1,)"
              R"("sessionBonusGameComplete":1,"sessionBonusGameCoinsWon":500,"sessionLength":2})");

    // Opening machine 8 ends the session on 7, which then reports a length of -1 and no spins.
    stats.startMachineSession(8);
    stats.addSpin(8, false);
    EXPECT_EQ(stats.getMachineSessionData(7)["sessionLength"].whole(), -1);
    EXPECT_EQ(stats.getMachineSessionData(7)["sessionSpins"].whole(), 0);

    const client::stats::MachineStats nextRun(store);
    // Two spins on machine 7, one of them free, and one on machine 8 make 3.
    EXPECT_EQ(nextRun.getLifetimeSpinCount(), 3);
    EXPECT_EQ(nextRun.getMachineLifetimeData(7)["lifetimeCoinsBet"].whole(), 3'000'000'000);
}

TEST_F(StatisticsTest, TheNextRunPostsTheLastSessionOnce) {
    client::stats::SessionStats session(store);
    session.setFid("12");
    // The running session does not offer itself for posting.
    EXPECT_FALSE(session.getRequest());
    session.setUserData(Value::object({{"cr", 5}}));
    for (const int machine : {7, 8, 7}) session.addSpin(machine);

    client::stats::SessionStats nextRun(store);
    const auto request = nextRun.getRequest();
    ASSERT_TRUE(request);
    EXPECT_EQ(request->postVariables()["sid"].text(), "12");
    EXPECT_EQ(request->postVariables()["st"].text(), R"({"spins":{"7":2,"8":1},"machine_opens":{}})");
    // After the reset there is nothing left to post, so one session is not sent twice.
    nextRun.reset();
    EXPECT_FALSE(nextRun.getRequest());
}

TEST_F(StatisticsTest, ANewPlayersStepsAreToldUntilHeLeavesTheFirstLevel) {
    nettest::HttpServer peer{[](const nettest::Asked&) { return nettest::Reply{200, "", ""}; }};
    Core::serverPath = peer.url();
    Core::installId = "install";
    client::common::bootvars::BootvarsModel bootvars;
    const auto server = create<ServerManager>(bootvars);
    MachinesModel machines;
    const auto start = [&] { return create<client::stats::FirstTimeUserStats>(store, *users, machines, *server); };
    const auto queue = [](const auto& funnel, UserStat step) { funnel->queueStat(step, 7, /*sendNow=*/false); };

    const auto funnel = start();
    queue(funnel, UserStat::TYPE_START_APP);
    // From here on the boot variables hold a secret that the posted batch must not contain.
    Core::bootVars = Value::object({{"ssig", "secret"}});
    queue(funnel, UserStat::TYPE_CLICK_LOBBY_MACHINE);
    for (int times = 0; times < 2; ++times) {
        queue(funnel, UserStat::TYPE_FIRST_BONUS_SPIN);
        queue(funnel, UserStat::TYPE_OPEN_BONUS_GAME);
    }
    user.getPlayerData().getLevel()->set(2);
    queue(funnel, UserStat::TYPE_FIFTH_SPIN);
    // The level is 1 again, yet the START_APP that a fresh object queues on the same store adds no
    // second 1 to the types below.
    user.getPlayerData().getLevel()->set(1);
    start()->queueStat(UserStat::TYPE_START_APP);
    funnel->sendStatQueue();

    ASSERT_TRUE(nettest::runUntil([&] { return !peer.asked().empty(); }));
    const std::string batch = base::url::decodeVariables(peer.asked()[0].body)["stats"].text();
    const Value steps = support::json(batch);
    std::vector<std::int64_t> types;
    for (const Value& step : steps.items()) types.push_back(step["ty"].whole());
    // Of the steps queued twice, 13 is told once and 14 both times. The step queued at level 2 is
    // missing.
    EXPECT_THAT(types, testing::ElementsAre(1, 7, 13, 14, 14));
    EXPECT_EQ(steps[0]["iid"].text(), "install");
    EXPECT_EQ(steps[1]["i"].whole(), 7);
    EXPECT_THAT(batch, testing::Not(testing::HasSubstr("secret")));
}

}  // namespace
