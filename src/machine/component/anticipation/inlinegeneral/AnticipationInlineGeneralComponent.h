#pragma once
#include <set>

#include "machine/ReelModifier.h"
#include "machine/component/anticipation/IAnticipationComponent.h"

namespace machine::component::anticipation::inlinegeneral {

// As each reel lands, the symbols that have shown on every reel so far make themselves heard.
class AnticipationInlineGeneralComponent : public IAnticipationComponent {
public:
    AnticipationInlineGeneralComponent(ReelsComponent& reels, SymbolSfxComponent& symbolSfx)
        : _reels(reels), _symbolSfx(symbolSfx) {}

    void initialise() override;
    void clearResult() override;
    void reelSpinComplete(MachineReel& reel) override;
    void quickStop() override { _quickStopped = true; }

private:
    ReelsComponent& _reels;
    SymbolSfxComponent& _symbolSfx;
    ReelModifier _modifier;  // changes nothing, but the stop sound plays only where there is one
    std::set<int> _activeSymbols;
    bool _quickStopped = false;
};

}  // namespace machine::component::anticipation::inlinegeneral
