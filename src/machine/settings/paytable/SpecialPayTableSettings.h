#pragma once
#include "machine/Forward.h"

namespace machine::settings::paytable {

// One box of the paytable's page of special symbols. Its texts are translated, and may hold markup.
struct SpecialSymbolInfoBoxes {
    enum Type {
        TYPE_SYMBOL = 1,  // a symbol with title and text
        TYPE_BASE_GAME,   // the scatter table of the base game
        TYPE_FREE_SPINS,  // and that of free spins
    };
    struct Extra {
        Type boxType = TYPE_SYMBOL;
        std::optional<double> height;  // of a scatter table
        double symXOffset = 0;         // of a symbol's picture; they count only together
        double symYOffset = 0;
    };

    int symbol_id = 0;
    std::string title;
    std::string description;
    Extra extra;
};

// The paytable's page of special symbols.
struct SpecialPayTableSettings {
    SpecialPayTableSettings() = default;
    // With the four boxes that most machines show.
    SpecialPayTableSettings(const Value& serverMachineData, bool hasBonusOnOuterReels);

    std::vector<SpecialSymbolInfoBoxes> specialSymbolInfoBoxes;  // two in the top row, the others below
    std::string prizeString;
    double spacerTop = 0;
    double spacerBottom = 20;
};

}  // namespace machine::settings::paytable
