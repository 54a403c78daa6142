#pragma once
#include "Vocabulary.h"

namespace client::stickers::models {

// What the moves of stickers have under way.
struct StickersModel {
    // Requests about stickers and cards that are not yet answered. The server's counts hold only once this is 0.
    int pendingResponseCounter = 0;
};

}  // namespace client::stickers::models
