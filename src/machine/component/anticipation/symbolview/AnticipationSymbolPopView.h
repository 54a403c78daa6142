#pragma once
#include "machine/component/anticipation/AnticipationSymbol.h"
#include "machine/component/anticipation/symbolview/AnticipationSymbolPopViewSettings.h"
#include "machine/resultdisplay/SymbolOverlay.h"

namespace machine::component::anticipation::symbolview {

// Makes symbols pop as their reel lands. A controller has one of its own:
//
//     _view(machine.machineInjector().instantiateUnmapped<AnticipationSymbolPopView>())
class AnticipationSymbolPopView : public Object {
public:
    AnticipationSymbolPopView(const MachineSettings& machineSettings, const SpinResultComponent& spinResult,
                              DisplayComponent& display, ReelsComponent& reels, const MachineSymbolList& symbolList);

    AnticipationSymbolPopViewSettings settings;
    Signal<> signalAnticipationsCleared;  // the last pop has ended; a given name, which nobody hears

    void initialise();
    void setAnticipationSymbol(const AnticipationSymbol& symbol);
    bool isPlaying() const;
    void tick(double dt) { _overlay->tick(dt); }
    void clearResult();  // pops under way are not reported

private:
    struct Pop {
        int reel;
        int row;
        int symbolId;
        bool isPlaying = true;

        bool operator==(const Pop&) const = default;
    };

    void pop(int reel, int row, const MachineSymbol& symbol);
    void popCompleteH(SymbolAnimation& animation);

    const MachineSettings& _machineSettings;
    const SpinResultComponent& _spinResult;
    DisplayComponent& _display;
    ReelsComponent& _reels;
    const MachineSymbolList& _symbolList;
    const std::shared_ptr<SymbolOverlay> _overlay;
    std::vector<Pop> _pops;  // they all stay on the overlay until the last has ended
};

}  // namespace machine::component::anticipation::symbolview
