#pragma once
#include "machine/component/symbolhighlight/SymbolHighlightBase.h"
#include "machine/component/symbolhighlight/manager/zoom/ZoomOverylay.h"

namespace machine::component::symbolhighlight::manager::zoom {

// Lifts the winning symbols out of the reels, each on its tile and over its shadow, and lets them sink back by
// themselves. It draws no lines and no stacks.
class SymbolHighlightZoomComponent : public SymbolHighlightBase {
public:
    explicit SymbolHighlightZoomComponent(MachineBase& machine) : SymbolHighlightBase(machine) {}

    void initialise() override;
    void showCurrentSymbolAt(int reel, int row, bool hideReelSymbol, int symbolId) override;
    void startGroupDisplay(int symbolId) override;
    void showLineResult(const LineResult& result, bool still, SoundItem* winSfx, SoundItem* comboSfx) override;
    void renderLines(std::span<const LineResult> results) override;
    void showAllLineResultAnimated(SoundItem* winSfx, SoundItem* comboSfx) override;
    void clearResult() override;
    void tick(double dt) override;

private:
    std::array<ZoomOverylay*, 3> layers() const { return {_symbols.get(), _tiles.get(), _shadows.get()}; }
    void showLines(std::span<const LineResult> results, bool still, SoundItem* winSfx, SoundItem* comboSfx);
    void showCell(Cell cell, bool still);
    void zoomIn(bool still);
    void zoomOutH();
    void zoomInCompleteH();

    std::shared_ptr<ZoomOverylay> _symbols;
    std::shared_ptr<ZoomOverylay> _tiles;
    std::shared_ptr<ZoomOverylay> _shadows;
    TickTimeout _zoomTimeout;

    // Played when the zoom is full
    SoundItem* _pendingWinSfx = nullptr;
    SoundItem* _pendingComboSfx = nullptr;
};

}  // namespace machine::component::symbolhighlight::manager::zoom
