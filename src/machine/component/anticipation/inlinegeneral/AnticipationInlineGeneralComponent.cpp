/*
 * Narrows a set of symbols reel by reel and plays a sound for those still in it, which needs reel
 * 0 to land first and clearResult to lift a quick stop.
 */
#include "machine/component/anticipation/inlinegeneral/AnticipationInlineGeneralComponent.h"

#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/symbolsfx/SymbolSfxComponent.h"

namespace machine::component::anticipation::inlinegeneral {

void AnticipationInlineGeneralComponent::initialise() {
    _reels.addReelModifier(_modifier);
}

void AnticipationInlineGeneralComponent::clearResult() {
    _quickStopped = false;
    _activeSymbols.clear();
}

void AnticipationInlineGeneralComponent::reelSpinComplete(MachineReel& reel) {
    if (_quickStopped) return;
    // Reel 0 starts the set afresh. If it shows 4 and 7 and reel 1 shows 7 and 9, only 7 sounds on
    // reel 1 and is carried on to reel 2.
    const std::set<int> activeBefore = std::exchange(_activeSymbols, {});
    for (const MachineSymbol* symbol : reel.resultSymbolList()) {
        if (!symbol || (reel.getId() != 0 && !activeBefore.contains(symbol->getId()))) continue;
        _activeSymbols.insert(symbol->getId());
        _symbolSfx.playAnticipationSfx(symbol->getId(), reel.getId());
    }
}

}  // namespace machine::component::anticipation::inlinegeneral
