#pragma once
#include "machine/ISymbolLayer.h"
#include "machine/resultdisplay/SymbolAnimation.h"

namespace machine::resultdisplay {

// A layer over the reels with one display or animation a cell, which hides the symbols beneath. What has completed
// stays until its cell is cleared. Cells outside the window are ignored.
class SymbolOverlay : public Object {
public:
    explicit SymbolOverlay(const MachineSettings& settings);

    // Every animation that is shown has completed at least once. One that was cleared or replaced is not waited for.
    Signal<> signalAllComplete;

    void addLowerLayer(ISymbolLayer& layer) { _lowerLayers.push_back(&layer); }

    void showDisplay(int reel, int row, std::shared_ptr<Display2d> display);
    void showAnimated(int reel, int row, std::shared_ptr<SymbolAnimation> animation, bool hideReelSymbol = true);
    // For an animation as high as its reel: all of that is hidden, tiles included.
    void showAnimatedSet(int reel, int row, std::shared_ptr<SymbolAnimation> animation, bool hideReelSymbol = true);
    void hideAt(int reel, int row);  // the symbol beneath stays hidden too
    void clear();

    void tick(double dt);
    const std::shared_ptr<Container2d>& getDisplay() const { return _container; }

private:
    struct Slot {
        std::shared_ptr<Display2d> display;
        std::shared_ptr<SymbolAnimation> animation;
        bool isRunning = false;
    };

    Slot* slotAt(int reel, int row);
    Slot* place(int reel, int row, std::shared_ptr<Display2d> display, bool hideReelSymbol);
    void empty(Slot& slot);
    void animationCompleteH(Slot* slot);

    const MachineSettings& _settings;
    const int _reelCount;
    const int _rowCount;
    const std::shared_ptr<Container2d> _container = create<Container2d>();
    std::vector<Slot> _slots;  // row by row, which is also how they are stacked
    std::vector<ISymbolLayer*> _lowerLayers;
};

}  // namespace machine::resultdisplay

using machine::resultdisplay::SymbolOverlay;
