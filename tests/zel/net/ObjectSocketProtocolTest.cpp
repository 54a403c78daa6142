/*
 * Drives the socket protocol through the manager against a game server whose faults are planned in
 * advance. A connection starts with a login, "auth", and then the queue is written one request at
 * a time, the next one when the head has been answered. What gets no answer is written again, so
 * the tests compare the replies with carriedOut, the server's own count: writing twice must not
 * mean playing twice. Loop::step moves the timers; runUntil and runFor let real traffic through.
 */
#include "base/Error.h"
#include "base/Gate.h"
#include "platform/net/Interfaces.h"
#include "tests/zel/net/GameChannel.h"

namespace {

using base::Value;
using nettest::runFor;
using nettest::runUntil;
using platform::Loop;
using platform::net::Interfaces;
using server::Fault;
using Kind = Fault::Kind;

struct ObjectSocketProtocolTest : nettest::GameChannel {
    ObjectSocketProtocolTest() { manager->addProtocol(socket, true); }
    // One test pretends that the network is gone, and an ASSERT may leave it halfway, so the list
    // is unset here.
    ~ObjectSocketProtocolTest() override { Interfaces::set(std::nullopt); }

    // Answers a message with an error, once.
    void refuseOnce(const std::string& id) {
        // The flag lives in the handler: exchange returns its old value, so the first message
        // throws and later ones are echoed. Another call puts in a new handler, which refuses once
        // again.
        server.addMessage("refused", [id, isRefused = false](server::Player&, const Value& message) mutable {
            if (!std::exchange(isRefused, true)) throw server::Refusal(id);
            return Value::object({{"echo", message["echo"]}});
        });
    }
};

TEST_F(ObjectSocketProtocolTest, SendsOneAfterTheOtherAndRefusesWhatIsAskedAlready) {
    std::vector<std::string> answered;
    manager->signalRequestComplete.add(manager.get(), [&](const zel::net::ObjectRequest& request) {
        answered.push_back(request.getSendObject()["m"].text());
    });
    const auto spin = execute("spin");
    // Refused because the same message is at the head. mayRepeat lifts that for the next one.
    const auto again = execute("spin");
    const auto eachCounts = make("spin");
    eachCounts->mayRepeat = true;
    manager->executeRequest(eachCounts);
    const auto bet = execute("bet");
    const auto secondBet = execute("bet");  // only the head counts
    // Also refused, though nothing like it is queued, so a refusal doesn't always mean a
    // repetition.
    const auto jackpots = execute("progressiveJackpots");
    ASSERT_TRUE(runUntilComplete(secondBet));
    runFor(10ms);
    EXPECT_EQ(answered, (std::vector<std::string>{"spin", "spin", "bet", "bet"}));
    for (const auto& request : {spin, eachCounts, bet, secondBet}) {
        EXPECT_TRUE(isOwnReply(request));
        // The mark shows what has been written to the socket; the two refused requests below lack
        // it.
        EXPECT_EQ(request->getSendObject()["resend"].whole(), 1);
        EXPECT_FALSE(request->getSendObject().has("cst"));
    }
    for (const auto& request : {again, jackpots}) {
        EXPECT_EQ(request->getErrorObject()["err"].text(), "Refused");
        EXPECT_FALSE(request->getSendObject().has("resend"));
    }
}

TEST_F(ObjectSocketProtocolTest, AListenerMayFailOrClearTheQueue) {
    int failures = 0;
    // An exception from a listener ends up here and must not hold up the queue: bet is still sent
    // after spin's listener has thrown.
    base::Gate::setErrorHandler([&](const std::exception_ptr&) { ++failures; });
    const auto spin = execute("spin");
    const auto bet = execute("bet");
    const auto collect = execute("collect");
    spin->signalComplete.add(spin.get(), [] { throw base::Error("A reel is missing"); });
    std::shared_ptr<zel::net::ObjectRequest> last;
    // Changes the queue in the middle of the reply to bet. collect was waiting and must not be
    // completed any more, while the new spin has to go out, which makes two of them with the
    // first.
    bet->signalComplete.add(bet.get(), [&] {
        manager->clear();
        last = execute("spin");
        socket->tryNewSocket();
    });
    ASSERT_TRUE(runUntil([&] { return last && last->isComplete(); }));
    EXPECT_EQ(failures, 1);
    EXPECT_FALSE(collect->isComplete());
    EXPECT_EQ(carriedOut["spin"], 2);
    // The handler holds a reference to failures, so it goes before that variable does.
    base::Gate::setErrorHandler(nullptr);
}

TEST_F(ObjectSocketProtocolTest, WhateverFailsEachRequestIsCarriedOutOnceAndGetsItsOwnReply) {
    using std::chrono::milliseconds;
    const Fault faults[] = {
        {.kind = Kind::LOSE},
        {.kind = Kind::DROP},
        {.kind = Kind::DROP, .count = 6},
        {.kind = Kind::DELAY, .delay = milliseconds(60)},  // the reply to the second writing comes first
        {.kind = Kind::SPLIT, .delay = milliseconds(5)},
        {.kind = Kind::CUT, .bytes = 0},
        {.kind = Kind::CUT, .bytes = 20},
        {.kind = Kind::RESET},
        {.kind = Kind::REPEAT},
        {.kind = Kind::GARBLE},
    };
    int rounds = 0;
    // Ten faults strike in three phases each, which makes 30 rounds; fault is a copy because its
    // name changes with the phase.
    for (Fault fault : faults) {
        for (const char* phase : {"auth", "spin", "bet"}) {
            // The inner parentheses make a std::string first; two bare character pointers could
            // not be added.
            SCOPED_TRACE(phase + (", fault " + std::to_string(int(fault.kind))));
            fault.name = phase;
            server.faults().add(fault);
            // Drops the connection of the last round, so that a new login takes place for a fault
            // in "auth" to strike.
            socket->resetSocket(true);
            socket->tryNewSocket();
            const auto spin = execute("spin");
            const auto bet = execute("bet");
            const auto collect = execute("collect");
            ASSERT_TRUE(playUntilComplete(collect));
            ++rounds;
            for (const auto& request : {spin, bet, collect}) {
                EXPECT_TRUE(isOwnReply(request));
                // The counts run on across rounds, so in round 7 each message must have been
                // carried out seven times, neither lost nor doubled.
                EXPECT_EQ(carriedOut[request->getSendObject()["m"].text()], rounds);
            }
            // Some faults may not be used up, such as the one with a count of 6, and would spill
            // into the next round.
            server.faults().clear();
        }
    }
    EXPECT_EQ(restarts, 0);
}

TEST_F(ObjectSocketProtocolTest, AsksThePlayerAfterTheFifthTimeOut) {
    server.faults().add({.kind = Kind::DROP, .name = "spin", .count = -1});
    const auto spin = execute("spin");
    ASSERT_TRUE(runUntil([&] { return carriedOut["spin"] == 1; }));
    const auto bet = execute("bet");
    // A writing has 15 s to be answered and the next follows a second later, hence steps of 16 s.
    // Four of them pass without a word to the player; the fifth time-out comes after 4 * 16 + 15 =
    // 79 s, and the two steps below close in on it to the millisecond.
    for (int writing = 1; writing <= 4; ++writing) {
        Loop::step(16s);
        runFor(5ms);
    }
    Loop::step(14999ms);
    EXPECT_FALSE(isAsked);
    Loop::step(1ms);
    EXPECT_TRUE(isAsked);
    EXPECT_EQ(errors, std::vector<std::string>{"Connection timeout"});
    EXPECT_EQ(socket->getRequestList(), (std::vector<Request>{spin, bet}));
    Loop::step(100s);
    EXPECT_FALSE(socket->isSocketConnected()) << "it waits for the player";

    server.faults().clear();
    manager->acceptRetry();
    ASSERT_TRUE(runUntilComplete(bet));
    EXPECT_TRUE(isOwnReply(spin));
    // Written again and again, spin was still performed a single time, and its repetition got the
    // reply.
    EXPECT_EQ(carriedOut["spin"], 1);
    Loop::step(100s);  // the last time-out finds nothing to do
    EXPECT_EQ(errors.size(), 1u);
}

TEST_F(ObjectSocketProtocolTest, AServerWithoutTimeHasNotFailedTheRequest) {
    for (const char* id : {"MSG_REQUEST_TIMEOUT", "MSG_SOCKET_TIMEOUT", "MSG_SERVER_INTERNAL_TIMEOUT"}) {
        refuseOnce(id);
        const auto refused = make("refused");
        // Gathers whatever the promise says, so "answered" alone also rules out a failure beside
        // it. The ten steps of a second below stay under the limit of 15 s, so the repetition must
        // come from the refusal itself.
        std::string outcome;
        manager->executeRequest(refused)
            .then(manager.get(), [&] { outcome += "answered"; })
            .otherwise(manager.get(), [&] { outcome += "failed"; });
        // It does not wait for its own time-out.
        for (int second = 0; second < 10 && !runUntilComplete(refused, 100ms); ++second) Loop::step(1s);
        EXPECT_EQ(outcome, "answered") << id;
    }
    EXPECT_TRUE(errors.empty());
}

TEST_F(ObjectSocketProtocolTest, ServerErrorsEndTheSessionOrTheGame) {
    refuseOnce("MSG_OLD_SESSION");
    auto refused = execute("refused");
    ASSERT_TRUE(runUntil([&] { return !errors.empty(); }));
    EXPECT_EQ(errors, std::vector<std::string>{"MSG_OLD_SESSION"});
    EXPECT_EQ(manager->getProtocolRequestLength(), 1);
    // An old session leaves the refused request in the queue, so it is removed before the second
    // half starts.
    manager->clear();
    socket->tryNewSocket();

    refuseOnce("MSG_ANY_OTHER");
    refused = execute("refused");
    ASSERT_TRUE(runUntil([&] { return restarts == 1; }));
    EXPECT_TRUE(nextReport.starts_with("Error message from server in onSocketMessageRecieved: {"));
    EXPECT_TRUE(socket->inRestartProcess());
    EXPECT_TRUE(isLocked);
    // Once a restart is under way this must not open a connection again.
    socket->tryNewSocket();
    runFor(20ms);
    EXPECT_FALSE(socket->isSocketConnected());
}

TEST_F(ObjectSocketProtocolTest, ARefusedLoginIsAnErrorAlsoOnTheWayBack) {
    // Answers the login with a status other than "ok" and expects the connection to end with spin
    // unsent. Messages end in a zero byte, and the string_view needs its explicit length, as "\0"
    // alone would be an empty text.
    const nettest::TestServer strict([](nettest::Client& client) {
        client.readTo(std::string_view("\0", 1));
        client.send(std::string(R"({"m":"auth","req":0,"status":"full"})") + '\0');
        EXPECT_EQ(client.readTo(std::string_view("\0", 1)), "") << "nothing is sent without a login";
    });
    socket->setConnection("127.0.0.1", strict.port());
    execute("spin");
    ASSERT_TRUE(runUntil([&] { return errors.size() == 1; }));
    socket->tryNewSocket();
    ASSERT_TRUE(runUntil([&] { return errors.size() == 2; }));
    EXPECT_EQ(errors.back(), "receivedObject");
    runFor(10ms);
}

TEST_F(ObjectSocketProtocolTest, ALoginForWhichTheServerHadNoTimeIsSentAgain) {
    const nettest::TestServer busy([](nettest::Client& client) {
        // Three replies on one connection: no time for the login, the login accepted when it is
        // written again, and then the answer to spin.
        for (const char* outcome : {R"("err":"MSG_SERVER_INTERNAL_TIMEOUT")", R"("status":"ok")", R"("echo":1)"}) {
            client.readTo(std::string_view("\0", 1));
            client.send(std::string("{") + outcome + "}" + '\0');
        }
    });
    socket->setConnection("127.0.0.1", busy.port());
    const auto spin = execute("spin");
    for (int second = 0; second < 10 && !runUntilComplete(spin, 100ms); ++second) Loop::step(1s);
    EXPECT_TRUE(spin->isComplete());
    EXPECT_TRUE(errors.empty());
}

TEST_F(ObjectSocketProtocolTest, HearsNothingMoreOnceItHasEndedInItsOwnCall) {
    const nettest::TestServer hasty([](nettest::Client& client) {
        client.readTo(std::string_view("\0", 1));
        const std::string refusal = std::string(R"({"m":"auth","status":"full"})") + '\0';
        // Both refusals go out in one piece, so the second can already be there when the listener
        // drops the protocol during the first.
        client.send(refusal + refusal);
        client.read(1);
    });
    auto brief = base::create<zel::net::ObjectSocketProtocol>();
    brief->setConnection("127.0.0.1", hasty.port());
    brief->setAuthObject(Value::object());
    int refusals = 0;
    // brief was not given to the manager, so this reset() can end it in the middle of its own
    // signal.
    brief->signalError.add(manager.get(), [&] {
        ++refusals;
        brief.reset();
    });
    brief->executeRequest(make("spin"));
    ASSERT_TRUE(runUntil([&] { return !brief; }));
    runFor(10ms);
    EXPECT_EQ(refusals, 1);
}

TEST_F(ObjectSocketProtocolTest, LeavesTheWayBackToThePlayer) {
    const auto lose = [&] {
        server.faults().add({.kind = Kind::RESET, .name = "spin"});
        const auto spin = execute("spin");
        ASSERT_TRUE(runUntil([&] { return !isLocked; }));
        EXPECT_FALSE(socket->isSocketConnected());
        EXPECT_EQ(manager->getProtocolRequestLength(), 1);
    };
    Interfaces::set({{{"wifi", "wlan0", false}}});
    // The network counts as lost within the two seconds after a loss, not at once: in the fourth
    // pass connectionsLost is still 0 after lose() and 1 when the loop is done.
    for (int loss = 1; loss <= 4; ++loss) {
        lose();
        EXPECT_EQ(connectionsLost, 0);
        Loop::step(2s);
        // Set by hand, so that the next wait for !isLocked sees a new release and not the one
        // before.
        isLocked = true;
        socket->tryNewSocket();
        ASSERT_TRUE(runUntil([&] { return manager->getProtocolRequestLength() == 0; }));
    }
    EXPECT_EQ(connectionsLost, 1) << "no network, four times in a row";

    // Three connections that bring no login are enough.
    Interfaces::set(std::nullopt);
    server.faults().add({.kind = Kind::CUT, .name = "auth", .count = 3});
    lose();
    for (int attempt = 1; attempt <= 3; ++attempt) {
        // Still true at the start of the third attempt; it is the failure of that one that turns
        // to a restart, without asking the player.
        EXPECT_TRUE(socket->canReconnect());
        EXPECT_FALSE(socket->inRestartProcess());
        isLocked = true;
        socket->tryNewSocket();
        ASSERT_TRUE(runUntil([&] { return !isLocked; }));
    }
    EXPECT_FALSE(socket->canReconnect());
    EXPECT_TRUE(socket->inRestartProcess());
    EXPECT_FALSE(isAsked);
}

TEST_F(ObjectSocketProtocolTest, ASwitchOfTheDebuggerSilencesIt) {
    // The switch holds back the requests but not the connection. spin stays queued and is sent
    // once the switch is off and tryNewSocket() is called.
    debugger.setRegister("block_all_node_requests", true);
    const auto spin = execute("spin");
    ASSERT_TRUE(runUntil([&] { return socket->isSocketConnected(); }));
    runFor(20ms);
    EXPECT_EQ(carriedOut["spin"], 0);
    debugger.setRegister("block_all_node_requests", false);
    socket->tryNewSocket();
    EXPECT_TRUE(runUntilComplete(spin));
}

}  // namespace
