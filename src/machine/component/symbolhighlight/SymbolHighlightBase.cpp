/*
 * Finds the cells of a winning line and picks the animation each cell plays. A line result names
 * reels, which getCells turns into cells by the line's rows. getSymbolMovie then builds a new
 * animation from the spin result, the settings and the components for locked and mystery symbols.
 * It does not look at the lockout, so callers that respect it ask isLockedOut themselves.
 */
#include "machine/component/symbolhighlight/SymbolHighlightBase.h"

#include "machine/MachineBase.h"
#include "machine/MachineLineList.h"
#include "machine/MachineSymbolList.h"
#include "machine/component/lockedfreespin/LockedFreeSpinComponent.h"
#include "machine/component/mystery/MysteryComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/resultdisplay/BlinkAbleSymbolMovie.h"
#include "machine/resultdisplay/GenericSymbolMovie.h"
#include "machine/resultdisplay/RotatingSymbolMovie.h"
#include "machine/settings/MachineSettings.h"

namespace machine::component::symbolhighlight {

namespace {

// A choice made for the symbol itself beats the machine-wide one: with blinking on, a symbol
// listed as rotating still rotates.
std::string_view animationKind(const MachineSettings& settings, int symbolId) {
    const auto chosen = settings.symbolAnimationOverideLookup.find(symbolId);
    if (chosen != settings.symbolAnimationOverideLookup.end()) return chosen->second.kind;
    return settings.blinkStaticSymbols ? SymbolAnimation::TYPE_BLINKABLE : SymbolAnimation::TYPE_STD;
}

}  // namespace

void SymbolHighlightBase::setHighlightLockout(int reel, int row, bool locked) {
    if (locked) {
        _lockedOut.emplace(reel, row);
    } else {
        _lockedOut.erase({reel, row});
    }
}

void SymbolHighlightBase::play(SoundItem* sound) {
    if (sound) sound->play();
}

MachineLine* SymbolHighlightBase::getLine(const LineResult& result) const {
    return _machine.getLineList().find(result.getLineId());
}

// The row comes from the line: rows {1, 0, 1} with reels 0 and 1 highlighted give the cells {0, 1}
// and {1, 0}. An unknown line gives no cells, so callers can loop without a check.
Cells SymbolHighlightBase::getCells(const LineResult& result) const {
    const MachineLine* line = getLine(result);
    if (!line) return {};
    Cells cells;
    for (const int reel : result.getHightlights()) cells.push_back({reel, line->getRowList().at(reel)});
    return cells;
}

// Reads the state after mystery symbols were replaced, so a mystery cell yields the symbol it
// turned into.
const MachineSymbol* SymbolHighlightBase::getSymbol(Cell cell) const {
    return _machine.getSymbolList().getMachineSymbolById(_machine.getSpinResultComponent().getSymbolId(
        cell.reel, cell.row, SpinResultComponent::STATE_MYSTERY_REPLACED));
}

std::shared_ptr<SymbolAnimation> SymbolHighlightBase::getSymbolMovie(Cell cell) const {
    const auto [reel, row] = cell;
    const SpinResultComponent& result = _machine.getSpinResultComponent();
    // A locked cell without a win movie falls through and is treated like the others.
    if (result.isLockedSymbol(reel, row)) {
        auto movie = _machine.getLockedFreeSpinComponent().getLockedWinMovie(reel, row);
        if (movie) return create<GenericSymbolMovie>(reel, row, std::move(movie));
    }

    const MachineSymbol* symbol = getSymbol(cell);
    if (!symbol) return nullptr;
    const MachineSettings& settings = _machine.getMachineSettings();
    // This comes before the choice by kind, or a mystery cell would get the plain animation of the
    // symbol it became.
    if (result.isMysterySymbol(reel, row)) {
        if (settings.blinkStaticSymbols) return create<BlinkAbleSymbolMovie>(reel, row, *symbol);
        return _machine.machineInjector().getInstance<MysteryComponent>().createTransitionedMysterySymbolMovie(row,
                                                                                                               reel);
    }

    const std::string_view kind = animationKind(settings, symbol->getId());
    if (kind == SymbolAnimation::TYPE_ROTATING) return create<RotatingSymbolMovie>(reel, row, *symbol);
    if (kind == SymbolAnimation::TYPE_BLINKABLE) return create<BlinkAbleSymbolMovie>(reel, row, *symbol);
    return create<SymbolMovie>(reel, row, *symbol);
}

}  // namespace machine::component::symbolhighlight
