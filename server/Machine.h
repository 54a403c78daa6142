#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "base/Value.h"

namespace server {

// One machine of the catalogue, as the content builder writes it from its description.
struct Machine {
    int id = 0;
    std::string name;  // of its files, tile and style sheet
    std::string title;
    std::string templateId;
    int place = 0;  // in the lobby
    int unlockLevel = 1;
    int keys = 0;  // open it before that level
    std::int64_t release = 0;
    std::vector<int> prizeSymbols;
    base::Value tile;  // further members of its entry, which only the lobby reads: badges, banners

    void fields(auto&& field) {
        field("id", id);
        field("name", name);
        field("title", title);
        field("template", templateId);
        field("place", place);
        field("unlockLevel", unlockLevel);
        field("keys", keys);
        field("release", release);
        field("prizeSymbols", prizeSymbols);
        field("tile", tile);
    }
};

}  // namespace server
