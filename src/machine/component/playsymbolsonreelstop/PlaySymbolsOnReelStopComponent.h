#pragma once
#include "machine/IMachineComponent.h"
#include "machine/ReelState.h"

namespace machine::component::playsymbolsonreelstop {

struct PlaySymbolsOnReelStopComponentSettings {
    double staggerReelAnimationDelaySeconds = 0;  // from reel to reel; 0: all at once
    std::set<int> playSymbolIDSDictionary;
};

// The stage that plays the animations of chosen symbols wherever they have landed, win or not.
class PlaySymbolsOnReelStopComponent : public IMachineComponentTickable {
public:
    static constexpr double CYCLE_DELAY_DEFAULT_SECONDS = 2;

    PlaySymbolsOnReelStopComponent(const SpinResultComponent& result, ISymbolHighlightComponent& highlight,
                                   const XmlMachineSettings& xml)
        : _result(result), _highlight(highlight), _xml(xml) {}

    Signal<> signalPlaySymbolsOnReelStopShown;

    void initialise() override;
    bool playSymbolsOnReelStop();  // whether any has landed
    void showSymbols();
    void tick(double dt) override;

private:
    bool isStaggered() const { return _settings.staggerReelAnimationDelaySeconds > 0; }
    double secondsPerSet() const;
    void showSet(const Cells& set);

    const SpinResultComponent& _result;
    ISymbolHighlightComponent& _highlight;
    const XmlMachineSettings& _xml;
    PlaySymbolsOnReelStopComponentSettings _settings;

    std::vector<Cells> _sets;  // each starts at one moment
    std::size_t _setsShown = 0;
    std::optional<double> _elapsed;  // while it shows
};

}  // namespace machine::component::playsymbolsonreelstop
