/*
 * Lists the chosen symbols of a spin's result, then hands each to the pop view when its reel first
 * lands. calculateAnticipationSymbols fills the list by reel and row, and reelSpinComplete works
 * it off until it is empty or a quick stop ends the popping. What a quick stop leaves in the list
 * is dropped by the next calculation, which also lifts the stop.
 */
#include "machine/component/anticipation/basicreplace/AnticipationBasicReplaceComponent.h"

#include "machine/MachineInjector.h"
#include "machine/MachineSymbolList.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"

namespace machine::component::anticipation::basicreplace {

AnticipationBasicReplaceComponent::AnticipationBasicReplaceComponent(const XmlMachineSettings& xml,
                                                                     const SpinResultComponent& spinResult,
                                                                     ReelsComponent& reels,
                                                                     MachineInjector& machineInjector)
    : _spinResult(spinResult),
      _reels(reels),
      _view(machineInjector.injector()->instantiateUnmapped<symbolview::AnticipationSymbolPopView>()) {
    const XmlSection group = xml.anticipationManager()["Groups"]["AnticipationBasicReplaceComponent"];
    const XmlSection listed = group["settings"]["activeSymbols"];
    // Without an activeSymbols element only SRV_ID_MYS pops. A list replaces that default and does
    // not add to it.
    _activeSymbols = listed ? readSymbolIds(listed) : std::set{MachineSymbolData::SRV_ID_MYS};
}

void AnticipationBasicReplaceComponent::initialise() {
    _reels.addReelModifier(*this);
    _view->initialise();
}

void AnticipationBasicReplaceComponent::calculateAnticipationSymbols() {
    _quickStopped = false;
    _symbols.clear();
    for (const auto& reel : _reels.getReels()) {
        const std::vector<int>& column = _spinResult.getReelSymbolIdListFirstSpin(reel->getId());
        for (int row = 0; row < std::ssize(column); ++row) {
            // Each match gets its own entry: with 7 chosen, a column of 7, 2, 7 gives rows 0 and
            // 2.
            if (!_activeSymbols.contains(column[row])) continue;
            _symbols.push_back(
                {.symbolId = column[row], .reelId = reel->getId(), .row = row, .playBuildupSound = true});
        }
    }
}

// A reel reports again after a bump or a respin, with other symbols in its rows: each pops only at the first landing.
void AnticipationBasicReplaceComponent::reelSpinComplete(MachineReel& reel) {
    if (_quickStopped) return;
    const auto hasLanded = [&](const AnticipationSymbol& symbol) { return symbol.reelId == reel.getId(); };
    for (const AnticipationSymbol& symbol : _symbols) {
        if (hasLanded(symbol)) _view->setAnticipationSymbol(symbol);
    }
    // Erasing waits until the loop is done, since it would upset the iteration. Entries for other
    // reels stay: with symbols on reels 1 and 3, the landing of reel 1 leaves that of reel 3.
    std::erase_if(_symbols, hasLanded);
}

}  // namespace machine::component::anticipation::basicreplace
