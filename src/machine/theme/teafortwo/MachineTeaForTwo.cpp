/*
 * Configures a ClassicMachine whose layout depends on the window's shape. The constructor picks
 * the reel offset and the safe zone once, while the bonus scale is chosen again for each bonus
 * game. The pay table takes two steps: its boxes are stored once the machine has loaded, and the
 * dialog, built on request, adds the rules.
 */
#include "machine/theme/teafortwo/MachineTeaForTwo.h"

#include "bonus/teafortwo/BonusTeaForTwo.h"
#include "machine/theme/ThemePayTable.h"

namespace machine::theme::teafortwo {

namespace {

// 4:3 and web windows count as narrow; any other snapped ratio takes the wide layout.
bool isNarrow() {
    const int shape = DesignViewSafeZone::getSnappedDesignRatioConstant();
    return shape == DesignViewSafeZone::ASPECT_RATIO_4_3 || shape == DesignViewSafeZone::ASPECT_RATIO_WEB;
}

DesignViewSafeZone safeZone() {
    if (!isNarrow()) return {-295.625, -295.625, 213.75, 788.4375};
    // The web adjustment starts from the same narrow zone that 4:3 uses, so a change to these four
    // numbers moves both.
    return DesignViewSafeZone(-365.625, -365.625, 243.75, 810.9375)
        .adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 0.82, 0);
}

}  // namespace

MachineTeaForTwo::MachineTeaForTwo(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(
          std::move(themeData),
          {.settings = {.symbolWidth = 150,
                        .symbolHeight = 150,
                        .reelGap = 5.625,
                        .reelOffset = isNarrow() ? Point{3, 25} : Point{14, -27.5},
                        .boundSettings = safeZone(),
                        .showLineNumbers = false,
                        .minSpinTime = 5.33,
                        .useSymbolTopHack = true,
                        .useSymbolBottomHack = true,
                        .bottomHackSymbols = std::vector<int>{MachineSymbolData::SRV_ID_BONUS},
                        .blinkStaticSymbols = true,
                        .useWinBracketSounds = true,
                        .verticalBgBonusOffset = 0,
                        .styleablePayTableDialog = true},
           .lineNumber = {},
           .createBonusGame = play<::bonus::teafortwo::BonusTeaForTwo>,
           .testRegister = "tft_test_feature",
           .tests = {{"bonus_mega", "Bonus Mega", {"[[2, 2, 2], [11, 10, 0], [10, 5, 8], [5, 10, 4], [9, 5, 10]]"}}}}) {
}

// The window may have another shape by now.
ClassicMachine::BonusGame MachineTeaForTwo::createBonusGame() {
    // Set first, so that the new scale is in place when the base class creates the game: 0.84 for
    // a narrow window, 0.79 for a wide one.
    _bonusScale = isNarrow() ? 0.84 : 0.79;
    return ClassicMachine::createBonusGame();
}

void MachineTeaForTwo::configureSettingsAfterMachineLoad() {
    auto& payTable = getMachineSettings().payTableSettings;
    // Through the reference this replaces the machine's own settings. It overwrites the whole
    // object, so single fields such as spacerTop have to be set after it.
    payTable = ThemePayTable::withBoxes({
        ThemePayTable::symbolBox(MachineSymbolData::SRV_ID_WILD, "WILD",
                                 "Substitutes for all other symbols, except BONUS symbol."),
        ThemePayTable::symbolBox(MachineSymbolData::SRV_ID_BONUS, "BONUS",
                                 "3 BONUS symbols anywhere on reels 2,3, and 4 trigger the BONUS GAME."),
        ThemePayTable::prizeBox(),
    });
    payTable.specialPage.spacerTop = 40;
}

std::shared_ptr<DisplayDialog> MachineTeaForTwo::getPayTableDialog() {
    return ThemePayTable::createDialog(*this, {ThemePayTable::ADJACENT_REELS_RULE, ThemePayTable::HIGHEST_WIN_RULE,
                                               "BONUS wins are added to active payline wins."});
}

}  // namespace machine::theme::teafortwo
