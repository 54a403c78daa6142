/*
 * Sets up a classic machine by data alone: the constructor passes ClassicMachine one set of
 * options with the reels' place, the safe zones, the look of the line numbers and the bonus game.
 * It overrides no behaviour and keeps no state, so a change of look is a change of these values.
 */
#include "machine/theme/africa/MachineAfrica.h"

#include "bonus/africa/BonusAfrica.h"

namespace machine::theme::africa {

// Options that are not named keep their defaults, and those that are must stay in the order of
// their declaration. The line points are set for each side by hand and are no mirror image: the
// two heights, -189 and -202.15, are 13.15 apart. Both wide ratios, 16:9 and 16:10, take the same
// adjustment of 0.82 and -60.
MachineAfrica::MachineAfrica(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(std::move(themeData),
                     {.settings = {.reelOffset = {3, -27.55},
                                   .boundSettings = DesignViewSafeZone(-255, -205, 162, 730)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_16_9, 0.82, -60)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_16_10, 0.82, -60)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_3_2, 1, -55)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_4_3, 1, -60),
                                   .leftLinePoint = {-351, -189},
                                   .rightLinePoint = {352.35, -202.15},
                                   .lineStartInsetLeft = 8,
                                   .lineStartInsetRight = 8},
                      .lineNumber = {.font = FontCore::arnoldFont,
                                     .size = 20,
                                     .filters = {platform::drawing::GlowFilter{
                                         .color = 0x332D18, .blurX = 5, .blurY = 5, .strength = 4, .quality = 2}},
                                     .inactive = {.color = 0x999999}},
                      .createBonusGame = play<::bonus::africa::BonusAfrica>,
                      .bonusScale = 0.748}) {}

}  // namespace machine::theme::africa
