#pragma once
#include "machine/ReelModifier.h"
#include "machine/component/anticipation/IAnticipationComponent.h"
#include "machine/component/anticipation/symbolview/AnticipationSymbolPopView.h"

namespace machine::component::anticipation::basicreplace {

// Pops certain symbols wherever they land, and holds the end of the spin back until they are done.
class AnticipationBasicReplaceComponent : public IAnticipationComponent, private ReelModifier {
public:
    AnticipationBasicReplaceComponent(const XmlMachineSettings& xml, const SpinResultComponent& spinResult,
                                      ReelsComponent& reels, MachineInjector& machineInjector);

    void initialise() override;
    void clearResult() override { _view->clearResult(); }
    void calculateAnticipationSymbols() override;
    void reelSpinComplete(MachineReel& reel) override;
    void quickStop() override { _quickStopped = true; }
    void allReelsCompleted() override { _view->clearResult(); }
    void tick(double dt) override { _view->tick(dt); }

private:
    bool postSpinDelayComplete() override { return _view->isPlaying(); }

    const SpinResultComponent& _spinResult;
    ReelsComponent& _reels;
    const std::shared_ptr<symbolview::AnticipationSymbolPopView> _view;
    std::set<int> _activeSymbols;
    std::vector<AnticipationSymbol> _symbols;  // of this spin, that have yet to land
    bool _quickStopped = false;
};

}  // namespace machine::component::anticipation::basicreplace
