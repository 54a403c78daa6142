#pragma once
#include <cmath>

#include "main/stickers/vos/StickerLibraryItemVO.h"

namespace client::stickers::vos {

// One sticker, or a stack of equal ones: in the inventory, on a card's slot or among the machine's achievements. Lists
// and views share the records, so a change through one is seen through all. Every parse replaces them: who keeps a
// sticker for longer than a call remembers its id.
struct StickerVO {
    StickerVO() = default;
    explicit StickerVO(const StickerLibraryItemVO& entry)
        : id(entry.id),
          type(entry.type),
          name(entry.name),
          symbolText(entry.symbolText),
          infoMessage(entry.infoMsg),
          infoMessageAGC(entry.infoMsgAGC) {}

    bool isAchievement() const { return StickerTypes::isAchievement(type); }
    bool updateBeforeSpinComplete() const { return StickerTypes::isUpdatedBeforeSpinComplete(type); }

    std::string id;
    std::string type{StickerTypes::COMMON};
    std::string name;
    std::string symbolText;   // on its face
    std::string infoMessage;  // may hold "{machine name}"
    std::string infoMessageAGC;
    std::string price;    // in the shop
    int num = 1;          // held, or lying on the slot
    int requiredNum = 1;  // that the slot asks for

    // In the inventory
    std::vector<int> validQuests;                                        // the cards that take it; empty: all
    double lastTimeObtained = std::numeric_limits<double>::quiet_NaN();  // in server seconds

    // An achievement that is under way
    int questId = -1;   // its card
    std::string label;  // how far it is: a percentage, or a short text
    bool achievementComplete = false;
    double awardedTime = 0;  // later is larger
};

using Sticker = std::shared_ptr<StickerVO>;
using Stickers = std::vector<Sticker>;

// The first with this id, or null.
inline Sticker findSticker(const Stickers& stickers, std::string_view id) {
    const auto found = std::ranges::find(stickers, id, [](const Sticker& sticker) { return sticker->id; });
    return found == stickers.end() ? nullptr : *found;
}

}  // namespace client::stickers::vos

using client::stickers::vos::Sticker, client::stickers::vos::Stickers, client::stickers::vos::StickerVO;
