#pragma once
#include "Vocabulary.h"

namespace client::voiceover {

// The asset pack with the words that several features have spoken: the names of what comes out of a box, for one.
struct GlobalVoiceOverModel {
    static constexpr const char* DEFAULT_ASSETS = "global_us_female_queen_assets";

    std::string assetSourceID;  // empty: nobody speaks
};

}  // namespace client::voiceover
