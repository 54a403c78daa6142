#pragma once
#include <string>

namespace zel::gpustage {

// Where a texture of an atlas file was made from, for the developer's texture picker.
struct DisplaySrcInfo {
    std::string Id;
    std::string SrcInfoFileName;
};

}  // namespace zel::gpustage
