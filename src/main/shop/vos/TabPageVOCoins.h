#pragma once
#include "Vocabulary.h"

namespace client::shop::vos {

// Coins that the shop sells for gems.
struct TabPageVOCoins {
    std::int64_t amount = 0;
    int price = 0;  // in gems
    bool bestValue = false;
    bool mostPopular = false;
};

}  // namespace client::shop::vos

using client::shop::vos::TabPageVOCoins;
