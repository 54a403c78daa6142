/*
 * Sets up a classic machine with free spins that have their own background and foreground, and
 * adds two hooks to it. The constructor passes the options, the test spins and the staff's bonus
 * switches; after the load, the pay table is replaced by boxes written for this theme. When free
 * spins are announced, the base's dialog is used and the win lines are cleared as it starts to
 * close.
 */
#include "machine/theme/bridalbliss/MachineBridalBliss.h"

#include "bonus/bridalbliss/BonusBridalBliss.h"
#include "machine/component/linecycle/LineCycleComponent.h"
#include "machine/theme/ThemePayTable.h"
#include "main/ui/dialogs/spinwin/anounce/AnnounceBaseDialog.h"

namespace machine::theme::bridalbliss {

namespace {

// Picks the zone for the snapped ratio when the machine is built. The cases share the logo's top,
// -317.5, so a logo that moves needs one change; the other three numbers vary with the ratio.
DesignViewSafeZone safeZone() {
    constexpr double LOGO_TOP = -317.5;
    switch (DesignViewSafeZone::getSnappedDesignRatioConstant()) {
        // This case alone is adjusted further, and for the very ratio it was chosen by. The others
        // return their numbers as they are.
        case DesignViewSafeZone::ASPECT_RATIO_WEB:
            return DesignViewSafeZone(LOGO_TOP, -219.0625, 235, 855.625)
                .adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 0.78, -35);
        case DesignViewSafeZone::ASPECT_RATIO_4_3:
            return {LOGO_TOP, -219.0625, 232, 855.625};
        case DesignViewSafeZone::ASPECT_RATIO_16_9:
            return {LOGO_TOP, -236.5625, 290, 855.625};
        default:
            return {LOGO_TOP, -236.5625, 228, 802.5};
    }
}

}  // namespace

// Line numbers are switched off, so their style is left empty. The two bonus background masters
// are set as a pair, the standard one off and the standard dynamic one on. Of the tests, fs_true
// has the value 1 in each of its three inner lists, while fs_false lacks it in the last, [4, 6,
// 5]; wild_highlight sends an object with indexes in place of such lists.
MachineBridalBliss::MachineBridalBliss(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(
          std::move(themeData),
          {.settings = {.symbolWidth = 137.1875,
                        .symbolHeight = 135,
                        .symbolGap = 2,
                        .reelGap = 2.1875,
                        .reelOffset = {0, 17.5},
                        .boundSettings = safeZone(),
                        .showLineNumbers = false,
                        .minSpinTime = 4.8,
                        .blinkStaticSymbols = true,
                        .useWinBracketSounds = true,
                        .freeSpinsBackground = true,
                        .freeSpinsForeground = true,
                        .verticalBgBonusOffset = 15.05,
                        .useStandardMasterForBonusBg = false,
                        .useStandardDynamicMasterForBonusBg = true,
                        .styleablePayTableDialog = true},
           .lineNumber = {},
           .createBonusGame = play<::bonus::bridalbliss::BonusBridalBliss>,
           .bonusScale = 0.86,
           .testRegister = "bridalbliss_test_feature",
           .tests = {{"fs_true", "FREE SPINS ANT", {"[[6, 1, 3], [5, 6, 1], [1, 3, 5]]"}},
                     {"fs_false", "FREE SPINS NO ANT", {"[[4, 1, 5], [5, 1, 6], [4, 6, 5]]"}},
                     {"wild_highlight", "WILD HIGHLIGHT", {R"({"symbols": [], "indexes": [8, 2, 4], "mys": []})"}}}}) {
    // Nothing reads them: they are there for the staff who know them from other machines.
    TestSpins::offerBonusSwitches({{"Race 1 win", "bridalbliss_winstage1"},
                                   {"Race 2 win", "bridalbliss_winstage2"},
                                   {"Race 3 win", "bridalbliss_winstage3"}});
}

void MachineBridalBliss::configureSettingsAfterMachineLoad() {
    auto& payTable = getMachineSettings().payTableSettings;
    // This replaces the pay table settings as a whole, so it has to come before the single fields
    // below: set earlier, they would be overwritten. The reference makes the changes land in the
    // machine's own settings.
    payTable = ThemePayTable::withBoxes({
        ThemePayTable::symbolBox(MachineSymbolData::SRV_ID_WILD, "WILD",
                                 "Substitutes for all other symbols, except BONUS and SCATTER symbols."),
        ThemePayTable::symbolBox(MachineSymbolData::SRV_ID_BONUS, "BONUS",
                                 "3 BONUS symbols anywhere on reels 2, 3, and 4 trigger the BONUS GAME."),
        ThemePayTable::symbolBox(MachineSymbolData::SRV_ID_SCATTER, "SCATTER",
                                 "3 SCATTER symbols anywhere triggers FREE SPINS with all wins 2x."),
        ThemePayTable::prizeBox(),
    });
    // The wild is already described by the first box above.
    payTable.showWildInPaytable = false;
    payTable.showFreeSpins = true;
    payTable.splitPaytableIndex = 0;
    payTable.specialPage.spacerTop = 40;
}

std::shared_ptr<AnnounceBaseDialog> MachineBridalBliss::getAnnounceFreeSpinsDialog() {
    const auto award = ClassicMachine::getAnnounceFreeSpinsDialog();
    // The base may have no dialog to give, and then null goes on to the caller untouched.
    // Otherwise the lines stay up behind the announcement and go at the start of its close; the
    // listener runs once for each dialog.
    if (award) award->signalPreClose.addOnce(this, [this] { getLineCycleComponent().clearUI(); });
    return award;
}

}  // namespace machine::theme::bridalbliss
