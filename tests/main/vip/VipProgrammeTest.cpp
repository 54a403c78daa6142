/*
 * Plays the game against a server that the test can change, and follows a new tier from the
 * player's points to the dialogs that tell of it. Points set on the server reach the client with a
 * spin, and the news waits in the model's unannounced list until its dialog has its turn. The
 * first test runs once for each edition, the others once. Besides the checks, the tests take
 * pictures of the screens they pass, and most end a turn by comparing the books.
 */
#include "main/Dialog.h"
#include "main/benefit/BenefitDialog.h"
#include "main/benefit/BenefitPages.h"
#include "main/benefit/TabPageVipStatus.h"
#include "main/shop/views/ShopDialog.h"
#include "main/ui/dialogs/levelup/LevelUpDialog.h"
#include "main/vip/VIPContext.h"
#include "main/vip/VIPLaunchButton.h"
#include "main/vip/VIPPointsEarntFloatingTextContainer.h"
#include "main/vip/VIPTierUpDialog.h"
#include "server/Economy.h"
#include "support/MachineVisit.h"

// The VIP programme as a player meets it: the news of another tier, and what the shop and the pages tell of it.
namespace {

using client::benefit::BenefitDialog;
using client::vip::VIPTierUpDialog;

struct VipProgrammeTest : testing::TestWithParam<support::Edition> {
    // Shape and language are part of the name, so that the editions do not share a picture.
    std::string picture(const char* name) const {
        return std::string("vip-") + GetParam().shape.name + "-" + GetParam().language + "-" + name;
    }
    // Changes only the server's player. The running client learns of the points later, here with
    // the spin that follows.
    void earn(std::int64_t points) {
        program.server.changePlayer([points](server::Player& player) { player.vipPoints = points; });
    }

