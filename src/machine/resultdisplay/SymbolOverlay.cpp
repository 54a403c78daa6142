/*
 * Keeps one slot per cell, with its display, the animation that drives it and whether that is
 * still awaited. The show methods go through place(), which empties the cell, brings back the
 * symbols beneath and then puts the new display in. tick() drives the animations, and their
 * completions come back to animationCompleteH(). The handlers hold pointers to slots, which stay
 * valid because the vector is sized once, in the constructor.
 */
#include "machine/resultdisplay/SymbolOverlay.h"

#include "machine/settings/MachineSettings.h"

namespace machine::resultdisplay {

SymbolOverlay::SymbolOverlay(const MachineSettings& settings)
    : _settings(settings),
      _reelCount(settings.reelCount),
      _rowCount(settings.rowCount),
      _slots(_reelCount * _rowCount) {}

void SymbolOverlay::showDisplay(int reel, int row, std::shared_ptr<Display2d> display) {
    place(reel, row, std::move(display), true);
}

void SymbolOverlay::showAnimated(int reel, int row, std::shared_ptr<SymbolAnimation> animation, bool hideReelSymbol) {
    Slot* slot = place(reel, row, animation->getDisplay(), hideReelSymbol);
    if (!slot) return;
    // Just the first completion counts, so an animation that repeats does not hold up
    // signalAllComplete.
    animation->signalComplete.addOnce(this, &SymbolOverlay::animationCompleteH, {}, slot);
    slot->animation = std::move(animation);
    slot->isRunning = true;
}

void SymbolOverlay::showAnimatedSet(int reel, int row, std::shared_ptr<SymbolAnimation> animation,
                                    bool hideReelSymbol) {
    // Checked here because the loop below would otherwise hide the reel even for a row outside the
    // window.
    if (!slotAt(reel, row)) return;
    showAnimated(reel, row, std::move(animation), hideReelSymbol);
    for (ISymbolLayer* layer : _lowerLayers) {
        for (int covered = 0; covered < _rowCount; ++covered) layer->hideAt(reel, covered, true);
    }
}

void SymbolOverlay::hideAt(int reel, int row) {
    const Slot* slot = slotAt(reel, row);
    // The animation keeps running unseen and is still waited for.
    if (slot && slot->display) slot->display->setVisible(false);
}

void SymbolOverlay::clear() {
    for (Slot& slot : _slots) empty(slot);
    for (ISymbolLayer* layer : _lowerLayers) layer->showAll();
}

void SymbolOverlay::tick(double dt) {
    const Hold hold(*this);
    for (const Slot& slot : _slots) {
        // A copy, since its completion may clear the cell.
        if (const std::shared_ptr animation = slot.animation) animation->tick(dt);
    }
}

SymbolOverlay::Slot* SymbolOverlay::slotAt(int reel, int row) {
    if (reel < 0 || reel >= _reelCount || row < 0 || row >= _rowCount) return nullptr;
    // With 5 reels, reel 2 of row 1 is slot 1 * 5 + 2 = 7.
    return &_slots[row * _reelCount + reel];
}

SymbolOverlay::Slot* SymbolOverlay::place(int reel, int row, std::shared_ptr<Display2d> display, bool hideReelSymbol) {
    Slot* slot = slotAt(reel, row);
    if (!slot) return nullptr;
    empty(*slot);
    for (ISymbolLayer* layer : _lowerLayers) layer->showAt(reel, row);
    if (!display) return slot;

    display->setPosition(_settings.getSymbolX(reel, true), _settings.getSymbolY(row, true));
    // The number of displays in earlier slots is the child index, so lower rows are drawn over
    // upper ones in whatever order the cells are filled.
    const auto beneath = std::count_if(_slots.data(), slot, [](const Slot& other) { return other.display != nullptr; });
    _container->addChild(display, static_cast<int>(beneath));
    slot->display = display;
    if (hideReelSymbol) {
        for (ISymbolLayer* layer : _lowerLayers) layer->hideAt(reel, row, false, display);
    }
    return slot;
}

void SymbolOverlay::empty(Slot& slot) {
    if (slot.display) _container->removeChild(*slot.display);
    if (slot.animation) slot.animation->signalComplete.removeOwner(*this);
    // This also resets isRunning, so the cell no longer counts as awaited; nothing is announced
    // here.
    slot = {};
}

void SymbolOverlay::animationCompleteH(Slot* slot) {
    slot->isRunning = false;
    if (std::ranges::none_of(_slots, &Slot::isRunning)) signalAllComplete.dispatch();
}

}  // namespace machine::resultdisplay
