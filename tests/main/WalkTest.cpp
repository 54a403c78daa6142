#include <gtest/gtest.h>

#include "main/Core.h"
#include "main/RtAppMain.h"
#include "support/Content.h"
#include "support/Program.h"
#include "zel/data/CookieGroup.h"

namespace {

using client::Core;

struct WalkTest : testing::Test {
    void SetUp() override {
        if (!support::Content::install()) GTEST_SKIP() << "build the target content first";
        program.emplace();
    }

    bool logIn() {
        program->start();
        return program->runUntil([] { return !Core::bootVars.isMissing(); });
    }

    std::optional<support::Program> program;
};

// The way of a player through the whole program. Every feature adds its step.
TEST_F(WalkTest, APlayerComesForTheFirstTimeAndAgain) {
    program->start();
    ASSERT_TRUE(program->runUntil([] { return Core::app && Core::app->guiEmbedTexturesLoaded(); }));
    program->run(1);
    program->shoot("walk-1-splash");
    ASSERT_TRUE(program->runUntil([] { return !Core::bootVars.isMissing(); }));
    const std::string player = Core::uid;
    EXPECT_FALSE(player.empty());
    program->run(3);
    program->end();

    ASSERT_TRUE(logIn());
    EXPECT_EQ(Core::uid, player);
}

}  // namespace
