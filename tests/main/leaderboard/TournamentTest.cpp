/*
 * Plays the tournament through a running client and a test server whose clock, settings and
 * database the tests can change. A test starts the client, lets a spin or the passing of time
 * carry news from the server, and then checks both the LeaderBoardModel and the dialogs that
 * follow. The server's clock can be moved apart from the client's, which is how the cases around
 * midnight are made. Settings on the server have to be in place before the client opens. The last
 * test needs no tournament day and shows one page by itself.
 */
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "main/leaderboard/views/LeaderBoardResultsDialog.h"
#include "main/leaderboard/views/LeaderDialog.h"
#include "main/leaderboard/views/TierSubpage.h"
#include "main/quests/views/RewardDialog.h"
#include "main/shop/models/ShopModel.h"
#include "server/features/Tournament.h"
#include "support/MachineVisit.h"
#include "zel/gpustage/texture/TextureManager.h"

// A day in the tournament, from the first large win to the reward of the next morning.
namespace client::leaderboard {
namespace {

using quests::views::RewardDialog;
using views::LeaderBoardResultsDialog;
using views::LeaderDialog;

// The midnight fixture plays this outcome too, and there it is what gives the player his rank.
constexpr const char* LARGE_WIN = R"({"winRatioMin": 8, "winRatioMax": 12, "bgw": 0, "fsw": 0, "cp": 0})";

struct TournamentTest : testing::TestWithParam<support::Edition> {
    // All of this must be set before the test body calls open(), so that the client starts with
    // the tournament, the language and the level in place.
    TournamentTest() {
        program.server.setSurprises({server::Surprise::TOURNAMENT});
        program.language = GetParam().language;
        program.setLevel(3);
    }

    // Shape and language are part of the name, so the editions do not overwrite each other's
    // pictures: "machine" becomes "tournament-", the shape, "-", the language and "-machine".
    std::string picture(const char* name) const {
        return std::string("tournament-") + GetParam().shape.name + "-" + GetParam().language + "-" + name;
    }
    static const LeaderBoardModel& model() { return Core::injector->getInstance<LeaderBoardModel>(); }
    // Reads the step from the server's own state, not from the client. The game is at hand only
    // inside the callback, so the step is copied out through the captured reference.
    int stage() {
        int step = 0;
        program.server.with([&step](server::Game& game) {
            server::Player player = game.players.find(1).value();
            step = server::features::tournamentStageOf(game, player).step;
        });
        return step;
    }

    // As if he had played on.
    void score(std::int64_t points) {
        // There is no WHERE, so the score of every row in players changes. json_set replaces this
        // one path and leaves the rest of the record as it was.
        program.server.with([points](server::Game& game) {
            game.database.run("UPDATE players SET record = json_set(record, '$.tournament.score', ?)", points);
        });
    }

