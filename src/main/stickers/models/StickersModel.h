#pragma once
#include "Vocabulary.h"

namespace client::stickers::models {

// What the moves of stickers have under way, how the player likes his stickers sorted, and the figures on them.
struct StickersModel {
    enum SortType { BY_NEWEST, BY_TYPE, BY_QUANTITY };
    static constexpr std::array<std::string_view, 3> SORT_TYPES = {"By Newest", "By Type", "By Quantity"};
    static constexpr std::string_view SORT_COOKIE_NAME = "stickersSortType";

    // Requests about stickers and cards that are not yet answered. The server's counts hold only once this is 0.
    int pendingResponseCounter = 0;
    bool missesCards = false;  // an answer that brought other cards came before that
    SortType sortType = BY_NEWEST;
    std::shared_ptr<TextureGroup> globalStickerTextureGroup;  // while a player is logged in
};

}  // namespace client::stickers::models
