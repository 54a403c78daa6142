/*
 * Plays animations on an overlay above the reels, in place of the symbols that have landed.
 * setAnticipationSymbol() chooses the cells, pop() starts one animation in each, and
 * popCompleteH() waits until the last has ended before it clears them all. _pops records the cells
 * in use, and so which reel symbols to show again.
 */
#include "machine/component/anticipation/symbolview/AnticipationSymbolPopView.h"

#include "machine/MachineSymbolList.h"
#include "machine/component/anticipation/symbolview/AnticipationBounce.h"
#include "machine/component/anticipation/symbolview/AnticipationMovie.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/settings/MachineSettings.h"
#include "zel/gpustage/texture/allocator/atlas/animation/FrameMovie.h"

namespace machine::component::anticipation::symbolview {

AnticipationSymbolPopView::AnticipationSymbolPopView(const MachineSettings& machineSettings,
                                                     const SpinResultComponent& spinResult, DisplayComponent& display,
                                                     ReelsComponent& reels, const MachineSymbolList& symbolList)
    : _machineSettings(machineSettings),
      _spinResult(spinResult),
      _display(display),
      _reels(reels),
      _symbolList(symbolList),
      _overlay(create<SymbolOverlay>(machineSettings)) {}

void AnticipationSymbolPopView::initialise() {
    _display.addBasicAnticipationDisplay(_overlay->getDisplay());
}

void AnticipationSymbolPopView::setAnticipationSymbol(const AnticipationSymbol& symbol) {
    const MachineSymbol* picture = _symbolList.getMachineSymbolById(symbol.symbolId);
    // The comparison includes isPlaying, so only a pop still under way blocks a repeat.
    if (!picture || std::ranges::count(_pops, Pop{symbol.reelId, symbol.row, symbol.symbolId}) > 0) return;
    if (symbol.reelId < 0 || symbol.reelId >= _machineSettings.reelCount) return;

    for (int row = 0; row < _machineSettings.rowCount; ++row) {
        const int landed = _spinResult.getSymbolId(symbol.reelId, row, SpinResultComponent::STATE_FIRST_SPIN);
        // Unless only the active cell is wanted, one call covers the whole reel. With symbol 9 in
        // rows 0 and 2, the call for row 0 pops both, and the one for row 2 finds its pop playing
        // and returns.
        if (settings.animateActiveOnly ? row == symbol.row : landed == symbol.symbolId) {
            pop(symbol.reelId, row, *picture);
        }
    }
}

void AnticipationSymbolPopView::pop(int reel, int row, const MachineSymbol& symbol) {
    std::shared_ptr<SymbolAnimation> animation;
    // A single frame would not move, so such a symbol bounces instead.
    if (symbol.getAntMovie() && symbol.getAntMovie()->frames.size() > 1) {
        animation = create<AnticipationMovie>(reel, row, symbol);
    } else {
        animation = create<AnticipationBounce>(reel, row, symbol, !settings.omitShadowSymbols.contains(symbol.getId()));
    }
    if (settings.hideReelAnticipationSymbol) _reels.hideAt(reel, row, false);
    animation->signalComplete.add(this, &AnticipationSymbolPopView::popCompleteH);
    // Keeps one entry for each cell, since popCompleteH() finds them by reel and row.
    std::erase_if(_pops, [&](const Pop& earlier) { return earlier.reel == reel && earlier.row == row; });
    _pops.push_back({reel, row, symbol.getId()});
    _overlay->showAnimated(reel, row, animation);
}

bool AnticipationSymbolPopView::isPlaying() const {
    return std::ranges::any_of(_pops, &Pop::isPlaying);
}

void AnticipationSymbolPopView::popCompleteH(SymbolAnimation& animation) {
    _reels.showAt(animation.getReel(), animation.getRow());
    for (Pop& pop : _pops) {
        if (pop.reel == animation.getReel() && pop.row == animation.getRow()) pop.isPlaying = false;
    }
    // Ended pops keep their entries and their place on the overlay until none is playing.
    if (isPlaying()) return;
    _pops.clear();
    _overlay->clear();
    signalAnticipationsCleared.dispatch();
}

void AnticipationSymbolPopView::clearResult() {
    // Reel symbols hidden by pop() must come back here, as a pop that is cut off does not reach
    // popCompleteH().
    for (const Pop& pop : _pops) _reels.showAt(pop.reel, pop.row);
    _pops.clear();
    _overlay->clear();
}

}  // namespace machine::component::anticipation::symbolview
