/*
 * Supplies the data for another machine of the classic kind: reel layout, line numbers and bonus
 * game. It has no logic of its own, so a change in behaviour belongs in the base class and a
 * change in looks belongs here.
 */
#include "machine/theme/sunkentreasure/MachineSunkenTreasure.h"

#include "bonus/sunkentreasure/BonusSunkenTreasure.h"

namespace machine::theme::sunkentreasure {

// All four adjusted shapes share the shift of -35; only the factor differs, 0.83 for 16:9 and
// 16:10 and 1 for 3:2 and the web shape. The two line points lie at the same height, 345.45 +
// 347.8 = 693.25 units apart. An inactive line number is given only an alpha of 0.5 and no colour.
MachineSunkenTreasure::MachineSunkenTreasure(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(std::move(themeData),
                     {.settings = {.reelGap = 10.1,
                                   .reelOffset = {-3, 1.45},
                                   .boundSettings = DesignViewSafeZone(-250, -186, 190, 720)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_16_9, 0.83, -35)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_16_10, 0.83, -35)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_3_2, 1, -35)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 1, -35),
                                   .leftLinePoint = {-347.8, -164.5},
                                   .rightLinePoint = {345.45, -164.5},
                                   .minSpinTime = 5.334,
                                   .verticalBgBonusOffset = 40},
                      .lineNumber = {.font = FontCore::bubbleGumFont,
                                     .size = 13,
                                     .color = 0xFF9A6A,
                                     .filters = {platform::drawing::GlowFilter{
                                         .color = 0x0C242D, .blurX = 5, .blurY = 5, .strength = 5, .quality = 2}},
                                     .inactive = {.alpha = 0.5}},
                      .createBonusGame = play<::bonus::sunkentreasure::BonusSunkenTreasure>,
                      .bonusScale = 0.792}) {}

}  // namespace machine::theme::sunkentreasure
