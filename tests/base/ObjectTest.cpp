/*
 * Checks that create calls the overridden setUp once a single shared pointer owns the object, and
 * that sharedFrom finds that owner again from a raw pointer.
 */
#include "base/Object.h"

#include <gtest/gtest.h>

namespace {

struct Part : base::Object {
    explicit Part(std::vector<std::string>& told) : log(told) {}
    void setUp() override { log.push_back("set up as Part, shared " + std::to_string(weak_from_this().use_count())); }
    std::vector<std::string>& log;
};

TEST(Object, CreateSetsUpTheFinalClassOnceItCanBeShared) {
    std::vector<std::string> log;
    const auto part = base::create<Part>(log);
    EXPECT_EQ(log, std::vector<std::string>{"set up as Part, shared 1"});
    EXPECT_EQ(base::sharedFrom(part.get()), part);
}

}  // namespace
