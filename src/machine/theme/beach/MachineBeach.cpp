/*
 * Builds a classic machine from one set of options, with a safe zone that is chosen by the
 * screen's ratio instead of being adjusted from a common one. The choice is made while the
 * constructor puts the options together, and ClassicMachine gets the finished zone with the rest.
 */
#include "machine/theme/beach/MachineBeach.h"

#include "bonus/beach/BonusBeach.h"

namespace machine::theme::beach {

namespace {

// Without a width, the machine is fitted by its height alone.
DesignViewSafeZone safeZone() {
    // The ratio is already snapped to one of the known constants, so comparing for equality is
    // enough. This runs once for each machine built: the stored zone does not follow a later
    // change of the ratio.
    switch (DesignViewSafeZone::getSnappedDesignRatioConstant()) {
        // The one case with a width, 870, so here the width limits the size as well.
        case DesignViewSafeZone::ASPECT_RATIO_WEB:
            return {-314, -314, 170, 870};
        case DesignViewSafeZone::ASPECT_RATIO_4_3:
            return {-349, -349, 175, 0};
        // Takes the ratios without a case of their own, 16:9 and 3:2 among them, so a new constant
        // lands here until it gets its own numbers.
        default:
            return {-334, -334, 150, 0};
    }
}

}  // namespace

// No scale is given for the bonus game, so it keeps the default. The start of the lines is inset
// by 15 on both sides, and the line points differ by just 0.05 in their distance from the middle.
MachineBeach::MachineBeach(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(std::move(themeData), {.settings = {.symbolGap = 5,
                                                         .reelGap = 5.1,
                                                         .reelOffset = {0, -49.7},
                                                         .boundSettings = safeZone(),
                                                         .leftLinePoint = {-346.5, -221.3},
                                                         .rightLinePoint = {346.45, -221.3},
                                                         .lineStartInsetLeft = 15,
                                                         .lineStartInsetRight = 15,
                                                         .minSpinTime = 4.633,
                                                         .verticalBgBonusOffset = -50},
                                            .lineNumber = {.font = FontCore::arnoldFont,
                                                           .size = 16,
                                                           .color = 0xFFFFFF,
                                                           .filters = {platform::drawing::GlowFilter{
                                                               .color = 0, .blurX = 4, .blurY = 4, .strength = 5}}},
                                            .createBonusGame = play<::bonus::beach::BonusBeach>}) {}

}  // namespace machine::theme::beach
