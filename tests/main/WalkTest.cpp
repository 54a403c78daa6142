#include <gtest/gtest.h>

#include "main/RtAppMain.h"
#include "support/Program.h"

namespace {

// The way of a player through the whole program. Every feature adds its step.
TEST(WalkTest, APlayerComesForTheFirstTime) {
    support::Program program;

    program.start();
    program.waitUntil([] { return Core::app && Core::app->guiEmbedTexturesLoaded(); }, "the splash screen");
    program.run(0.1);
    program.shoot("walk-1-splash");

    program.waitUntilLoaded();
    program.shoot("walk-2-loaded");
}

}  // namespace
