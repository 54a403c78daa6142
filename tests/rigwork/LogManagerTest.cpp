/*
 * Checks what a log target receives once the manager has applied its level and filter and hidden
 * secret values. A Recorder turns each entry into one line, the message followed by the parameters
 * as a JSON list, and the tests compare these lines. The first test goes through the global Log,
 * the others hand entries straight to the manager.
 */
#include "rigwork/LogManager.h"

#include <gtest/gtest.h>

#include "base/Json.h"

namespace {

using base::Value;

struct Recorder : rigwork::ILogTarget {
    void log(const Log::Entry& entry) override {
        lines.push_back(entry.message + " " + base::json::write(Value::list(entry.params)));
    }
    std::vector<std::string> lines;
};

struct NoSpins : rigwork::ILogFilter {
    bool isFiltered(const Log::Source&, std::string_view message) override { return message.starts_with("spin"); }
};

struct LogManagerTest : testing::Test {
    LogManagerTest() {
        manager.addTarget(recorder);
        Log::attach(&manager);
    }
    // The manager ends with the fixture, so Log must let go of it first or it would keep a
    // dangling pointer.
    ~LogManagerTest() override { Log::attach(nullptr); }

    std::shared_ptr<Recorder> recorder = std::make_shared<Recorder>();
    rigwork::LogManager manager;
};

TEST_F(LogManagerTest, HandsOnWhatLevelAndFilterLetPass) {
    manager.setFilter(std::make_shared<NoSpins>());
    manager.setLevel(Log::INFO);
    // Each of the first two calls fails one check: this one has the level but is filtered, and the
    // next passes the filter but lies below INFO.
    Log::info(this, "spin");
    Log::debug(this, "lobby");
    Log::warn(this, "lobby", "id", 4);
    EXPECT_EQ(recorder->lines, std::vector<std::string>{R"(lobby ["id",4])"});
}

TEST_F(LogManagerTest, HidesSecretsByNameWhereverTheyStand) {
    // Flat parameters count as names followed by values, so "ssig" hides the "abc" after it and
    // leaves "uid" and 5 alone. In texts the value is hidden up to its end, be that an ampersand,
    // a quote or an escaped quote. The last case shows that neither a word in a sentence nor a
    // longer name containing "sig" is enough.
    const struct {
        std::string message;
        std::vector<Value> params;
        std::string line;
    } cases[]{
        {"login", {"ssig", "abc", "uid", 5}, R"(login ["ssig","<hidden>","uid",5])"},
        {"deep",
         {Value::object({{"a", Value::list({Value::object({{"access_token", "abc"}, {"b", 1}})})}})},
         R"(deep [{"a":[{"access_token":"<hidden>","b":1}]}])"},
        {"get x?uid=5&sig=abc&rqid=2", {}, "get x?uid=5&sig=<hidden>&rqid=2 []"},
        {R"({"gameAnalyticsSecretKey": "a b", "design":"c"})",
         {},
         R"({"gameAnalyticsSecretKey": "<hidden>", "design":"c"} [])"},
        {R"("{\"ssig\":\"abc\",\"n\":1}")", {}, R"("{\"ssig\":\"<hidden>\",\"n\":1}" [])"},
        {"the token is new", {"fb_sig_app_id", 9}, R"(the token is new ["fb_sig_app_id",9])"},
    };
    for (const auto& [message, params, line] : cases) {
        recorder->lines.clear();
        manager.log({Log::INFO, this, message, params, 0ms});
        EXPECT_EQ(recorder->lines, std::vector<std::string>{line});
    }
}

TEST_F(LogManagerTest, HidingLeavesTheLoggedObjectAloneAndSurvivesCircles) {
    const Value reply = Value::object({{"token", "abc"}});
    Value circle = Value::list({reply});
    // The list now contains itself. Where it meets itself again null is written, and the outer
    // brackets in the expected line are those of the parameter list.
    circle.push(circle);
    manager.log({Log::INFO, this, "circle", {circle}, 0ms});
    EXPECT_EQ(recorder->lines, std::vector<std::string>{R"(circle [[{"token":"<hidden>"},null]])"});
    EXPECT_EQ(reply["token"].text(), "abc");
    // Takes the list out of itself, as it would otherwise keep itself alive for good.
    circle.listData()->clear();
}

}  // namespace
