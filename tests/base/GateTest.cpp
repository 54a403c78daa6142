/*
 * Checks that Gate holds back queued work, and the release of kept objects, until the outermost
 * enter ends, and that an exception goes to the error handler if there is one and to the caller if
 * there is none.
 */
#include "base/Gate.h"

#include <gtest/gtest.h>

#include <stdexcept>

namespace {

using base::Gate;

TEST(Gate, RunsWhatWaitsAndReleasesWhatEndedAfterTheOutermostCall) {
    std::vector<std::string> order;
    std::weak_ptr<int> ended;
    Gate::enter([&] {
        auto object = std::make_shared<int>(1);
        ended = object;
        Gate::keep(std::move(object));
        // The inner call ends before "kept" is pushed, so the order kept, later shows that the end
        // of a nested call does not run the queue.
        Gate::enter([&] { Gate::later([&] { order.push_back("later"); }); });
        order.push_back(ended.expired() ? "released early" : "kept");
    });
    EXPECT_EQ(order, (std::vector<std::string>{"kept", "later"}));
    EXPECT_TRUE(ended.expired());
}

TEST(Gate, HandsErrorsToTheHandlerAndGoesOn) {
    int errors = 0;
    bool ran = false;
    Gate::setErrorHandler([&](std::exception_ptr) { ++errors; });
    Gate::enter([&] {
        Gate::later([&] { ran = true; });
        throw std::runtime_error("broken");
    });
    EXPECT_EQ(errors, 1);
    EXPECT_TRUE(ran);

    Gate::setErrorHandler([](std::exception_ptr error) { std::rethrow_exception(error); });
    EXPECT_THROW(Gate::enter([] { Gate::later([] { throw std::runtime_error("broken"); }); }), std::runtime_error);
    EXPECT_FALSE(Gate::isInside());
    // The handler is set for Gate as a whole, so clearing it also keeps it from outliving this
    // test.
    Gate::setErrorHandler(nullptr);
    EXPECT_THROW(Gate::enter([] { throw std::runtime_error("nobody listens"); }), std::runtime_error);
    EXPECT_FALSE(Gate::isInside());
}

}  // namespace
