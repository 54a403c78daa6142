#pragma once
#include <set>

#include "machine/settings/XmlSection.h"

namespace machine::component::anticipation {

// Symbol ids between commas. A piece counts only as the bare number: "3, 5" names 3 alone.
inline std::set<int> readSymbolIds(const XmlSection& list) {
    std::set<int> ids;
    for (const std::string& piece : list.texts()) {
        const int id = base::number::toInt32(piece);
        if (std::to_string(id) == piece) ids.insert(id);
    }
    return ids;
}

}  // namespace machine::component::anticipation
