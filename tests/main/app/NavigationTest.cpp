/*
 * Moves between lobby and machines and checks that all parts of the program agree on what is open.
 * opened() turns the separate sources into one text, so a single comparison shows which of them
 * differ at a given moment. The second test acts from inside the signal that announces the return
 * to the lobby, to see that a newer destination wins.
 */
#include <gtest/gtest.h>

#include "main/app/events/AppEvent.h"
#include "main/ui/panels/lobby/LobbyPanel.h"
#include "main/ui/panels/machine/MachinePanel.h"
#include "support/MachineVisit.h"

namespace {

using client::app::events::AppEvent;

struct NavigationTest : testing::Test, support::MachineVisit {
    // Who says that a machine is open.
    static std::string opened() {
        // Each source adds its word only if it reports a machine, always in the same order, so
        // "Gui app screen " means that the theme is known while the machine itself does not exist
        // yet.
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

    // With its reply lost, the spin cannot finish. The machine therefore outlives the way to the
    // lobby and can be observed behind it.
    loseNextReply();
    tap("SPIN");
    std::string leaving;
    // The state is noted during the signal, when the app no longer counts the machine as open but
    // the others still do.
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

TEST_F(NavigationTest, WhoeverGoesElsewhereInTheMiddleOfLeavingIsNotTakenToTheLobby) {
    launch();
    int arrivals = 0;
    Core::eventBus->add(AppEvent::APP_BACK_TO_LOBBY, main.get(), [&] { ++arrivals; });
    // Runs act in the middle of leaving, by way of a one-time listener, and then gives the program
    // a moment in which a wrong arrival in the lobby would show.
    const auto leaveAnd = [this](const std::function<void()>& act) {
        enter();
        Core::app->signalReturningToLobby.addOnce(main.get(), act);
        Core::app->gotoLobby();
        run(0.1);
    };

    leaveAnd([] { Core::app->loadNewMachine(entryOf(PEARL_PIRATES)); });
    waitFor("SpinButton");
    EXPECT_EQ(machine().getPlayableThemeData().getId(), PEARL_PIRATES);
    EXPECT_FALSE(Gui::lobby->isOpen());
    play(LOSS);
    expectBalancedBooks();
    leave();
    // One arrival, from the ordinary leave just above; the interrupted one added none. The
    // exchange also resets the counter for the next part.
    EXPECT_EQ(std::exchange(arrivals, 0), 1);

    leaveAnd([] { Core::app->restart(); });
    waitUntilLoaded();
    EXPECT_EQ(arrivals, 0);
    EXPECT_EQ(opened(), "");
    enter();
}

}  // namespace
