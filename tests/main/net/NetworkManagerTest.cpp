/*
 * Runs the whole program against a test server and disturbs the connection: the server stops
 * listening, or resets, loses or refuses a message. The echo message returns what arrived, so a
 * reply shows both that a waiting request got through and how it was numbered. A typical test sets
 * up the failure, sends something or starts the program, deals with the dialog by tapping, and
 * waits for the reply or for loading to end.
 */
#include "main/net/NetworkManager.h"

#include <gtest/gtest.h>

#include "machine/MachineBase.h"
#include "main/app/RtAppMain.h"
#include "main/app/events/AppEvent.h"
#include "main/data/UserData.h"
#include "main/jackpots/events/JackpotServerDataEvent.h"
#include "main/net/GameRequestManager.h"
#include "main/net/ServerDataEvent.h"
#include "main/net/ServerManager.h"
#include "main/stats/LocalStats.h"
#include "server/Refusal.h"
#include "support/Program.h"

namespace {

using client::app::events::AppEvent;
using client::jackpots::events::JackpotServerDataEvent;
using client::net::ServerDataEvent;
using server::Fault;

struct NetworkManagerTest : testing::Test {
    NetworkManagerTest() {
        program.server.addMessage("echo", [](server::Player&, const Value& message) {
            return Value::object({{"got", message.copy()}, {"jackpots", 7}});
        });
        // Fails with the code the test put in `id`, so one message serves for different refusals.
        program.server.addMessage("refuse", [](server::Player&, const Value& message) -> Value {
            throw server::Refusal(message["id"].text());
        });
    }

    void sendEcho() {
        // Cleared first, or waitForEcho would be content with the reply to an earlier request.
        echoed = {};
        Core::gameRequestManager->send("echo").then(program.main.get(),
                                                    [this](const Value& reply) { echoed = reply["got"]; });
    }
    void waitForEcho() {
        program.waitUntil([this] { return !echoed.isMissing(); }, "the reply");
    }
    // It may be over within the tap.
    void restartBy(const char* button) {
        // Read before the tap: a restart finished within it has already raised fid, and waiting
        // for a still higher one would not end.
        const std::int64_t session = Core::bootVars["fid"].whole();
        program.tap(button);
        program.waitUntil([&] { return Core::bootVars["fid"].whole() > session; }, "the restart");
        program.waitUntilLoaded();
    }
    void useHttpOnly() {
        program.server.configure("allowHttp", "1");
        program.server.configure("forceHttp", "1");
    }

