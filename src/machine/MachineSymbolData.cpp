/*
 * Keeps one table of names by id, built at the first call, and searches it in both directions.
 * Words are entered first and numbers fill the gaps, so the order of these two steps matters.
 */
#include "machine/MachineSymbolData.h"

namespace machine {

const std::map<int, std::string>& MachineSymbolData::getSymbolDict() {
    static const std::map<int, std::string> names = [] {
        // try_emplace() below leaves these entries alone: 0 stays "Wild", while 3 becomes "3". Ids
        // from 50 to 98 remain unknown.
        std::map<int, std::string> table = {
            {SRV_ID_WILD, "Wild"},
            {SRV_ID_SCATTER, "Scatter"},
            {SRV_ID_BONUS, "Bonus"},
            {SRV_ID_PRIZE, "Prize"},
            {SRV_ID_MYS, "Mystery"},
            {SRV_ID_SPECIAL, "Special"},
            {SRV_ID_MYS_ALT, "15"},
            {SRV_ID_LOCKED_WILD, "LockedWild"},
            {SRV_ID_LOCKED_WILD_WIN, "LockedWildWin"},
            {SRV_ID_SPECIAL_LOCKED_WILD, "SpecialLockedWild"},
            {SRV_ID_SPECIAL_LOCKED_WILD_WIN, "SpecialLockedWildWin"},
            {SRV_ID_TAP_ME, "TapMe"},
        };
        // The others go by their number.
        for (int id = 0; id <= SRV_ID_3_BAR_DOWN; ++id) table.try_emplace(id, std::to_string(id));
        return table;
    }();
    return names;
}

std::string MachineSymbolData::getSymbolNameById(int id) {
    const auto found = getSymbolDict().find(id);
    return found == getSymbolDict().end() ? std::string() : found->second;
}

int MachineSymbolData::getSymbolIdByName(std::string_view name) {
    // Runs by rising id, so the lowest one wins where a name occurs twice: "15" gives 15, not 16.
    for (const auto& [id, known] : getSymbolDict()) {
        if (known == name) return id;
    }
    return -1;
}

}  // namespace machine
