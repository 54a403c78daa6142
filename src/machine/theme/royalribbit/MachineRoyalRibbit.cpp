/*
 * Configures a machine whose free spins are handled entirely by its base class. The constructor
 * sets the layout, the timing and a test feature, and the pay table's boxes are added after
 * loading. The pay table dialog then combines those boxes with two general rules.
 */
#include "machine/theme/royalribbit/MachineRoyalRibbit.h"

#include "machine/settings/MachineSettings.h"
#include "machine/theme/ThemePayTable.h"

namespace machine::theme::royalribbit {

namespace {

// The number of the symbol that the bottom hack applies to.
constexpr int PRINCE = 3;

}  // namespace

// The test feature holds two results, each with five lists of three numbers. The second has the
// same lists as the first, with the first pair and the second pair exchanged.
MachineRoyalRibbit::MachineRoyalRibbit(std::shared_ptr<PlayableMachineThemeData> themeData)
    : MachineBase(std::move(themeData)),
      _tests("royalribbit_test_feature", {{"spec_feat_true",
                                           "Special Feature",
                                           {"[[8, 7, 8], [6, 3, 10], [1, 9, 11], [1, 8, 5], [4, 6, 9]]",
                                            "[[1, 9, 11], [1, 8, 5], [8, 7, 8], [6, 3, 10], [4, 6, 9]]"}}}) {
    MachineSettings settings;
    // Five reels take 5 * 143.75 + 4 * 4.0625 = 735 units across, just inside the width of 740
    // given below, so a wider symbol or gap needs wider bounds.
    settings.symbolWidth = 143.75;
    settings.symbolHeight = 128.125;
    settings.reelGap = 4.0625;
    settings.symbolGap = 2;
    settings.reelOffset = {0, -0.9375};
    settings.boundSettings = {-320, 320, 200, 740};  // top below bottom: the backdrop's height sets the scale
    settings.minSpinTime = 4.8;
    settings.useSymbolTopHack = settings.useSymbolBottomHack = settings.disableReelMask = true;
    settings.bottomHackSymbols = std::vector<int>{PRINCE};
    settings.freeSpinsBackground = settings.freeSpinsForeground = true;
    settings.blinkStaticSymbols = true;
    settings.styleablePayTableDialog = true;
    settings.showLineNumbers = false;
    settings.useWinBracketSounds = true;
    setMachineSettings(std::move(settings));
}

void MachineRoyalRibbit::configureSettingsAfterMachineLoad() {
    // A reference, so the changes below land in the machine's own settings. withBoxes() must be
    // assigned first: it replaces the whole object and would wipe out the two single values.
    auto& payTable = getMachineSettings().payTableSettings;
    payTable = ThemePayTable::withBoxes({
        ThemePayTable::symbolBox(MachineSymbolData::SRV_ID_WILD, "WILD",
                                 "Substitutes for all symbols except BONUS symbol."),
        ThemePayTable::symbolBox(
            MachineSymbolData::SRV_ID_SCATTER, "BONUS",
            "3 or more BONUS symbols in any position triggers free spins. During free spins, FROGS "
            "turns into PRINCES."),
        ThemePayTable::prizeBox(),
    });
    payTable.showWildInPaytable = false;
    payTable.specialPage.spacerTop = 40;
}

std::shared_ptr<DisplayDialog> MachineRoyalRibbit::getPayTableDialog() {
    return ThemePayTable::createDialog(*this, {ThemePayTable::ADJACENT_REELS_RULE, ThemePayTable::HIGHEST_WIN_RULE});
}

}  // namespace machine::theme::royalribbit
