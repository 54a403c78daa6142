/*
 * Runs requests against a small HTTP server in the test process and checks what is sent and which
 * signals come back. The fixture's request() ties the signals of a request to the list heard, and
 * the server answers with whatever reply holds when it is asked, so a test sets reply first,
 * executes and then waits with hears(). The retry test holds the clock and steps it, and another
 * test puts a manager in front that keeps the running requests.
 */
#include "zel/net/HttpRequest.h"

#include <gtest/gtest.h>

#include "platform/Clock.h"
#include "platform/net/TestServer.h"
#include "zel/net/HttpManager.h"

namespace {

using base::Value;
using nettest::Asked;
using nettest::Reply;
using nettest::runUntil;
using platform::Clock;
using platform::Loop;
using zel::net::HttpManager;
using zel::net::HttpRequest;

struct HttpRequestTest : testing::Test {
    // A test that holds the clock may stop early at an ASSERT, so the release sits here.
    ~HttpRequestTest() override { Clock::release(); }

    std::shared_ptr<HttpRequest> request(HttpRequest::ResponseFormat format = HttpRequest::TEXT,
                                         const std::string& path = "/") {
        const auto made = base::create<HttpRequest>(server.url(path), format);
        made->signalComplete.add(made.get(), [this] { heard.push_back("complete"); });
        made->signalError.add(made.get(), [this] { heard.push_back("error"); });
        made->signalFatalError.add(made.get(), [this] { heard.push_back("fatal"); });
        return made;
    }
    // Waits for the expected number of entries, then compares the whole list; entries pile up over
    // a test, so later calls repeat the earlier ones.
    bool hears(const std::vector<std::string>& expected) {
        return runUntil([&] { return heard.size() >= expected.size(); }) && heard == expected;
    }
    std::size_t asks() const { return server.asked().size(); }

