/*
 * Describes a complete machine as one block of data and leaves all behaviour to the classic base
 * machine. The block covers the layout of the reels, the look of the line numbers and the bonus
 * game to play.
 */
#include "machine/theme/soundgirls/MachineSoundGirls.h"

#include "bonus/soundgirls/BonusSoundGirls.h"

namespace machine::theme::soundgirls {

using platform::drawing::GlowFilter;

// The designated fields must stay in the order in which their structs declare them, and those left
// out keep their defaults. Both 16:9 and 16:10 use the factor 0.89 with -28, while 3:2 and the web
// shape keep the factor 1 and differ only in the shift; 4:3 has no adjustment of its own. The
// bonus game is given as a function, so none is created until the machine calls it.
MachineSoundGirls::MachineSoundGirls(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(
          std::move(themeData),
          {.settings = {.reelGap = 8,
                        .reelOffset = {4, -9.55},
                        .boundSettings = DesignViewSafeZone(-255, -190, 175, 730)
                                             .adjust(DesignViewSafeZone::ASPECT_RATIO_16_9, 0.89, -28)
                                             .adjust(DesignViewSafeZone::ASPECT_RATIO_16_10, 0.89, -28)
                                             .adjust(DesignViewSafeZone::ASPECT_RATIO_3_2, 1, -30)
                                             .adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 1, -50),
                        .leftLinePoint = {-348.75, -162.9},
                        .rightLinePoint = {344.5, -160.6},
                        .leftLineGap = 23,
                        .rightLineGap = 23,
                        .lineStartInsetLeft = 10,
                        .lineStartInsetRight = 10,
                        .minSpinTime = 4.8,
                        .legacySpinMusicComponentSettings = {.anticipationBuildupVolume = 0.7},
                        .verticalBgBonusOffset = -20},
           .lineNumber = {.font = FontCore::retroFont,
                          .size = 18,
                          .filters = {GlowFilter{.color = 0xFFFFFF, .alpha = 0.5, .blurX = 2, .blurY = 2},
                                      GlowFilter{.color = 0, .blurX = 4, .blurY = 4, .strength = 8, .quality = 2}},
                          .hasButton = false,
                          .inactive = {.color = 0xFFFFFF}},
           .createBonusGame = play<::bonus::soundgirls::BonusSoundGirls>,
           .bonusScale = 0.792}) {}

}  // namespace machine::theme::soundgirls
