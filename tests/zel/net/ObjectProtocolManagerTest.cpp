/*
 * Tests how one queue of requests moves between a socket and an HTTP protocol. With true passed to
 * addProtocol, a lost connection hands the queue to the other protocol and the player is asked;
 * accepting the retry then sends its head again. The server's count in carriedOut tells a request
 * that was merely written twice from one that was performed twice.
 */
#include "base/Gate.h"
#include "tests/zel/net/GameChannel.h"

namespace {

using base::Value;
using nettest::runFor;
using nettest::runUntil;
using platform::Loop;
using server::Fault;
using Kind = Fault::Kind;

using ObjectProtocolManagerTest = nettest::GameChannel;

TEST_F(ObjectProtocolManagerTest, GoesToHttpAndBackWithoutLosingARequest) {
    manager->addProtocol(socket, true);
    manager->addProtocol(http, true);
    // The server carries spin out but its reply is lost, so spin stays at the head and the next
    // two wait behind it.
    server.faults().add({.kind = Kind::DROP, .name = "spin"});
    const auto spin = execute("spin");
    ASSERT_TRUE(runUntil([&] { return carriedOut["spin"] == 1; }));
    const auto bet = execute("bet");
    const auto collect = execute("collect");

    // The server goes away. A tap finds nobody there, which brings the other road into play.
    server.stopListening();
    ASSERT_TRUE(runUntil([&] { return !isLocked; }));
    socket->tryNewSocket();
    ASSERT_TRUE(runUntil([&] { return isAsked; }));
    EXPECT_EQ(manager->getProtocol(), http);
    EXPECT_EQ(http->getRequestList(), (std::vector<Request>{spin, bet, collect}));
    ASSERT_EQ(uploads.size(), 1u);
    EXPECT_EQ(uploads[0].fields["repSrc"].text(), "autoreport");

    // It comes back, answers the first post, and is silent at the second.
    server.listenAgain();
    server.faults().add({.kind = Kind::DROP, .name = "bet"});
    isAsked = false;
    manager->acceptRetry();
    // The retry waits a full second: after 999 ms and some real traffic spin is still open, and
    // one more millisecond sends it.
    Loop::step(999ms);
    runFor(10ms);
    EXPECT_FALSE(spin->isComplete());
    Loop::step(1ms);
    ASSERT_TRUE(runUntilComplete(spin));
    ASSERT_TRUE(runUntil([&] { return carriedOut["bet"] == 1; }));
    const auto jackpots = execute("progressiveJackpots");  // taken here, and kept where it would not have been
    // bet gets no reply within the ten seconds of a post, so the queue goes back to the socket,
    // without spin, which has been answered.
    Loop::step(10s);
    EXPECT_TRUE(isAsked);
    EXPECT_EQ(manager->getProtocol(), socket);
    EXPECT_EQ(socket->getRequestList(), (std::vector<Request>{bet, collect, jackpots}));

    manager->acceptRetry();
    ASSERT_TRUE(runUntilComplete(collect));
    for (const auto& request : {spin, bet, collect}) {
        EXPECT_TRUE(isOwnReply(request));
        // spin and bet were both written over both protocols, yet the server performed each of
        // them once.
        EXPECT_EQ(carriedOut[request->getSendObject()["m"].text()], 1);
    }
}

TEST_F(ObjectProtocolManagerTest, WithoutFailoverTheFirstToConnectStaysAlone) {
    manager->addProtocol(socket);
    manager->addProtocol(http);
    ASSERT_TRUE(runUntilComplete(execute("bet")));
    server.stopListening();
    ASSERT_TRUE(runUntil([&] { return !isLocked; }));
    // The same loss as above, but here the request stays with the socket and the retry goes over
    // it again.
    const auto spin = execute("spin");
    socket->tryNewSocket();
    ASSERT_TRUE(runUntil([&] { return isAsked; }));
    EXPECT_EQ(manager->getProtocol(), socket);
    server.listenAgain();
    manager->acceptRetry();
    EXPECT_TRUE(runUntilComplete(spin));
    EXPECT_TRUE(isOwnReply(spin));
}

TEST_F(ObjectProtocolManagerTest, ARequestThatNobodyTakesFailsOnceItsCallerHasReturned) {
    int failures = 0;
    const auto fail = [&] {
        // The failure is held back until the gate is left, so a listener added after
        // executeRequest still hears it: failures is 0 inside and 1 afterwards.
        base::Gate::enter([&] {
            const Request request = make("bet");
            manager->executeRequest(request);
            request->signalError.add(manager.get(), [&] { ++failures; });
            EXPECT_EQ(failures, 0);
        });
    };
    fail();
    EXPECT_EQ(failures, 1);
    manager->addProtocol(socket);
    manager->stop();
    failures = 0;
    fail();
    EXPECT_EQ(failures, 1);
    EXPECT_EQ(carriedOut["bet"], 0);
    EXPECT_TRUE(errors.empty()) << "its owner would open a dialog over the one that has stopped it";
}

TEST_F(ObjectProtocolManagerTest, StopsAndStartsAgainWithoutHearingItsOldProtocols) {
    manager->addProtocol(http, true);
    manager->addProtocol(http, true);
    // The reply takes 30 ms and stop() comes before it. The 50 ms of traffic at the end leave it
    // time to arrive, so an open request there means that its old protocol is no longer heard.
    server.faults().add({.kind = Kind::DELAY, .name = "spin", .delay = std::chrono::milliseconds(30)});
    const auto lost = execute("spin");
    ASSERT_TRUE(runUntil([&] { return carriedOut["spin"] == 1; }));
    manager->stop();
    // Asked for while stopped, bet is neither sent nor kept for the time after reset().
    const auto swallowed = execute("bet");
    manager->reset();
    EXPECT_EQ(manager->getProtocol(), nullptr);
    manager->addProtocol(socket);
    const auto collect = execute("collect");
    ASSERT_TRUE(runUntilComplete(collect));
    runFor(50ms);
    EXPECT_FALSE(lost->isComplete());
    EXPECT_FALSE(swallowed->isComplete());
    EXPECT_EQ(carriedOut["bet"], 0);
    EXPECT_EQ(manager->getProtocol(), socket);
}

}  // namespace
