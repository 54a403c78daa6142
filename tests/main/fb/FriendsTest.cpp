// What the player and his friends send each other, and how the social network fails.
#include <gmock/gmock.h>

#include "main/app/RtAppMain.h"
#include "main/data/UserManager.h"
#include "main/fb/GameFbManager.h"
#include "main/fb/RequestInManager.h"
#include "main/fb/RequestOutManager.h"
#include "main/fb/WallPostManager.h"
#include "main/jackpots/events/JackpotServerDataEvent.h"
#include "main/jackpots/events/JackpotWinnerEvent.h"
#include "main/net/FbDataRequest.h"
#include "main/ui/dialogs/alert/AlertDialog.h"
#include "main/ui/dialogs/alert/VarDialog.h"
#include "main/ui/dialogs/invite/InviteDialogAppFriends.h"
#include "main/ui/dialogs/requests/RequestsDialog.h"
#include "main/ui/dialogs/requests/RequestsGroupDialog.h"
#include "platform/device/Preferences.h"
#include "server/Economy.h"
#include "server/Game.h"
#include "server/features/Friends.h"
#include "server/features/PrizeSystem.h"
#include "support/Holdings.h"
#include "support/SocialPlayer.h"
#include "zel/fb/FbNxManager.h"

namespace {

using client::ui::dialogs::alert::AlertDialog;
using client::ui::dialogs::alert::VarDialog;
using client::ui::dialogs::invite::InviteDialogAppFriends;
using client::ui::dialogs::requests::RequestsDialog;
using client::ui::dialogs::requests::RequestsGroupDialog;
using platform::social::LocalNetwork;
using server::features::ComputerFriend;
using server::features::Friends;

// Plays the whole game against a server in the same process. The tests act through the screen or
// the managers in Core, then compare what the game believes with what the server has recorded.
class FriendsTest : public testing::Test {
protected:
    static RequestInManager& inbox() { return *Core::requestInManager; }
    // Returns a copy, so changing it does not reach the server; tests use changePlayer for that.
    // Call it again after each step to see the new state.
    Friends friendsOnServer() { return server::Player(program.server.player()).record<Friends>(); }
    // The game counts gifts on its own side, so a gift counted twice or refused by the server
    // shows up here as a difference.
    void expectSameHoldings() {
        EXPECT_EQ(support::holdingsInGame(), support::holdingsOnServer(program.server.player()));
    }

