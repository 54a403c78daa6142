/*
 * Checks how the developer id in DevConfig decides which data Spoof makes up: an unknown id
 * changes nothing, while a known one alters boot variables, spins or user data. The id is global,
 * so the fixture clears it after each test.
 */
#include "main/common/bootvars/Spoof.h"

#include <gtest/gtest.h>

#include "base/Json.h"
#include "devconfig/DevConfig.h"

namespace {

using devconfig::DevConfig;

struct SpoofTest : testing::Test {
    ~SpoofTest() override { DevConfig::id.clear(); }

    static std::string overridden() {
        const Value vars = Value::object({{"machines", 1}, {"fbcc", 2}});
        // The override changes the content behind a const Value, so the text written afterwards
        // shows it.
        Spoof::overrideBootVars(vars);
        return base::json::write(vars);
    }
    static Value spin(int test) {
        const Value request = Value::object();
        Spoof::setSpoofSpinTest(request, test);
        return request;
    }
};

TEST_F(SpoofTest, OnlyKnownDevelopersGetOtherData) {
    for (const char* id : {"", "somebody"}) {
        DevConfig::id = id;
        EXPECT_EQ(overridden(), R"({"machines":1,"fbcc":2})");
        EXPECT_EQ(spin(1).size(), 0U);
        EXPECT_TRUE(Spoof::processUsersInfoData(Value::object()).isNothing());
    }
    for (const char* id : {"effects", "connect", "machine", "double", "first", "rewards"}) {
        DevConfig::id = id;
        EXPECT_NE(overridden(), R"({"machines":1,"fbcc":2})") << id;
    }
    DevConfig::id = "machine";
    const Value vars = Value::object({{"machines", Value::object({{"1", Value::object()}})}});
    Spoof::overrideBootVars(vars);
    // The one machine given is kept and another joins it.
    EXPECT_EQ(vars["machines"].size(), 2U) << "one more";
    DevConfig::id = "spin";
    EXPECT_EQ(spin(1)["forcedSpinResult"].size(), 3U);
    // The number of the test matters as well as the id: 1 forces three results, 2 leaves the
    // request empty.
    EXPECT_EQ(spin(2).size(), 0U);
    DevConfig::id = "payer";
    const Value data = Spoof::processUsersInfoData(Value::object({{"uid", "7"}}));
    // The given fields survive beside the added wheel.
    EXPECT_EQ(data["uid"].text(), "7");
    EXPECT_EQ(data["wheel"].size(), 24U);
}

TEST_F(SpoofTest, TheMadeUpNetworkKnowsFriendsAndTheDeveloperHimself) {
    // With no id set there is no developer to describe, so the answer is empty. Below, an id is
    // set and the answer carries his uid.
    EXPECT_EQ(Spoof::getFbGraphResponse("me").size(), 0U);
    EXPECT_EQ(Spoof::getFbGraphResponse("me/friends")["data"].size(), 100U);
    EXPECT_EQ(Spoof::getFbGraphResponse("").size(), 10U);
    EXPECT_EQ(Spoof::getFbGraphResponse("me/feed").size(), 0U);
    DevConfig::id = "somebody";
    DevConfig::uid = "42";
    EXPECT_EQ(Spoof::getFbGraphResponse("me")["id"].text(), "42");
}

}  // namespace