    support::Program program;
    Value echoed;
};

TEST_F(NetworkManagerTest, RequestsAreNumberedFromEachLogInOn) {
    program.launch();
    // The second round follows a restart and must count 3 again, under the new fid, rather than
    // carry on from the first.
    for (int logIn = 0; logIn < 2; ++logIn) {
        sendEcho();
        waitForEcho();
        EXPECT_EQ(echoed["req"].whole(), 3);  // after the player and the start-up data
        EXPECT_EQ(echoed["fid"], Core::bootVars["fid"]);
        Core::app->restart();
        program.waitUntilLoaded();
    }
}

TEST_F(NetworkManagerTest, ThePlayersDataAreStoredBeforeTheFeaturesHearOfAReply) {
    program.launch();
    std::vector<std::string> heard;
    Core::eventBus->add(JackpotServerDataEvent::RETURNED, program.main.get(),
                        [&](const JackpotServerDataEvent& event) { heard.push_back("jackpots " + event.data.text()); });
    Core::eventBus->add(ServerDataEvent::RETURNED, program.main.get(), [&](const ServerDataEvent& event) {
        // Checked inside the handler, because a check after the wait could not tell whether the
        // data were stored before or after the event.
        EXPECT_EQ(Core::userData->getPlayerData().serverUserData(), event.data["udata"]);
        heard.emplace_back("reply");
    });
    sendEcho();
    waitForEcho();
    // The 7 comes from the fixture's echo; the event for the jackpots precedes the general one.
    EXPECT_EQ(heard, (std::vector<std::string>{"jackpots 7", "reply"}));
}

TEST_F(NetworkManagerTest, ASpoofedRequestIsAnsweredHereUnlessARestartComesFirst) {
    program.launch();
    int answers = 0;
    const auto spoof = [&] {
        const auto request = create<GameRequest>(Value::object({{"m", "unheardOf"}}));
        request->setSpoofResponse(Value::object({{"n", 1}}));
        Core::gameRequestManager->executeRequest(request).then(program.main.get(), [&] { ++answers; });
    };
    spoof();
    // The made-up answer takes about a second: it is not there after 0.9, but is after 1.1.
    program.run(0.9);
    EXPECT_EQ(answers, 0);
    program.run(0.2);
    EXPECT_EQ(answers, 1);
    spoof();
    // The second answer is still pending here. The restart drops it, so two more seconds leave the
    // count at 1.
    Core::app->restart();
    program.run(2);
    EXPECT_EQ(answers, 1);
}

TEST_F(NetworkManagerTest, WithoutAServerThePlayerIsAskedAndOneTapLogsIn) {
    program.allowError(".net::");
    program.server.stopListening();
    program.start();
    program.waitFor("Unable to reconnect to server.");
    // The first dialog has no way to report a problem; it is offered once a retry has failed.
    EXPECT_FALSE(program.shows("Report a Problem"));
    program.tap("Try again");
    program.waitFor("Report a Problem");
    program.run(1);
    program.shoot("shell-no-server");

    program.server.listenAgain();
    program.tap("Try again");
    program.waitUntilLoaded();
    program.waitForNoDialog();
}

TEST_F(NetworkManagerTest, AChannelThatBreaksUnderTheSplashIsOfferedAgain) {
    program.allowError(".net");
    program.server.faults().add({.kind = Fault::Kind::RESET, .name = "uData"});
    program.start();
    program.tap("Retry");
    program.waitUntilLoaded();
    program.waitForNoDialog();
}

TEST_F(NetworkManagerTest, ATapBringsALostConnectionBack) {
    program.launch();
    program.allowError(".net");
    program.server.faults().add({.kind = Fault::Kind::RESET, .name = "echo"});
    sendEcho();
    // Nothing is sent again unasked: after three seconds the reply is still missing, and the tap
    // is what reconnects and gets the waiting request through.
    program.run(3);
    EXPECT_TRUE(echoed.isMissing());
    program.tapAt({5, 200});
    waitForEcho();
}

TEST_F(NetworkManagerTest, ATapBesideTheOfferThatFindsNoServerDoesNotSpendIt) {
    for (const char* struck : {".net::", "zel.cache."}) program.allowError(struck);
    program.launch();
    program.server.stopListening();
    program.run(1);
    sendEcho();
    program.waitFor("CONNECTION ERROR");
    program.run(1);
    // This tap falls beside the dialog while the server is down. Closing the dialog later, with
    // the server back, must still fetch the echo, so the failed attempt may not use up the offer.
    program.tapAt({5, 5});
    program.run(1);
    program.server.listenAgain();
    program.dialog()->close();
    waitForEcho();
    program.waitForNoDialog();
}

TEST_F(NetworkManagerTest, AMachineThatDoesNotComeIsOfferedAgainAndMayBeLeft) {
    program.launch();
    for (const char* struck : {"url load error", ".net::"}) program.allowError(struck);
    // A count of -1 keeps the fault going until clear is called, so the retry below fails as well.
    program.server.faults().add({.kind = Fault::Kind::RESET, .name = ".res", .count = -1});
    program.tap("Tile_floral");
    program.waitFor("Unable to reconnect to server.");
    program.run(1);
    program.shoot("shell-no-machine");
    program.tap("Try again");
    program.tap("HomeButton");
    program.waitUntil([] { return !Core::app->isMachineOpen(); }, "the lobby");
    program.run(10);
    EXPECT_EQ(program.dialog(), nullptr) << "he has stopped waiting for it";

    program.tap("Tile_floral");
    program.waitFor("Unable to reconnect to server.");
    // No button is tapped this time: once the fault is gone the dialog closes by itself and the
    // machine opens.
    program.server.faults().clear();
    program.waitForNoDialog();
    program.waitUntil([] { return MachineBase::open() != nullptr; }, "the machine");
}

TEST_F(NetworkManagerTest, ARequestThatStaysUnansweredIsOfferedAgain) {
    program.launch();
    program.allowError(".net");
    program.server.faults().add({.kind = Fault::Kind::LOSE, .name = "echo", .count = -1});
    sendEcho();
    // Unlike a reset, a lost message gives no sign of failure, so the program has to wait before
    // it can offer a retry; hence the limit of 120 seconds.
    ASSERT_TRUE(program.runUntil([&] { return program.dialog() != nullptr; }, 120));
    program.tap("Retry");
    program.server.faults().clear();
    waitForEcho();
    program.waitForNoDialog();
}

TEST_F(NetworkManagerTest, AfterALongAbsenceWhatWaitsIsSentAgain) {
    program.server.configure("forceDeactivateDisconnectOnAndroidMinutes", "2");
    program.launch();
    program.allowError(".net");
    program.server.faults().add({.kind = Fault::Kind::RESET, .name = "echo"});
    sendEcho();
    program.run(1);
    // The limit is configured as 2 minutes. After 1 minute away the echo is still missing, after 3
    // it has been sent again without a tap.
    for (const int minutes : {1, 3}) {
        program.stage->sendActive(false);
        platform::Loop::step(minutes * 1min);
        program.stage->sendActive(true);
        program.run(1);
        EXPECT_EQ(echoed.isMissing(), minutes < 2);
    }
    program.waitForNoDialog();
}

TEST_F(NetworkManagerTest, AnOfferToPlayOnConnectsAgain) {
    program.launch();
    Core::gameRequestManager->resetSocket(true);
    Core::networkManager->displayRetry();
    program.tap("KEEP PLAYING");
    program.waitFor("Trying to connect to the server...");
    program.waitForNoDialog();
    EXPECT_TRUE(Core::gameRequestManager->checkSocketIfConnected());
}

TEST_F(NetworkManagerTest, ErrorsOfTheChannelAreExplainedAndRestart) {
    // The cases share one program, so the count adds up: the old session is not counted as fatal,
    // the unrecognised user makes it 1 and the unheard-of code 2.
    const struct {
        const char* error;
        const char* text;
        const char* button;
        int fatalErrors;  // so far
    } cases[] = {
        {"MSG_OLD_SESSION", "There's another Velvet Queens * session active elsewhere.*", "Ok", 0},
        {"MSG_UNRECOGNISED_USER", "Sorry, our system got confused.*", "Ok", 1},
        {"MSG_UNHEARD_OF", "Oops, something went wrong.*", "Ok", 2},
    };
    useHttpOnly();
    program.launch();
    program.allowError(".net");
    for (const auto& c : cases) {
        Core::gameRequestManager->send("refuse", {{"id", c.error}});
        program.waitFor(c.text);
        program.run(1);
        program.shoot(std::string("shell-") + c.error);
        EXPECT_EQ(Core::localStats->fatalErrorCount->get().whole(), c.fatalErrors);
        restartBy(c.button);
    }
}

TEST_F(NetworkManagerTest, APageThatRefusesRestarts) {
    program.launch();
    program.allowError(".net");
    // The false signature makes the page refuse, and the way out is again a restart, this time
    // under the button Continue.
    Core::server->setSsig("forged");
    Core::server->executeRequest(create<ServerRequest>(Core::serverPath + "remote/reward.php"));
    program.waitFor("Error contacting the server");
    restartBy("Continue");
}

TEST_F(NetworkManagerTest, AStartThatIsAlwaysRefusedEndsInADialog) {
    program.expectError("MSG_UNHEARD_OF");
    program.server.addMessage("getInitData",
                              [](server::Player&, const Value&) -> Value { throw server::Refusal("MSG_UNHEARD_OF"); });
    program.start();
    int restarts = 0;
    Core::eventBus->add(AppEvent::SOFT_RESET, program.main.get(), [&] { ++restarts; });
    program.waitFor("Oops, something went wrong.*");
    // Five more seconds show that the dialog ends the series: three restarts, and no fourth behind
    // it.
    program.run(5);
    EXPECT_EQ(restarts, 3);
}

}  // namespace
