/*
 * Configures a ClassicMachine entirely through its constructor: no method is overridden, so the
 * layout, the line numbers and the bonus game all follow from one initialiser. The bonus scale is
 * a constant here and doesn't follow the window's shape.
 */
#include "machine/theme/vodivivavoziz/MachineVodivivAvoziz.h"

#include "bonus/vodivivavoziz/BonusVodivivAvoziz.h"

namespace machine::theme::vodivivavoziz {

// In boundSettings each adjust names another ratio, and 16:9 and 16:10 share their values. 4:3
// isn't named, so for that shape the four base numbers have to fit as they are.
MachineVodivivAvoziz::MachineVodivivAvoziz(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(std::move(themeData),
                     {.settings = {.symbolGap = 3,
                                   .reelGap = 11,
                                   .reelOffset = {3, -37.55},
                                   .boundSettings = DesignViewSafeZone(-285, -225, 149, 730)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_16_9, 0.83, -48)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_16_10, 0.83, -48)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_3_2, 1, -20)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 1, -40),
                                   .leftLinePoint = {-353.25, -204.15},
                                   .rightLinePoint = {354.7, -204.15},
                                   .minSpinTime = 4.8,
                                   .verticalBgBonusOffset = -40},
                      .lineNumber = {.font = FontCore::birchFont, .size = 16, .color = 0},
                      .createBonusGame = play<::bonus::vodivivavoziz::BonusVodivivAvoziz>,
                      .bonusScale = 0.748}) {}

}  // namespace machine::theme::vodivivavoziz
