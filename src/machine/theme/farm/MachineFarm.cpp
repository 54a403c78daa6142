/*
 * Describes one theme as data for ClassicMachine, with two helpers that supply the larger parts.
 * safeZone() picks the bounds for the current aspect ratio, and testSpins() supplies a fixed
 * series of spins. Both run while the arguments of the base constructor are built, so neither may
 * depend on the machine itself.
 */
#include "machine/theme/farm/MachineFarm.h"

#include "bonus/farm/BonusFarm.h"

namespace machine::theme::farm {

namespace {

// Without a width, the machine is fitted by its height alone.
DesignViewSafeZone safeZone() {
    // Each case is a complete zone, so there is no chain of adjustments as in other themes. Only
    // the web ratio gives a width, 760; 4:3 and the default pass 0. The ratio is read when the
    // machine is constructed, and the zone is not chosen again here if it changes later.
    switch (DesignViewSafeZone::getSnappedDesignRatioConstant()) {
        case DesignViewSafeZone::ASPECT_RATIO_WEB:
            return {-280, -200, 210, 760};
        case DesignViewSafeZone::ASPECT_RATIO_4_3:
            return {-317, -317, 230, 0};
        default:
            return {-280, -280, 215, 0};
    }
}

// One test that holds ten spins. They leave the symbols empty and give five indexes instead, the
// first being 13, 54, 38, 7 and 16.
std::vector<TestSpins::Test> testSpins() {
    return {
        {"test",
         "Test",
         {R"({"symbols": [], "indexes": [13, 54, 38, 7, 16]})", R"({"symbols": [], "indexes": [6, 22, 68, 34, 45]})",
          R"({"symbols": [], "indexes": [53, 18, 46, 31, 34]})", R"({"symbols": [], "indexes": [57, 13, 17, 77, 24]})",
          R"({"symbols": [], "indexes": [47, 28, 20, 60, 11]})", R"({"symbols": [], "indexes": [61, 1, 24, 8, 41]})",
          R"({"symbols": [], "indexes": [34, 9, 76, 57, 64]})", R"({"symbols": [], "indexes": [37, 12, 25, 59, 14]})",
          R"({"symbols": [], "indexes": [7, 11, 49, 50, 42]})", R"({"symbols": [], "indexes": [3, 24, 68, 0, 31]})"}},
    };
}

}  // namespace

// The line numbers have no button, and are set at size 28 with a scale of 0.55. No bonusScale is
// given, so the bonus game keeps the default.
MachineFarm::MachineFarm(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(std::move(themeData), {.settings = {.symbolGap = 10,
                                                         .reelGap = 15.25,
                                                         .reelOffset = {2.75, 10.9},
                                                         .boundSettings = safeZone(),
                                                         .leftLinePoint = {-362.7, -180.5},
                                                         .rightLinePoint = {360.25, -180.5},
                                                         .leftLineGap = 25,
                                                         .rightLineGap = 25,
                                                         .minSpinTime = 4.578},
                                            .lineNumber = {.font = FontCore::rustlerFont,
                                                           .size = 28,
                                                           .filters = {platform::drawing::BevelFilter{
                                                               .distance = 1, .angle = 270, .blurX = 0, .blurY = 0}},
                                                           .hasButton = false,
                                                           .scale = 0.55},
                                            .createBonusGame = play<::bonus::farm::BonusFarm>,
                                            .testRegister = "farm_test_feature",
                                            .tests = testSpins()}) {}

}  // namespace machine::theme::farm
