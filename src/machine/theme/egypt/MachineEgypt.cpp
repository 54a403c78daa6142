#include "machine/theme/egypt/MachineEgypt.h"

#include "bonus/egypt/BonusEgypt.h"

namespace machine::theme::egypt {

MachineEgypt::MachineEgypt(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ClassicMachine(std::move(themeData), {.settings = {.reelGap = 9,
                                                         .reelOffset = {0, 5.5},
                                                         .boundSettings = DesignViewSafeZone(-245, -190, 192, 730),
                                                         .leftLinePoint = {-353.8, -149.1},
                                                         .rightLinePoint = {350.55, -149.1},
                                                         .leftLineGap = 23,
                                                         .rightLineGap = 23,
                                                         .minSpinTime = 4.8,
                                                         .verticalBgBonusOffset = 0},
                                            .lineNumber = {.font = FontCore::lithosProBlackFont,
                                                           .size = 14,
                                                           .filters = {platform::drawing::GlowFilter{
                                                               .color = 0, .blurX = 3, .blurY = 3, .strength = 4}}},
                                            .createBonusGame = play<::bonus::egypt::BonusEgypt>,
                                            .bonusScale = 0.88}) {}

}  // namespace machine::theme::egypt