    support::MachineVisit program;
};

TEST_P(TournamentTest, ALargeWinJoinsAndTheNextDayPays) {
    program.open(GetParam().shape);
    program.run(4);
    program.shoot(picture("machine"));
    EXPECT_EQ(model().rank(), LeaderBoardModel::NO_RANK);
    program.spin(LARGE_WIN);
    program.waitForReels();
    program.strip(picture("points"), 16, 16);
    program.comeToRest();
    // The exact rank is left open here; what counts is that the win has given him one.
    const int joined = model().rank();
    EXPECT_NE(joined, LeaderBoardModel::NO_RANK);
    program.tap("TOURNAMENT");
    program.waitForDialog<LeaderDialog>();
    program.run(1);
    program.shoot(picture("rivals"));
    program.tap("*LeaderDialog-CLOSE");
    program.waitForNoDialog();

    // The score goes straight into the database, so the client does not know of it yet. The next
    // spin brings the new rank, which is why the check for rank 1 comes after it.
    score(1'000'000'000);
    program.spin(LARGE_WIN);
    program.waitForReels();
    program.run(2);
    EXPECT_EQ(model().rank(), 1);
    program.shoot(picture("rank"));
    program.comeToRest();

    // A whole day passes on the server, and the losing spin then fetches the result.
    program.server.passTime(std::chrono::hours(24));
    program.play(support::MachineVisit::LOSS);
    program.run(2);
    program.shoot(picture("result"));
    program.tap("TournamentResult");
    program.waitForDialog<LeaderBoardResultsDialog>();
    program.shoot(picture("results"));
    program.tap("Claim Rewards");
    program.waitForDialog<RewardDialog>();
    program.strip(picture("reward"), 8, 8);
    program.tap("OK");
    // Two reward dialogs follow one another. Without this second the wait below could be met by
    // the first one while it is still closing.
    program.run(1);
    program.waitForDialog<RewardDialog>();
    program.run(4);
    program.shoot(picture("pool"));
    program.tap("OK");
    program.waitForNoDialog();
    // Checked after the last dialog has gone, when the claim has been settled on the server.
    EXPECT_EQ(stage(), 2);
    program.expectBalancedBooks();

    program.run(2);
    program.tap("TOURNAMENT");
    program.waitForDialog<LeaderDialog>();
    program.run(1);
    program.shoot(picture("board"));
    program.tap("*LeaderDialog-CLOSE");
    program.waitForNoDialog();
}

// He has joined two minutes before the day ends. The server's clock stands, and the client's goes on.
struct TournamentMidnightTest : testing::Test {
    static constexpr std::int64_t DAY = 86'400;
    // The number of a day, counted in whole days of the server's time in seconds; the model's
    // tlbPeriod is compared with it.
    static constexpr std::int64_t TODAY = 20'000;

    // The clock is set before the client opens. (20,000 + 1) * 86,400 - 120 = 1,728,086,280, which
    // is still day 20,000 and has 120 seconds left. The win at the end joins the tournament, so
    // each test begins with a player who has taken part.
    TournamentMidnightTest() {
        program.server.setSurprises({server::Surprise::TOURNAMENT});
        program.server.setTime((TODAY + 1) * DAY - 120);
        program.setLevel(3);
        program.open();
        program.play(LARGE_WIN);
    }

    support::MachineVisit program;
};

TEST_F(TournamentMidnightTest, ASpinThatTheServerHasInTheOldDayDoesNotEndTheWait) {
    const auto& model = Core::injector->getInstance<LeaderBoardModel>();
    // 130 seconds are ten more than the day has left, so the client's timer runs out while the
    // server still stands in the old day.
    EXPECT_TRUE(program.runUntil([&] { return model.clientTimerExpired; }, 130));
    program.play(support::MachineVisit::LOSS);
    EXPECT_TRUE(model.clientTimerExpired);
    // Now the server crosses midnight as well. No spin follows, so the model has to find the new
    // day on its own.
    program.server.passTime(std::chrono::seconds(130));
    program.waitUntil([&] { return !model.clientTimerExpired; }, "the next day");
    EXPECT_FALSE(Core::userData->getPlayerData().lbr().isMissing());
}

// So it is in the first second of a day, and after the computer has slept over its beginning.
TEST_F(TournamentMidnightTest, ASpinThatTheServerHasInTheNewDayTakesYesterdaysRank) {
    const auto& model = Core::injector->getInstance<LeaderBoardModel>();
    ASSERT_NE(model.rank(), LeaderBoardModel::NO_RANK);
    // The server is now ten seconds into the new day, while the client has not yet seen its timer
    // run out. The answer to the spin has to move the model on.
    program.server.passTime(std::chrono::seconds(130));
    program.play(support::MachineVisit::LOSS);
    EXPECT_EQ(model.tlbPeriod, TODAY + 1);
    EXPECT_EQ(model.rank(), LeaderBoardModel::NO_RANK);
}

TEST_F(TournamentMidnightTest, TheResultComesWithoutASpin) {
    const auto& model = Core::injector->getInstance<LeaderBoardModel>();
    EXPECT_EQ(model.tlbPeriod, TODAY);

    program.server.passTime(std::chrono::seconds(130));
    const auto& player = Core::userData->getPlayerData();
    // The server is already in the new day, but the client notices when its own timer runs out.
    // The rank is dropped at that moment, before the result has come.
    EXPECT_TRUE(program.runUntil([&] { return model.clientTimerExpired; }, 130));
    EXPECT_EQ(model.rank(), LeaderBoardModel::NO_RANK);
    // Both flags must fall: the first alone could be seen while a poll is still under way.
    program.waitUntil([&] { return !model.clientTimerExpired && !model.isPolling; }, "the next day");
    EXPECT_EQ(model.tlbPeriod, TODAY + 1);
    EXPECT_FALSE(player.lbr().isMissing());

    program.run(1.5);
    program.tap("TournamentResult");
    program.waitForDialog<LeaderBoardResultsDialog>();
    program.tap("OK");
    program.waitForNoDialog();
    // Closing the dialog is not the end of it. The result leaves the player's data a little later,
    // so this is waited for and not checked at once.
    program.waitUntil([&] { return player.lbr().isMissing(); }, "the server to forget it");
}

TEST_F(TournamentMidnightTest, ARewardThatIsClaimedAfterTheNextMidnightIsGoneWithAWord) {
    // With this score the result offers "Claim Rewards"; in the test above, after one win, it is
    // closed with "OK".
    program.server.with([](server::Game& game) {
        game.database.run("UPDATE players SET record = json_set(record, '$.tournament.score', 1000000000)");
    });
    const auto& player = Core::userData->getPlayerData();
    // Time passes for the program here, not for its server alone as in the tests above.
    program.passTime(std::chrono::seconds(130));
    program.waitUntil([&] { return !player.lbr().isMissing(); }, "the result");
    program.run(1.5);
    program.tap("TournamentResult");
    program.waitForDialog<LeaderBoardResultsDialog>();
    // The dialog was opened ten seconds into day 20,001 and is still open ten seconds into day
    // 20,002, so its button now sends a claim that comes too late.
    program.passTime(std::chrono::hours(24));
    program.run(10);
    program.tap("Claim Rewards");
    program.waitFor("This reward had to be claimed within 24 hours.");
    program.run(1);
    program.shoot("tournament-too-late");
    program.tap("OK");
    program.waitForNoDialog();
    program.expectBalancedBooks();
}

TEST(TournamentBoardTest, MayOpenByItselfAtTheFirstMachineOfARun) {
    support::MachineVisit program;
    program.server.setSurprises({server::Surprise::TOURNAMENT});
    program.server.configure("enableLbPopupOnFirstGameLoad", "true");
    program.setLevel(3);
    program.open();
    program.play(LARGE_WIN);
    program.run(1);
    // The win has given him a rank by now, but he had none when the machine opened, and that is
    // the moment that counts.
    EXPECT_FALSE(program.dialog()) << "he had no rank";

    // The first return to a machine with a rank opens the board, the second does not: it comes
    // once in a run.
    for (const bool opens : {true, false}) {
        program.leave();
        program.enter();
        program.run(2);
        EXPECT_EQ(program.dialog<LeaderDialog>() != nullptr, opens);
        if (opens) program.tap("*LeaderDialog-CLOSE");
        program.waitForNoDialog();
    }
}

// No screen of the game leads there.
TEST(TierSubpageTest, ShowsWhatEachTierFindsInTheBoxes) {
    support::Program program;
    program.server.setSurprises({server::Surprise::TOURNAMENT, server::Surprise::BOXES});
    program.launch();
    std::vector<ChestVO> boxes;
    // Types for which the shop has no box are passed over. At least one box must remain, for the
    // last one is read below.
    for (const std::string_view type : ChestTypes::ALL) {
        if (const ChestVO* box = Core::injector->getInstance<ShopModel>().getChestVOByType(type)) boxes.push_back(*box);
    }
    const auto& gold = *LeaderBoardTierTypesEnum::getTypeById("3");
    const auto page = create<views::TierSubpage>(Core::injector->getInstance<IThemeHelper>(), gold, boxes);
    page->activate(Core::textureManager->createTextureGroup("TierSubpage"), 700, 400);
    program.show(page);
    program.run(0.5);
    program.shoot("tournament-tier");
    EXPECT_TRUE(program.shows(std::to_string(boxes.back().stickersInTier(2))));
}

// Runs the day once for each edition. The midnight tests and the two single ones are not
// parameterised and run once.
INSTANTIATE_TEST_SUITE_P(Screens, TournamentTest, support::EDITIONS, support::editionName);

}  // namespace
}  // namespace client::leaderboard
