/*
 * Drives a social network that runs on the computer itself: taps and keys go in at its dialogs,
 * and signals, a session and JSON replies come out. The fixture gathers the signals as words in
 * one list, so a test can check both what was told and in which order. The clock stands still
 * unless a test steps it, and replies wait until the loop is run. Profiles are kept in a temporary
 * folder, which lets a test build the network anew over the same files, as a restart of the game
 * would.
 */
#include "platform/social/LocalNetwork.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/Json.h"
#include "platform/Clock.h"
#include "platform/Loop.h"
#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/Fonts.h"
#include "platform/files/Folders.h"
#include "platform/window/NativeStage.h"

namespace {

using base::Value;
using platform::social::LocalNetwork;
using platform::social::SocialNetwork;
using platform::window::NativeStage;
using platform::window::PointerEvent;
using testing::ElementsAre;

struct LocalNetworkTest : testing::Test {
    LocalNetworkTest() {
        // The folder must be set before start(), because the network built there looks for its
        // profile in the storage.
        platform::files::Folders::setStorage(folder);
        platform::Clock::hold();
        start();
    }
    ~LocalNetworkTest() override {
        platform::files::remove(folder);
        platform::Clock::release();
        // The orders are static and outlive the fixture; left as they are, one test's failures or
        // refusals would reach the next.
        LocalNetwork::orders = {};
    }

    // Called again within a test, this replaces the network but keeps the stage, the folder and
    // what was heard so far. The handlers have to be added each time, since they belong to the
    // network that was replaced.
    void start() {
        network = base::create<LocalNetwork>(*stage);
        network->signalLogInSuccess.add(network.get(), [this] { heard.push_back("signed in"); });
        network->signalLogInCancel.add(network.get(), [this] { heard.push_back("cancelled"); });
        network->signalShareEnd.add(network.get(), [this](const SocialNetwork::DialogEnd& end) {
            heard.push_back(end.kind == SocialNetwork::DialogEnd::COMPLETE ? "shared" : "not shared");
        });
    }

    void tap(double x, double y, platform::Milliseconds lateness = 0ms) {
        stage->sendPointer({PointerEvent::DOWN, {x, y}, 1, lateness});
        stage->sendPointer({PointerEvent::UP, {x, y}, 1, lateness});
    }
    void accept() {
        // A dialog does not take an accepting tap right after it opens, so the held clock is moved
        // on first. refuse() needs no such wait.
        platform::Clock::step(500ms);
        tap(800, 500);
    }
    void refuse() { tap(480, 500); }

    std::string ask(const std::string& path, const std::vector<std::string>& fields = {},
                    const Value& parameters = {}) {
        // Stays "none" if no reply comes at all, which tells silence apart from an error. The
        // callback writes to this local by reference, so the reply has to arrive in runDue(),
        // before the method returns.
        std::string answer = "none";
        network->ask(path, fields, parameters, [&](const SocialNetwork::GraphReply& reply) {
            answer = reply.errorCode ? "error" : base::json::write(reply.data);
        });
        EXPECT_EQ(answer, "none") << "never inside the call";
        platform::Loop::runDue();
        return answer;
    }

    platform::files::Path folder = platform::files::temporary();
    std::shared_ptr<NativeStage> stage = base::create<NativeStage>(NativeStage::Options{.title = "test"});
    std::shared_ptr<LocalNetwork> network;
    std::vector<std::string> heard;
};

TEST_F(LocalNetworkTest, ThePlayerSignsInAndKeepsHisToken) {
    EXPECT_EQ(ask("/me"), "error");
    network->logIn({"email"});
    // The Back key closes the dialog as a refusal does: each of the two ways out adds one
    // "cancelled".
    stage->sendKey({"Back", true, false, false});
    network->logIn({"email"});
    refuse();
    EXPECT_THAT(heard, ElementsAre("cancelled", "cancelled"));
    EXPECT_EQ(network->session(), nullptr);

    network->logIn({"email"});
    accept();
    network->logIn({"user_friends"});
    accept();
    // No dialog is open any more, so this tap must add nothing: two log-ins give two "signed in",
    // not three.
    accept();
    EXPECT_THAT(heard, ElementsAre("cancelled", "cancelled", "signed in", "signed in"));
    // A copy, because start() below replaces the network that owns the session.
    const SocialNetwork::Session player = *network->session();
    // The reply leaves out "currency", which it has no value for, instead of failing as a whole.
    EXPECT_EQ(ask("/me", {"id", "first_name", "currency"}),
              R"({"id":")" + player.userId + R"(","first_name":"Player"})");
    EXPECT_EQ(ask("/me/permissions"), R"({"data":[{"permission":"email","status":"granted"},)"
                                      R"({"permission":"user_friends","status":"granted"}]})");

    start();
    ASSERT_NE(network->session(), nullptr) << "signed in until he signs out";
    network->logOut();
    start();
    EXPECT_EQ(network->session(), nullptr);
    // Logging out ends the session but does not forget the account: the same token and user id
    // come back.
    network->logIn({});
    accept();
    EXPECT_EQ(network->session()->accessToken, player.accessToken);
    EXPECT_EQ(network->session()->userId, player.userId);
}

TEST_F(LocalNetworkTest, FriendsSayThatTheyAreComputersAndComeByThePage) {
    network->logIn({"user_friends"});
    accept();
    const auto friends = [&](const char* parameters) {
        return base::json::parse(ask("/me/friends", {"name"}, base::json::parse(parameters).value())).value();
    };
    const Value dozen = friends(R"({"limit":"100"})");
    EXPECT_EQ(dozen["data"].size(), 12u);
    EXPECT_FALSE(dozen.has("paging"));
    for (const Value& one : dozen["data"].items()) EXPECT_TRUE(one["name"].text().ends_with(" (computer)"));

    // Orders reach a network that is already running. With 120 friends and a limit of 100, the
    // first page ends at cursor "100" and the second holds the remaining 20, without paging.
    LocalNetwork::orders.friends = 120;
    const Value first = friends(R"({"limit":"100"})");
    EXPECT_EQ(first["data"].size(), 100u);
    EXPECT_EQ(base::json::write(first["paging"]),
              R"({"cursors":{"after":"100"},"next":"me/friends?limit=100&after=100"})");
    const Value last = friends(R"({"limit":"100","after":"100"})");
    EXPECT_EQ(last["data"].size(), 20u);
    EXPECT_FALSE(last.has("paging"));

    // Index 19 of the second page is the 120th friend. Its name ends in 10 and its picture is that
    // of 700000012, which fits twelve faces used ten times over. The ids 7 and 700000121 belong to
    // nobody and are left out of the reply without an error.
    const std::string id = last["data"][19]["id"].text();
    EXPECT_EQ(ask("/", {"first_name", "picture"}, Value::object({{"ids", id + ",7,700000121"}})),
              "{\"" + id + "\":{\"id\":\"" + id +
                  R"(","first_name":"Marcel 10","picture":{"data":{"url":"social/700000012/picture"}}}})");
}

