/*
 * Sets up a slot machine purely from data: the constructor passes ClassicMachine the layout, the
 * line number style, the bonus game and a set of test spins, and adds no behaviour of its own.
 */
#include "machine/theme/dog/MachineDog.h"

#include "bonus/dog/BonusDog.h"

namespace machine::theme::dog {

// Designated initialisers must keep the order of the declared fields, and fields left out, such as
// the inactive look of the line numbers, keep their defaults. Both line points share the y of
// -176.15 and both line gaps are 25.3, so change them in pairs or the two sides no longer match.
// The test entry holds four results as text, each with five groups of three numbers; the compiler
// can't check them, so a slip in the brackets or in the number of groups would show up at run time
// at the earliest.
MachineDog::MachineDog(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(std::move(themeData),
                     {.settings = {.symbolGap = 6,
                                   .reelGap = 8,
                                   .reelOffset = {3, 1.45},
                                   .boundSettings = DesignViewSafeZone(-270, -190, 190, 706)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_16_9, 0.83, -36)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_16_10, 0.83, -36)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_3_2, 1, -40)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 1, -30),
                                   .leftLinePoint = {-336.65, -176.15},
                                   .rightLinePoint = {339.7, -176.15},
                                   .leftLineGap = 25.3,
                                   .rightLineGap = 25.3,
                                   .minSpinTime = 4.571,
                                   .verticalBgBonusOffset = 35},
                      .lineNumber = {.font = FontCore::razevudEzar,
                                     .size = 14,
                                     .filters = {platform::drawing::GlowFilter{
                                         .color = 0, .blurX = 5, .blurY = 5, .strength = 8, .quality = 2}},
                                     .hasButton = false},
                      .createBonusGame = play<::bonus::dog::BonusDog>,
                      .bonusScale = 0.748,
                      .testRegister = "dog_test_feature",
                      .tests = {{"test",
                                 "Test",
                                 {"[[10, 7, 11], [8, 0, 10], [10, 6, 5], [11, 7, 8], [4, 10, 8]]",
                                  "[[7, 10, 9], [4, 11, 2], [10, 6, 5], [7, 8, 5], [8, 3, 11]]",
                                  "[[9, 7, 10], [7, 6, 11], [4, 7, 11], [9, 6, 8], [7, 4, 9]]",
                                  "[[6, 5, 11], [11, 8, 6], [5, 6, 0], [5, 10, 6], [11, 1, 9]]"}}}}) {}

}  // namespace machine::theme::dog