    support::SocialPlayer program;
};

std::int64_t coinsInGame() {
    return support::Holding::whole(support::Holding::player().getCoins()).whole();
}

// Each kind of request that a machine's prizes bring, and more gifts than a period allows.
void fillInbox(server::Player& player) {
    player.record<server::features::PrizeSystem>().cohort = server::features::PrizeSystem::COLLECTIONS;
    Friends& friends = player.record<Friends>();
    // Replaces whatever was in the inbox. Requests 91 and 92 share sender and type, so that a test
    // can see them merged into one row.
    friends.inbox = {{.id = 90, .sender = ComputerFriend::uid(0), .type = "20", .subtype = "23012"},
                     {.id = 91, .sender = ComputerFriend::uid(4), .type = "14", .subtype = "23012,23013,"},
                     {.id = 92, .sender = ComputerFriend::uid(4), .type = "14", .subtype = "23012,"}};
    // Five gifts, 100 to 104, come from three friends: i / 2 gives the senders 0, 0, 1, 1 and 2.
    // They are worth 100 to 500 coins, so the sum alone tells which one was collected.
    for (int i = 0; i < 5; ++i) {
        friends.inbox.push_back({.id = 100 + i, .sender = ComputerFriend::uid(i / 2), .coins = 100 * (i + 1)});
    }
}

TEST_F(FriendsTest, GiftsAreCollectedOnceAndAnswered) {
    program.launchSignedIn();
    EXPECT_EQ(Core::userData->getFriendList().size(), std::size_t{ComputerFriend::COUNT});
    EXPECT_EQ(program.textOf("RequestsCounter"), "3");
    const std::int64_t before = coinsInGame();
    program.tap("REQUESTS");
    program.waitForDialog<RequestsGroupDialog>();
    // Faster than the network answers.
    program.tap("InboxRow_1");
    program.tap("InboxRow_2");
    // Dragging the row to the left uncovers its ignore button. This third gift is dropped without
    // coins and without an answer, which is why two gifts and two contacts are expected below.
    program.drag("InboxRow_3", {-80, 0});
    program.tap("InboxIgnore");
    program.waitUntilGone("InboxRow_*");
    program.waitFor("No gifts");
    program.shoot("inbox-empty");
    program.back();
    program.waitForNoDialog();
    program.run(3);
    EXPECT_FALSE(program.shows("RequestsCounter"));
    EXPECT_EQ(coinsInGame(), before + 2 * server::economy::COINS_FROM_A_FRIEND);
    expectSameHoldings();
    EXPECT_EQ(friendsOnServer().inbox.size(), 0u);
    EXPECT_EQ(friendsOnServer().contacts.size(), 2u) << "both were sent some back";

    // Loads the state from the server again: the collected gifts must neither return to the inbox
    // nor be paid a second time, and the bar on sending to the answered friend must still hold.
    program.comeBack();
    expectSameHoldings();
    EXPECT_EQ(inbox().getNumRequests(), 0);
    EXPECT_EQ(inbox().getRemainingGiftsnumber(), 8);
    EXPECT_FALSE(Core::userManager->getUserData(ComputerFriend::uid(0)).getPlayerData().canGift("8"));
}

// Shows that the bar on a second gift belongs to the player and not to the device: it outlives a
// restart, but is gone once someone else signs in.
TEST_F(FriendsTest, WhoPlaysNextCanSendSomeToTheSameFriends) {
    program.launchSignedIn();
    // Looks the friend up afresh on each call, because the restart and the change of player below
    // may put another object behind the same uid.
    const auto canGift = [] {
        return Core::userManager->getUserData(ComputerFriend::uid(3))
            .getPlayerData()
            .canGift(RequestType::FREE_CREDITS);
    };
    Core::requestOutManager->sendRequest(RequestType::FREE_CREDITS, {ComputerFriend::uid(3)});
    program.waitUntil([&] { return !canGift(); }, "the gift");
    program.run(1);
    Core::app->restart();
    program.waitUntilLoaded();
    EXPECT_FALSE(canGift());

    // The local network takes its account from this preference, so it has to be written before the
    // logout that leads to the next sign-in.
    platform::device::Preferences::set("local_account", R"({"id": "1000000000000001", "token": "hers"})");
    Core::app->logout();
    program.answerNetwork(true);
    program.waitUntilLoaded();
    EXPECT_TRUE(canGift());
}

TEST_F(FriendsTest, WhatCollectsAllGiftsOffersToSendMore) {
    program.launchSignedIn();
    const std::int64_t before = coinsInGame();
    program.tap("REQUESTS");
    program.tap("RequestsMenu");
    program.tap("Collect & Send 3");
    // The offer to send more waits until the inbox is closed, so this step back leads to another
    // dialog and not to the lobby.
    program.back();
    program.waitForDialog<InviteDialogAppFriends>();
    EXPECT_TRUE(program.shows("Send more coins?"));
    program.run(1);
    program.shoot("inbox-send-more");
    program.back();
    program.waitForNoDialog();
    EXPECT_EQ(coinsInGame(), before + 3 * server::economy::COINS_FROM_A_FRIEND);
    expectSameHoldings();

    // Now that the inbox is empty, the menu leads to the same picker without collecting anything
    // first.
    program.tap("REQUESTS");
    program.tap("RequestsMenu");
    program.tap("Send Gifts");
    program.waitForDialog<InviteDialogAppFriends>();
}

TEST_F(FriendsTest, TheInboxIsAskedForOnEveryReturn) {
    program.launchSignedIn();
    program.tap("REQUESTS");
    program.tap("InboxRow_1");
    program.back();
    program.run(0.3);
    // The game leaves the foreground 0.3 seconds after the tap, with the answer still on its way.
    // The server has already taken the gift out, so two of three remain.
    Core::app->deactivate();  // before the answer's time has come
    program.run(0.5);
    EXPECT_EQ(friendsOnServer().inbox.size(), 2u);
    program.server.passTime(std::chrono::minutes(11));
    Core::app->activate();
    // The two gifts left and one new one from the friend who was sent some back make 3. After the
    // four hours below, three more make 6.
    program.waitUntil([this] { return program.textOf("RequestsCounter") == "3"; }, "the friend's answer");

    program.run(300);
    program.server.passTime(std::chrono::hours(4));
    program.enter();
    program.shoot("friends-at-machine");
    program.leave();
    program.waitUntil([this] { return program.textOf("RequestsCounter") == "6"; }, "the next gifts");
}

TEST_F(FriendsTest, ARecordThatFailsIsOfferedAgain) {
    program.launchSignedIn();
    program.allowError("Request");
    program.allowError("Http");
    // A count of -1 keeps the fault in force until clear() is called, so the game's own attempts
    // fail as well and the player gets the question.
    program.server.faults().add({.kind = server::Fault::Kind::RESET, .name = "remote/add_requests.php", .count = -1});
    Core::requestOutManager->sendRequest(RequestType::FREE_CREDITS, {ComputerFriend::uid(3)});
    program.waitFor("Unable to reconnect to server.");
    program.run(1);
    program.shoot("friends-record-failed");
    // Has to come before the tap, or the new attempt would run into the same fault. The single
    // contact at the end shows that the record did arrive.
    program.server.faults().clear();
    program.tap("Try again");
    program.waitForNoDialog();
    EXPECT_EQ(friendsOnServer().contacts.size(), 1u);
}

TEST_F(FriendsTest, ThePeriodLimitsTheGiftsAndItsEndBringsNewOnes) {
    program.server.configure("gimaxcol", "2");
    program.launchSignedIn();
    program.server.changePlayer(fillInbox);
    std::int64_t now = 0;
    // The clock is read in a step of its own, because changePlayer hands over just the player. The
    // value is then copied into the second lambda.
    program.server.with([&](server::Game& game) { now = game.clock.now(); });
    program.server.changePlayer([=](server::Player& player) {
        // Leaves 40 seconds of the period, and one of the two permitted gifts is already used up.
        // The test can thus reach the limit with one tap and then wait for the period to end.
        player.record<Friends>().periodStart = now - server::economy::FRIENDS_PERIOD + 40;
        player.record<Friends>().collected = 1;
    });
    program.comeBack();
    EXPECT_EQ(program.textOf("RequestsCounter"), "4") << "of the gifts, those that can be collected";
    const std::int64_t before = coinsInGame();
    program.tap("REQUESTS");
    program.waitForDialog<RequestsGroupDialog>();
    // Gift 104 is worth 500 and takes the last place, which the counter shows as 0 left of 2.
    program.tap("InboxRow_104");
    EXPECT_TRUE(program.shows("0/2"));
    program.run(1);
    // Beyond the limit this tap must do nothing, so the coins stay at 500 more than before. The
    // same tap after the period has ended brings the 400 of gift 103, 900 in all.
    program.tap("InboxRow_103");
    program.tap("RequestsMenu");
    program.run(0.3);
    program.shoot("inbox-limit");
    // With nothing left to collect in this period, the menu does not offer it either.
    EXPECT_FALSE(program.shows("RequestsMenu_collect"));
    program.run(3);
    EXPECT_EQ(coinsInGame(), before + 500);
    expectSameHoldings();

    program.waitFor("2/2");
    program.tap("InboxRow_103");
    program.run(4);
    EXPECT_EQ(coinsInGame(), before + 900);
    expectSameHoldings();
}

TEST_F(FriendsTest, APullAsksForMoreAndEndsAlsoWhenItFails) {
    program.launchSignedIn();
    program.tap("REQUESTS");
    program.waitForDialog<RequestsGroupDialog>();
    // Pulls the list down by its first row. The row is named InboxRow_1, so this works only while
    // the inbox from the start of the game is shown.
    const auto pull = [this] {
        program.drag("InboxRow_1", {0, 110}, 0.5);
        EXPECT_TRUE(program.shows("Refreshing requests"));
    };
    // The refresh asks this address. Although the answer never comes, the notice has to go away,
    // or the list would hang in its refreshing state.
    program.server.faults().add({.kind = server::Fault::Kind::RESET, .name = "remote/latestBootvars.php", .count = -1});
    pull();
    program.shoot("inbox-refresh");
    program.waitUntilGone("Refreshing requests");
    program.server.faults().clear();
    program.run(1);

    // The server's inbox is exchanged behind the game's back, so row 102 can appear, and row 1
    // vanish, only through a successful refresh.
    program.server.changePlayer(fillInbox);
    pull();
    program.waitFor("InboxRow_102");
    EXPECT_FALSE(program.shows("InboxRow_1"));
}

TEST_F(FriendsTest, WithoutALimitThereIsOneListForAll) {
    // A limit of 0 means none, and the game then opens RequestsDialog in place of the grouped
    // dialog with its tabs.
    program.server.configure("gimaxcol", "0");
    program.launchSignedIn();
    program.server.changePlayer(fillInbox);
    program.comeBack();
    // Three friends sent the five gifts, one asks for a prize, and one sent the two requests that
    // are merged: 3 + 1 + 1 = 5 rows.
    EXPECT_EQ(program.textOf("RequestsCounter"), "5") << "a row for each friend and kind";
    const std::int64_t before = coinsInGame();
    program.tap("REQUESTS");
    program.waitForDialog<RequestsDialog>();
    program.shoot("inbox-single");
    program.tap("Send");
    program.waitFor("Prize sent");
    program.tap("Collect");
    program.waitFor("Prizes have now been added to your account!");
    program.tap("InboxIgnore");
    program.run(0.5);
    program.tap("Collect and Send All");
    program.run(0.3);
    program.shoot("inbox-single-collect");
    program.run(4);
    EXPECT_GT(coinsInGame(), before);
    expectSameHoldings();
}

TEST_F(FriendsTest, WhatHeHasAnsweredOnAnotherDeviceIsGone) {
    program.launchSignedIn();
    // Runs the same steps for both inbox dialogs, the grouped one with a limit and the single list
    // without, each with the name of its own row.
    for (const auto& [limit, row] : {std::pair("9", "InboxRow_*"), {"0", "RequestsDialogItem_collect"}}) {
        SCOPED_TRACE(limit);
        program.server.configure("gimaxcol", limit);
        program.comeBack();
        program.tap("REQUESTS");
        program.waitFor(row);
        // Acts as the other device: the inbox is emptied on the server while the dialog is open,
        // and the check that follows must take the rows out of it.
        program.server.changePlayer([](server::Player& player) { player.record<Friends>().inbox.clear(); });
        inbox().checkForNewRequests(true);
        program.waitUntilGone(row);
        EXPECT_EQ(inbox().getNumRequests(), 0);
        program.back();
        // After four hours the friends have sent gifts again, so the second round finds a row to
        // wait for.
        program.server.passTime(std::chrono::hours(4));
    }
}

TEST_F(FriendsTest, WhatThePlayerCancelsIsOver) {
    program.server.configure("gimaxcol", "0");
    // Makes the social network ask the player before a request goes out, which is what
    // answerNetwork(false) then declines.
    program.server.configure("fbAppRequestsDialogEnabled", "\"1\"");
    program.launchSignedIn();
    const std::int64_t before = coinsInGame();
    program.tap("REQUESTS");
    program.tap("Collect and Send");
    program.waitFor("Sending...");
    program.answerNetwork(false);
    program.waitFor("Find and collect your gifts here!");
    program.run(4);
    // Collecting and sending back are separate steps: the gift is paid although the answer was
    // cancelled, and the server has no contact recorded for it.
    EXPECT_EQ(coinsInGame(), before + server::economy::COINS_FROM_A_FRIEND) << "the coins are his all the same";
    expectSameHoldings();
    EXPECT_TRUE(friendsOnServer().contacts.empty());

    // What the configuration does not know can't be sent.
    program.expectError("no request of type 99");
    bool isCancelled = false;
    const auto call = Core::requestOutManager->sendRequest("99", {ComputerFriend::uid(0)});
    // The listener can still be added here because the cancellation comes in a later step of the
    // loop and not from within sendRequest.
    call->signalCancelled.add(call.get(), [&] { isCancelled = true; });
    program.run(0.1);
    EXPECT_TRUE(isCancelled);
}

TEST_F(FriendsTest, APostIsPublishedOnceThePlayerAgrees) {
    program.launchSignedIn();
    for (const bool agrees : {false, true}) {
        const auto post = Core::wallPostManager->getNewCall(Value::object({{"link", "http://127.0.0.1/"}}),
                                                            client::fb::WallPostCall::TYPE_SHARE_PROGRESS);
        int ends = 0;
        // The signal marks the end of the attempt and not its success, so it is expected once in
        // both rounds; wasPublished() tells the two apart.
        post->signalComplete.add(post.get(), [&] { ++ends; });
        post->publish();
        program.answerNetwork(agrees);
        program.run(0.5);
        EXPECT_EQ(ends, 1);
        EXPECT_EQ(post->wasPublished(), agrees);
    }
}

TEST_F(FriendsTest, PrizesAreSentAndCollectedBySender) {
    program.launchSignedIn();
    program.server.changePlayer(fillInbox);
    program.comeBack();
    program.tap("REQUESTS");
    program.waitForDialog<RequestsGroupDialog>();
    program.tap("Prizes");
    program.run(0.5);
    program.shoot("inbox-prizes");
    EXPECT_FALSE(program.shows("InboxRow_91")) << "the later request has taken it in";
    program.tap("InboxRow_92");
    program.waitFor("Prizes have now been added to your account!");
    program.waitUntilGone("Prizes to Collect");
    // Request 90 asks for a prize, so the tap sends one, and the server notes it under that
    // friend's contact. The five gifts on the other tab are left untouched.
    program.tap("InboxRow_90");
    program.waitFor("No prizes");
    program.back();
    program.run(3);
    EXPECT_EQ(friendsOnServer().inbox.size(), 5u);
    EXPECT_TRUE(friendsOnServer().contacts[ComputerFriend::uid(0)].sent.contains(RequestType::COLLECTIONS_SYMBOL));
}

TEST_F(FriendsTest, AWinnersProfileHoldsUpNobodyElse) {
    program.launchSignedIn();
    std::vector<std::string> announced;
    using client::jackpots::events::JackpotWinnerEvent;
    Core::eventBus->add(JackpotWinnerEvent::NEW_WINNER, Core::gameFb,
                        [&](const JackpotWinnerEvent& event) { announced.push_back(event.winner.winnerName); });
    const auto win = [](const char* name, const std::string& uid) {
        return Value::object({{"uid", uid}, {"is_fb", true}, {"machine_id", 1}, {"winner_name", name}});
    };
    program.allowError("Fb");
    // The one failure hits the profile of the first stranger; the second stranger's is answered
    // normally. Both have to be announced, and the failure must not bring up a dialog.
    LocalNetwork::orders.failures = 1;
    using client::jackpots::events::JackpotServerDataEvent;
    for (const int stranger : {50, 51}) {
        Core::eventBus->dispatchEvent(JackpotServerDataEvent(
            JackpotServerDataEvent::WINNERS_RETURNED,
            Value::list({win("stranger", ComputerFriend::uid(stranger)), win("he", Core::uid)})));
        // The player's own profile is already there, so his win is announced during the dispatch
        // itself, ahead of the stranger who stands first in the list.
        EXPECT_EQ(announced.back(), "he");
        program.run(0.5);
        EXPECT_EQ(announced.back(), "stranger");
    }
    program.run(3);
    EXPECT_EQ(program.dialog<AlertDialog>(), nullptr);
}

TEST_F(FriendsTest, WhoCantHaveHisFriendsIsAsked) {
    LocalNetwork::orders.friends = 120;
    program.launchSignedIn();
    EXPECT_EQ(Core::userData->getFriendList().size(), 120u);
    program.comeBack();
    program.waitUntil([] { return Core::userData->getFriendList().size() == 120; }, "the friends");

    program.allowError("Fb");
    const auto lists = create<client::fb::FriendLists>();
    std::string heard;
    lists->signalReady.add(lists.get(), [&] { heard += "ready "; });
    lists->signalCancelled.add(lists.get(), [&] { heard += "cancelled "; });
    // Orders exactly one failure for each load, so an attempt made again from the dialog succeeds.
    const auto fail = [&] {
        LocalNetwork::orders.failures = 1;
        lists->load();
    };
    fail();
    program.run(0.5);
    EXPECT_EQ(heard, "ready ") << "those known before must do";
    // Without known friends to fall back on, the next failure has to ask the player. Continuing
    // without friends is heard as cancelled, trying again as ready.
    Core::userData->clear();
    fail();
    program.waitForDialog<VarDialog>();
    program.shoot("friends-failed");
    program.tap("Continue without friends");
    program.waitForNoDialog();
    fail();
    program.tap("Try again");
    program.waitUntil([] { return Core::userData->getFriendList().size() == 120; }, "the friends");
    EXPECT_EQ(heard, "ready cancelled ready ");
}

TEST_F(FriendsTest, AFailedQuestionIsAskedAgainAfterANewSignIn) {
    program.launchSignedIn();
    LocalNetwork::orders.failures = 1;
    program.allowError("Fb");
    const auto question = create<FbDataRequest>();
    // The answer is written into this object, so it has to live until the question is complete.
    UserData stranger(ComputerFriend::uid(50));
    question->addUserData(stranger);
    Core::fb->graph(question);
    program.answerNetwork(false);
    program.waitForDialog<AlertDialog>();
    program.shoot("friends-session-needed");
    program.tap("Continue");
    program.waitForNoDialog();
    // Refusing the sign-in must leave the question waiting and not end it. The later authorise()
    // then gets it answered without the test sending it again.
    EXPECT_FALSE(question->isComplete());
    Core::fb->authorise();
    program.answerNetwork(true);
    program.waitUntil([&] { return question->isComplete(); }, "the answer");
    EXPECT_FALSE(stranger.getFbData().getFullName().empty());

    // A request that is sent while nobody is signed in.
    LocalNetwork::orders.hasExpired = true;
    const auto call = Core::requestOutManager->sendRequest(RequestType::FREE_CREDITS, {ComputerFriend::uid(3)});
    bool isSent = false;
    call->signalSuccess.add(call.get(), [&] { isSent = true; });
    program.waitForDialog<AlertDialog>();
    program.tap("Try again");
    program.waitUntil([&] { return isSent; }, "the request");
    program.waitForNoDialog();
    EXPECT_TRUE(Core::requestOutManager->getSendExclusionsByType("8").contains(ComputerFriend::uid(3)));
}

// Adds the screen shape as a parameter while keeping the fixture's helpers; the tests above do not
// run once for each shape.
class InboxTest : public FriendsTest, public testing::WithParamInterface<support::Shape> {};
INSTANTIATE_TEST_SUITE_P(Shapes, InboxTest, support::SHAPES, support::shapeName);

// Its result is the pictures, one set for each shape. There are no expectations on the layout, but
// the taps still need their targets to be found.
TEST_P(InboxTest, FitsTheScreen) {
    program.language = "fr_FR";
    program.server.configure("gimaxcol", "9");
    program.launchSignedIn(GetParam());
    program.server.changePlayer(fillInbox);
    program.comeBack();
    program.shoot(std::string("inbox-lobby-") + GetParam().name);
    program.tap("REQUESTS");
    program.run(1.5);
    program.tap("RequestsMenu");
    program.run(0.3);
    program.shoot(std::string("inbox-") + GetParam().name);
    // With a limit of 9 the game itself opens the grouped dialog, so the single list is shown
    // directly to have both in one run.
    program.show(create<RequestsDialog>());
    program.shoot(std::string("inbox-single-") + GetParam().name);
}

}  // namespace
