/*
 * Configures a classic machine by handing ClassicMachine a single set of options, with no
 * behaviour of its own. They place the reels and the win lines, fit the machine to the screen's
 * ratios, move the bonus background and name the bonus game that is created.
 */
#include "machine/theme/ashtaria2/MachineAshtaria2.h"

#include "bonus/ashtaria2/BonusAshtaria2.h"

namespace machine::theme::ashtaria2 {

// The symbol gap and the strength of the glow are not given, so both keep the defaults of their
// types; naming them here would override these. The line points stand at one height, -177.15, and
// nearly mirror each other, at -343.75 and 345.2. The vertical offset of 40 for the bonus
// background belongs to this theme's settings, so it has to be looked at again when that
// background changes.
MachineAshtaria2::MachineAshtaria2(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(std::move(themeData),
                     {.settings = {.reelGap = 2,
                                   .reelOffset = {0, -8.55},
                                   .boundSettings = DesignViewSafeZone(-280, -198, 175, 715)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_16_9, 0.83, -42)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_16_10, 0.83, -42)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_3_2, 1, -45)
                                                        .adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 1, -27),
                                   .leftLinePoint = {-343.75, -177.15},
                                   .rightLinePoint = {345.2, -177.15},
                                   .leftLineGap = 24.3,
                                   .rightLineGap = 24.3,
                                   .minSpinTime = 5.311,
                                   .verticalBgBonusOffset = 40},
                      .lineNumber = {.font = FontCore::timesBoldFont,
                                     .size = 16,
                                     .color = 0x390D06,
                                     .filters = {platform::drawing::GlowFilter{
                                         .color = 0xFFFFBE, .blurX = 4, .blurY = 4, .quality = 2}}},
                      .createBonusGame = play<::bonus::ashtaria2::BonusAshtaria2>,
                      .bonusScale = 0.88}) {}

}  // namespace machine::theme::ashtaria2
