#pragma once
#include <optional>

#include "main/chests/enums/ChestSlotStateTypesEnum.h"
#include "main/chests/enums/ChestTypes.h"

namespace client::chests::vos {

// One place of the tray, and the box on it. The server tells the first block, the slot timer works out the second.
struct ChestSlotVO {
    static constexpr std::int64_t NOT_STARTED = -1;

    bool isEmpty() const { return type.empty(); }

    int slotId = 0;
    std::string type;               // of ChestTypes; empty for an empty place
    std::int64_t nextBakeTime = 0;  // when its unlock ends, in server seconds; or NOT_STARTED
    std::int64_t totalBakeTime = 0;
    bool immediatelyFree = false;  // the first box opens at once, at no cost
    std::int64_t minCoins = 0;
    std::int64_t maxCoins = 0;
    std::optional<std::int64_t> coins;
    std::optional<int> numOfStickers;

    ChestSlotStateTypesEnum state = ChestSlotStateTypesEnum::NONE;
    std::int64_t bakeTimeLeftSec = -1;  // -1: not started, or over
    int openNowPrice = 0;               // in gems
};

}  // namespace client::chests::vos

using client::chests::vos::ChestSlotVO;
