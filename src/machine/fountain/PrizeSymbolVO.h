#pragma once
#include "Vocabulary.h"

namespace machine::fountain {

// A sticker to throw.
struct PrizeSymbolVO {
    std::string prizeId;
    std::string prizeType;
    double spawnX = 0;  // 0 is the middle of the screen
    double spawnY = 0;
};

}  // namespace machine::fountain
