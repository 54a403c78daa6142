#pragma once
#include "machine/IMachineComponent.h"
#include "machine/resultdisplay/MysterySymbolMovie.h"
#include "machine/resultdisplay/SymbolOverlay.h"

namespace machine::component::mystery {

// Opens the mystery cells of a result reel by reel, and leaves in the reels what was behind them.
class MysteryComponent : public IMachineComponentTickable {
public:
    MysteryComponent(const MachineSettings& settings, DisplayComponent& display, ReelsComponent& reels,
                     SpinResultComponent& spinResult, MachineSymbolList& symbolList, const XmlMachineSettings& xml);

    Signal<> signalMysteryShown;

    void loadResources(MachineResources& resources) override;
    void initialise() override;
    void setReelSwipeTime(double seconds) { _reelSwipeTime = seconds; }

    void showMystery();
    void replaceMystery();
    void clear();
    void tick(double dt) override;
    void destroy() override;

    // The win animation of a cell that has been opened; none where the machine lacks its symbol.
    std::shared_ptr<SymbolAnimation> createTransitionedMysterySymbolMovie(int rowId, int reelId) const;

private:
    std::vector<int> mysteryRows(int reel) const;
    const MachineSymbol* revealedSymbol(int reel, int row) const;
    const MachineSymbol* mysterySymbol() const;
    void revealWithSound(int reel);
    void reveal(int reel);
    void playSound(int index, double pan);

    const MachineSettings& _settings;
    DisplayComponent& _display;
    ReelsComponent& _reels;
    SpinResultComponent& _spinResult;
    MachineSymbolList& _symbolList;
    const XmlMachineSettings& _xml;

    const std::shared_ptr<SymbolOverlay> _overlay;
    std::vector<std::shared_ptr<SoundItem>> _revealSounds;  // one a reel
    MysterySymbolMovieData _movieData;
    double _reelSwipeTime = 0.15;  // seconds from one reel to the next
    std::optional<double> _transitionTimeLeft;
    TickTimeout _timeouts;
};

}  // namespace machine::component::mystery
