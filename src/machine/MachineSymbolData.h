/*
 * Fixes the symbol ids as constants and offers lookups between them and their names, all through
 * the one table that getSymbolDict() returns.
 */
#pragma once
#include "machine/Forward.h"

namespace machine {

// The server's symbol ids, and the names by which textures and configurations know them.
struct MachineSymbolData {
    static constexpr int SRV_ID_WILD = 0;
    static constexpr int SRV_ID_SCATTER = 1;
    static constexpr int SRV_ID_BONUS = 2;
    // The ids from 3 to 11 have no constant, but the table still names them by their numbers.
    static constexpr int SRV_ID_PRIZE = 12;
    static constexpr int SRV_ID_MYS = 13;
    static constexpr int SRV_ID_SPECIAL = 14;
    static constexpr int SRV_ID_MYS_ALT = 16;  // shown as SRV_ID_MYS
    static constexpr int SRV_ID_LOCKED_WILD = 17;
    static constexpr int SRV_ID_LOCKED_WILD_WIN = 18;
    static constexpr int SRV_ID_SPECIAL_LOCKED_WILD = 19;
    static constexpr int SRV_ID_SPECIAL_LOCKED_WILD_WIN = 20;
    // From here to SRV_ID_3_BAR_DOWN no id has a word for a name: this one is "21".
    static constexpr int SRV_ID_FS_WIN_20_X = 21;
    static constexpr int SRV_ID_FS_WIN_10_X = 22;
    static constexpr int SRV_ID_FS_WIN_5_X = 23;
    static constexpr int SRV_ID_FS_WIN_2_X = 24;
    static constexpr int SRV_ID_FS_WIN_1_X = 25;
    static constexpr int SRV_ID_BLANK = 26;
    static constexpr int SRV_ID_2X_WILD = 27;
    static constexpr int SRV_ID_5X_WILD = 28;
    static constexpr int SRV_ID_4X_WILD = 29;
    static constexpr int SRV_ID_NUDGE_UP = 42;
    static constexpr int SRV_ID_NUDGE_DOWN = 43;
    static constexpr int SRV_ID_1_BAR_UP = 44;
    static constexpr int SRV_ID_1_BAR_DOWN = 45;
    static constexpr int SRV_ID_2_BAR_UP = 46;
    static constexpr int SRV_ID_2_BAR_DOWN = 47;
    static constexpr int SRV_ID_3_BAR_UP = 48;
    // The next constant ends the range that the table numbers by itself; a higher id needs an
    // entry of its own there, as SRV_ID_TAP_ME has.
    static constexpr int SRV_ID_3_BAR_DOWN = 49;
    static constexpr int SRV_ID_TAP_ME = 99;

    static std::string getSymbolNameById(int id);         // empty for an unknown id
    static int getSymbolIdByName(std::string_view name);  // -1 for an unknown name
    static const std::map<int, std::string>& getSymbolDict();
    // Not the highest id plus one: ids 0 to 49 and 99 make 51.
    static int getSymbolLength() { return static_cast<int>(getSymbolDict().size()); }
};

}  // namespace machine

using machine::MachineSymbolData;
