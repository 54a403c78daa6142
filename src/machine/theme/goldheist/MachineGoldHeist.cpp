/*
 * Turns the pirates' machine into a second theme by editing its settings. The base constructor
 * installs the full set first, and this one then overwrites what differs, so the four rows, the
 * symbol size and the win tunes carry over.
 */
#include "machine/theme/goldheist/MachineGoldHeist.h"

#include "machine/settings/MachineSettings.h"

namespace machine::theme::goldheist {

MachineGoldHeist::MachineGoldHeist(std::shared_ptr<PlayableMachineThemeData> themeData)
    : MachinePirates(std::move(themeData),
                     {"goldheist_test_feature",
                      {{"mystery", "Mystery", {R"({"symbols": [], "indexes": [10, 64, 8, 30, 100], "mys": [8]})"}}}}) {
    // A reference, since edits to a copy would not reach the machine.
    MachineSettings& settings = getMachineSettings();
    settings.reelOffset = {0, 40};
    const bool isTablet = DesignViewSafeZone::getSnappedDesignRatioConstant() == DesignViewSafeZone::ASPECT_RATIO_4_3;
    const double logoTop = converted(converted(isTablet ? -425 : -360) + 128);
    // A new zone replaces the inherited one, so the web correction is not added twice.
    settings.boundSettings = {logoTop, converted(-200), converted(260), converted(770)};
    settings.boundSettings.adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 1, converted(17));
    settings.freeSpinSettings.customAnnounce = false;
    settings.blinkStaticSymbols = true;
}

void MachineGoldHeist::configureSettingsAfterMachineLoad() {
    // Calls MachineBase directly and so skips the pirates' own paytable settings.
    MachineBase::configureSettingsAfterMachineLoad();
    auto& payTable = getMachineSettings().payTableSettings;
    payTable.showWildInPaytable = true;
    payTable.splitPaytableIndex = 7;
    payTable.showFreeSpins = false;
    payTable.specialPage.spacerTop = 45;
}

}  // namespace machine::theme::goldheist
