/*
 * Describes one theme as data for ClassicMachine: its layout, the look of its line numbers and its
 * bonus game. The constructor body is empty, so everything particular to the theme stands in the
 * initialiser. It registers no test spins.
 */
#include "machine/theme/floral/MachineFloral.h"

#include "bonus/floral/BonusFloral.h"

namespace machine::theme::floral {

// The base zone is corrected for four aspect ratios; 16:9 and 16:10 share the pair 0.86 and -28,
// and 4:3 has no correction. Both line points stand at the same height, -205.15, with the same gap
// of 23, so a change on one side needs the same on the other to keep the two columns level.
MachineFloral::MachineFloral(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(std::move(themeData),
                     {.settings = {.symbolGap = 2,
                                   .reelGap = 9,
                                   .reelOffset = {-6, -50.55},
                                   .boundSettings = DesignViewSafeZone(-300, -232, 132, 735)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_16_9, 0.86, -28)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_16_10, 0.86, -28)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_3_2, 1, -30)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 1, -40),
                                   .leftLinePoint = {-361.65, -205.15},
                                   .rightLinePoint = {342.7, -205.15},
                                   .leftLineGap = 23,
                                   .rightLineGap = 23,
                                   .lineStartInsetLeft = 10,
                                   .lineStartInsetRight = 10,
                                   .minSpinTime = 4.8,
                                   .verticalBgBonusOffset = -45},
                      .lineNumber = {.font = FontCore::segoeScriptBoldFont,
                                     .size = 18,
                                     .filters = {platform::drawing::DropShadowFilter{
                                         .distance = 1, .blurX = 5, .blurY = 5, .quality = 2}}},
                      .createBonusGame = play<::bonus::floral::BonusFloral>,
                      .bonusScale = 0.88}) {}

}  // namespace machine::theme::floral
