#pragma once
#include <cstdint>
#include <optional>
#include <string>
#include <vector>

#include "base/Value.h"
#include "server/slots/Jackpot.h"
#include "server/slots/Tables.h"

namespace server {

// One machine of the catalogue, as the content builder writes it from its description.
struct Machine {
    static constexpr std::int64_t FIRST_BET = 600;  // a machine opens at the total bet nearest to this

    struct Bet {
        std::int64_t perLine = 0;
        int level = 1;  // from which it is allowed

        void fields(auto&& field) {
            field("perLine", perLine);
            field("level", level);
        }
    };

    int id = 0;
    std::string name;  // of its files, tile and style sheet
    std::string title;
    std::string templateId;
    int place = 0;  // in the lobby
    int unlockLevel = 1;
    int keys = 0;  // open it before that level
    std::int64_t release = 0;
    std::vector<int> prizeSymbols;
    base::Value tile;       // further members of its entry, which only the lobby reads: badges, banners
    std::vector<Bet> bets;  // ascending
    slots::Tables tables;
    std::optional<slots::JackpotRules> jackpot;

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
        field("bets", bets);
        field("tables", tables);
        field("jackpot", jackpot);
    }
};

}  // namespace server
