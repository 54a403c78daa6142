/*
 * Shows wins as lines or boxes in one layer and as symbols in an overlay. The line layer is
 * emptied and placed by startLines before anything is drawn in it, while showSymbols fills the
 * overlay cell by cell and passes over locked out cells. A single line goes below the symbols and
 * a set of lines above them. The overlay and the box textures exist only after initialise, which
 * has to run before a display starts or a tick arrives.
 */
#include "machine/component/symbolhighlight/manager/lines/SymbolHighlightLinesComponent.h"

#include "machine/MachineBase.h"
#include "machine/MachineLine.h"
#include "machine/MachineTextureGroup.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/component/symbolsfx/SymbolSfxComponent.h"
#include "machine/resultdisplay/GenericSymbolMovie.h"
#include "machine/settings/MachineSettings.h"
#include "zel/gpustage/s2d/Line2d.h"

namespace machine::component::symbolhighlight::manager::lines {

namespace {

using zel::gpustage::s2d::Line2d;

constexpr double STROKE_TEXTURE_THICKNESS = 20;
constexpr double BOX_CORNER_QUALITY = 10;

// Across the edge of a box: metal that is brightest in its middle.
std::shared_ptr<zel::gpustage::texture::source::TextureSourceI> createGoldSource() {
    // Each stop is a colour, an alpha and a place across the stroke from 0 to 1. The alpha is 0 at
    // both ends, which gives the box soft edges, and the stops mirror each other around 0.5.
    constexpr std::uint32_t SHADE = 0xA8500F;
    constexpr std::uint32_t GOLD = 0xFFC342;
    constexpr std::uint32_t LIGHT = 0xFFFBE0;
    return Line2d::createSource(STROKE_TEXTURE_THICKNESS, {{SHADE, 0, 0},
                                                           {SHADE, 1, 0.12},
                                                           {GOLD, 1, 0.3},
                                                           {LIGHT, 1, 0.5},
                                                           {GOLD, 1, 0.7},
                                                           {SHADE, 1, 0.88},
                                                           {SHADE, 0, 1}});
}

}  // namespace

void SymbolHighlightLinesComponent::initialise() {
    _symbols = create<SymbolOverlay>(_machine.getMachineSettings());
    // The overlay needs the reels as a lower layer so that it can hide the reel symbol under the
    // one it shows.
    _symbols->addLowerLayer(_machine.getReelsComponent());
    _overlay->addChild(_symbols->getDisplay());
    _machine.getDisplayComponent().setLineOverlayDisplay(_overlay);
    _machine.getDisplayComponent().setLineUnderlayDisplay(_underlay);

    TextureGroup& textures = _machine.getMachineTextureGroup();
    _darkTexture = textures.createTexture(Line2d::createBasicSource(STROKE_TEXTURE_THICKNESS, 0x000000, 0.5));
    _goldTexture = textures.createTexture(createGoldSource());
}

// Nothing is cleared here, so calls for several cells add up to one feature display. The lockout
// is not consulted either: a locked out cell can be shown this way.
void SymbolHighlightLinesComponent::showCurrentSymbolAt(int reel, int row, bool hideReelSymbol, int symbolId) {
    if (auto animation = getSymbolMovie({reel, row})) {
        _symbols->showAnimated(reel, row, std::move(animation), hideReelSymbol);
    }
    _machine.getSymbolSfxComponent().playWinLineSfx(symbolId, true);
}

void SymbolHighlightLinesComponent::startGroupDisplay(int symbolId) {
    // 0 is the default argument and stands for a group without a sound.
    if (symbolId != 0) _machine.getSymbolSfxComponent().playWinLineSfx(symbolId);
}

void SymbolHighlightLinesComponent::showLineResult(const LineResult& result, bool still, SoundItem* winSfx,
                                                   SoundItem* comboSfx) {
    play(winSfx);
    play(comboSfx);

    // The lines are laid below the symbols here, so a line passes behind the symbols that pay on
    // it.
    startLines(false);
    const MachineLine* line = getLine(result);
    // For an unknown line, or with the type NONE, the layer stays empty. The sounds have played by
    // then, and with NONE the symbols still show.
    if (line && _settings.highlightType != HighlightTypes::NONE) {
        const bool isBoxed = _settings.highlightType == HighlightTypes::BOXES;
        _lineLayer->addChild(isBoxed ? line->getResultDisplay(result.getHightlights()) : line->getLineDisplay());
    }

    _symbols->clear();
    showSymbols(result, still);
}

// The symbols of an earlier display are not cleared here, unlike in showLineResult, so the
// caller's clearResult matters.
void SymbolHighlightLinesComponent::renderLines(std::span<const LineResult> results) {
    startLines(true);
    if (_settings.showYellowBoxes) {
        // All dark boxes go in before the first gold one, so no dark edge covers the gold of a
        // neighbour. At widths of 10 and 6, the dark shows 2 on either side of the gold.
        addBoxes(results, _darkTexture, LINE_BG_WIDTH);
        addBoxes(results, _goldTexture, LINE_WIDTH);
    } else {
        for (const LineResult& result : results) {
            if (const MachineLine* line = getLine(result)) _lineLayer->addChild(line->getLineDisplay());
        }
    }
    for (const LineResult& result : results) showSymbols(result, !_settings.animateOnShowAll);
}

void SymbolHighlightLinesComponent::showAllLineResultAnimated(SoundItem* winSfx, SoundItem* comboSfx) {
    play(winSfx);
    play(comboSfx);
    // This display has symbols alone, so lines left from an earlier one are taken out.
    _lineLayer->removeChildren();
    _symbols->clear();
    for (const LineResult& result : _machine.getSpinResultComponent().getLineResultList()) showSymbols(result, false);
}

void SymbolHighlightLinesComponent::drawStack(const std::string& stackId, int reel) {
    // Takes the whole layer out of its parent, so that no line crosses the stack. The next
    // startLines puts it back.
    _lineLayer->removeSelf();
    if (const auto movie = _machine.getMachineTextureGroup().getFrameMovie(stackId)) {
        _symbols->showAnimatedSet(reel, 0, create<GenericSymbolMovie>(reel, 0, create<FrameMovie2d>(movie, true)));
        return;
    }
    Log::warn(this, "The machine has no movie for a stack, whose symbols play instead", "id", stackId);
    // Each row of the reel is shown in its own right, so the win is still visible without the
    // stack's movie.
    for (int row = 0; row < _machine.getMachineSettings().rowCount; ++row) showCurrentSymbolAt(reel, row, true, -1);
}

void SymbolHighlightLinesComponent::clearResult() {
    // The overlay is null until initialise has run, and clearing before that is allowed. The lines
    // are merely hidden: startLines empties the layer and makes it visible again.
    if (_symbols) _symbols->clear();
    _lineLayer->setVisible(false);
}

void SymbolHighlightLinesComponent::tick(double dt) {
    if (!_isPaused) _symbols->tick(dt);
}

// Empties the layer of lines, and puts it where the settings want it.
void SymbolHighlightLinesComponent::startLines(bool aboveSymbols) {
    _lineLayer->removeChildren();
    _lineLayer->setVisible(true);
    // The layer then gets no parent here. Callers go on filling it, but nothing of it reaches the
    // screen, so they need no check of their own.
    if (!_settings.linesVisible) return;
    (_settings.linesOnTop ? _overlay : _underlay)->addChild(_lineLayer, aboveSymbols ? -1 : 0);
}

// Of boxes that lie on one another only one is drawn: those of 45 lines would fill the screen several times.
void SymbolHighlightLinesComponent::addBoxes(std::span<const LineResult> results,
                                             const std::shared_ptr<CoreTexture>& texture, double width) {
    Cells boxed;
    for (const LineResult& result : results) {
        for (const Cell cell : getCells(result)) {
            const auto box = create<Line2d>(texture, width, BOX_CORNER_QUALITY, false, false);
            // The line cannot be null here, because getCells gives no cells for an unknown one.
            box->addPath(getLine(result)->boxPathList().at(cell.reel));
            // If two lines cross in cell {2, 1}, the first box there is visible and the second is
            // added hidden. The list starts empty in each call, so the dark and the gold pass each
            // show one box per cell.
            box->setVisible(std::ranges::find(boxed, cell) == boxed.end());
            boxed.push_back(cell);
            _lineLayer->addChild(box);
        }
    }
}

void SymbolHighlightLinesComponent::showSymbols(const LineResult& result, bool still) {
    for (const Cell cell : getCells(result)) {
        // The lockout is tested first, so no animation is built for a cell that shows something of
        // its own.
        const auto animation = isLockedOut(cell) ? nullptr : getSymbolMovie(cell);
        if (!animation) continue;
        if (still) {
            // Only the display is handed over, so the overlay has no animation to tick and the
            // symbol stands still.
            _symbols->showDisplay(cell.reel, cell.row, animation->getDisplay());
        } else {
            _symbols->showAnimated(cell.reel, cell.row, animation);
        }
    }
}

}  // namespace machine::component::symbolhighlight::manager::lines
