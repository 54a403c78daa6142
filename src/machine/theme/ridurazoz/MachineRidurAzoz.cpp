/*
 * Sets up a machine with four rows and stages the dialogs and music around its free spins. The
 * constructors supply the settings, and the pay table's boxes follow once the machine has loaded.
 * An award opens a dialog and starts its music; when that dialog closes, the music stops and, for
 * the award that opens a round, the reels are replaced and the win is signalled. The end dialog
 * has its own music and takes the free spin look away when it closes.
 */
#include "machine/theme/ridurazoz/MachineRidurAzoz.h"

#include "machine/component/freespins/IFreeSpinsComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/settings/MachineSettings.h"
#include "machine/theme/ThemePayTable.h"
#include "machine/theme/ridurazoz/RidurAzozDialogs.h"
#include "machine/theme/ridurazoz/RidurAzozSpinMusicComponent.h"
#include "main/Dialog.h"

namespace machine::theme::ridurazoz {

namespace {

// Each result is five lists of four numbers, which fits the four rows set in fiveReels(). A change
// to the row count needs new lists.
std::vector<TestSpins::Test> testSpins() {
    return {
        {"ll_tophack", "TOP HACK", {"[[4, 11, 5, 10], [9, 3, 8, 0], [8, 5, 15, 6], [4, 11, 5, 0], [1, 5, 6, 7]]"}},
        {"fs_false", "FREE SPINS 1", {"[[6, 7, 10, 3], [9, 15, 8, 7], [15, 8, 6, 3], [1, 5, 3, 8], [1, 6, 8, 1]]"}},
        {"fs_true", "FREE SPINS 2", {"[[8, 7, 10, 1], [9, 15, 3, 1], [15, 8, 6, 3], [1, 5, 3, 8], [10, 6, 4, 15]]"}},
        {"wild_win", "WILD WIN", {"[[8, 7, 10, 0], [9, 15, 3, 0], [15, 8, 6, 0], [5, 5, 3, 0], [10, 6, 4, 0]]"}},
        {"bonus_fail", "BONUS FAIL", {"[[8, 7, 10, 6], [9, 15, 3, 7], [15, 8, 6, 1], [5, 5, 3, 4], [10, 6, 4, 1]]"}},
    };
}

// The shapes differ only in the first and third values; top and width are shared. The result is
// stored in the settings during construction, so a later change of window shape does not reach it.
DesignViewSafeZone safeZone() {
    constexpr double TOP = -233.3984375;
    constexpr double WIDTH = 799.6875;
    switch (DesignViewSafeZone::getSnappedDesignRatioConstant()) {
        case DesignViewSafeZone::ASPECT_RATIO_16_9:
            return {-332.1484375, TOP, 239, WIDTH};
        case DesignViewSafeZone::ASPECT_RATIO_4_3:
            return {-282.4, TOP, 0, WIDTH};
        case DesignViewSafeZone::ASPECT_RATIO_WEB: {
            DesignViewSafeZone zone{-283.0859375, TOP, 250, WIDTH};
            zone.adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 0.86, 0);
            return zone;
        }
        default:
            return {-332.1484375, TOP, 230, WIDTH};
    }
}

MachineSettings fiveReels() {
    MachineSettings settings;
    settings.rowCount = 4;
    // Five reels take 5 * 147.5 + 4 * 3.125 = 750 units across, which fits the safe zone's width
    // of 799.6875. Four rows take 4 * 109.375 = 437.5.
    settings.symbolWidth = 147.5;
    settings.symbolHeight = 109.375;
    settings.reelGap = 3.125;
    settings.reelOffset = {-0.625, 0.9765625};
    settings.boundSettings = safeZone();
    // The scatter outgrows its cell, so both the side and the bottom hack name it.
    settings.useSymbolSideHackDictionary = {MachineSymbolData::SRV_ID_SCATTER};
    settings.bottomHackSymbols = std::vector<int>{MachineSymbolData::SRV_ID_SCATTER};
    settings.useSymbolTopHack = settings.useSymbolBottomHack = true;
    settings.disableReelMask = true;
    settings.minSpinTime = 4.8;
    settings.showLineNumbers = false;
    settings.useWinBracketSounds = true;
    settings.blinkStaticSymbols = true;
    settings.legacySpinMusicComponentSettings.comboWildSoundVolume = 0.5;
    settings.freeSpinAnnounceTime = 4;
    settings.freeSpinCycleTimeDelay = 0.1;
    settings.freeSpinCycleNoWinTimeDelay = 1;
    settings.freeSpinsBackground = true;
    settings.styleablePayTableDialog = true;
    return settings;
}

}  // namespace

