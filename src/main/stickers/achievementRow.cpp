/*
 * Builds two controls for achievements from the same texture group and theme: a sticker box in its
 * MACHINE_HUD context, and the chest panel for the tray.
 */
#include "main/stickers/views/AchievementStickerChestPanelUI.h"
#include "main/ui/panels/hud/HudControls.h"

namespace client {

HudControl createAchievementRow(const HudParts& parts) {
    using stickers::views::AchievementStickerBox;
    return create<AchievementStickerBox>(parts.textureGroup, parts.theme, AchievementStickerBox::Context::MACHINE_HUD);
}

HudControl createTrayAchievements(const HudParts& parts) {
    return create<stickers::views::AchievementStickerChestPanelUI>(parts.textureGroup, parts.theme);
}

}  // namespace client
