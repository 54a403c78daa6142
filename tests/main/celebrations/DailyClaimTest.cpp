/*
 * Checks that a daily reward is paid once, whatever the network, the server or the player does
 * between the tap and the payment. The fixture chooses the surprises that the server may bring.
 * claim() taps Collect and answers the balance that must come of it, and expectCoins() compares it
 * once the game is at rest. To make the next reward due, the tests move the time on by 24 hours.
 */
#include <gtest/gtest.h>

#include "main/shop/views/ShopDialog.h"
#include "main/ui/dialogs/dailyreward/DailyReward.h"
#include "main/ui/dialogs/dailyreward/DailyRewardDialog.h"
#include "server/Game.h"
#include "server/Refusal.h"
#include "support/MachineVisit.h"

namespace {

using client::ui::dialogs::dailyreward::DailyReward;
using client::ui::dialogs::dailyreward::DailyRewardDialog;
using server::Fault;
using support::MachineVisit;

class DailyClaimTest : public testing::Test {
protected:
    DailyClaimTest() { visit.server.setSurprises({server::Surprise::DAILY_REWARD}); }

    // Answers the coins that he should have once it is paid.
    std::int64_t claim() {
        visit.waitForDialog<DailyRewardDialog>();
        // Reckoned before the tap, so that the payment cannot be in it yet: with 1000 coins and a
        // reward of 250 it answers 1250.
        const std::int64_t paid = visit.coins() + DailyReward(Core::userData->getPlayerData().dailyReward()).total();
        visit.tap("Collect");
        return paid;
    }

    void expectCoins(std::int64_t coins) {
        // The coins may still be on their way, so they are compared only when nothing moves any
        // more.
        visit.comeToRest();
        EXPECT_EQ(visit.coins(), coins);
        visit.expectBalancedBooks();
    }

    MachineVisit visit;
};

TEST_F(DailyClaimTest, IsPaidOnceWhateverBefallsItOnTheWay) {
    constexpr std::pair<Fault::Kind, int> FAULTS[] = {
        {Fault::Kind::LOSE, 5},  // more often than it is sent again unasked
        {Fault::Kind::DROP, 1},
        {Fault::Kind::RESET, 1},
        {Fault::Kind::GARBLE, 1},
    };
    visit.allowError(".net::");
    visit.launch();
    for (const auto& [kind, count] : FAULTS) {
        SCOPED_TRACE(testing::Message() << "fault " << static_cast<int>(kind));
        // Only the claim itself is disturbed; other requests pass as usual.
        visit.server.faults().add({.kind = kind, .name = "claimDailyReward", .count = count});
        const std::int64_t paid = claim();
        // Goes on second by second for three minutes at most. Where Retry is offered it is tapped,
        // otherwise the shade beside the dialog. If a dialog is still there in the end, the
        // assertion below fails. Since paid was reckoned before the fault, repeated claims must
        // still come to one payment.
        for (int second = 0; second < 180 && visit.dialog(); ++second) {
            visit.run(1);
            if (!visit.canTap("Retry")) {
                visit.tapShade();
                continue;
            }
            visit.shoot("daily-claim-unanswered");
            visit.tap("Retry");
        }
        ASSERT_FALSE(visit.dialog());
        expectCoins(paid);
        // The next fault needs a reward of its own, so a day passes before the player comes back.
        visit.server.passTime(std::chrono::hours(24));
        visit.comeBack();
    }
}

// He comes home twice before the server has answered once.
TEST_F(DailyClaimTest, ComesOnceToWhoLeavesMachinesThatStillLoad) {
    visit.launch();
    expectCoins(claim());
    visit.enter();
    visit.leave();
    visit.run(1);
    visit.server.passTime(std::chrono::hours(24));
    // With its answer lost the machine is still loading when he goes back, so he reaches the lobby
    // twice with that load unfinished.
    visit.server.faults().add({.kind = Fault::Kind::LOSE, .name = "getMachine"});
    for (int machine = 0; machine < 2; ++machine) {
        visit.tap("Tile_floral");
        visit.run(1);
        visit.back();
    }
    // One claim must be enough: a reward that had been queued for each return would show as a
    // second dialog in the three seconds after it.
    claim();
    visit.run(3);
    EXPECT_FALSE(visit.dialog());
    visit.expectBalancedBooks();
}

// Nobody touches the window for three days. The first day's wheel waits until the shop is closed, then comes today's.
TEST_F(DailyClaimTest, ComesToWhoStaysInTheLobbyOverMidnight) {
    visit.server.setSurprises({server::Surprise::DAILY_REWARD, server::Surprise::TOURNAMENT});
    visit.launch();
    expectCoins(claim());
    visit.tap("BUY");
    visit.waitForDialog<client::shop::views::ShopDialog>();
    for (int day = 0; day < 3; ++day) {
        // The program stays open through these days, so it is the visit's time that passes here
        // and not just the server's. The shop must stay in front meanwhile.
        visit.passTime(std::chrono::hours(24));
        visit.run(15);
        EXPECT_TRUE(visit.dialog<client::shop::views::ShopDialog>());
    }
    visit.back();
    // Three midnights give two wheels and not three; that no further one comes is checked after
    // the loop.
    for (int wheel = 0; wheel < 2; ++wheel) {
        visit.waitForDialog<DailyRewardDialog>();
        visit.run(14);
        visit.shoot("daily-lobby-" + std::to_string(wheel));
        claim();
        visit.run(3);
    }
    EXPECT_FALSE(visit.dialog());
    visit.expectBalancedBooks();
}

// The game bears a refusal by starting anew.
TEST_F(DailyClaimTest, ComesAgainAfterARefusal) {
    visit.allowError("MSG_NOT_NOW");
    for (const bool usesHttp : {false, true}) {
        SCOPED_TRACE(usesHttp);
        // Both settings change together, so one round goes without HTTP and the other with it.
        for (const char* setting : {"allowHttp", "forceHttp"}) visit.server.configure(setting, usesHttp ? "1" : "0");
        visit.launch();
        visit.waitForDialog<DailyRewardDialog>();
        visit.server.with([](server::Game& game) {
            // Refuses once: exchange() gives true the first time and leaves false for later calls.
            // It is added when the reward is already on the screen, so the log-in that brought it
            // is not refused.
            game.userData.add([refuses = true](server::Game&, server::Player&, Value&) mutable {
                if (std::exchange(refuses, false)) throw server::Refusal("MSG_NOT_NOW");
            });
        });
        const std::int64_t session = Core::bootVars["fid"].whole();
        const std::int64_t paid = claim();
        // Only in the HTTP round is there an Ok to be tapped before the restart.
        if (usesHttp) visit.tap("Ok");
        // The session number grows with a new log-in, so a larger one tells that the restart has
        // got that far.
        visit.waitUntil([&] { return Core::bootVars["fid"].whole() > session; }, "the restart");
        visit.waitUntilLoaded();
        // The same reward is offered again, and the equal balance shows that the refused claim has
        // paid nothing.
        EXPECT_EQ(claim(), paid);
        expectCoins(paid);
        visit.server.passTime(std::chrono::hours(24));
    }
}

}  // namespace
