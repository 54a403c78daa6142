/*
 * Highlights each bonus symbol of the result as one group, then counts down in tick() and
 * dispatches signalBonusShown. The signal comes from tick() alone, even for a wait of zero.
 */
#include "machine/component/bonus/BonusComponent.h"

#include "machine/MachineSymbolData.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/component/symbolhighlight/ISymbolHighlightComponent.h"
#include "machine/settings/MachineSettings.h"

namespace machine::component::bonus {

void BonusComponent::showBonus(double seconds) {
    _highlight.clearResult();
    const ReelState& grid = _result.getReelState(SpinResultComponent::STATE_MYSTERY_REPLACED);
    for (int reel = 0; reel < _settings.reelCount; ++reel) {
        for (int row = 0; row < _settings.rowCount; ++row) {
            if (grid.getSymbolId(reel, row) == MachineSymbolData::SRV_ID_BONUS) {
                _highlight.showCurrentSymbolAt(reel, row);
            }
        }
    }
    _highlight.startGroupDisplay(MachineSymbolData::SRV_ID_BONUS);
    // A second call before the end replaces the wait, so only one signal follows.
    _wait.emplace(seconds);
}

void BonusComponent::tick(double dt) {
    if (!_wait) return;
    _wait->tick(dt);
    if (!_wait->isComplete()) return;
    // Cleared before the dispatch, so that a listener may call showBonus() again without losing
    // its new wait.
    _wait.reset();
    signalBonusShown.dispatch();
}

}  // namespace machine::component::bonus
