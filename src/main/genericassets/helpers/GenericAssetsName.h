#pragma once
#include "Vocabulary.h"
#include "main/Core.h"

namespace client::genericassets::helpers {

// What a pack is called on this device: its file in the cache, the folder that it is unpacked into, and its texture
// group. The id comes from outside and the folder gets deleted, so only a plain word has a name.
inline std::optional<std::string> genericAssetsName(const std::string& assetID) {
    constexpr std::string_view PLAIN = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789_-";
    if (assetID.empty() || assetID.find_first_not_of(PLAIN) != assetID.npos) return std::nullopt;
    return base::text::join({assetID, Core::resourceDpi, Core::resourceSize, Core::resourceFormat}, "_");
}

}  // namespace client::genericassets::helpers
