/*
 * Describes one theme purely as data. The constructor hands ClassicMachine a single description
 * with the layout, the look of the line numbers, the bonus game and a test spin. It adds no
 * behaviour of its own, so a change to the theme is a change to these values.
 */
#include "machine/theme/egypt/MachineEgypt.h"

#include "bonus/egypt/BonusEgypt.h"

namespace machine::theme::egypt {

// The fields are named initialisers, so they have to stay in the order of their declaration. 16:9
// and 16:10 share one correction of the zone (0.83, -48), while 4:3 has none. The test spin has a
// 0 at the head of each of its five lists.
MachineEgypt::MachineEgypt(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(
          std::move(themeData),
          {.settings = {.reelGap = 9,
                        .reelOffset = {0, 5.5},
                        .boundSettings = DesignViewSafeZone(-290, -175, 184, 726)
                                             .adjust(DesignViewSafeZone::ASPECT_RATIO_16_9, 0.83, -48)
                                             .adjust(DesignViewSafeZone::ASPECT_RATIO_16_10, 0.83, -48)
                                             .adjust(DesignViewSafeZone::ASPECT_RATIO_3_2, 1, -60)
                                             .adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 1, -20),
                        .leftLinePoint = {-353.8, -149.1},
                        .rightLinePoint = {350.55, -149.1},
                        .leftLineGap = 23,
                        .rightLineGap = 23,
                        .lineStartInsetLeft = 13,
                        .lineStartInsetRight = 13,
                        .minSpinTime = 4.8,
                        .verticalBgBonusOffset = 50},
           .lineNumber = {.font = FontCore::lithosProBlackFont,
                          .size = 13,
                          .color = 0xFFFFFF,
                          .filters = {platform::drawing::GlowFilter{
                              .color = 0, .blurX = 3, .blurY = 3, .strength = 2, .quality = 2}},
                          .letterSpacing = -1,
                          .offset = {2, 0}},
           .createBonusGame = play<::bonus::egypt::BonusEgypt>,
           .bonusScale = 0.765,
           .testRegister = "egypt_test_feature",
           .tests = {{"wild_win", "Wild Win", {"[[0, 11, 10], [0, 5, 0], [0, 2, 8], [0, 6, 4], [0, 8, 10]]"}}}}) {}

}  // namespace machine::theme::egypt
