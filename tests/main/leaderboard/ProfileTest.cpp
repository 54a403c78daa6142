/*
 * Follows a player's profile from the form in the tournament dialog to the server's record and
 * back onto the board. What is entered is saved on leaving the page by another tab, so the tests
 * tap that tab, wait until the form is gone and only then read the record. Further tests cover the
 * photo of a signed-in player, a window that changes its size, and a server that refuses the
 * choice. The last one checks by a table where the bars between the zones of the board stand.
 */
#include "main/leaderboard/LeaderPages.h"
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "main/leaderboard/models/LeaderboardCustomProfileModel.h"
#include "main/leaderboard/views/AvatarSelectDialog.h"
#include "main/leaderboard/views/LeaderBoardProfileOtherDialog.h"
#include "main/leaderboard/views/LeaderBoardScrollList.h"
#include "main/leaderboard/views/LeaderDialog.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "server/features/Profiles.h"
#include "support/MachineVisit.h"
#include "support/SocialPlayer.h"

// The boards of the tournament, and those who stand on them.
namespace {

using client::leaderboard::views::AvatarSelectDialog;
using client::leaderboard::views::LeaderBoardProfileOtherDialog;
using client::leaderboard::views::LeaderBoardScrollList;
using client::leaderboard::views::LeaderDialog;

struct ProfileTest : testing::TestWithParam<support::Edition> {
    // All of this has to be settled before the launch in the test: the tournament on the server,
    // the language of the edition and the player's level.
    ProfileTest() {
        program.server.setSurprises({server::Surprise::TOURNAMENT});
        program.language = GetParam().language;
        program.setLevel(3);
    }

    // Shape and language are part of the name, so the editions do not overwrite each other's
    // pictures.
    std::string picture(const char* name) const {
        return std::string("profile-") + GetParam().shape.name + "-" + GetParam().language + "-" + name;
    }

