/*
 * Compares what a card still needs with what the player holds. Needs are summed by sticker id over
 * the whole card, not slot by slot.
 */
#include "main/quests/helpers/QuestStickerHelper.h"

namespace client::quests::helpers {

// A sticker that lists no cards fits all of them.
bool QuestStickerHelper::isValidFor(const StickerVO& sticker, int cardId) {
    return sticker.validQuests.empty() || std::ranges::count(sticker.validQuests, cardId) > 0;
}

bool QuestStickerHelper::allStickersCanBeApplied(const QuestVO& card, const Stickers& inventory) {
    return std::ranges::all_of(card.stickersRequired, [&](const Sticker& slot) {
        // With 3 required and 1 applied, 2 are open, so the player must hold at least 2. An
        // achievement sticker is enough for all its slots if he holds one.
        const int open = card.getTotalStickersRequiredById(slot->id) - card.getTotalStickersAppliedById(slot->id);
        if (open <= 0) return true;
        const Sticker held = stickers::vos::findSticker(inventory, slot->id);
        return held && held->num > 0 && isValidFor(*held, card.id) && (held->isAchievement() || held->num >= open);
    });
}

Stickers QuestStickerHelper::getAchievementStickersNotAchieved(const QuestVO& card, const Stickers& inventory) {
    Stickers missing;
    for (const Sticker& slot : card.stickersRequired) {
        // One applied copy settles an achievement for the whole card.
        if (!slot->isAchievement() || card.getTotalStickersAppliedById(slot->id) > 0) continue;
        const Sticker held = stickers::vos::findSticker(inventory, slot->id);
        if (!held || !isValidFor(*held, card.id)) missing.push_back(slot);
    }
    return missing;
}

}  // namespace client::quests::helpers
