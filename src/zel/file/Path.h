#pragma once
#include <optional>
#include <string>
#include <string_view>

namespace zel::file {

// Names of files out of their URLs.
class Path {
public:
    // "atlas_1" of ".../atlas_1.ztex?v=2". None unless the last part is one word with one extension.
    static std::optional<std::string> getFilenameWithoutExtension(std::string_view url);
};

}  // namespace zel::file