MachineRidurAzoz::MachineRidurAzoz(std::shared_ptr<PlayableMachineThemeData> themeData)
    : MachineRidurAzoz(std::move(themeData), fiveReels(), TEMPLATE_NAME) {}

// For derived themes, which bring their own settings and style sheet but share the test spins and
// the handling of rounds.
MachineRidurAzoz::MachineRidurAzoz(std::shared_ptr<PlayableMachineThemeData> themeData, MachineSettings settings,
                                   std::string dialogStyles)
    : ThemedRoundsMachine(std::move(themeData)),
      _tests("ridurazoz_test_feature", testSpins()),
      _dialogStyles(std::move(dialogStyles)) {
    setMachineSettings(std::move(settings));
}

// Replaces the pay table settings as a whole, so any that a derived theme passed to the
// constructor are lost unless it overrides this method.
void MachineRidurAzoz::configureSettingsAfterMachineLoad() {
    getMachineSettings().payTableSettings = ThemePayTable::withBoxes(ThemePayTable::bonusSpinsBoxes());
}

std::shared_ptr<DisplayDialog> MachineRidurAzoz::getPayTableDialog() {
    return ThemePayTable::createDialog(*this, {ThemePayTable::ADJACENT_REELS_RULE, ThemePayTable::HIGHEST_WIN_RULE});
}

// The cast gives null for any other music component. The check runs only when a dialog needs the
// music, so a wrong configuration shows up at the first award and not at loading.
RidurAzozSpinMusicComponent& MachineRidurAzoz::music() const {
    auto* const own = dynamic_cast<RidurAzozSpinMusicComponent*>(&getSpinMusicComponent());
    if (!own) throw base::Error("The configuration lacks Sound/RidurAzozSpinMusicComponent");
    return *own;
}

// Both the number won and the answer of opensRound() are taken now and copied into the handler,
// because the machine's state may have moved on by the time the dialog closes. A further award
// within a round leaves the backdrops alone.
std::shared_ptr<AnnounceBaseDialog> MachineRidurAzoz::getAnnounceFreeSpinsDialog() {
    const int won = getSpinResultComponent().getFreeSpins();
    const bool isFirst = opensRound();
    if (isFirst) getFreeSpinsComponent().fadeBackdrops(1);
    const auto award = Dialog::open<RidurAzozFreeSpinsDialog>(Dialog::Turn::LAST, *this, won, _dialogStyles);
    award->signalPostClose.addOnce(this, [this, won, isFirst] { awardClosedH(won, isFirst); });
    music().playBonusStartMusic();
    return award;
}

// The reels are replaced before the signal goes out, so its listeners already find the new ones.
// After a further award only the music has to stop.
void MachineRidurAzoz::awardClosedH(int won, bool isFirst) {
    if (isFirst) {
        getFreeSpinsComponent().replaceReels(true);
        signalGotFreeSpins.dispatch(won);
    }
    music().stopBonusStartMusic();
}

std::shared_ptr<DisplayDialog> MachineRidurAzoz::openEndFreeSpinsDialog(int freeSpinCount,
                                                                        std::int64_t turnFreeSpinPayout) {
    const auto end = Dialog::open<RidurAzozEndFreeSpinDialog>(Dialog::Turn::PRIORITY, *this, freeSpinCount,
                                                              turnFreeSpinPayout, _dialogStyles);
    // The free spin look stays up behind the dialog and goes only once the player has closed it.
    end->signalPostClose.addOnce(this, [this] { showFreeSpinLook(false); });
    music().playBonusEndMusic();
    return end;
}

}  // namespace machine::theme::ridurazoz
