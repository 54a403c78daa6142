/*
 * Declares the highlighter that works with lines, whose state is a tree of containers. The overlay
 * and the underlay are handed to the machine's display once, and the line layer moves into one of
 * them whenever lines are drawn. The containers exist from construction, but the symbols and
 * textures only from initialise on.
 */
#pragma once
#include "machine/component/symbolhighlight/SymbolHighlightBase.h"
#include "machine/component/symbolhighlight/manager/lines/LinesSymbolHighlightSettings.h"
#include "machine/resultdisplay/SymbolOverlay.h"

namespace machine::component::symbolhighlight::manager::lines {

// Draws pay lines or boxes, and shows the winning symbols in their cells, above the reels' shade.
class SymbolHighlightLinesComponent : public SymbolHighlightBase {
public:
    static constexpr double LINE_WIDTH = 6;  // of a yellow box
    // Wider than LINE_WIDTH, so that the dark box behind a yellow one shows as a rim.
    static constexpr double LINE_BG_WIDTH = 10;

    SymbolHighlightLinesComponent(MachineBase& machine, const LinesSymbolHighlightSettings& settings)
        : SymbolHighlightBase(machine), _settings(settings) {}

    void initialise() override;
    void showCurrentSymbolAt(int reel, int row, bool hideReelSymbol, int symbolId) override;
    void startGroupDisplay(int symbolId) override;
    void showLineResult(const LineResult& result, bool still, SoundItem* winSfx, SoundItem* comboSfx) override;
    void renderLines(std::span<const LineResult> results) override;
    void showAllLineResultAnimated(SoundItem* winSfx, SoundItem* comboSfx) override;
    void drawStack(const std::string& stackId, int reel) override;
    void clearResult() override;
    void tick(double dt) override;

private:
    void startLines(bool aboveSymbols);
    void addBoxes(std::span<const LineResult> results, const std::shared_ptr<CoreTexture>& texture, double width);
    void showSymbols(const LineResult& result, bool still);

    // Held by reference, so the settings must outlive this component; changes to them apply from
    // the next display.
    const LinesSymbolHighlightSettings& _settings;
    const std::shared_ptr<Container2d> _overlay = create<Container2d>();
    const std::shared_ptr<Container2d> _underlay = create<Container2d>();
    // Sits in the overlay or the underlay as linesOnTop has it, and in neither before the first
    // display.
    const std::shared_ptr<Container2d> _lineLayer = create<Container2d>();
    // Null until initialise, which clearResult allows for.
    std::shared_ptr<SymbolOverlay> _symbols;
    std::shared_ptr<CoreTexture> _darkTexture;
    std::shared_ptr<CoreTexture> _goldTexture;
};

}  // namespace machine::component::symbolhighlight::manager::lines
