/*
 * Checks how a request reports its outcome, to those who hold a promise of it and for an answer
 * made up on the spot.
 */
#include "zel/net/ObjectRequest.h"

#include <gtest/gtest.h>

#include "base/Gate.h"

namespace {

using base::Value;
using zel::net::ObjectRequest;

TEST(ObjectRequestTest, APromiseTellsWhatCameFirst) {
    const auto request = base::create<ObjectRequest>(Value::object({{"m", "spin"}}));
    std::vector<std::string> heard;
    const auto hear = [&](const std::string& name) {
        request->asPromise()
            .then(request.get(), [&heard, name](const Value& reply) { heard.push_back(name + reply["a"].text()); })
            .otherwise(request.get(),
                       [&heard, name](const Value& error) { heard.push_back(name + error["err"].text()); });
    };
    // A promise takes the first outcome that follows it, and a failed request can still be
    // answered. "first" was there for the error, "second" and "third" just for the reply, and
    // "never" came after both.
    base::Gate::enter([&] {
        hear("first ");
        request->setErrorObject(Value::object({{"err", "late"}}));
        hear("second ");
        hear("third ");
        EXPECT_FALSE(request->isComplete());
        request->setReceievedObject(Value::object({{"a", "won"}}));
        EXPECT_TRUE(request->isComplete());
        hear("never ");
    });
    EXPECT_EQ(heard, (std::vector<std::string>{"first late", "second won", "third won"}));
}

TEST(ObjectRequestTest, AMadeUpAnswerCountsOnceItIsDeclared) {
    const auto request = base::create<ObjectRequest>(Value::object());
    bool isHeard = false;
    request->signalComplete.add(request.get(), [&] { isHeard = true; });
    // The made-up answer by itself leaves the request open and gives it a delay of 1000. Setting
    // the flag is what completes it.
    request->setSpoofResponse(Value::object());
    EXPECT_FALSE(request->isComplete());
    EXPECT_FALSE(isHeard);
    EXPECT_EQ(request->serverDelay.count(), 1000);
    request->spoofedRequestComplete = true;
    EXPECT_TRUE(request->isComplete());
}

}  // namespace
