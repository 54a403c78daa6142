#pragma once
#include "machine/ISymbolLayer.h"
#include "machine/resultdisplay/SymbolAnimation.h"

namespace machine::component::symbolhighlight::manager::zoom {

// A layer of one display a cell, which zooms as a whole. Its animations run only while it is zoomed in.
class ZoomOverylay : public Object {
public:
    enum class ZoomType {
        CENTER,  // grows, and moves away from the window's centre
        SHADOW,  // slides right and down
    };
    enum class Mode { ZOOMING_IN, ZOOMED_IN, ZOOMED_ANIM_COMPLETE, ZOOMING_OUT, ZOOMED_OUT };

    explicit ZoomOverylay(const MachineSettings& settings, ZoomType type = ZoomType::CENTER);

    Signal<> signalZoomInComplete;
    Signal<> signalAnimationsFinished;  // a given name, which nobody hears

    void addLowerLayer(ISymbolLayer& layer) { _lowerLayers.push_back(&layer); }
    void showDisplay(int reel, int row, std::shared_ptr<Display2d> display);
    void showAnimated(int reel, int row, std::shared_ptr<SymbolAnimation> animation);
    void zoomIn();
    void zoomOut();
    void clear();
    void tick(double dt);

    Mode mode() const { return _mode; }
    const std::shared_ptr<Container2d>& getDisplay() const { return _container; }

private:
    struct Slot {
        Point centre;
        std::shared_ptr<Display2d> display;
        std::shared_ptr<SymbolAnimation> animation;
        bool isRunning = false;
    };

    Slot* place(int reel, int row, std::shared_ptr<Display2d> display);
    void empty(Slot& slot);
    void move(const Slot& slot, double zoom) const;
    void tickZoom(double dt);
    void tickAnimations(double dt);
    void animationCompleteH(Slot* slot);
    void finishAnimations();

    const ZoomType _type;
    const int _reelCount;
    const int _rowCount;
    const double _bottomLockOffset;  // keeps the bottom row's lower edge on the window's
    const std::shared_ptr<Container2d> _container = create<Container2d>();
    std::vector<Slot> _slots;  // row by row
    std::vector<ISymbolLayer*> _lowerLayers;
    Mode _mode = Mode::ZOOMED_OUT;
    std::optional<GameTween> _tween;
};

}  // namespace machine::component::symbolhighlight::manager::zoom
