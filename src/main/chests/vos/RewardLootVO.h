#pragma once
#include "main/stickers/vos/StickerVO.h"

namespace client::chests::vos {

// What an opened box, a finished card or the tournament pays. The server has booked it already.
struct RewardLootVO {
    int stickerCount() const {
        int count = 0;
        for (const Sticker& sticker : stickers) count += sticker->num;
        return count;
    }
    void addSticker(const StickerLibraryItemVO& entry) {
        if (const Sticker same = stickers::vos::findSticker(stickers, entry.id)) {
            ++same->num;
        } else {
            stickers.push_back(std::make_shared<StickerVO>(entry));
        }
    }

    std::string chestType;  // of ChestTypes; a card and the tournament show a golden box
    std::int64_t coinsAmount = 0;
    std::int64_t bonusCoinsAmount = 0;
    int gemsAmount = 0;
    Stickers stickers;  // one record for each kind
};

}  // namespace client::chests::vos

using client::chests::vos::RewardLootVO;
