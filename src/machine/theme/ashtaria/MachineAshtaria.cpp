/*
 * Describes a classic machine through the options that its constructor hands to ClassicMachine,
 * which does all the work from there. The values cover the gaps and place of the reels, the fit to
 * the screen's ratios, the win lines' ends, the number style and the bonus game to play.
 */
#include "machine/theme/ashtaria/MachineAshtaria.h"

#include "bonus/ashtaria/BonusAshtaria.h"

namespace machine::theme::ashtaria {

// The line points share the height -171.1 but not the distance from the middle: 348.7 to the left,
// 340.25 to the right, so one can't be had by negating the other. Both sides use the gap 24.3, and
// should change together if the lines are to stay level. The safe zone is adjusted for four
// ratios, one call after the other on the same value.
MachineAshtaria::MachineAshtaria(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(std::move(themeData),
                     {.settings = {.symbolGap = 5,
                                   .reelGap = 5.1,
                                   .reelOffset = {0, 5.5},
                                   .boundSettings = DesignViewSafeZone(-275, -183, 190, 710)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_16_9, 0.83, -40)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_16_10, 0.83, -40)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_3_2, 1, -40)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 1, -30),
                                   .leftLinePoint = {-348.7, -171.1},
                                   .rightLinePoint = {340.25, -171.1},
                                   .leftLineGap = 24.3,
                                   .rightLineGap = 24.3,
                                   .minSpinTime = 5.333},
                      .lineNumber = {.font = FontCore::timesBoldFont,
                                     .size = 16,
                                     .color = 0x390D06,
                                     .filters = {platform::drawing::GlowFilter{
                                         .color = 0xFFFFBE, .blurX = 4, .blurY = 4, .strength = 2, .quality = 2}}},
                      .createBonusGame = play<::bonus::ashtaria::BonusAshtaria>,
                      .bonusScale = 0.88}) {}

}  // namespace machine::theme::ashtaria
