#pragma once
#include "Vocabulary.h"

namespace bonus::leprechaun {

// What the server has decided for one reel of wishes, in coins.
struct Wish {
    std::vector<std::int64_t> strip;  // never empty
    int stop = 0;                     // the place in it that is won
    int row = 1;                      // of the seven that show, where the won prize comes to rest

    std::int64_t won() const { return strip[static_cast<std::size_t>(stop)]; }
    std::int64_t highest() const { return std::ranges::max(strip); }
    // The largest of those that come after a larger one.
    std::int64_t second() const;
};

struct Wishes {
    static constexpr std::size_t COUNT = 3;
    static constexpr int ROWS = 7;

    // A reel that the result lacks pays nothing.
    static std::array<Wish, COUNT> read(const Value& result);
    static Value demonstration();  // a result that wins the top prize of each reel
};

}  // namespace bonus::leprechaun
