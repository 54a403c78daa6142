#pragma once
#include "main/stickers/vos/StickerVO.h"

namespace client::stickers::models {

// The achievements of the player's cards, as the last reply told them.
struct AchievementStickerModel {
    Stickers stickerVos;
};

}  // namespace client::stickers::models
