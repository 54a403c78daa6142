#pragma once
#include <set>

#include "machine/MachineSymbolData.h"

namespace machine::settings {

// How free spins are triggered and announced.
struct FreeSpinSettings {
    enum Mode {
        ARRANGEMENT_MODE_SCATTER,      // anywhere
        ARRANGEMENT_MODE_CONSECUTIVE,  // on neighbouring reels
    };

    Mode mode = ARRANGEMENT_MODE_SCATTER;
    std::set<int> symbols = {MachineSymbolData::SRV_ID_SCATTER};
    bool customAnnounce = false;  // the theme announces their start itself
};

}  // namespace machine::settings
