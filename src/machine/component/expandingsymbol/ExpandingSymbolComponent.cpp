/*
 * Finds the stacks that may grow after a spin, plays their growth on an overlay above the reels,
 * and puts the tall symbols into the reels when the next spin starts. processSpinResult() fills
 * _stacks, which the other methods work from until it runs again. playExpanding() starts the
 * movies, tick() advances them unless paused, and the overlay's completion is passed on as
 * signalExpandComplete. startSpin() then swaps the overlay for still pictures that can move with
 * the reels.
 */
#include "machine/component/expandingsymbol/ExpandingSymbolComponent.h"

#include "machine/MachineSymbolList.h"
#include "machine/MachineTextureGroup.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/component/symbolhighlight/ISymbolHighlightComponent.h"
#include "machine/resultdisplay/ExpandingSymbolMovie.h"
#include "machine/settings/MachineSettings.h"
#include "zel/gpustage/texture/allocator/atlas/animation/FrameMovie.h"

namespace machine::component::expandingsymbol {

namespace {

constexpr int SHORTEST_STACK = 2;

std::string growthOf(const ExpandingSymbolComponent::Stack& stack) {
    // The length is part of the movie's name, so the atlas needs a pair for each height: symbol 5
    // with length 3 takes Symbol5_3tall and Symbol5_3tall_loop.
    return "Symbol" + std::to_string(stack.symbol) + "_" + std::to_string(stack.length) + "tall";
}

std::string loopOf(const ExpandingSymbolComponent::Stack& stack) {
    return growthOf(stack) + "_loop";
}

}  // namespace

ExpandingSymbolComponent::ExpandingSymbolComponent(const MachineSettings& settings, ReelsComponent& reels,
                                                   SpinResultComponent& spinResult, MachineSymbolList& symbolList,
                                                   ISymbolHighlightComponent& symbolHighlight,
                                                   MachineTextureGroup& textureGroup, DisplayComponent& display)
    : _settings(settings),
      _reels(reels),
      _spinResult(spinResult),
      _symbolList(symbolList),
      _symbolHighlight(symbolHighlight),
      _textureGroup(textureGroup),
      _display(display),
      _overlay(create<SymbolOverlay>(settings)) {}

void ExpandingSymbolComponent::initialise() {
    _overlay->addLowerLayer(_reels);
    _overlay->signalAllComplete.add(this, [this] { signalExpandComplete.dispatch(); });
    _display.setExpandingSymbolDisplay(_overlay->getDisplay());
}

void ExpandingSymbolComponent::processSpinResult() {
    // A pause does not outlast the spin it was set in; playExpanding() and startSpin() lift it as
    // well.
    _paused = false;
    _stacks.clear();
    for (const int symbol : _settings.expandingSymbolIDs) {
        for (int reel = 0; reel < _settings.reelCount; ++reel) {
            const std::optional<Stack> stack = findStack(symbol, reel);
            if (!stack) continue;
            _stacks.push_back(*stack);
            for (int row = stack->row; row < stack->row + stack->length; ++row) {
                // Keeps the usual highlight off the cells that the tall symbol will cover.
                _symbolHighlight.setHighlightLockout(reel, row, true);
            }
        }
    }
}

std::optional<ExpandingSymbolComponent::Stack> ExpandingSymbolComponent::findStack(int symbol, int reel) const {
    Stack stack{.reel = reel, .symbol = symbol};
    for (int row = 0; row < _settings.rowCount; ++row) {
        if (_spinResult.getSymbolId(reel, row, SpinResultComponent::STATE_RAW) == symbol) {
            if (stack.length++ == 0) stack.row = row;
        } else if (stack.length < SHORTEST_STACK) {
            stack.length = 0;
        }
    }
    const bool wins = std::ranges::any_of(_spinResult.getLineResultList(), [&](const LineResult& line) {
        // The length counts reels from the first, which is 0: a line of length 3 takes in reels 0
        // to 2, so a stack on reel 3 does not win by it.
        return line.getItemId() == symbol && line.getLength() > reel;
    });
    if (stack.length < SHORTEST_STACK || !wins) return std::nullopt;
    // Both movies are checked here because playExpanding() and replaceExpanded() use them
    // unchecked. A stack that lacks one is dropped with a warning, and its symbols stay single.
    if (_textureGroup.getFrameMovie(growthOf(stack)) && _textureGroup.getFrameMovie(loopOf(stack))) return stack;
    Log::warn(this, "Atlas missing movie: " + growthOf(stack));
    return std::nullopt;
}

void ExpandingSymbolComponent::playExpanding() {
    _paused = false;
    _overlay->clear();
    for (const Stack& stack : _stacks) {
        const auto growth = create<FrameMovie2d>(_textureGroup.getFrameMovie(growthOf(stack)));
        const auto loop = create<FrameMovie2d>(_textureGroup.getFrameMovie(loopOf(stack)), true);
        // The symbols in the reels remain visible while the movie grows over them, and go once it
        // is done, so that they do not show behind the loop. The stack is captured by value, since
        // the callback runs long after this iteration.
        growth->signalComplete.addOnce(this, [this, stack] { blankRows(stack); });
        _overlay->showAnimated(stack.reel, stack.row,
                               create<ExpandingSymbolMovie>(stack.reel, stack.row, growth, loop));
    }
}

void ExpandingSymbolComponent::tick(double dt) {
    if (!_paused) _overlay->tick(dt);
}

void ExpandingSymbolComponent::startSpin() {
    // Without a stack there is nothing on the overlay to hand over, and the reels keep their
    // symbols.
    if (!hasStack()) return;
    _paused = false;
    _overlay->clear();
    // Takes the place of the overlay just cleared; its cells may already be blank in the reels,
    // and would roll away empty.
    replaceExpanded();
}

void ExpandingSymbolComponent::blankRows(const Stack& stack) {
    for (int row = stack.row; row < stack.row + stack.length; ++row) {
        // An empty container takes the place of the symbol, so the cell still has a display.
        _reels.replaceDisplay(stack.reel, row, create<Container2d>());
    }
}

void ExpandingSymbolComponent::replaceExpanded() {
    for (const Stack& stack : _stacks) {
        // Blanking comes first, because it covers the top row too and would remove the tall
        // picture. That one picture hangs from the top row over the whole stack: row 1 with length
        // 2 blanks rows 1 and 2, then fills row 1.
        blankRows(stack);
        const auto still = _textureGroup.getFrameMovie(loopOf(stack))->getLastFrameTexture();
        _reels.replaceDisplay(stack.reel, stack.row, GpuHelper::quad2dFromTexture(still));
    }
}

void ExpandingSymbolComponent::replaceSingles() {
    for (const Stack& stack : _stacks) {
        const MachineSymbol* const symbol = _symbolList.getMachineSymbolById(stack.symbol);
        // Puts an ordinary symbol back into each cell of the stack. If the list does not know the
        // symbol, the cells stay as they are.
        for (int row = stack.row; symbol && row < stack.row + stack.length; ++row) {
            _reels.replaceDisplay(stack.reel, row, symbol->getStaticQuad());
        }
    }
}

}  // namespace machine::component::expandingsymbol
