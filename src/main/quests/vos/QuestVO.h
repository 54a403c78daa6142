#pragma once
#include "main/stickers/vos/StickerVO.h"

namespace client::quests::vos {

// A card that the player fills with stickers, and what it pays. Every parse brings new cards: a view that outlives one
// finds its card again by id.
struct QuestVO {
    int getTotalStickersRequiredById(std::string_view stickerId) const;
    int getTotalStickersAppliedById(std::string_view stickerId) const;
    bool isComplete() const;

    int id = -1;
    int type = 0;  // a number of QuestTypesEnum
    std::string name;
    std::string description;
    std::int64_t coinValue = 0;
    int gemValue = 0;
    int stickerValue = 0;
    std::int64_t startTime = 0;  // in server seconds, as the next; -1: none
    std::int64_t endTime = 0;
    int machineId = 0;
    bool isNew = false;
    std::string stage;  // the step of the tutorial that it belongs to

    // Slot by slot, both of one length: what it asks for (`requiredNum`), and what lies on it (`num`). A sticker may
    // have several slots.
    Stickers stickersRequired;
    Stickers stickersApplied;
};

using Quest = std::shared_ptr<QuestVO>;
using Quests = std::vector<Quest>;

}  // namespace client::quests::vos

using client::quests::vos::Quest, client::quests::vos::Quests, client::quests::vos::QuestVO;
