#pragma once
#include <cstdint>
#include <vector>

#include "main/doubleyourwin/models/CardTypes.h"

namespace client::doubleyourwin::models {

// With what the card table opens.
struct DoubleYourWinDialogVM {
    std::int64_t winnings = 0;
    std::vector<Card> previousCardIds;  // newest first
};

}  // namespace client::doubleyourwin::models
