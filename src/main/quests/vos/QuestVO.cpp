/*
 * Counts the stickers that a card asks for and holds, and tells whether it is full.
 */
#include "main/quests/vos/QuestVO.h"

namespace client::quests::vos {

namespace {

// Slots of 2 and 3 for one id give 5; an id without slots gives 0.
int countOf(const Stickers& slots, std::string_view stickerId, int StickerVO::*number) {
    int total = 0;
    for (const Sticker& slot : slots) {
        if (slot->id == stickerId) total += (*slot).*number;
    }
    return total;
}

}  // namespace

int QuestVO::getTotalStickersRequiredById(std::string_view stickerId) const {
    return countOf(stickersRequired, stickerId, &StickerVO::requiredNum);
}

int QuestVO::getTotalStickersAppliedById(std::string_view stickerId) const {
    return countOf(stickersApplied, stickerId, &StickerVO::num);
}

// Slots are compared in order and for exact equality: required {2, 1} against applied {2, 0} is
// not complete, while two empty lists are.
bool QuestVO::isComplete() const {
    return std::ranges::equal(
        stickersRequired, stickersApplied, {}, [](const Sticker& slot) { return slot->requiredNum; },
        [](const Sticker& slot) { return slot->num; });
}

}  // namespace client::quests::vos
