/*
 * Runs a zoom display over three layers that move together: symbols, their tiles and their
 * shadows. Cells are placed first by showCell, then zoomIn starts every layer and a timeout that
 * later sends them back. The symbols layer reports the full zoom, which plays the pending sounds.
 * Once a layer has sunk back it clears itself, so a display ends without a call to clearResult.
 */
#include "machine/component/symbolhighlight/manager/zoom/SymbolHighlightZoomComponent.h"

#include "machine/MachineBase.h"
#include "machine/MachineSymbol.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/component/lockedfreespin/LockedFreeSpinComponent.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/component/symbolhighlight/manager/zoom/ZoomSymbolHighlightSettings.h"
#include "machine/component/symbolsfx/SymbolSfxComponent.h"

namespace machine::component::symbolhighlight::manager::zoom {

void SymbolHighlightZoomComponent::initialise() {
    const MachineSettings& settings = _machine.getMachineSettings();
    _shadows = create<ZoomOverylay>(settings, ZoomOverylay::ZoomType::SHADOW);
    _tiles = create<ZoomOverylay>(settings);
    _symbols = create<ZoomOverylay>(settings);
    // The symbols layer alone gets the lower layers, because hiding and restoring what lies
    // beneath is needed once per cell, not three times.
    _symbols->addLowerLayer(_machine.getReelsComponent());
    _symbols->addLowerLayer(_machine.getLockedFreeSpinComponent());
    _symbols->signalZoomInComplete.add(this, &SymbolHighlightZoomComponent::zoomInCompleteH);

    const auto stack = create<Container2d>();
    // Each layer goes in at index 0, beneath those before it. layers() gives symbols, tiles,
    // shadows, so the shadows end up at the bottom and the symbols on top.
    for (ZoomOverylay* layer : layers()) stack->addChild(layer->getDisplay(), 0);
    _machine.getDisplayComponent().setZoomedSymbolsDisplay(stack);  // those of the upper row reach over the title
}

// Only places the cell. The zoom waits for startGroupDisplay, so that all cells of a feature rise
// together.
void SymbolHighlightZoomComponent::showCurrentSymbolAt(int reel, int row, bool /*hideReelSymbol*/, int /*symbolId*/) {
    showCell({reel, row}, false);
}

void SymbolHighlightZoomComponent::startGroupDisplay(int symbolId) {
    // The sound is kept until the zoom is full; with 0 no new sound is set.
    if (symbolId != 0) _pendingWinSfx = _machine.getSymbolSfxComponent().getWinSfx(symbolId);
    zoomIn(false);
}

void SymbolHighlightZoomComponent::showLineResult(const LineResult& result, bool still, SoundItem* winSfx,
                                                  SoundItem* comboSfx) {
    showLines({&result, 1}, still, winSfx, comboSfx);
}

void SymbolHighlightZoomComponent::renderLines(std::span<const LineResult> results) {
    showLines(results, true, nullptr, nullptr);
}

void SymbolHighlightZoomComponent::showAllLineResultAnimated(SoundItem* winSfx, SoundItem* comboSfx) {
    showLines(_machine.getSpinResultComponent().getLineResultList(), false, winSfx, comboSfx);
}

void SymbolHighlightZoomComponent::clearResult() {
    // Sounds and timeout go too, or a cancelled display could still be heard or zoom out the next
    // one.
    _pendingWinSfx = _pendingComboSfx = nullptr;
    _zoomTimeout.clearTimeOuts();
    // The three layers are made together in initialise, so testing one is enough.
    if (!_symbols) return;
    for (ZoomOverylay* layer : layers()) layer->clear();
}

void SymbolHighlightZoomComponent::tick(double dt) {
    // The timeout and the layers share this clock, so a pause stops both and the hold time keeps
    // its full length.
    if (_isPaused) return;
    _zoomTimeout.tick(dt);
    for (ZoomOverylay* layer : layers()) layer->tick(dt);
}

void SymbolHighlightZoomComponent::showLines(std::span<const LineResult> results, bool still, SoundItem* winSfx,
                                             SoundItem* comboSfx) {
    // A null sound leaves one that is already pending in place; clearResult is what drops it.
    if (winSfx) _pendingWinSfx = winSfx;
    if (comboSfx) _pendingComboSfx = comboSfx;
    play(winSfx);

    for (ZoomOverylay* layer : layers()) layer->clear();
    for (const LineResult& result : results) {
        for (const Cell cell : getCells(result)) {
            if (!isLockedOut(cell)) showCell(cell, still);
        }
    }
    zoomIn(still);
}

void SymbolHighlightZoomComponent::showCell(Cell cell, bool still) {
    const auto animation = getSymbolMovie(cell);
    // A cell without an animation gets no tile or shadow either, which would otherwise lie there
    // with no symbol on them.
    if (!animation) return;
    if (still) {
        _symbols->showDisplay(cell.reel, cell.row, animation->getDisplay());
    } else {
        _symbols->showAnimated(cell.reel, cell.row, animation);
    }

    if (const auto& tile = _machine.getReelsComponent().getReelsBgTexture()) {
        _tiles->showDisplay(cell.reel, cell.row, GpuHelper::quad2dFromTexture(tile));
    }
    if (const MachineSymbol* symbol = getSymbol(cell); symbol && symbol->getShadow()) {
        _shadows->showDisplay(cell.reel, cell.row, GpuHelper::quad2dFromTexture(symbol->getShadow()));
    }
}

void SymbolHighlightZoomComponent::zoomIn(bool still) {
    using Zoom = ZoomSymbolHighlightSettings;
    for (ZoomOverylay* layer : layers()) layer->zoomIn();
    // A timeout left from an earlier display would end this one too soon.
    _zoomTimeout.clearTimeOuts();
    // The time counts from the start of the zoom, so the zoom itself is added to the hold.
    _zoomTimeout.add(Zoom::zoomInTime + (still ? Zoom::zoomOutStaticHoldTime : Zoom::zoomOutAnimatedHoldTime), this,
                     &SymbolHighlightZoomComponent::zoomOutH);
}

void SymbolHighlightZoomComponent::zoomOutH() {
    for (ZoomOverylay* layer : layers()) layer->zoomOut();
}

void SymbolHighlightZoomComponent::zoomInCompleteH() {
    // Each pointer is emptied as its sound is taken, so a later zoom does not play it again.
    play(std::exchange(_pendingWinSfx, nullptr));
    play(std::exchange(_pendingComboSfx, nullptr));
}

}  // namespace machine::component::symbolhighlight::manager::zoom
