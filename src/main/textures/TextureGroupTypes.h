#pragma once

namespace client::textures {

struct TextureGroupTypes {
    // The group that lives as long as the program.
    static constexpr const char* APPMAIN_PERSISTENT_TEXTURE_GROUP =
        "TextureGroupTypes_APPMAIN_PERSISTENT_TEXTURE_GROUP";
};

}  // namespace client::textures
