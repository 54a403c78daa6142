#include <gtest/gtest.h>

#include "main/ui/panels/machine/MachinePanel.h"
#include "support/MachineVisit.h"

namespace {

struct NavigationTest : testing::Test, support::MachineVisit {
    // Who says that a machine is open.
    static std::string opened() {
        const auto& machines = Core::injector->getInstance<MachinesModel>();
        std::string who;
        if (Gui::machine) who += "Gui ";
        if (Core::app->isMachineOpen()) who += "app ";
        if (machines.currentMachine() && machines.currentScreenThemeData()) who += "screen ";
        if (machines.currentPlayableThemeData() && machines.getCurrentMachineId() == FLORAL) who += "name ";
        if (MachineBase::open()) who += "machine ";
        return who;
    }
};

TEST_F(NavigationTest, WhatIsOpenIsToldAlikeOnTheWholeWayThroughAMachine) {
    launch();
    EXPECT_EQ(opened(), "");

    Core::app->gotoMachineFromLobby(entryOf(FLORAL), false);
    EXPECT_EQ(opened(), "Gui app screen ") << "it loads";
    waitUntil([] { return MachineBase::open() != nullptr; }, "the machine");
    EXPECT_EQ(opened(), "Gui app screen name machine ");

    loseNextReply();
    tap("SPIN");
    std::string leaving;
    Core::app->signalReturningToLobby.addOnce(main.get(), [&] { leaving = opened(); });
    leave();
    EXPECT_EQ(leaving, "Gui screen name machine ") << "what ends with it may still name it";
    EXPECT_TRUE(Gui::machine->getMachine());
    EXPECT_EQ(opened(), "Gui ") << "it waits for its reply, behind the lobby";
    waitUntil([] { return !Gui::machine->getMachine(); }, "the reply");
    EXPECT_EQ(opened(), "Gui ");

    enter();
    Core::app->restart();
    EXPECT_EQ(opened(), "");
    waitUntilLoaded();
    EXPECT_EQ(opened(), "");
}

}  // namespace