TEST_F(LocalNetworkTest, TroubleComesToOrder) {
    LocalNetwork::orders.refusedPermissions = {"user_friends"};
    network->logIn({"email", "user_friends"});
    accept();
    EXPECT_THAT(network->session()->permissions, ElementsAre("email"));
    // Without the permission the list is empty; it is not an error.
    EXPECT_EQ(ask("/me/friends"), R"({"data":[]})");
    LocalNetwork::orders.refusedPermissions.clear();
    network->logIn({"user_friends"});
    accept();
    EXPECT_THAT(network->session()->permissions, ElementsAre("email", "user_friends"));

    // The order is used up by one request, so the second goes through.
    LocalNetwork::orders.failures = 1;
    EXPECT_EQ(ask("/me"), "error");
    EXPECT_NE(ask("/me"), "error");

    LocalNetwork::orders.hasExpired = true;
    EXPECT_EQ(network->session(), nullptr);
    EXPECT_EQ(ask("/me"), "error");
    // A new log-in ends the expiry; the test does not take the order back itself.
    network->logIn({});
    accept();
    EXPECT_NE(ask("/me"), "error");
}

TEST_F(LocalNetworkTest, AProfileOutlastsDamageToItsFiles) {
    network->logIn({});
    accept();
    const std::string token = network->session()->accessToken;
    // The profile is kept twice. Each turn cuts one file off in mid-word, so the session has to
    // come from the other. Without the log-in that mends it, the second turn would leave both
    // files damaged.
    for (const auto& file :
         {platform::files::Folders::records() / "preferences.json", folder / "preferences.copy.json"}) {
        ASSERT_TRUE(platform::files::write(file, "{\"local_acc"));
        start();
        ASSERT_NE(network->session(), nullptr);
        network->logIn({});  // which mends the file
        accept();
        EXPECT_EQ(network->session()->accessToken, token);
    }
    platform::files::remove(platform::files::Folders::records());
    start();
    EXPECT_NE(network->session(), nullptr);
}

TEST_F(LocalNetworkTest, DialogsStandAboveTheGame) {
    int touches = 0;
    stage->signalPointer.add(stage.get(), [&] { ++touches; });
    network->share("https://example.com/a");
    tap(10, 10);
    EXPECT_EQ(touches, 0);
    stage->resize(1600, 720);
    // The stage is wider now, so the button that was at 480 is no longer there; accepting has
    // moved from 800 to 960.
    refuse();
    EXPECT_TRUE(heard.empty()) << "the dialog has moved with the middle of the stage";
    tap(960, 500);
    EXPECT_TRUE(heard.empty()) << "it may have been the second click on what opened it";
    platform::Clock::step(500ms);
    // The clock is 500 ms past the opening, but the tap happened 100 ms ago, at 400 ms, which is
    // still too early. The same tap without lateness counts.
    tap(960, 500, 100ms);
    EXPECT_TRUE(heard.empty()) << "that a busy game hears late";
    tap(960, 500);
    EXPECT_THAT(heard, ElementsAre("shared"));
    tap(10, 10);
    // Two touches are the DOWN and UP of the last tap alone: nothing of the tap that closed the
    // dialog came through to the game.
    EXPECT_EQ(touches, 2);
}

}  // namespace
