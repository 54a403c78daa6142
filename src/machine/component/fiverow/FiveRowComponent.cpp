/*
 * Highlights one winning line with its sounds, then counts down in tick() and dispatches
 * signalFiveRowShown. A clear() before that drops the signal but leaves the highlight as it is.
 */
#include "machine/component/fiverow/FiveRowComponent.h"

#include "machine/component/symbolhighlight/ISymbolHighlightComponent.h"
#include "machine/component/symbolsfx/SymbolSfxComponent.h"
#include "machine/settings/MachineSettings.h"

namespace machine::component::fiverow {

void FiveRowComponent::loadResources(MachineResources& resources) {
    _comboWild.load(resources, _settings);
}

void FiveRowComponent::showFiveRow(const LineResult& result, double seconds) {
    Log::debug(this, "showFiveRow");
    _highlight.clearResult();
    Log::debug(this, "showFiveRow clearResultDisplay done");
    _highlight.showLineResult(result, false);
    if (_settings.useWinBracketSounds) _symbolSfx.playWinLineSfx(result.getItemId());
    // Null means that the line has no combo sound.
    if (SoundItem* combo = _comboWild.forLine(result)) combo->play();
    _wait.emplace(seconds);
}

void FiveRowComponent::tick(double dt) {
    if (!_wait) return;
    _wait->tick(dt);
    if (!_wait->isComplete()) return;
    // Cleared before the dispatch, so that a listener may start the next showFiveRow() at once and
    // keep its wait.
    _wait.reset();
    Log::debug(this, "signalFiveRowShown");
    signalFiveRowShown.dispatch();
}

}  // namespace machine::component::fiverow