    support::MachineVisit program;
};

TEST_P(VipProgrammeTest, ANewTierIsToldAfterTheTurnAndShowsInTheShop) {
    program.language = GetParam().language;
    program.open(GetParam().shape);
    earn(700);
    program.spin(support::MachineVisit::SMALL_WIN);
    // As long as the reels turn no dialog may cover them, so this looks again after each tenth of
    // a second.
    while (program.machine().isSpinning()) {
        EXPECT_FALSE(program.dialog());
        program.run(0.1);
    }
    program.waitForDialog<VIPTierUpDialog>();
    program.strip(picture("tier-up"), 2, 8);
    program.shoot(picture("tier"));
    program.tap("Continue");
    // The books are compared only once the dialog has gone and the turn is over.
    program.waitForNoDialog();
    program.expectBalancedBooks();

    program.leave();
    program.run(1);
    program.tap("BUY");
    program.waitForDialog<client::shop::views::ShopDialog>();
    program.run(1);
    program.shoot(picture("shop"));
    program.tap("View VIP...");
    program.waitForDialog<BenefitDialog>();
    program.run(0.5);
    program.shoot(picture("benefits"));
    program.tap("View VIP Status");
    program.run(0.5);
    program.shoot(picture("status"));
    EXPECT_TRUE(program.shows("YOU"));
    program.tap("*BenefitDialog-CLOSE");
    // The shop was open beneath the benefits, so closing them must lead back to it and not to the
    // lobby.
    program.waitForDialog<client::shop::views::ShopDialog>();
}

INSTANTIATE_TEST_SUITE_P(Screens, VipProgrammeTest, support::EDITIONS, support::editionName);

// Whatever a turn has won comes first, and in full.
TEST(VipTierTest, ANewTierCostsNeitherFreeSpinsNorABonusGame) {
    support::MachineVisit program;
    program.open();
    // The rounds set 150 and then 1500 points, so the second one raises the total again in the
    // same visit.
    std::int64_t points = 150;
    for (const char* const won : {support::MachineVisit::FREE_SPINS, support::MachineVisit::BONUS_GAME}) {
        program.server.changePlayer([points](server::Player& player) { player.vipPoints = points; });
        program.play(won);
        // An empty list after the whole play means that the news was told and did not get stuck
        // behind the free spins or the bonus game.
        EXPECT_TRUE(Core::vip->model.unannounced.empty());
        EXPECT_EQ(program.machine().getFreeSpinCount(), 0);
        program.expectBalancedBooks();
        points *= 10;
    }
}

// A level that tells of the goals and the last tier come with the same spin: each has its turn.
TEST(VipTierTest, TheLastTierFollowsALevelAndWhatThatLeadsTo) {
    support::MachineVisit program;
    program.server.setSurprises({server::Surprise::OFFERS});
    // The player stands one level below the one that tells of VIP and one point short of that
    // level's span, so the next spin that brings experience lifts the level. This is set before
    // the program opens, so the client starts with it.
    program.server.changePlayer([](server::Player& player) {
        player.level = server::economy::VIP_INFO_LEVEL - 1;
        player.xp = server::economy::Level::at(player.level).span - 1;
    });
    program.open();
    // Set only after the opening, so that the points come as a change during play, together with
    // the new level.
    program.server.changePlayer([](server::Player& player) { player.vipPoints = 2'000'000; });
    program.spin(support::MachineVisit::LOSS);
    // The order of the dialogs is what is tested: first the level's own, closed by "Collect", then
    // the benefits that it leads to, and the tier last.
    program.tap("Collect");
    program.waitForDialog<BenefitDialog>();
    program.tap("*BenefitDialog-CLOSE");
    program.waitForDialog<VIPTierUpDialog>();
    program.run(1);
    program.shoot("vip-last-tier");
    program.tap("Continue");
    program.waitForNoDialog();
    program.expectBalancedBooks();
    Dialog::open<BenefitDialog>(Dialog::Turn::PRIORITY, BenefitPages::VIP_STATUS);
    program.waitForDialog<BenefitDialog>();
    EXPECT_TRUE(program.shows("Congratulations! You have reached the highest VIP level."));
    program.shoot("vip-last-status");
    program.tap("TabPageVipBenefits_TAB");
    program.run(0.5);
    program.shoot("vip-last-benefits");
}

// Who leaves before the reels stand hears of it in the lobby.
TEST(VipTierTest, IsToldInTheLobbyToWhoHasLeftInTheMiddleOfATurn) {
    support::MachineVisit program;
    program.open();
    program.server.changePlayer([](server::Player& player) { player.vipPoints = 700; });
    program.spin(support::MachineVisit::LOSS);
    // A reference to the model's own list, not a copy: the wait below sees it fill while the
    // program runs.
    const auto& news = Core::vip->model.unannounced;
    program.waitUntil([&] { return !news.empty(); }, "the points");
    // Leaving is right only after the points have arrived and before the dialog has opened. Any
    // earlier, the news would not yet be waiting.
    program.leave();
    program.waitForDialog<VIPTierUpDialog>();
}

// No screen of the game shows these two.
TEST(VipViewsTest, TheBadgeLeadsToTheBenefitsAndPointsRise) {
    support::Program program;
    program.launch();
    const auto& theme = Core::injector->getInstance<IThemeHelper>();
    const auto badge = create<client::vip::VIPLaunchButton>(theme, Core::vip->helpers.getAllTiers().front(), true);
    const auto points =
        create<client::vip::VIPPointsEarntFloatingTextContainer>(theme, sharedFrom(Gui::guiTextureGroup));
    // The tap further down finds the badge by this id.
    badge->id = "BADGE";
    // The test passes the time of each frame on to both views, which it has built by hand outside
    // their usual screens.
    program.eachFrame([&](double dt) {
        badge->tick(dt);
        points->tick(dt);
    });
    program.show(with(create<UIVBox>(), {points, badge}));
    // Stored after the views are built and shown, so that the change reaches them as living views
    // and the strip can catch the movement.
    Core::userData->getPlayerData().storeServerData(Value::object({{"vip", 250}}));
    program.strip("vip-badge", 4, 8);
    program.tap("BADGE");
    program.waitForDialog<BenefitDialog>();
    EXPECT_TRUE(Core::vip->model.lobbyVIPTierBadgeTapped());
}

}  // namespace
