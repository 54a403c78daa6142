/*
 * Holds one slot per cell and moves what is in the slots by a single tween. Displays are placed
 * first, zoomIn and zoomOut set the mode and the tween, and tick carries them on. Animations run
 * only while the layer is fully zoomed in. When the zoom out ends, the layer empties itself and
 * shows the lower layers again.
 */
#include "machine/component/symbolhighlight/manager/zoom/ZoomOverylay.h"

#include "machine/component/symbolhighlight/manager/zoom/ZoomSymbolHighlightSettings.h"
#include "machine/settings/MachineSettings.h"

namespace machine::component::symbolhighlight::manager::zoom {

namespace {

using Zoom = ZoomSymbolHighlightSettings;

// Gives the shift that keeps the lower edge of the bottom row in place at full zoom. Say the reel
// is 300 high, a symbol 100, the displacement 1.1 and the upscale 0.2: the centre moves from 100
// to 110, half the grown symbol is 60, and 150 - 110 - 60 gives -20.
double bottomLockOffset(const MachineSettings& settings) {
    const double lowerEdge = settings.getReelHeight() / 2;
    const double zoomedCentre = (lowerEdge - settings.symbolHeight / 2) * Zoom::zoomDisplacement;
    return lowerEdge - zoomedCentre - settings.symbolHeight * (1 + Zoom::zoomMaxUpScale) / 2;
}

}  // namespace

ZoomOverylay::ZoomOverylay(const MachineSettings& settings, ZoomType type)
    : _type(type),
      _reelCount(settings.reelCount),
      _rowCount(settings.rowCount),
      _bottomLockOffset(bottomLockOffset(settings)) {
    // Slots are stored row by row, the order in which place computes its index: with 5 reels, row
    // 2 and reel 3 give slot 13.
    for (int row = 0; row < _rowCount; ++row) {
        for (int reel = 0; reel < _reelCount; ++reel) {
            _slots.emplace_back().centre = {settings.getSymbolX(reel, true), settings.getSymbolY(row, true)};
        }
    }
}

void ZoomOverylay::showDisplay(int reel, int row, std::shared_ptr<Display2d> display) {
    place(reel, row, std::move(display));
}

void ZoomOverylay::showAnimated(int reel, int row, std::shared_ptr<SymbolAnimation> animation) {
    Slot* slot = place(reel, row, animation->getDisplay());
    if (!slot) return;
    // The handler gets the address of the slot, so _slots must not grow after the constructor.
    animation->signalComplete.addOnce(this, &ZoomOverylay::animationCompleteH, {}, slot);
    slot->animation = std::move(animation);
    slot->isRunning = true;
    if (_mode == Mode::ZOOMED_ANIM_COMPLETE) _mode = Mode::ZOOMED_IN;  // a latecomer plays too
}

void ZoomOverylay::zoomIn() {
    _mode = Mode::ZOOMING_IN;
    _tween = GameTween::fromTo(0, 1, Zoom::zoomInTime, TweenFcn::outSine);
}

// The tween starts at 1, so this expects a layer that is fully zoomed in.
void ZoomOverylay::zoomOut() {
    _mode = Mode::ZOOMING_OUT;
    _tween = GameTween::fromTo(1, 0, Zoom::zoomOutTime);
}

void ZoomOverylay::clear() {
    _tween.reset();
    for (Slot& slot : _slots) empty(slot);
    for (ISymbolLayer* layer : _lowerLayers) layer->showAll();
}

void ZoomOverylay::tick(double dt) {
    const Hold hold(*this);
    // The zoom goes first: if it completes in this tick, the animations start in the same one.
    if (_tween) tickZoom(dt);
    if (_mode == Mode::ZOOMED_IN) tickAnimations(dt);
}

ZoomOverylay::Slot* ZoomOverylay::place(int reel, int row, std::shared_ptr<Display2d> display) {
    if (reel < 0 || reel >= _reelCount || row < 0 || row >= _rowCount) return nullptr;
    Slot& slot = _slots[row * _reelCount + reel];
    // A cell holds one display, so a second one for it, as when two lines cross, replaces the
    // first.
    empty(slot);
    display->setPosition(slot.centre.x, slot.centre.y);
    _container->addChild(display);
    slot.display = std::move(display);
    for (ISymbolLayer* layer : _lowerLayers) layer->hideAt(reel, row, true);
    return &slot;
}

void ZoomOverylay::empty(Slot& slot) {
    if (slot.display) _container->removeChild(*slot.display);
    // Without this, an animation that outlives its slot could mark the slot's next one as
    // finished.
    if (slot.animation) slot.animation->signalComplete.removeOwner(*this);
    slot.display.reset();
    slot.animation.reset();
    slot.isRunning = false;
}

void ZoomOverylay::move(const Slot& slot, double zoom) const {
    const auto [x, y] = slot.centre;
    if (_type == ZoomType::SHADOW) {
        // A shadow keeps its size and slides by the same amount in x and y, which makes the symbol
        // seem to rise.
        const double slide = zoom * Zoom::zoomShadowDisplacementMax;
        return slot.display->setPosition(x + slide, y + slide);
    }
    const double scale = 1 + zoom * Zoom::zoomMaxUpScale;
    // Positions are multiplied, so cells move away from the origin in proportion to their
    // distance. With a displacement of 1.1, half the zoom gives a factor of 1.05.
    const double spread = 1 + zoom * (Zoom::zoomDisplacement - 1);
    slot.display->setScale(scale, scale);
    slot.display->setPosition(x * spread, y * spread + zoom * _bottomLockOffset);
}

void ZoomOverylay::tickZoom(double dt) {
    _tween->tick(dt);
    for (const Slot& slot : _slots) {
        if (slot.display) move(slot, _tween->getValue());
    }
    if (!_tween->isComplete()) return;

    // The old tween is dropped before the signal, so that a listener can start a new zoom without
    // losing it here.
    _tween.reset();
    if (_mode == Mode::ZOOMING_IN) {
        _mode = Mode::ZOOMED_IN;
        signalZoomInComplete.dispatch();
    } else {
        _mode = Mode::ZOOMED_OUT;
        clear();
    }
}

void ZoomOverylay::tickAnimations(double dt) {
    // With still displays alone nothing is running, so the animations count as finished at once.
    if (std::ranges::none_of(_slots, &Slot::isRunning)) return finishAnimations();
    for (const Slot& slot : _slots) {
        // The copied pointer keeps the animation alive while it ticks, even if its completion
        // leads to the slot being emptied.
        if (const std::shared_ptr animation = slot.animation) animation->tick(dt);
    }
}

void ZoomOverylay::animationCompleteH(Slot* slot) {
    slot->isRunning = false;
    if (std::ranges::none_of(_slots, &Slot::isRunning)) finishAnimations();
}

void ZoomOverylay::finishAnimations() {
    // The mode changes before the signal, so a listener that adds an animation can set it back to
    // ZOOMED_IN.
    _mode = Mode::ZOOMED_ANIM_COMPLETE;
    signalAnimationsFinished.dispatch();
}

}  // namespace machine::component::symbolhighlight::manager::zoom
