#pragma once
#include <cstdint>

#include "main/doubleyourwin/models/CardTypes.h"

namespace client::doubleyourwin::models {

// How one pick has come out.
struct GambleResultVO {
    Card card = Card::HEART;
    bool wasWin = false;
    std::int64_t newWinningsValue = 0;
    int picksRemaining = 0;
};

}  // namespace client::doubleyourwin::models
