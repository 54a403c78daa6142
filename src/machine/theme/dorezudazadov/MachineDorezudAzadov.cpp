/*
 * Configures the machine and directs its free spins. The constructor fills the settings, and the
 * pay table is put together after loading. A win of free spins opens either a banner within a
 * running round or an award dialog behind the leaves. The end of a round sends in the leaves again
 * and shows two dialogs in turn, the leaves parting after the second.
 */
#include "machine/theme/dorezudazadov/MachineDorezudAzadov.h"

#include "machine/component/foreground/ForegroundComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/models/FreeSpinsModel.h"
#include "machine/settings/MachineSettings.h"
#include "machine/theme/ThemePayTable.h"
#include "machine/theme/dorezudazadov/DorezudAzadovDialogs.h"
#include "main/Dialog.h"

namespace machine::theme::dorezudazadov {

MachineDorezudAzadov::MachineDorezudAzadov(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ThemedRoundsMachine(std::move(themeData)) {
    TestSpins::offerBonusSwitches({{"Race 1 win", "untamed_winstage1"},
                                   {"Race 2 win", "untamed_winstage2"},
                                   {"Race 3 win", "untamed_winstage3"}});
    // Starts from default settings, so what isn't named here keeps its default. They are moved
    // into the machine at the end; later changes have to go through getMachineSettings().
    MachineSettings settings;
    settings.symbolWidth = settings.symbolHeight = 153.125;
    settings.reelOffset = {0, -12.5};
    settings.reelGap = 5;
    settings.symbolGap = -3;
    settings.boundSettings = {-333.4375, -255.625, 249, 780};
    settings.boundSettings.adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 0.805, 0);
    settings.minSpinTime = 4.8;
    settings.showLineNumbers = false;
    settings.useWinBracketSounds = true;
    settings.blinkStaticSymbols = true;
    settings.freeSpinsBackground = true;
    settings.freeSpinsForeground = true;
    settings.styleablePayTableDialog = true;
    setMachineSettings(std::move(settings));
}

void MachineDorezudAzadov::configureSettingsAfterMachineLoad() {
    using Table = ThemePayTable;
    // The assignment replaces the whole pay table settings and yields a reference to the stored
    // field, so showBgTile below changes the machine's own settings and not a copy. Flags set
    // before this line would be lost.
    auto& table = getMachineSettings().payTableSettings = Table::withBoxes({
        Table::symbolBox(MachineSymbolData::SRV_ID_WILD, "WILD", "Substitutes for all symbols except BONUS symbol."),
        Table::prizeBox(),
        Table::symbolBox(MachineSymbolData::SRV_ID_SCATTER, "BONUS",
                         "3 or more BONUS symbols in any position triggers FREE SPINS.\nDuring FREE SPINS, 2 or more "
                         "BONUS symbols in any position triggers additional FREE SPINS."),
        Table::awardsBox(Table::Box::TYPE_BASE_GAME, "DURING\nBASE GAME"),
        Table::awardsBox(Table::Box::TYPE_FREE_SPINS, "DURING\nFREE SPINS"),
    });
    table.showBgTile = true;
}

std::shared_ptr<DisplayDialog> MachineDorezudAzadov::getPayTableDialog() {
    return ThemePayTable::createDialog(
        *this, {"All wins begin with leftmost reel and pay left to right on adjacent reels.",
                ThemePayTable::HIGHEST_WIN_RULE, "BONUS wins are added to active payline wins."});
}

std::shared_ptr<AnnounceBaseDialog> MachineDorezudAzadov::getAnnounceFreeSpinsDialog() {
    const int won = getSpinResultComponent().getFreeSpins();
    // Both numbers must be above zero for a retrigger: with a count of 4 and 2 won the banner
    // opens, while with a count of 0 and 10 won a new round begins.
    if (freeSpinsModel().turnFreeSpinCount > 0 && won > 0) {
        return Dialog::open<DorezudAzadovFreeSpinsRetriggerDialog>(Dialog::Turn::LAST, *this, won);
    }
    stopWinHighlighting();
    showFreeSpinLook(true);
    const auto award = create<DorezudAzadovFreeSpinsDialog>(*this, won);
    // Ties the parting of the leaves to the award dialog before it is queued, so they cover the
    // machine until the player is done with it.
    performAfter(*award, ForegroundComponent::ACTION_START_OPEN_CURTAIN);
    getForegroundComponent().performAction(ForegroundComponent::ACTION_START_CLOSE_CURTAIN);
    return Dialog::queue(Dialog::Turn::LAST, award);
}

// The house's dialog follows the theme's, and the leaves stay for both.
std::shared_ptr<DisplayDialog> MachineDorezudAzadov::openEndFreeSpinsDialog(int freeSpinCount,
                                                                            std::int64_t turnFreeSpinPayout) {
    const auto standard = MachineBase::openEndFreeSpinsDialog(freeSpinCount, turnFreeSpinPayout);
    // The parting hangs on the standard dialog, since it is the later of the two; tied to the
    // theme's dialog, the leaves would go too early.
    performAfter(*standard, ForegroundComponent::ACTION_FINISH_OPEN_CURTAIN);
    stopWinHighlighting();
    showFreeSpinLook(false);
    getForegroundComponent().performAction(ForegroundComponent::ACTION_FINISH_CLOSE_CURTAIN);
    // Opens at once, without waiting for the leaves to report that they cover the screen. The spin
    // count went to the standard dialog alone.
    return Dialog::open<DorezudAzadovEndFreeSpinDialog>(Dialog::Turn::PRIORITY, *this, turnFreeSpinPayout);
}

}  // namespace machine::theme::dorezudazadov
