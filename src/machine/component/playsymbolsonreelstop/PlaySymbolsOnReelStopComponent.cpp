/*
 * Highlights chosen symbols of the landed grid in a timed pass of their own.
 * playSymbolsOnReelStop() gathers the matching cells into sets and tells whether there are any,
 * showSymbols() starts the clock, and tick() shows each set at its time and dispatches the signal
 * at the end. They must come in that order, because gathering also stops the clock.
 */
#include "machine/component/playsymbolsonreelstop/PlaySymbolsOnReelStopComponent.h"

#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/component/symbolhighlight/ISymbolHighlightComponent.h"
#include "machine/settings/XmlMachineSettings.h"

namespace machine::component::playsymbolsonreelstop {

namespace {

constexpr auto LANDED = SpinResultComponent::STATE_MYSTERY_REPLACED;

}  // namespace

void PlaySymbolsOnReelStopComponent::initialise() {
    const XmlSection xml = _xml.playSymbolsOnReelStopComponentSettings()["settings"];
    xml["staggerReelAnimationDelaySeconds"].readFinite(_settings.staggerReelAnimationDelaySeconds);
    const std::vector<int> ids = xml["playSymbolIDSDictionary"].integers();
    _settings.playSymbolIDSDictionary = {ids.begin(), ids.end()};
}

bool PlaySymbolsOnReelStopComponent::playSymbolsOnReelStop() {
    _sets.clear();
    _elapsed.reset();
    const ReelState& grid = _result.getReelState(LANDED);
    for (int reel = 0; reel < grid.reelCount(); ++reel) {
        for (int row = 0; grid.contains(reel, row); ++row) {
            if (!_settings.playSymbolIDSDictionary.contains(grid.getSymbolId(reel, row))) continue;
            // Matches on reels 0, 0 and 3 make two sets when staggered, and otherwise one. A reel
            // without a match gets no set, and so no pause.
            if (_sets.empty() || (isStaggered() && _sets.back().back().reel != reel)) _sets.emplace_back();
            _sets.back().push_back({reel, row});
        }
    }
    return !_sets.empty();
}

void PlaySymbolsOnReelStopComponent::showSymbols() {
    _elapsed = 0;
    _setsShown = 0;
    _highlight.clearResult();
    _highlight.startGroupDisplay();
}

void PlaySymbolsOnReelStopComponent::tick(double dt) {
    if (!_elapsed) return;
    *_elapsed += dt;
    // Set 0 starts at 0 and appears on the first tick that moves the clock. A long tick may show
    // several sets, still in order.
    const auto startOf = [this](std::size_t set) { return static_cast<double>(set) * secondsPerSet(); };
    while (_setsShown < _sets.size() && *_elapsed > startOf(_setsShown)) showSet(_sets[_setsShown++]);
    // The last set gets its full time as well: three sets at 0.5 seconds start at 0, 0.5 and 1,
    // and end at 1.5.
    if (*_elapsed < startOf(_sets.size())) return;
    // Stopped before the dispatch, so that a listener can start the next pass.
    _elapsed.reset();
    signalPlaySymbolsOnReelStopShown.dispatch();
}

double PlaySymbolsOnReelStopComponent::secondsPerSet() const {
    return isStaggered() ? _settings.staggerReelAnimationDelaySeconds : CYCLE_DELAY_DEFAULT_SECONDS;
}

// One after the other they play over the reels' own symbols, and may have a voice.
void PlaySymbolsOnReelStopComponent::showSet(const Cells& set) {
    for (const auto [reel, row] : set) {
        const int voice = isStaggered() ? _result.getSymbolId(reel, row, LANDED) : ReelState::NO_SYMBOL;
        _highlight.showCurrentSymbolAt(reel, row, !isStaggered(), voice);
    }
}

}  // namespace machine::component::playsymbolsonreelstop
