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

    // Whatever greets him, he sends away.
    program.waitUntil(
        [&] {
            if (const auto greeting = program.dialog(); greeting && !greeting->isClosing()) greeting->close();
            return program.canTap("Tile_floral");
        },
        "the lobby");
    program.tap("Tile_floral");
    program.tap("Bet_300");
    program.shoot("walk-3-machine");

    program.server.forceSpin(R"({"gp": 1, "bw": 0, "fiar": 0, "fsw": 0, "cp": 0})");
    program.tap("SPIN");
    program.waitFor("GAME PAYS *");
    program.run(1);
    program.shoot("walk-4-win");

    program.tap("HomeButton");
    program.waitFor("Tile_floral");
    program.run(5);
    EXPECT_EQ(program.textOf("Balance"), Core::localString->calculateCurrency(program.server.player().coins));
}

}  // namespace
