/*
 * Drives the request queue with neither network nor waiting: Graph writes each question down
 * instead of sending it, and the tests bring answers through processRawResult or let time pass
 * with Loop::step. The fixture's ask() queues a request and notes in heard how it ends, so a test
 * compares what was sent with what was told. A raw answer doesn't name its request; it counts for
 * the question that is out at that moment.
 */
#include "zel/fb/FbNxManager.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/Json.h"
#include "platform/Clock.h"
#include "platform/Loop.h"
#include "zel/Host.h"
#include "zel/fb/FbNxDialog.h"
#include "zel/fb/FbNxRequest.h"

namespace {

using base::Value;
using testing::ElementsAre;
using zel::fb::FbNxManager;
using zel::fb::FbNxRequest;

Value json(std::string_view text) {
    return *base::json::parse(text);
}

struct Graph : FbNxManager {
    using FbNxManager::checkAllPermissions;

    void executeGraph(const std::string& method, const Value& parameters, const std::string&, const std::string&,
                      std::int64_t) override {
        sent.push_back(method + " " + base::json::write(parameters));
    }

    std::vector<std::string> sent;
};

// Ends after two answers if asked once for each: the first call makes answers 1 and says more is
// pending, the second makes it 2 and says no.
struct Batched : FbNxRequest {
    using FbNxRequest::FbNxRequest;
    bool hasBatches() const override { return true; }
    bool hasPendingBatches() const override { return ++answers < 2; }
    mutable int answers = 0;
};

struct Profile : zel::ISocialProfile {
    std::vector<std::string> permissions() const override { return names; }
    void setPermissions(const std::vector<std::string>& granted) override { names = granted; }
    std::vector<std::string> names;
};

struct FbNxManagerTest : testing::Test {
    FbNxManagerTest() {
        platform::Clock::hold();
        manager->signalRequestError.add(manager.get(), [this] { heard.push_back("manager: error"); });
    }
    ~FbNxManagerTest() override { platform::Clock::release(); }

    template <class T = FbNxRequest>
    std::shared_ptr<T> ask(const std::string& method, Value parameters = {}) {
        const auto request = base::create<T>(method, std::move(parameters));
        request->signalComplete.add(request.get(), [this, method](FbNxRequest& ended) {
            heard.push_back(method + ": " + base::json::write(ended.getSuccessData()));
        });
        request->signalError.add(request.get(), [this, method] { heard.push_back(method + ": error"); });
        manager->graph(request);
        return request;
    }

