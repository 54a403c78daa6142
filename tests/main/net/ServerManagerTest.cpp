/*
 * Checks how ServerManager sends requests, reads replies and reports failures, against an HTTP
 * server that the test runs itself. A test sets `reply`, lets a request go out, and then compares
 * what settled the promise, which of the manager's signals fired and which address the server was
 * asked for. Static members of Core carry the server path and the player's surroundings, so they
 * are set before a request and cleared after each test. Answers arrive while the loop turns, hence
 * the waits in runUntil and runFor. The last test splits addresses with NetworkUtil and needs none
 * of this.
 */
#include "main/net/ServerManager.h"

#include <gtest/gtest.h>

#include "main/Core.h"
#include "main/app/settings/AppSettings.h"
#include "main/common/bootvars/BootvarsModel.h"
#include "main/net/BootVarRequest.h"
#include "main/net/NetworkUtil.h"
#include "platform/Clock.h"
#include "platform/Digest.h"
#include "platform/net/TestServer.h"

namespace {

using base::Value;
using client::Core;
using client::net::NetworkUtil;
using client::net::ServerManager;
using client::net::ServerRequest;
using nettest::runUntil;
using Heard = std::vector<std::string>;

// Named so that a case can set one switch with a designated initializer; request() passes them on
// to ServerRequest by position, so their order there matters.
struct Flags {
    bool ignoreResponse = false;
    bool ignoreError = false;
    bool dialogRetry = false;
};

struct ServerManagerTest : testing::Test {
    // The members are already built when this body runs, so the server has its address. Each
    // signal leaves one word in `heard`, which makes both the number and the order of the signals
    // comparable.
    ServerManagerTest() {
        Core::settings = &settings;
        Core::serverPath = server.url("/slots/");
        manager->signalRequestComplete.add(manager.get(), [this] { heard.push_back("complete"); });
        manager->signalError.add(manager.get(), [this] { heard.push_back("error"); });
        manager->signalFatalError.add(manager.get(), [this] { heard.push_back("fatal"); });
        manager->signalPendingRetry.add(manager.get(), [this] { heard.push_back("retry?"); });
    }
    // The log-in is ended while Core::settings still points to a living object. Core's members are
    // static and would otherwise carry over into the next test, the pointer to a destroyed
    // `settings` among them. Releasing the clock undoes the hold() of the test with the spoofed
    // answer.
    ~ServerManagerTest() override {
        manager->endLogin();
        Core::settings = nullptr;
        Core::serverPath.clear();
        Core::bootVars = {};
        Core::screenInchWidth = Core::screenInchHeight = 0;
        platform::Clock::release();
    }

    // Runs a request until its promise is settled, and answers with what settled it.
    std::string run(const std::shared_ptr<ServerRequest>& request) {
        // Empty means not settled yet. Both outcomes begin with a word, so even an error without
        // text ends the wait, as the bare "rejected: " in the cases below. An empty result tells
        // that the wait ended first.
        std::string outcome;
        const auto listener = base::create<base::Object>();
        manager->executeRequest(request, 2s)
            .then(listener.get(), [&] { outcome = "resolved"; })
            .otherwise(listener.get(), [&](const Value& error) { outcome = "rejected: " + error.text(); });
        runUntil([&] { return !outcome.empty(); });
        return outcome;
    }
    static std::shared_ptr<ServerRequest> request(const std::string& page = "page.php", const Flags& flags = {}) {
        return base::create<ServerRequest>(page, flags.ignoreResponse, flags.ignoreError, flags.dialogRetry);
    }
    // Reads one variable from the address of the request with that index, counted from 0 in order
    // of arrival. "-" stands for a variable that is absent, which keeps it apart from one that is
    // sent empty.
    std::string variable(std::size_t asked, const std::string& name) const {
        const std::string path =
            "&" + server.asked().at(asked).path().substr(server.asked()[asked].path().find('?') + 1);
        // The "&" put in front lets the first variable match like the others, and no name matches
        // the tail of a longer one. In "&rqid=0-ab&fid=null", "fid" is found at 10 and its value
        // starts at 10 + 3 + 2 = 15. For the last variable find() gives npos, and substr() then
        // stops at the end.
        const std::size_t at = path.find("&" + name + "=");
        if (at == std::string::npos) return "-";
        const std::size_t from = at + name.size() + 2;
        return path.substr(from, path.find('&', from) - from);
    }

