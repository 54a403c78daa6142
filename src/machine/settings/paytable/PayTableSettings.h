#pragma once
#include "machine/settings/paytable/SpecialPayTableSettings.h"

namespace machine::settings::paytable {

// What a machine's paytable shows.
struct PayTableSettings {
    struct ScaledSymbol {
        int sym;
        double scale;
    };

    int splitPaytableIndex = 0;  // the symbol id at which a second row begins; 0: one row
    bool showFreeSpins = true;
    bool showWildInPaytable = false;
    SpecialPayTableSettings specialPage;
    bool fillPaytableWidth = true;  // symbols grow with the page
    bool showBgTile = false;
    std::vector<ScaledSymbol> addPaytableScaledSymbols;
};

}  // namespace machine::settings::paytable
