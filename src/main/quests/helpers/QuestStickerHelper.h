#pragma once
#include "main/quests/vos/QuestVO.h"

namespace client::quests::helpers {

// Reckons with the stickers that a player holds and those that his cards ask for.
struct QuestStickerHelper {
    // Whether what he holds fills every slot that is still open.
    static bool allStickersCanBeApplied(const QuestVO& card, const Stickers& inventory);
    static Stickers getAchievementStickersNotAchieved(const QuestVO& card, const Stickers& inventory);
    static bool isValidFor(const StickerVO& sticker, int cardId);
};

}  // namespace client::quests::helpers

using client::quests::helpers::QuestStickerHelper;
