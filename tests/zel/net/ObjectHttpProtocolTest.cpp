/*
 * Runs the request manager with HTTP as its protocol against a local server whose reply a test can
 * swap while it runs. A request goes from execute() through the manager's queue into a post, and
 * the result is read from the request, from the recorded posts or from what the fixture noted,
 * such as errors and isAsked. Loop::step moves the timers, while runUntil and runFor let real
 * traffic through.
 */
#include "base/Json.h"
#include "tests/zel/net/GameChannel.h"

namespace {

using base::Value;
using nettest::runFor;
using nettest::runUntil;
using platform::Loop;

struct ObjectHttpProtocolTest : nettest::GameChannel {
    ObjectHttpProtocolTest() {
        manager->addProtocol(http, true);
        http->setUrl(proxy.url("/"));
    }

    // The server copies this for every post, so assigning to it changes the next answer. It stands
    // before proxy and so outlives the server that reads it.
    nettest::Reply reply{.body = R"({"m":"spin"})"};
    nettest::HttpServer proxy{[this](const nettest::Asked&) { return reply; }};
};

TEST_F(ObjectHttpProtocolTest, EveryPostCarriesTheLogin) {
    http->setAuthObject(Value::object({{"uid", "7"}, {"fid", "of the login"}}));
    const auto spin = execute("spin");
    const auto bet = execute("bet");
    ASSERT_TRUE(runUntilComplete(bet));
    const auto asked = proxy.asked();
    ASSERT_EQ(asked.size(), 2u);
    EXPECT_EQ(asked[0].line, "POST / HTTP/1.1");
    const Value post = base::json::parse(asked[0].body).value();
    EXPECT_EQ(post["m"].text(), "spin");
    EXPECT_EQ(post["uid"].text(), "7");
    EXPECT_EQ(post["fid"].text(), "of the login");
    EXPECT_EQ(post["cst"].whole(), serverTimeSec());
    // The post is written before the mark is set: its body lacks resend, while the request's own
    // object has it afterwards.
    EXPECT_FALSE(post.has("resend"));
    EXPECT_EQ(spin->getSendObject()["resend"].whole(), 1);
}

TEST_F(ObjectHttpProtocolTest, AReplyThatIsNoneStopsTheQueue) {
    // null and 42 are valid JSON but no objects, the next two don't parse, and the last is an
    // object that names the error itself.
    for (const char* body : {"null", "42", "", "<html>", R"({"err":"Invalid JSON","data":"x"})"}) {
        SCOPED_TRACE(body);
        reply.body = body;
        errors.clear();
        const auto spin = execute("spin");
        const auto bet = execute("bet");
        ASSERT_TRUE(runUntil([&] { return !errors.empty(); }));
        runFor(5ms);
        EXPECT_EQ(errors, std::vector<std::string>{"Invalid JSON"});
        EXPECT_EQ(spin->getErrorObject()["err"].text(), "Invalid JSON");
        // Without the mark, bet was not written behind the failed spin. Both are still queued,
        // hence the length of 2.
        EXPECT_FALSE(bet->getSendObject().has("resend"));
        EXPECT_EQ(manager->getProtocolRequestLength(), 2);
        manager->clear();
    }
}

TEST_F(ObjectHttpProtocolTest, AServerWithoutTimeIsAskedAgain) {
    reply.body = R"({"err":"MSG_SERVER_INTERNAL_TIMEOUT"})";
    const auto spin = execute("spin");
    ASSERT_TRUE(runUntil([&] { return isAsked; }));
    reply.body = R"({"m":"spin"})";
    manager->acceptRetry();
    Loop::step(1s);
    EXPECT_TRUE(runUntilComplete(spin));
    EXPECT_TRUE(spin->getErrorObject().isNothing() && errors.empty());
}

TEST_F(ObjectHttpProtocolTest, AReplyIsNotTakenForThatOfANewerRequest) {
    std::shared_ptr<zel::net::ObjectRequest> bet;
    // Fires for the reply to spin, before spin is completed. The queue is emptied and bet becomes
    // its head, so whatever is left of the old call must not hand spin's reply to bet. The guard
    // keeps bet's own reply from starting this over.
    http->signalConnectSuccess.add(http.get(), [&] {
        if (bet) return;
        manager->clear();
        reply.body = R"({"m":"bet"})";
        bet = execute("bet");
    });
    const auto spin = execute("spin");
    ASSERT_TRUE(runUntil([&] { return bet && bet->isComplete(); }));
    EXPECT_EQ(bet->getReceivedObject()["m"].text(), "bet");
    EXPECT_FALSE(spin->isComplete());
}

TEST_F(ObjectHttpProtocolTest, TriesAgainWhenAskedTo) {
    reply.silent = true;
    const auto spin = execute("spin");
    ASSERT_TRUE(runUntil([&] { return proxy.asked().size() == 1; }));
    // A post may take ten seconds: nobody is asked at 9999 ms, and the player is asked one
    // millisecond later.
    Loop::step(9999ms);
    EXPECT_FALSE(isAsked);
    Loop::step(1ms);
    EXPECT_TRUE(isAsked);

    reply = {.body = "cut", .cutAfter = 1};
    isAsked = false;
    manager->acceptRetry();
    Loop::step(1s);
    ASSERT_TRUE(runUntil([&] { return isAsked; }));
    EXPECT_EQ(uploads.size(), 1u);

    reply = {.body = "{}"};
    manager->acceptRetry();
    Loop::step(1s);
    EXPECT_TRUE(runUntilComplete(spin));
    Loop::step(20s);

    manager->acceptRetry();  // with nothing to send it asks for the socket
    EXPECT_EQ(switches, 1);
    EXPECT_EQ(http->getErrorObject()["err"].text(), "Http Connect Forced Error");
}

TEST_F(ObjectHttpProtocolTest, AStatusOfFailureIsALostConnection) {
    reply = {503, "", R"({"message":"busy"})"};
    bool isLost = false;
    http->signalConnectError.add(http.get(), [&] { isLost = true; });
    bool isAnswered = false;
    http->signalRequestComplete.add(http.get(), [&] { isAnswered = true; });
    execute("spin");
    // Waiting for either signal ends the test early if the busy reply is wrongly taken for an
    // answer.
    EXPECT_TRUE(runUntil([&] { return isLost || isAnswered; }));
    EXPECT_FALSE(isAnswered);
}

}  // namespace
