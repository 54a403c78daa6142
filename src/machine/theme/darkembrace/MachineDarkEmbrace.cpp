/*
 * Sets up a machine of four rows directly on MachineBase, without the classic options. The
 * constructor fills a settings object and hands it over in one go; the pay table's content follows
 * in the hook after the load. Its dialog is built on request from the shared pay table code.
 */
#include "machine/theme/darkembrace/MachineDarkEmbrace.h"

#include "machine/settings/MachineSettings.h"
#include "machine/theme/ThemePayTable.h"

namespace machine::theme::darkembrace {

MachineDarkEmbrace::MachineDarkEmbrace(std::shared_ptr<PlayableMachineThemeData> themeData)
    : MachineBase(std::move(themeData)) {
    // Filled as a local and moved into the machine at the end, so a new setting has to go above
    // that last call. Four rows of 105 make 420 of symbol height, without gaps.
    MachineSettings settings;
    settings.rowCount = 4;
    settings.symbolWidth = 143.125;
    settings.symbolHeight = 105;
    settings.reelGap = 3.125;
    settings.reelOffset = {-0.5859375, 0};
    settings.minSpinTime = 4.8;
    settings.freeSpinAnnounceTime = 4;
    // The wait is 0.1 after a free spin in general, and 1 when it has won nothing.
    settings.freeSpinCycleTimeDelay = 0.1;
    settings.freeSpinCycleNoWinTimeDelay = 1;
    settings.legacySpinMusicComponentSettings.comboWildSoundVolume = 0.5;
    settings.freeSpinsBackground = true;
    settings.blinkStaticSymbols = true;
    settings.styleablePayTableDialog = true;
    settings.showLineNumbers = false;
    settings.useWinBracketSounds = true;
    setMachineSettings(std::move(settings));
}

void MachineDarkEmbrace::configureSettingsAfterMachineLoad() {
    // Replaces the whole of the pay table settings; single fields have to be set after this.
    getMachineSettings().payTableSettings = ThemePayTable::withBoxes(ThemePayTable::bonusSpinsBoxes());
}

std::shared_ptr<DisplayDialog> MachineDarkEmbrace::getPayTableDialog() {
    return ThemePayTable::createDialog(*this, {ThemePayTable::ADJACENT_REELS_RULE, ThemePayTable::HIGHEST_WIN_RULE});
}

}  // namespace machine::theme::darkembrace
