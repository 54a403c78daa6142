#include "machine/theme/farm/MachineFarm.h"

#include "bonus/farm/BonusFarm.h"

namespace machine::theme::farm {

MachineFarm::MachineFarm(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(
          std::move(themeData),
          {.settings = {.symbolGap = 10,
                        .reelGap = 15.25,
                        .reelOffset = {2.75, 10.9},
                        .boundSettings = DesignViewSafeZone(-255, -190, 205, 750),
                        .leftLinePoint = {-362.7, -180.5},
                        .rightLinePoint = {360.25, -180.5},
                        .leftLineGap = 25,
                        .rightLineGap = 25,
                        .minSpinTime = 4.8,
                        .verticalBgBonusOffset = 0},
           .lineNumber = {.font = FontCore::rustlerFont,
                          .size = 18,
                          .filters = {platform::drawing::GlowFilter{.color = 0, .blurX = 4, .blurY = 4, .strength = 5}},
                          .hasButton = false},
           .createBonusGame = play<::bonus::farm::BonusFarm>,
           .bonusScale = 0.88}) {}

}  // namespace machine::theme::farm