    support::MachineVisit program;
};

TEST_P(ProfileTest, APlayerStandsAmongHisRivalsAsHeHasDescribedHimself) {
    program.open(GetParam().shape);
    program.tap("TOURNAMENT");
    program.waitForDialog<LeaderDialog>();
    program.run(1);
    program.shoot(picture("not-joined"));
    program.tap("TabPageProfile_TAB");
    program.run(0.5);
    program.shoot(picture("form"));
    // The name contains characters of markup on purpose. It must reach the server and come back to
    // the board exactly as typed, not be read as formatting.
    program.type("PROFILE_NAME", "Ann <b>&");
    program.type("PROFILE_STATUS", "Tea first.");
    program.tap("PROFILE_PICTURE");
    program.waitForDialog<AvatarSelectDialog>();
    program.shoot(picture("avatars"));
    program.tap("AVATAR_58");
    program.shoot(picture("chosen"));
    program.tap("OK");
    program.waitForDialog<LeaderDialog>();
    program.shoot(picture("filled"));
    program.tap("TabPageLeaderboard_TAB");
    // The page stays until the profile has been saved, so its going is the sign that the record
    // can be read.
    program.waitUntilGone("PROFILE_PICTURE");
    const auto saved = program.server.player().record<server::features::Profile>();
    EXPECT_EQ(saved.name, "Ann <b>&");
    EXPECT_EQ(saved.message, "Tea first.");
    EXPECT_EQ(saved.picture, 58);
    program.tap("*LeaderDialog-CLOSE");
    program.waitForNoDialog();

    // A win of 8 to 12 times the bet, without the longer features, is meant to bring him onto the
    // board with a score.
    program.play(R"({"winRatioMin": 8, "winRatioMax": 12, "bgw": 0, "fsw": 0, "cp": 0})");
    program.run(1);
    program.tap("TOURNAMENT");
    program.waitForDialog<LeaderDialog>();
    program.waitFor("Ann <b>&");
    program.run(2);
    program.shoot(picture("board"));
    // The row is found by the rank the model holds, so the test does not depend on how the rivals
    // have scored.
    program.tap("Rank_" + std::to_string(Core::injector->getInstance<LeaderBoardModel>().rank()));
    program.waitForDialog<LeaderBoardProfileOtherDialog>();
    EXPECT_TRUE(program.shows("\"Tea first.\""));
    program.shoot(picture("own"));
    program.back();
    program.waitForDialog<LeaderDialog>();
    program.tap("Global");
    program.run(1);
    program.shoot(picture("global"));
}

INSTANTIATE_TEST_SUITE_P(Screens, ProfileTest, support::EDITIONS, support::editionName);

TEST(ProfilePhotoTest, WhoIsSignedInMayShowHisPhoto) {
    support::SocialPlayer program;
    program.server.setSurprises({server::Surprise::TOURNAMENT});
    program.launch();
    program.run(1);
    Dialog::openFBLoadingDialog(false);
    program.answerNetwork(true);
    program.waitForAccount();
    const auto& model = Core::injector->getInstance<LeaderBoardModel>();
    const auto hasPhoto = [&] {
        return model.getFBImage(Core::userData->getId(), FBLeaderboardProfileImageVO::LARGE_FB_IMAGE_SIZE) != nullptr;
    };
    // The photo arrives some time after the account. The form is opened only once the model has
    // it, so that it can be offered as a choice.
    program.waitUntil(hasPhoto, "his photo");
    Dialog::open<LeaderDialog>(Dialog::Turn::PRIORITY, LeaderPages::PROFILE);
    program.waitForDialog<LeaderDialog>();
    program.tap("PROFILE_PICTURE");
    program.waitForDialog<AvatarSelectDialog>();
    // The photo is offered as number 0 among the avatars, and this is also the number the model
    // must hold at the end. Once it is chosen, the form no longer proposes it.
    program.tap("AVATAR_0");
    program.shoot("profile-photo-choice");
    program.tap("OK");
    program.waitForDialog<LeaderDialog>();
    program.shoot("profile-photo");
    EXPECT_FALSE(program.shows("Use your Facebook photo"));
    program.tap("*LeaderDialog-CLOSE");
    program.waitForNoDialog();
    EXPECT_EQ(Core::injector->getInstance<LeaderboardCustomProfileModel>().picSupplied, 0);
}

// The page is built anew for each size, also while another dialog lies over it.
TEST(ProfileFormTest, AWindowThatChangesLeavesWhatThePlayerHasEntered) {
    support::Program program;
    program.server.setSurprises({server::Surprise::TOURNAMENT});
    program.launch();
    const auto changeWindow = [&](const support::Shape& shape) {
        // The half second after the resize lets the pages be laid out for the new size before
        // anything is tapped or photographed.
        base::Gate::enter([&] { program.stage->resize(shape.width, shape.height); });
        program.run(0.5);
    };
    Dialog::open<LeaderDialog>(Dialog::Turn::PRIORITY, LeaderPages::PROFILE);
    program.waitForDialog<LeaderDialog>();
    // What the player has not stated is shown as N/A, so the values found at the end come from the
    // choices made here.
    EXPECT_EQ(program.textOf("PROFILE_AGE"), "N/A");
    EXPECT_EQ(program.textOf("PROFILE_GENDER"), "N/A");
    program.type("PROFILE_NAME", "Ann");
    program.tap("PROFILE_AGE");
    program.shoot("profile-ages");
    program.tap("21");
    program.tap("PROFILE_GENDER");
    program.shoot("profile-genders");
    program.tap("Female");
    program.tap("PROFILE_PICTURE");
    program.waitForDialog<AvatarSelectDialog>();
    // The form lies covered by the avatar dialog when it is built anew. The name, age and gender
    // chosen so far must survive that, and the avatar tapped next must still reach the form.
    changeWindow(support::TABLET);
    program.shoot("profile-resized-covered");
    program.tap("AVATAR_58");
    program.tap("OK");
    program.waitForDialog<LeaderDialog>();
    program.shoot("profile-narrowed");
    // A second change, now with the form on top and the picture chosen as well.
    changeWindow(support::LONG_PHONE);
    program.shoot("profile-resized");
    program.tap("TabPageLeaderboard_TAB");
    program.waitUntilGone("PROFILE_PICTURE");
    const auto saved = program.server.player().record<server::features::Profile>();
    EXPECT_EQ(saved.name, "Ann");
    EXPECT_EQ(saved.age, 21);
    // The choice reads Female on the screen but is saved as the letter F, while the age is saved
    // as a number.
    EXPECT_EQ(saved.gender, "F");
    EXPECT_EQ(saved.picture, 58);
}

TEST(ProfileRefusalTest, KeepsThePlayerOnThePageButNotInTheDialog) {
    support::Program program;
    program.server.setSurprises({server::Surprise::TOURNAMENT});
    program.launch();
    auto& profile = Core::injector->getInstance<LeaderboardCustomProfileModel>();
    // Added to the client's list as owned, so it can be chosen in the dialog and the refusal comes
    // from the server.
    profile.avatars.push_back({.id = 99, .sku = {}, .owned = true});  // which the server does not know
    Dialog::open<LeaderDialog>(Dialog::Turn::PRIORITY, LeaderPages::PROFILE);
    program.waitForDialog<LeaderDialog>();
    program.tap("PROFILE_PICTURE");
    program.waitForDialog<AvatarSelectDialog>();
    program.tap("AVATAR_99");
    program.tap("OK");
    program.waitForDialog<LeaderDialog>();
    // Changing the tab tries to save. The refusal opens a message, and behind it the player must
    // still be on the profile page, where he can choose again.
    program.tap("TabPageLeaderboard_TAB");
    program.waitFor("Please choose another picture.");
    program.shoot("profile-refused");
    program.tap("*VarDialog-CLOSE");
    program.waitForDialog<LeaderDialog>();
    EXPECT_TRUE(program.shows("PROFILE_PICTURE"));
    // Closing the whole dialog is not held up by the refused choice, and the model ends with
    // picture 1 instead of 99.
    program.tap("*LeaderDialog-CLOSE");
    program.waitUntilGone("PROFILE_PICTURE");
    EXPECT_EQ(profile.picSupplied, 1);
}

// A bar stands after the last row of a zone of promotion, but for the demotion it stands before
// the first row, which means after the row above. In the first case the rows with 2 end at index
// 1, those with 1 at index 3, and the demotion begins after index 5.
TEST(LeaderBoardScrollListTest, BarsCloseThePromotionAndOpenTheDemotion) {
    const struct {
        std::vector<int> movements;
        std::vector<int> bars;  // after each row; 0 for none
    } cases[] = {
        {{2, 2, 1, 1, 0, 0, -1, -1}, {0, 2, 0, 1, 0, -1, 0, 0}},
        {{1, 1, -1}, {0, 1, 0}},
        {{1, 1}, {0, 1}},
        {{0, 0}, {0, 0}},
        {{-1, -1}, {0, 0}},
    };
    for (const auto& c : cases) {
        LeaderBoardRows rows;
        for (const int movement : c.movements) rows.push_back({.movement = movement});
        for (std::size_t row = 0; row < rows.size(); ++row) {
            const auto* const zone = LeaderBoardScrollList::zoneAfter(rows, row);
            // No zone means no bar and is counted as 0, the same value the table uses for it.
            EXPECT_EQ(zone ? zone->movement : 0, c.bars[row]) << row;
        }
    }
}

}  // namespace
