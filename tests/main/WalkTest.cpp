#include <gtest/gtest.h>

#include "main/Core.h"
#include "main/RtAppMain.h"
#include "main/loading/models/AppStartLoadModel.h"
#include "rigwork/Injector.h"
#include "support/Content.h"
#include "support/Program.h"

namespace {

using client::Core;

// The way of a player through the whole program. Every feature adds its step.
TEST(WalkTest, APlayerComesForTheFirstTime) {
    if (!support::Content::install()) GTEST_SKIP() << "build the target content first";
    support::Program program;

    program.start();
    ASSERT_TRUE(program.runUntil([] { return Core::app && Core::app->guiEmbedTexturesLoaded(); }));
    program.run(0.1);
    program.shoot("walk-1-splash");

    ASSERT_TRUE(program.runUntil([] { return !Core::uid.empty(); }));
    const auto& loads = Core::injector->getInstance<client::loading::models::AppStartLoadModel>();
    EXPECT_TRUE(program.runUntil([&] { return loads.appStarted; }));
    program.shoot("walk-2-loaded");
}

}  // namespace
