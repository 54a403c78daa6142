/*
 * Tries the staff tools that act on an open machine: wished wins, fixed reel stops, sounds and win
 * brackets. The fixture opens a machine as staff and then the menu. Tests set a wish through the
 * menu or a console register, spin, and compare the result with the registers or with the
 * machine's own tables.
 */
#include <gtest/gtest.h>

#include "debug/Console.h"
#include "debug/gallery/DialogGallery.h"
#include "machine/MachineReel.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/winsfx/WinSfxComponent.h"
#include "support/MachineVisit.h"
#include "support/StaffMenu.h"

namespace {

using debug::Console;

class MachineToolsTest : public testing::Test {
protected:
    MachineToolsTest() {
        visit.server.setStaff(true);
        visit.open();
        menu.toggle();
    }

    void chooseTest(const char* name) {
        menu.choose("Profile", "Advanced");
        menu.choose("Advanced Tests", name);
    }
    // Returns the result as soon as the reels stand. The win may still be celebrated then, so a
    // caller that goes on playing calls comeToRest first.
    Value spin() {
        visit.spin();
        visit.waitForReels();
        return visit.machine().getLastSpinObject()["spinRes"];
    }

    support::MachineVisit visit;
    support::StaffMenu menu{visit};
};

TEST_F(MachineToolsTest, SpinsBringWhatTheMenuAsksFor) {
    EXPECT_TRUE(menu.shows("Current machine: floral"));
    menu.choose("Win", "Mega");
    visit.shoot("staff-spin");
    EXPECT_TRUE(spin()["mbw"].flag());
    visit.comeToRest();

    menu.choose("Win", "Auto");
    menu.press("Free");
    spin();
    menu.press("Free");
    EXPECT_GT(visit.machine().getFreeSpinCount(), 0);
    visit.comeToRest();
    visit.expectBalancedBooks();
}

TEST_F(MachineToolsTest, TheReelsStopWhereTheirSlidersStand) {
    chooseTest("Reels");
    const auto stopsOf = [](const std::string& prefix) {
        std::vector<std::string> stops;
        for (const char* reel : {"0", "1", "2", "3", "4"}) {
            stops.push_back(Console::get(prefix + reel + "_index").text());
        }
        return stops;
    };
    menu.choose("Reel Indexs", "2");
    // The menu counts from one and the component from zero: entry 2 gives the stops of index 1.
    EXPECT_EQ(stopsOf("reel_"), visit.machine().getReelsComponent().getNiceReelStopsByIndex(1));
    visit.tapAt(menu.placeOf("Reel Indexs") + Point{30, 42});  // the first slider
    menu.press("Run Reels");
    visit.waitForReels();
    visit.shoot("staff-reels");
    // Compared with the registers and not with the stops of index 1, since the tap on the slider
    // came in between.
    EXPECT_EQ(stopsOf("result_reel_"), stopsOf("reel_"));

    menu.choose("Reel Indexs", "Clear Reel Stop");
    // A cleared reel holds -1, as 0 is an index of its own.
    EXPECT_EQ(Console::get("reel_0_index").whole(), -1);
}

TEST_F(MachineToolsTest, TunesArePlayedAndWinsSteeredIntoTheirBracket) {
    chooseTest("Sounds");
    visit.run(0.1);
    EXPECT_TRUE(menu.shows("Win1"));
    EXPECT_NE(Console::get("active_sounds").text().find("Win1."), std::string::npos);
    // The slider counts from zero, so 2 picks Win3. The short run that follows lets the game act
    // on both registers.
    Console::set("WinTuneSlider", 2);
    Console::set("BracketsSlider", 2);
    visit.run(0.1);
    visit.shoot("staff-sounds");
    EXPECT_NE(Console::get("active_sounds").text().find("Win3."), std::string::npos);
    EXPECT_EQ(Console::get("active_sounds").text().find("Win1."), std::string::npos);

    menu.toggle();
    const double ratio = spin()["p"].number() / static_cast<double>(visit.machine().getCurrentTotalBet());
    const std::vector<double> brackets =
        visit.machine().getWinSfxComponent().getWinSFXCalculator().getWinRatioSndBrackets();
    // Bracket 2 reaches from above its own bound up to and including the next. With bounds of 5
    // and 10 and a bet of 200, the win would have to be over 1000 and at most 2000.
    EXPECT_GT(ratio, brackets.at(2));
    EXPECT_LE(ratio, brackets.at(3));

    // Its controls outlive the machine.
    menu.toggle();
    visit.leave();
    for (const char* slider : {"WinTuneSlider", "BracketsSlider", "SpinLoopMusicSlider"}) Console::set(slider, 1);
    menu.press("Play");
    menu.press("Stop");
}

TEST_F(MachineToolsTest, AThemesDialogsAskForTheirMachine) {
    using debug::gallery::DialogGallery;
    DialogGallery::open("PiratesEndFreeSpinDialog");
    visit.waitFor("Please open 'Pearl Pirates' to display this dialog.");
}

}  // namespace
