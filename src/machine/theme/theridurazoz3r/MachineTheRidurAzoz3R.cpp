/*
 * Gives MachineRidurAzoz a three-reel layout and a pay table dialog of its own. threeReels()
 * builds the complete settings before the base constructor runs, and takes its bounds from
 * safeZone(), which reads the window's shape at that moment. The remaining behaviour comes from
 * the base class.
 */
#include "machine/theme/theridurazoz3r/MachineTheRidurAzoz3R.h"

#include "machine/settings/MachineSettings.h"
#include "machine/theme/ThemePayTable.h"
#include "main/paytable/views/PayTablePagePaytable3Reel.h"

namespace machine::theme::theridurazoz3r {

namespace {

DesignViewSafeZone safeZone() {
    constexpr double TOP = -208.984375;
    constexpr double HIGHER_TOP = -215.234375;
    // 4:3 and web both fall to the default, which has the smallest third bound of the three zones.
    // 16:10 and 3:2 share one zone, whose first two bounds lie 6.25 beyond TOP.
    switch (DesignViewSafeZone::getSnappedDesignRatioConstant()) {
        case DesignViewSafeZone::ASPECT_RATIO_16_9:
            return {TOP, TOP, 255, 750};
        case DesignViewSafeZone::ASPECT_RATIO_16_10:
        case DesignViewSafeZone::ASPECT_RATIO_3_2:
            return {HIGHER_TOP, HIGHER_TOP, 245, 760};
        default:
            return {TOP, TOP, 180, 750};
    }
}

MachineSettings threeReels() {
    MachineSettings settings;
    settings.reelCount = 3;
    settings.symbolWidth = 184.375;
    settings.symbolHeight = 85;
    settings.reelGap = 50;
    settings.reelOffset = {-0.625, 9.765625};
    settings.boundSettings = safeZone();
    // Works on the stored zone in place, as the result isn't used. On the web it starts from the
    // default zone, {TOP, TOP, 180, 750}.
    settings.boundSettings.adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 0.87, -70);
    settings.minSpinTime = 4.8;
    settings.freeSpinAnnounceTime = 4;
    settings.freeSpinCycleTimeDelay = 0.1;
    settings.freeSpinCycleNoWinTimeDelay = 1;
    settings.disableReelMask = true;
    settings.hudComponentEnabled = true;
    settings.showLineNumbers = false;
    settings.useWinBracketSounds = true;
    settings.legacySpinMusicComponentSettings.comboWildSoundVolume = 0.5;
    settings.freeSpinsBackground = true;
    settings.blinkStaticSymbols = true;
    settings.styleablePayTableDialog = true;
    return settings;
}

}  // namespace

MachineTheRidurAzoz3R::MachineTheRidurAzoz3R(std::shared_ptr<PlayableMachineThemeData> themeData)
    : MachineRidurAzoz(std::move(themeData), threeReels(), "TheRidurAzoz3R") {}

std::shared_ptr<DisplayDialog> MachineTheRidurAzoz3R::getPayTableDialog() {
    return ThemePayTable::createDialog(*this, {ThemePayTable::ADJACENT_REELS_RULE, ThemePayTable::HIGHEST_WIN_RULE},
                                       create<client::paytable::views::PayTablePagePaytable3Reel>(*this));
}

}  // namespace machine::theme::theridurazoz3r
