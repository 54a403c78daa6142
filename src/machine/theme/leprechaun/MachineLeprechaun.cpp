/*
 * Describes one theme as data for ClassicMachine and adds three steps in code. The constructor
 * offers a switch for the bonus game, the paytable spacing is set after the machine has loaded,
 * and the end of free spins gets a clean-up of the line display.
 */
#include "machine/theme/leprechaun/MachineLeprechaun.h"

#include "bonus/leprechaun/BonusLeprechaun.h"
#include "machine/component/linecycle/LineCycleComponent.h"

namespace machine::theme::leprechaun {

// Only 4:3 corrects the zone, by -21.484375. Inactive line numbers turn grey and lose the glow. In
// the second test spin, id 1 stands only in the second and third lists.
MachineLeprechaun::MachineLeprechaun(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(
          std::move(themeData),
          {.settings = {.symbolWidth = 136.5625,
                        .symbolHeight = 134.375,
                        .reelGap = 6.25,
                        .reelOffset = {0, 28},
                        .boundSettings = DesignViewSafeZone(-251.953125, -190.4296875, 242.1875, 722.65625)
                                             .adjust(DesignViewSafeZone::ASPECT_RATIO_4_3, 1, -21.484375),
                        .showLineNumbers = false,
                        .minSpinTime = 5.33,
                        .blinkStaticSymbols = true,
                        .useWinBracketSounds = true,
                        .freeSpinsBackground = true,
                        .verticalBgBonusOffset = 0,
                        .lockBonusToMachineBg = true,
                        .useStandardMasterForBonusBg = false},
           .lineNumber = {.font = FontCore::arialBlackFont,
                          .size = 14,
                          .filters = {platform::drawing::GlowFilter{
                              .color = 0, .blurX = 1.5, .blurY = 1.5, .strength = 8, .quality = 2}},
                          .hasButton = false,
                          .inactive = {.color = 0x888888, .hasFilters = false}},
           .createBonusGame = play<::bonus::leprechaun::BonusLeprechaun>,
           .testRegister = "leprachaun_test_feature",
           .tests = {
               {"bonusFail", "BonusFail", {"[[5, 9, 10], [10, 2, 4], [6, 10, 2], [6, 11, 4], [11, 0, 8]]"}},
               {"scatterFail", "ScatterFail", {"[[5, 9, 10], [10, 4, 1], [6, 10, 1], [5, 11, 4], [11, 0, 8]]"}}}}) {
    // The switch uses the register name that the bonus class itself declares, so both sides stay
    // in step.
    TestSpins::offerBonusSwitches({{"Fake Max Win", ::bonus::leprechaun::BonusLeprechaun::MAX_WIN_REGISTER}});
}

void MachineLeprechaun::configureSettingsAfterMachineLoad() {
    // The base step goes first, so that it cannot overwrite the spacing.
    MachineBase::configureSettingsAfterMachineLoad();
    getMachineSettings().payTableSettings.specialPage.spacerTop = 40;
}

std::shared_ptr<DisplayDialog> MachineLeprechaun::openEndFreeSpinsDialog(int freeSpinCount,
                                                                         std::int64_t turnFreeSpinPayout) {
    const auto end = ClassicMachine::openEndFreeSpinsDialog(freeSpinCount, turnFreeSpinPayout);
    // The line display is cleared only after the dialog has closed, and just once per dialog. If
    // the base returns no dialog, nothing is hooked up and the caller gets the null.
    if (end) end->signalPostClose.addOnce(this, [this] { getLineCycleComponent().clearUI(); });
    return end;
}

}  // namespace machine::theme::leprechaun
