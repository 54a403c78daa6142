/*
 * Sets up a classic machine with stacks of one symbol, its test spins and a debug page for the
 * bonus game. The constructor hands the options to ClassicMachine and then registers the page with
 * the console, where staff set the registers that TestResult names. The one override shifts the
 * line buttons that the base draws.
 */
#include "machine/theme/circus/MachineCircus.h"

#include "bonus/circus/BonusCircus.h"
#include "bonus/circus/TestResult.h"
#include "debug/groups/AdvancedSpinGroup.h"

namespace machine::theme::circus {

namespace {

// The symbol that the tests below stack up, and the one that gets the bottom treatment in the
// settings. The test strings spell the 3 out, so a change here has to be made there too.
constexpr int STACKED_SYMBOL = 3;

// Each result lists five reels of three symbols. All of stack_on starts with two reels full of 3
// and has a 3 on the third, and its six results go from there up to five full reels. In stack_off
// the third reel is [7, 6, 2], so the run of 3s ends after two reels. No reel is full of 3 in
// bonus_fail.
std::vector<TestSpins::Test> testSpins() {
    return {
        {"stack_on",
         "stack_on",
         {"[[3, 3, 3], [3, 3, 3], [3, 6, 2], [1, 8, 5], [2, 5, 3]]",
          "[[3, 3, 3], [3, 3, 3], [3, 6, 2], [3, 8, 5], [2, 5, 3]]",
          "[[3, 3, 3], [3, 3, 3], [3, 6, 2], [3, 8, 5], [3, 5, 7]]",
          "[[3, 3, 3], [3, 3, 3], [3, 3, 3], [1, 8, 5], [2, 5, 3]]",
          "[[3, 3, 3], [3, 3, 3], [3, 3, 3], [3, 3, 3], [2, 5, 7]]",
          "[[3, 3, 3], [3, 3, 3], [3, 3, 3], [3, 3, 3], [3, 3, 3]]"}},
        {"stack_off", "stack_off", {"[[3, 3, 3], [3, 3, 3], [7, 6, 2], [1, 8, 5], [2, 5, 7]]"}},
        {"bonus_fail", "bonus_fail", {"[[6, 7, 8], [9, 5, 2], [5, 8, 2], [6, 6, 3], [5, 6, 8]]"}},
    };
}

// The page's controls work on registers by name. The names are taken from TestResult and not typed
// again, so that a renamed register can't leave the page writing to the old one.
struct BonusOptions : debug::groups::ToolGroup {
    BonusOptions() {
        using ::bonus::circus::TestResult;
        // Stores the text "4" or "8"; the display beside it shows the same register, so the value
        // in force can be seen.
        menu({0, 0, 6}, "Num of Strikes", TestResult::HITS_REGISTER, {{"4", "4"}, {"8", "8"}});
        display({6, 0, 3}, TestResult::HITS_REGISTER);
        // The toggles stand one ROW below each other, and their order follows the index: stage 1
        // is WIN_REGISTERS[0].
        toggle({0, ROW, 6}, "Stage 1 win", TestResult::WIN_REGISTERS[0]);
        toggle({0, 2 * ROW, 6}, "Stage 2 win", TestResult::WIN_REGISTERS[1]);
        toggle({0, 3 * ROW, 6}, "Stage 3 win", TestResult::WIN_REGISTERS[2]);
    }
};

}  // namespace

// The reel mask is off and both symbol hacks are on, the bottom one for the stacked symbol alone.
// The line ends are set for each side: -351 with an inset of 10 on the left, 358 with one of 14 on
// the right.
MachineCircus::MachineCircus(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(
          std::move(themeData),
          {.settings = {.reelGap = 13,
                        .reelOffset = {0, -53},
                        .boundSettings = DesignViewSafeZone(-402, -233, 138, 730)
                                             .adjust(DesignViewSafeZone::ASPECT_RATIO_16_9, 0.89, -45)
                                             .adjust(DesignViewSafeZone::ASPECT_RATIO_16_10, 0.89, -45)
                                             .adjust(DesignViewSafeZone::ASPECT_RATIO_3_2, 1, -60)
                                             .adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 1, -20),
                        .leftLinePoint = {-351, -232},
                        .rightLinePoint = {358, -232},
                        .leftLineGap = 25,
                        .rightLineGap = 25,
                        .lineStartInsetLeft = 10,
                        .lineStartInsetRight = 14,
                        .minSpinTime = 5.33,
                        .disableReelMask = true,
                        .useSymbolTopHack = true,
                        .useSymbolBottomHack = true,
                        .bottomHackSymbols = std::vector{STACKED_SYMBOL},
                        .useWinBracketSounds = true},
           .lineNumber = {.font = FontCore::razevudEzar,
                          .size = 11,
                          .color = 0xF1CD94,
                          .filters = {platform::drawing::GlowFilter{
                              .color = 0, .alpha = 0.4, .blurX = 2, .blurY = 2, .strength = 6, .quality = 2}}},
           .createBonusGame = play<::bonus::circus::BonusCircus>,
           .bonusScale = 0.81,
           .testRegister = "btb_cheat",
           .tests = testSpins()}) {
    // Hands over the class of the page, not a page. It is set again under the same key each time
    // such a machine is built.
    debug::Console::set(debug::groups::AdvancedSpinGroup::BONUS_PAGE, zel::debug::view::GroupClass::of<BonusOptions>());
}

// The columns' points lie right of the frame's middle.
std::shared_ptr<Display2d> MachineCircus::createLineButtonState(int id, std::uint32_t color, bool leftSide,
                                                                bool active) {
    auto button = ClassicMachine::createLineButtonState(id, color, leftSide, active);
    // The shift depends on the side and not on the active flag, so a button keeps its place when
    // it changes state: 5 across on the left, 3 on the right, and 1 down the other axis on both.
    button->setPivot(leftSide ? 5 : 3, 1);
    return button;
}

}  // namespace machine::theme::circus
