#include "machine/theme/floral/MachineFloral.h"

#include "bonus/floral/BonusFloral.h"
#include "machine/MachineTextureGroup.h"
#include "machine/settings/MachineSettings.h"
#include "machine/theme/LineButton.h"
#include "main/ui/FontCore.h"

namespace machine::theme::floral {

MachineFloral::MachineFloral(std::shared_ptr<PlayableMachineThemeData> themeData) : MachineBase(std::move(themeData)) {
    MachineSettings settings;
    settings.boundSettings = {-300, -232, 132, 735};
    settings.boundSettings.adjust(DesignViewSafeZone::ASPECT_RATIO_16_9, 0.86, -28);
    settings.boundSettings.adjust(DesignViewSafeZone::ASPECT_RATIO_16_10, 0.86, -28);
    settings.boundSettings.adjust(DesignViewSafeZone::ASPECT_RATIO_3_2, 1, -30);
    settings.boundSettings.adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 1, -40);
    settings.reelGap = 9;
    settings.symbolGap = 2;
    settings.reelOffset = {-6, -50.55};
    settings.leftLinePoint = {-361.65, -205.15};
    settings.rightLinePoint = {342.7, -205.15};
    settings.leftLineGap = settings.rightLineGap = 23;
    settings.lineStartInsetLeft = settings.lineStartInsetRight = 10;
    settings.minSpinTime = 4.8;
    settings.verticalBgBonusOffset = -45;
    setMachineSettings(std::move(settings));
    _bonusScale = 0.88;
}

std::shared_ptr<::bonus::BaseBonusGame> MachineFloral::createBonusGame() {
    return create<::bonus::floral::BonusFloral>();
}

std::shared_ptr<Display2d> MachineFloral::createLineButtonState(int id, std::uint32_t color, bool leftSide,
                                                                bool active) {
    const platform::drawing::DropShadowFilter shadow{.distance = 1, .blurX = 5, .blurY = 5, .quality = 2};
    const TextStyle style(FontCore::segoeScriptBoldFont, 18, LineButton::legible(color),
                          platform::drawing::FilterList{shadow});
    return LineButton::create(getMachineTextureGroup(), id, style,
                              MachineBase::createLineButtonState(id, color, leftSide, active));
}

}  // namespace machine::theme::floral
