#pragma once
#include "main/stickers/vos/StickerTypes.h"

namespace client::stickers::vos {

// What the server tells of one sticker at the log-in. All other records take their texts from here.
struct StickerLibraryItemVO {
    std::string id;
    std::string name;
    std::string type;
    int value = 0;
    std::string infoMsg;
    std::string infoMsgAGC;  // on a card that any machine fills
    std::string symbolText;  // on the sticker's face

    bool updateBeforeSpinComplete() const { return StickerTypes::isUpdatedBeforeSpinComplete(type); }
};

using StickerLibrary = std::vector<StickerLibraryItemVO>;

}  // namespace client::stickers::vos

using client::stickers::vos::StickerLibrary, client::stickers::vos::StickerLibraryItemVO;
