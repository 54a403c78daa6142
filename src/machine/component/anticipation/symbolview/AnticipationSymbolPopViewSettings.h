#pragma once
#include "machine/component/anticipation/SymbolIdList.h"

namespace machine::component::anticipation::symbolview {

// Which symbols pop, and how.
struct AnticipationSymbolPopViewSettings {
    void parseSettings(const XmlSection& settings) {
        animateActiveOnly = settings["animateActiveOnly"].flag(animateActiveOnly);
        hideReelAnticipationSymbol = settings["hideReelAnticipationSymbol"].flag(hideReelAnticipationSymbol);
        if (const XmlSection list = settings["omitShadowSymbols"]) omitShadowSymbols = readSymbolIds(list);
    }

    bool animateActiveOnly = false;  // else every cell of the reel that shows the same symbol
    bool hideReelAnticipationSymbol = true;
    std::set<int> omitShadowSymbols;
};

}  // namespace machine::component::anticipation::symbolview