    std::vector<std::string> heard;
    Reply reply;
    // The handler reads reply anew each time; reply is declared first so that it outlives the
    // server.
    nettest::HttpServer server{[this](const Asked&) { return reply; }};
};

TEST_F(HttpRequestTest, SendsItsVariablesWhereTheirMethodWantsThem) {
    reply.body = "coins=5&name=a%20b";
    const auto get = request(HttpRequest::VARIABLES);
    get->addGetVar("a", 1);
    get->execute(5s);
    ASSERT_TRUE(hears({"complete"}));
    EXPECT_EQ(get->getData()["name"].text(), "a b");

    const auto post = request(HttpRequest::TEXT, "/path?b=0");
    // The path has a query already, so the variable joins it with an ampersand, and the one inside
    // the value is escaped as %26.
    post->appendGetObject(Value::object({{"a", "x&y"}}));
    post->appendPostObject(Value::object({{"c", 2}}));
    post->addRequestHeader("X-Kind", "test");
    post->execute(5s);
    ASSERT_TRUE(hears({"complete", "complete"}));
    EXPECT_EQ(post->getData().text(), reply.body);

    const auto raw = request();
    // The length is given because the zero byte would otherwise end the string.
    raw->setPostData(std::string("\0\1", 2), "binary/octet-stream");
    raw->execute(5s);
    ASSERT_TRUE(hears({"complete", "complete", "complete"}));
    EXPECT_EQ(raw->getMethodName(), "2");

    const auto asked = server.asked();
    EXPECT_EQ(asked[0].line, "GET /?a=1 HTTP/1.1");
    EXPECT_EQ(asked[1].line, "POST /path?b=0&a=x%26y HTTP/1.1");
    EXPECT_EQ(asked[1].body, "c=2");
    EXPECT_EQ(asked[1].header("X-Kind"), "test");
    EXPECT_EQ(asked[2].header("Content-Type"), "binary/octet-stream");
    EXPECT_EQ(asked[2].body, std::string("\0\1", 2));
}

TEST_F(HttpRequestTest, TriesAgainAfterItsDelayUntilNoRetryIsLeft) {
    reply.silent = true;
    Clock::hold();
    const auto tried = request();
    tried->setRetries(2, 1s);
    tried->execute(15s);
    // Two retries make three attempts. Each runs into its limit of 15 seconds, and after the first
    // two the next request may come only when the full second is over, which 999 ms and then 1 ms
    // show.
    for (std::size_t attempt = 1; attempt <= 3; ++attempt) {
        ASSERT_TRUE(runUntil([&] { return asks() == attempt; }));
        EXPECT_EQ(heard.size(), 0u);
        Loop::step(15s);
        if (attempt < 3) {
            Loop::step(999ms);
            nettest::runFor(5ms);
            EXPECT_EQ(asks(), attempt);
            Loop::step(1ms);
        }
    }
    EXPECT_TRUE(hears({"fatal"}));
}

TEST_F(HttpRequestTest, ALostConnectionIsFatalAndACancelledOneIsSilent) {
    reply = {200, "", "content that never all comes", 5};
    const auto lost = request();
    lost->execute(5s);
    EXPECT_TRUE(hears({"fatal"}));
    const auto cancelled = request();
    cancelled->execute(5s);
    // Cancelling only after the server has been asked makes sure that the request is under way.
    ASSERT_TRUE(runUntil([&] { return asks() == 2; }));
    cancelled->cancelLoader();
    nettest::runFor(20ms);
    EXPECT_EQ(heard, std::vector<std::string>{"fatal"});
}

// A protocol above the request: replies that are empty, or that say so, are none.
struct Strict : HttpRequest {
    using HttpRequest::HttpRequest;
    bool errorCheckResponse(const Value& raw) override { return raw.text() != "bad"; }
};

TEST_F(HttpRequestTest, TheManagerHearsFirstAndTheRequestMayGoOnceMore) {
    const auto manager = base::create<HttpManager>();
    manager->signalRequestComplete.add(manager.get(), [&] { heard.push_back("manager complete"); });
    manager->signalError.add(manager.get(), [&] { heard.push_back("manager error"); });
    reply.body = "bad";
    auto strict = base::create<Strict>(server.url("/strict"));
    strict->addGetVar("id", "5");
    strict->signalComplete.add(strict.get(), [&] { heard.push_back("complete"); });
    strict->signalError.add(strict.get(), [&](HttpRequest& again) {
        heard.push_back("error");
        EXPECT_FALSE(manager->doesRequestExistForExplicitURL(again, {})) << "it has ended";
        // The new reply has to be set before the request goes out again, or it would be refused
        // once more.
        reply.body = "good";
        manager->executeRequest(sharedFrom(&again));
    });
    manager->executeRequest(strict);
    const HttpRequest same(server.url("/strict"));
    // The stored text 5 and the number 5 count as the same variable.
    EXPECT_EQ(manager->doesRequestExistForExplicitURL(same, {{"id", 5}}), strict);
    EXPECT_FALSE(manager->doesRequestExistForExplicitURL(same, {{"id", 6}}));
    strict.reset();  // the manager holds it
    EXPECT_TRUE(hears({"manager error", "error", "manager complete", "complete"}));

    const auto kept = request();
    for (const auto& running : {kept, request()}) manager->executeRequest(running);
    // Requests for which the predicate is true are dropped, so only kept is still heard.
    manager->clear([&](const HttpRequest& running) { return &running != kept.get(); });
    EXPECT_TRUE(hears({"manager error", "error", "manager complete", "complete", "manager complete", "complete"}));
    manager->executeRequest(request());
    manager->clear();
    nettest::runFor(20ms);
    EXPECT_EQ(heard.size(), 6u);
}

TEST_F(HttpRequestTest, AStatusOfFailureIsNoReply) {
    for (const int status : {404, 500}) {
        heard.clear();
        reply = {status, "", R"({"message":"busy"})"};
        const std::size_t before = asks();
        const auto refused = request();
        refused->setRetries(1);
        refused->execute(5s);
        EXPECT_TRUE(hears({"fatal"})) << status;
        // One retry makes two questions, even for a status like 404 that came with a body.
        EXPECT_EQ(asks(), before + 2) << status;
    }
}

}  // namespace
