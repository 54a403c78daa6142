/*
 * Sets up a slot machine purely from data: the constructor hands ClassicMachine one nested record
 * with the layout, the look of the line numbers and the bonus game.
 */
#include "machine/theme/dino/MachineDino.h"

#include "bonus/dino/BonusDino.h"

namespace machine::theme::dino {

// Designated initialisers must follow the order in which the fields are declared, so a new setting
// has to go in its proper place or the code won't compile; fields left out keep their defaults.
// The four adjust calls are keyed by different aspect ratios. Both line points share the y of
// -186.15, so move them together to keep the sides level.
MachineDino::MachineDino(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(std::move(themeData),
                     {.settings = {.reelGap = 8,
                                   .reelOffset = {0, -12.55},
                                   .boundSettings = DesignViewSafeZone(-260, -190, 165, 730)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_16_9, 0.83, -28)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_16_10, 0.83, -28)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_3_2, 1, -30)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 1, -45),
                                   .leftLinePoint = {-354.2, -186.15},
                                   .rightLinePoint = {345.75, -186.15},
                                   .minSpinTime = 5.333,
                                   .verticalBgBonusOffset = -40},
                      .lineNumber = {.font = FontCore::toonishFont,
                                     .size = 20,
                                     .filters = {platform::drawing::GlowFilter{
                                         .color = 0x332D18, .blurX = 5, .blurY = 5, .strength = 5, .quality = 2}},
                                     .hasButton = false,
                                     .inactive = {.color = 0x999999}},
                      .createBonusGame = play<::bonus::dino::BonusDino>,
                      .bonusScale = 0.88}) {}

}  // namespace machine::theme::dino