    client::app::settings::AppSettings settings;
    client::common::bootvars::BootvarsModel bootvars;
    std::shared_ptr<ServerManager> manager = base::create<ServerManager>(bootvars);
    nettest::Reply reply;
    Heard heard;
    // Declared last and so destroyed first: its handler reads `reply` through `this`. It looks at
    // `reply` when a request is answered, so a test can change the answer between two requests.
    nettest::HttpServer server{[this](const nettest::Asked&) { return reply; }};
};

TEST_F(ServerManagerTest, ReadsRepliesAsTheServerWritesThem) {
    const struct {
        const char* body;
        Flags flags;
        const char* outcome;
        const char* errorId;
        Heard heard;
        // Stands last with a default, so that only the case with a page of its own has to name it.
        // An empty body is fatal for page.php but a success for tieredLeaderboard.php.
        const char* page = "page.php";
    } cases[] = {
        {R"({"a":1})", {}, "resolved", "", {"complete"}},
        {R"(j= {"a":1} )", {}, "resolved", "", {"complete"}},
        {"j={}", {}, "resolved", "", {"complete"}},
        {"j=", {}, "rejected: j=", "", {"error"}},
        {"<html>", {}, "rejected: <html>", "", {"error"}},
        {"null", {}, "rejected: null", "", {"error"}},
        {R"({"err":"MSG_OLD_SESSION"})", {}, "rejected: ", "MSG_OLD_SESSION", {"error"}},
        {R"({"err":0})", {}, "resolved", "", {"complete"}},
        {"", {}, "rejected: ", "MSG_REQUEST_EMPTY_RESPONSE", {"fatal"}},
        {"", {}, "resolved", "", {"complete"}, "tieredLeaderboard.php"},
        {"<html>", {.ignoreResponse = true}, "resolved", "", {"complete"}},
        {"", {.ignoreResponse = true}, "resolved", "", {"complete"}},
    };
    for (const auto& c : cases) {
        // One manager serves all cases, so the signals of the case before must go first.
        heard.clear();
        reply.body = c.body;
        const auto asked = request(c.page, c.flags);
        EXPECT_EQ(run(asked), c.outcome) << c.body;
        EXPECT_EQ(asked->getErrorMessageId(), c.errorId) << c.body;
        EXPECT_EQ(heard, c.heard) << c.body;
    }
}

TEST_F(ServerManagerTest, EveryRequestTellsWhoAsks) {
    reply.body = "{}";
    manager->setUid("77");
    run(request());
    // The id is a running number, a dash and the MD5 of that number with fid and uid behind it.
    // Without a fid the word "null" takes its place: number 0 and uid 77 give "0-null77".
    EXPECT_EQ(variable(0, "rqid"), "0-" + platform::md5("0-null77"));
    EXPECT_EQ(variable(0, "fid"), "null");
    for (const char* absent : {"ssig", "access_token", "lang", "screen_size"}) EXPECT_EQ(variable(0, absent), "-");

    Core::bootVars = Value::object({{"locale", "fr_FR"}});
    // The diagonal of 5.8 by 3.6 is the root of 46.6, about 6.83, and 7 is what goes out.
    Core::screenInchWidth = 5.8;
    Core::screenInchHeight = 3.6;
    bootvars.setVars(Core::bootVars);
    manager->setFid("5");
    manager->setSsig("secret");
    const auto asked = request();
    // The request brings a language of its own, and the locale of the boot variables is expected
    // to win over it.
    asked->addGetVar("lang", "en_US");
    run(asked);
    EXPECT_EQ(variable(1, "rqid"), "1-" + platform::md5("1-577"));
    EXPECT_EQ(variable(1, "lang"), "fr_FR");
    EXPECT_EQ(variable(1, "screen_size"), "7");
    EXPECT_EQ(variable(1, "ssig"), "secret");
    // The number handed in leads the id, while the hashed part still holds 1, the number of the
    // request sent last.
    EXPECT_EQ(manager->getNextRequestId(2), "2-" + platform::md5("1-577"));
    // A whole address in place of a page name. Outside the game server's path the uid travels as
    // fb_sig_user and ssig stays at home.
    run(request(server.url("/adverts/")));
    EXPECT_EQ(variable(2, "fb_sig_user"), "77");
    EXPECT_EQ(variable(2, "ssig"), "-") << "to nobody but the game server";

    manager->setBaseUrl(server.url("/elsewhere/"));
    run(request());
    EXPECT_TRUE(server.asked()[3].path().starts_with("/elsewhere/page.php"));
    EXPECT_EQ(variable(3, "ssig"), "secret");
    // Here too the page is a whole address, but it begins with getServerPath(), and that is enough
    // for ssig to be sent.
    run(request(manager->getServerPath() + "page.php"));
    EXPECT_EQ(variable(4, "ssig"), "secret") << "the game server still knows him";
}

TEST_F(ServerManagerTest, ALostRequestWaitsForThePlayerAndGoesOutAnew) {
    // The status is 200, yet the body doesn't arrive whole, so the request counts as lost. The
    // promise is rejected at once and not kept open for the retry; a later success shows in the
    // request's signalComplete.
    reply = {200, "", "content that never all comes", 5};
    const auto asked = request("page.php", {.dialogRetry = true});
    EXPECT_EQ(run(asked), "rejected: ");
    EXPECT_EQ(heard, Heard{"retry?"});

    bool isComplete = false;
    asked->signalComplete.add(asked.get(), [&] { isComplete = true; });
    reply = {200, "", "{}"};
    // Any number but 0 would do: it shows that a success sets the count back.
    manager->sequentialretryAttempt = 3;
    manager->acceptRetry();
    ASSERT_TRUE(runUntil([&] { return isComplete; }));
    EXPECT_EQ(manager->sequentialretryAttempt, 0);
    EXPECT_NE(variable(0, "rqid"), variable(1, "rqid"));
    manager->acceptRetry();
    // Nothing should happen here, so there is no condition to wait for; the pause gives a wrongly
    // repeated request time to reach the server.
    nettest::runFor(20ms);
    EXPECT_EQ(server.asked().size(), 2u) << "only once";
}

TEST_F(ServerManagerTest, AllRequestsThatWaitForThePlayerGoOutAnew) {
    reply = {500, "", "{}"};
    for (const char* page : {"a.php", "b.php"}) run(request(page, {.dialogRetry = true}));
    reply = {200, "", "{}"};
    manager->acceptRetry();
    // Two requests fail and two retries succeed, which makes four signals. The status 500 alone
    // made them fail, since the body is the same both times.
    runUntil([&] { return heard.size() == 4; });
    EXPECT_EQ(heard, (Heard{"retry?", "retry?", "complete", "complete"}));
}

TEST_F(ServerManagerTest, OnlyAConfigurationEndsTheLogIn) {
    const struct {
        int status;
        const char* body;
        const char* heard;
    } cases[] = {{503, R"({"message":"busy"})", "retry?"},
                 {200, "{}", "retry?"},
                 {200, "[1]", "retry?"},
                 {200, R"({"err":"MSG_OLD_SESSION"})", "error"},
                 {200, R"({"response_type":"social"})", "complete"},
                 {200, R"({"uid":7})", "complete"}};
    for (const auto& c : cases) {
        heard.clear();
        reply = {c.status, "", c.body};
        run(base::create<client::net::BootVarRequest>());
        EXPECT_EQ(heard, Heard{c.heard}) << c.body;
    }
}

TEST_F(ServerManagerTest, OfAnIgnoredErrorOnlyThePromiseTells) {
    for (const nettest::Reply& failure : {nettest::Reply{200, "", "<html>"}, nettest::Reply{500, "", "{}"}}) {
        reply = failure;
        const auto silent = request("page.php", {.ignoreError = true});
        EXPECT_TRUE(run(silent).starts_with("rejected")) << failure.status;
        // `heard` isn't cleared between the two failures, so it has to stay empty through both.
        EXPECT_EQ(heard, Heard{});
    }
}

// The reference count shows who holds the request: 1 means only `silent` itself, more means that
// the manager keeps it too.
TEST_F(ServerManagerTest, AnIgnoredFailureIsHeldUntilTheNextOfItsKindOrTheLogInsEnd) {
    const auto silent = request("page.php", {.ignoreError = true});
    silent->addGetVar("id", 1);
    manager->executeRequest(silent);
    // Killing concerns failed requests only, so this call must leave the one under way alone,
    // though its variables match.
    manager->killFailedRequestExistForExplicitURL(*silent, {{"id", 1}}, true);
    EXPECT_GT(silent.use_count(), 1) << "it is still running";
    reply.body = "<html>";
    for (const bool endsLogin : {false, true}) {
        EXPECT_TRUE(run(silent).starts_with("rejected"));
        // Neither call may release it: the first names another id, the second has the right id but
        // false as its last argument.
        manager->killFailedRequestExistForExplicitURL(*silent, {{"id", 2}}, true);
        manager->killFailedRequestExistForExplicitURL(*silent, {{"id", 1}}, false);
        EXPECT_GT(silent.use_count(), 1);
        if (endsLogin) {
            manager->endLogin();
        } else {
            manager->killFailedRequestExistForExplicitURL(*silent, {{"id", 1}}, true);
        }
        EXPECT_EQ(silent.use_count(), 1);
    }
}

TEST_F(ServerManagerTest, OnlyReportsOutliveTheLogIn) {
    reply = {500, "", "{}"};
    run(request("waits.php", {.dialogRetry = true}));
    reply = {200, "", "{}"};
    int reports = 0;
    for (const bool isReport : {false, true}) {
        const auto running = request("page.php", {.ignoreError = isReport});
        // If the ordinary request completes too, `reports` becomes -10, or -9 when the report
        // follows, and never ends as 1. `isReport` is captured by value because it is gone when
        // the signal comes.
        running->signalComplete.add(manager.get(), [&, isReport] { isReport ? ++reports : reports = -10; });
        manager->executeRequest(running);
    }
    manager->endLogin();
    EXPECT_TRUE(runUntil([&] { return reports != 0; }));
    // waits.php was waiting for the player when the log-in ended. If it had been kept, this would
    // send it again and add a second "complete".
    manager->acceptRetry();
    nettest::runFor(20ms);
    EXPECT_EQ(reports, 1);
    EXPECT_EQ(heard, (Heard{"retry?", "complete"}));
}

TEST_F(ServerManagerTest, ASpoofedRequestAsksNobody) {
    // With the clock held, time moves only through step(), so the delay of 500 ms can be checked
    // to the millisecond: nothing after 499, the answer after one more.
    platform::Clock::hold();
    const auto spoofed = request();
    spoofed->setSpoofResponse(Value::object({{"coins", 5}}), 500ms);
    double coins = 0;
    manager->executeRequest(spoofed).then(spoofed.get(),
                                          [&](const Value& answer) { coins = answer["coins"].number(); });
    platform::Loop::step(499ms);
    EXPECT_EQ(coins, 0);
    platform::Loop::step(1ms);
    EXPECT_EQ(coins, 5);
    EXPECT_EQ(spoofed.use_count(), 1);
    EXPECT_TRUE(server.asked().empty());
}

TEST(NetworkUtil, SplitsAddresses) {
    const struct {
        const char* href;
        std::vector<std::string> parts;  // host, name, port, path, search, hash; none of what is no address
    } cases[] = {
        {"http://a.b:80/c/d.php?e=/f#g?h", {"a.b:80", "a.b", "80", "/c/d.php", "?e=/f", "#g?h"}},
        {"https://a.b", {"a.b", "a.b", "", "", "", ""}},
        {"http://a#b", {"a", "a", "", "", "", "#b"}},
        {"ftp://a.b/c", {}},
        {"http:/a", {}},
        {"a.b/c", {}},
    };
    for (const auto& c : cases) {
        const auto found = NetworkUtil::getLocation(c.href);
        ASSERT_EQ(found.has_value(), !c.parts.empty()) << c.href;
        // Both sides agree by now that there is no address, and reading `found` would be
        // undefined.
        if (!found) continue;
        const std::vector<std::string> parts{found->host,     found->hostname, found->port,
                                             found->pathname, found->search,   found->hash};
        EXPECT_EQ(parts, c.parts) << c.href;
    }
}

}  // namespace