    std::vector<std::string> heard;
    std::shared_ptr<Graph> manager = base::create<Graph>();
};

TEST_F(FbNxManagerTest, AsksOneQuestionAtATimeAndTheNewestFirst) {
    for (const char* method : {"first", "a", "b", "c"}) ask(method);
    EXPECT_THAT(manager->sent, ElementsAre("first {}"));
    // Five answers for four requests: the last one finds nothing out and must leave both logs as
    // they are.
    for (int i = 0; i < 5; ++i) manager->processRawResult(json("{}"));
    EXPECT_THAT(manager->sent, ElementsAre("first {}", "c {}", "b {}", "a {}"));
    EXPECT_THAT(heard, ElementsAre("first: {}", "c: {}", "b: {}", "a: {}"));
}

TEST_F(FbNxManagerTest, GathersPagesAndBatches) {
    struct Case {
        const char* first;
        const char* secondQuestion;
        const char* second;
        const char* result;
    };
    // The second question keeps the first one's parameters. A cursor wins over the "after" in the
    // link, an offset serves where there is no cursor, and without a limit in the link the size of
    // the first page is taken, here 2.
    const Case cases[] = {
        {R"({"data":[1,2],"paging":{"next":"https://x/me?limit=25&after=ignored","cursors":{"after":"A"}}})",
         R"(m {"fields":"id","limit":"25","after":"A"})", R"({"data":[3]})", "m: [1,2,3]"},
        {R"({"data":[1],"paging":{"next":"https://x/me?limit=25&offset=50"}})",
         R"(m {"fields":"id","limit":"25","offset":"50"})", R"({"data":[]})", "m: [1]"},
        {R"({"data":[1,2],"paging":{"next":"https://x/me","cursors":{"after":"A"}}})",
         R"(m {"fields":"id","limit":"2","after":"A"})", R"({"data":[3]})", "m: [1,2,3]"},
    };
    for (const Case& c : cases) {
        ask("m", json(R"({"fields":"id"})"));
        manager->processRawResult(json(c.first));
        EXPECT_EQ(manager->sent.back(), c.secondQuestion);
        manager->processRawResult(json(c.second));
        EXPECT_EQ(heard.back(), c.result);
    }
    // These end with one answer: a reply without data is itself the result, and a next link with
    // neither cursor nor offset gives nothing to go on with.
    for (const auto& [reply, result] :
         {std::pair{R"({"id":"1"})", R"(m: {"id":"1"})"}, std::pair{R"({"data":[]})", "m: []"},
          std::pair{R"({"data":[1],"paging":{"next":"https://x/me"}})", "m: [1]"}}) {
        ask("m");
        manager->processRawResult(json(reply));
        EXPECT_EQ(heard.back(), result);
    }
    ask<Batched>("people");
    manager->processRawResult(json(R"({"1":"x"})"));
    manager->processRawResult(json(R"({"2":"y"})"));
    EXPECT_EQ(heard.back(), R"(people: {"1":"x","2":"y"})");
}

TEST_F(FbNxManagerTest, AsksThreeTimesAndThenWaitsForADecision) {
    const auto request = ask("slow");
    ask("next");
    platform::Loop::step(20999ms);
    EXPECT_THAT(manager->sent, ElementsAre("slow {}", "slow {}", "slow {}"));
    EXPECT_TRUE(heard.empty());
    // This millisecond completes 21 seconds. The request's own error is told before the manager's,
    // and "next" stays unsent until resumeRequests.
    platform::Loop::step(1ms);
    EXPECT_THAT(heard, ElementsAre("slow: error", "manager: error"));
    EXPECT_FALSE(request->getError()->hasVar(zel::fb::FbNxError::FB_CODE));
    EXPECT_EQ(manager->sent.size(), 3u);

    // Without an argument the failed request is asked again, so the answer below belongs to
    // "slow".
    manager->resumeRequests();
    manager->processRawResult(json("{}"));
    EXPECT_EQ(heard.back(), "slow: {}");
    EXPECT_EQ(manager->sent.back(), "next {}");
    platform::Loop::step(21s);
    // True skips the failed request, but only if another stands behind it. "waits" comes too late
    // for this call, so a second one is needed to move on.
    manager->resumeRequests(true);
    ask("waits");
    EXPECT_EQ(manager->sent.back(), "next {}") << "nothing stood behind it: it was not skipped";
    manager->resumeRequests(true);
    EXPECT_EQ(manager->sent.back(), "waits {}");

    manager->clearRequests();
    // With retry disabled the queue goes on by itself after the failure, without resumeRequests.
    ask("answered by who has asked")->disableRetry();
    ask("behind it");
    platform::Loop::step(21s);
    EXPECT_EQ(manager->sent.back(), "behind it {}");
}

TEST_F(FbNxManagerTest, ForgetsRequestsWithoutAWord) {
    const auto running = ask("running");
    ask("waiting");
    manager->clearRequests();
    ask("new");
    platform::Loop::step(10ms);
    EXPECT_THAT(manager->sent, ElementsAre("running {}", "new {}"));
    manager->processRawResult(json("{}"));
    // A minute exceeds the 21 seconds that end a request, so a timer left over from "running"
    // would put an error into heard.
    platform::Loop::step(1min);
    EXPECT_THAT(heard, ElementsAre("new: {}"));
}

TEST_F(FbNxManagerTest, StoresWhatThePlayerAllows) {
    Profile profile;
    zel::Host::fill(&profile);
    // Starts with a name that the reply doesn't contain, so the match below proves that the
    // handler ran.
    std::vector<std::string> known{"before"};
    manager->signalPermissionRequestComplete.add(manager.get(), [&] { known = profile.names; });
    manager->checkAllPermissions();
    EXPECT_EQ(manager->sent.back(), "me/permissions {}");
    manager->processRawResult(json(R"({"data":[{"permission":"email","status":"granted"},{"status":"granted"},
                                              {"permission":"user_friends","status":"declined"}]})"));
    EXPECT_THAT(known, ElementsAre("email"));

    known.clear();
    manager->checkAllPermissions();
    platform::Loop::step(21s);
    EXPECT_THAT(known, ElementsAre("email")) << "a failed question ends too, and changes nothing";
    // The host holds a pointer to a local, so null replaces it before the profile goes. The cast
    // names the interface, which a bare nullptr can't.
    zel::Host::fill(static_cast<zel::ISocialProfile*>(nullptr));
}

}  // namespace
