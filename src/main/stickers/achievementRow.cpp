#include "main/stickers/views/AchievementStickerBox.h"
#include "main/ui/panels/hud/HudControls.h"

namespace client {

HudControl createAchievementRow(const HudParts& parts) {
    using stickers::views::AchievementStickerBox;
    return create<AchievementStickerBox>(parts.textureGroup, parts.theme, AchievementStickerBox::Context::MACHINE_HUD);
}

}  // namespace client
