// Whom a friend picker offers, and what becomes of it when the social network fails.
#include <gmock/gmock.h>

#include "base/Gate.h"
#include "main/fb/RequestOutManager.h"
#include "main/ui/dialogs/alert/VarDialog.h"
#include "main/ui/dialogs/invite/AskForPrizesConfirmDialog.h"
#include "main/ui/dialogs/invite/AskForPrizesDialog.h"
#include "main/ui/dialogs/invite/InviteDialogAppFriends.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"
#include "support/SocialPlayer.h"

namespace {

using namespace client::ui::dialogs::invite;
using client::ui::dialogs::alert::VarDialog;
using platform::social::LocalNetwork;

// Inherits the simulated player, so tap, run and shoot are called directly. openPicker returns
// once the dialog is there, and listed() counts the friends who can still be chosen, not those
// already picked.
class PickerTest : public testing::Test, public support::SocialPlayer {
protected:
    void openPicker(const char* type = RequestType::FREE_CREDITS) {
        Dialog::openInviteAppFriends(type);
        waitForDialog<InviteDialogAppFriends>();
    }
    std::size_t listed() { return support::Sight().find("InviteSelectItem").size(); }
};

TEST_F(PickerTest, FindsFriendsByTheBeginningsOfTheirNames) {
    language = "fr_FR";
    launchSignedIn(support::TABLET);
    openPicker();
    // What is typed must begin a word of the name, whatever the case: "loï" sits inside a word and
    // finds nothing, while "a ordi" matches the starts of two words, past the bracket. ".*" is
    // taken as plain text and not as a pattern.
    const struct {
        const char* typed;
        std::vector<std::string> found;
    } cases[] = {
        {"élo", {"Éloïse (ordinateur)"}},
        {"ÉLO", {"Éloïse (ordinateur)"}},
        {"loï", {}},
        {"a ordi", {"Amélie (ordinateur)"}},
        {".*", {}},
    };
    for (const auto& [typed, found] : cases) {
        type("InviteSearch", typed);
        run(0.3);
        std::vector<std::string> names;
        for (std::size_t row = 0; row < listed(); ++row) {
            names.push_back(textOf({"InviteSelectItem", static_cast<int>(row)}));
        }
        EXPECT_EQ(names, found) << typed;
        if (std::string_view(typed) == "élo") shoot("picker-search");
        tap("InviteSearchReset");
        run(0.3);
    }
    EXPECT_GT(listed(), 4u);
}

TEST_F(PickerTest, ARowIsChosenWhereverItIsTouched) {
    launchSignedIn(support::LONG_PHONE);
    openPicker();
    const Rectangle row = boundsOf({"InviteSelectItem", 0});
    std::size_t chosen = 0;
    // A chosen friend leaves the list and the next one moves up, so the same rectangle, measured
    // once, serves for all six taps. Each tap must add exactly one friend.
    for (const double place : {0.02, 0.35, 0.5, 0.65, 0.8, 0.98}) {
        tapAt({row.x + place * row.width, row.middle().y});
        run(0.3);
        EXPECT_EQ(support::Sight().find("InviteRemove").size(), ++chosen) << place;
    }
}

TEST_F(PickerTest, ADoubleClickOpensTheWayThereAndChoosesAll) {
    launchSignedIn();
    tap("REQUESTS");
    // The second click of each pair must neither hit what has just opened nor undo the choice.
    // With all friends chosen, the list to pick from is empty.
    for (const char* step : {"RequestsMenu", "Send Gifts", "Select All"}) clickTwice(step);
    EXPECT_EQ(listed(), 0u);
    EXPECT_TRUE(canTap("Send"));
    clickTwice("Select All");
    EXPECT_GT(listed(), 0u) << "the next click gives them up";
}

TEST_F(PickerTest, SendsToFiftyAtATimeAndClosesWhenAllHaveSomething) {
    LocalNetwork::orders.friends = 120;
    launchSignedIn();
    openPicker();
    tap("Select All");
    run(0.3);
    // The resize falls between choosing and sending, so the choice of 120 friends has to survive
    // the new layout.
    base::Gate::enter([this] { stage->resize(support::TABLET.width, support::TABLET.height); });
    run(1);
    shoot("picker-crowd");
    // Each tap sends to at most 50: 120 leaves 70, then 20, then 0. The exclusions grow to 50, 100
    // and 120, after which nobody is left and the picker closes by itself.
    for (const int left : {70, 20, 0}) {
        tap("Send");
        run(3);
        EXPECT_EQ(Core::requestOutManager->getSendExclusionsByType(RequestType::FREE_CREDITS).size(), 120u - left);
    }
    EXPECT_FALSE(dialog<InviteDialogAppFriends>());
}

TEST_F(PickerTest, AsksAgainForTheFriendsThatWereKeptFromIt) {
    LocalNetwork::orders.refusedPermissions = {"user_friends"};
    launchSignedIn();
    openPicker();
    run(1);
    shoot("picker-permission");
    EXPECT_FALSE(shows("InviteSearch"));
    // Lifts the refusal before the player is asked again, so that the second sign-in can grant the
    // permission.
    LocalNetwork::orders = {};
    tap("OK");
    answerNetwork(true);
    waitUntil([this] { return listed() > 0; }, "the friends");
    run(1);
    EXPECT_TRUE(shows("InviteSearch"));
    tap({"InviteSelectItem", 0});
    EXPECT_TRUE(canTap("Send"));
}

TEST_F(PickerTest, AFailedListIsAskedForAgainOrDoneWithout) {
    LocalNetwork::orders.refusedPermissions = {"user_friends"};
    launchSignedIn();
    // The launch left him without friends, so there are none to fall back on. With the permission
    // set, the picker tries to load them and does not ask for permission first.
    Core::userData->getFbData().setPermissions({"user_friends"});  // he has just granted it elsewhere
    // Two failures are needed, one for the first load and one for the attempt made again, so that
    // the question appears twice.
    LocalNetwork::orders = {.failures = 2};
    expectError("An error that was ordered");
    expectError("me/friends");
    Dialog::openInviteAppFriends(RequestType::FREE_CREDITS);
    waitForDialog<VarDialog>();
    shoot("picker-failed");
    tap("Try again");
    waitForDialog<VarDialog>();
    tap("Continue without friends");
    waitForNoDialog();
}

TEST_F(PickerTest, AsksForPrizesAreConfirmedAndPaidFor) {
    launchSignedIn();
    enter();
    const client::data::CollectionTierData tier{.tierNumber = 2, .askForPrizeCost = 150};
    Dialog::openAskForPrizes(FLORAL, 3, tier);
    waitForDialog<AskForPrizesDialog>();
    tap({"InviteSelectItem", 0});
    tap({"InviteSelectItem", 1});
    run(1);
    shoot("ask-for-prizes");
    // Read before the first "Send", so the final sum also shows that the cancelled attempt cost
    // nothing. Two friends at 150 each make 300.
    const std::int64_t before = coins();
    tap("Send");
    waitForDialog<AskForPrizesConfirmDialog>();
    shoot("ask-confirm");
    EXPECT_FALSE(shows("InviteSearch")) << "it would lie over the question";
    tap("Cancel");
    run(0.5);
    tap("Send");
    waitForDialog<AskForPrizesConfirmDialog>();
    // Ticked together with the payment, this turns the question off for later, as
    // needsConfirmation() shows at the end.
    tap("AutoConfirm");
    tap("Pay and Send");
    waitForNoDialog();
    EXPECT_EQ(coins(), before - 300);
    EXPECT_FALSE(AskForPrizesConfirmDialog::needsConfirmation());
}

}  // namespace
