#include "main/stickers/views/AchievementStickerBox.h"
#include "main/ui/panels/hud/HudControls.h"

namespace client {

HudControl createAchievementRow(const HudParts& parts) {
    return create<stickers::views::AchievementStickerBox>(parts.textureGroup, parts.theme);
}

}  // namespace client
