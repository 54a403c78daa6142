/*
 * Describes one theme as data for ClassicMachine: the layout, the line numbers, the bonus game and
 * two test spins. The constructor body is empty, and later behaviour comes from the base class.
 * Fields that are not named keep their defaults, among them the line gaps.
 */
#include "machine/theme/olympus/MachineOlympus.h"

#include "bonus/olympus/BonusOlympus.h"

namespace machine::theme::olympus {

// The bonus background is shifted on both axes, 17 and -5, and the bonus itself is scaled to
// 0.836. The zone has the same correction for 16:9 and 16:10, while 3:2 and web keep the factor 1.
// The first test spin has one 10 in each of its five lists; in the second, each list holds a 9 or
// a 0.
MachineOlympus::MachineOlympus(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(
          std::move(themeData),
          {.settings = {.symbolGap = 10,
                        .reelGap = 8,
                        .reelOffset = {1.5, -7},
                        .boundSettings = DesignViewSafeZone(-245, -208, 189, 722)
                                             .adjust(DesignViewSafeZone::ASPECT_RATIO_16_9, 0.83, -28)
                                             .adjust(DesignViewSafeZone::ASPECT_RATIO_16_10, 0.83, -28)
                                             .adjust(DesignViewSafeZone::ASPECT_RATIO_3_2, 1, -20)
                                             .adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 1, -44),
                        .leftLinePoint = {-337.55, -174.6},
                        .rightLinePoint = {346.8, -174.6},
                        .minSpinTime = 5.33,
                        .verticalBgBonusOffset = 17,
                        .horizontalBgBonusOffset = -5},
           .lineNumber = {.font = FontCore::arialBlackFont,
                          .size = 14,
                          .filters = {platform::drawing::GlowFilter{
                              .color = 0, .blurX = 1.5, .blurY = 1.5, .strength = 8, .quality = 2}},
                          .hasButton = false,
                          .inactive = {.color = 0x888888, .hasFilters = false}},
           .createBonusGame = play<::bonus::olympus::BonusOlympus>,
           .bonusScale = 0.836,
           .testRegister = "olympus_test_feature",
           .tests = {{"bonus_mega", "Bonus Mega", {"[[7, 11, 10], [11, 10, 0], [10, 5, 8], [5, 10, 4], [9, 5, 10]]"}},
                     {"big_win_no_share",
                      "Big Win No Share",
                      {"[[9, 11, 3], [9, 3, 11], [0, 8, 7], [5, 9, 3], [0, 10, 11]]"}}}}) {}

}  // namespace machine::theme::olympus
