#pragma once
#include "Vocabulary.h"

namespace client::stickers::models {

// What the moves of stickers have under way, and how the player likes his stickers sorted.
struct StickersModel {
    static constexpr std::string_view SORT_COOKIE_NAME = "stickersSortType";
    static constexpr std::array<std::string_view, 3> SORT_TYPES = {"By Newest", "By Type", "By Quantity"};

    // Requests about stickers and cards that are not yet answered. The server's counts hold only once this is 0.
    int pendingResponseCounter = 0;
    std::size_t sortType = 0;  // of SORT_TYPES
};

}  // namespace client::stickers::models
