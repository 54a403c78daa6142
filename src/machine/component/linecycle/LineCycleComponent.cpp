/*
 * Runs the presentation of line wins as a small state machine driven by tick(). showAll()
 * announces the win, then startLineCycle(), called from outside or by the early-start delay,
 * builds a list with one entry per line and perhaps one for all lines together. nextCycleResult()
 * steps through that list round and round, while the highlight component does the drawing.
 * Matching stacks take the place of the list altogether. The end is signalled through endCycle(),
 * whose flag lets it out once until startLineCycle() or clearResult() resets it.
 */
#include "machine/component/linecycle/LineCycleComponent.h"

#include "machine/MachineBase.h"
#include "machine/MachineResources.h"
#include "machine/component/background/BackgroundComponent.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/component/symbolhighlight/ISymbolHighlightComponent.h"
#include "machine/component/symbolsfx/SymbolSfxComponent.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"
#include "zel/debug/Debugger.h"

namespace machine::component::linecycle {

namespace {

constexpr double SKIPPED_DISPLAY_SECONDS = 0.01;
constexpr double DEBUG_TIP_SECONDS = 2;

// Joins the ids in the form the settings use: 7, 7, 7 becomes "7_7_7". No ids give an empty key,
// which showStacks() turns down.
std::string stackKey(const std::vector<int>& symbolIds) {
    std::string key;
    for (const int id : symbolIds) key += (key.empty() ? "" : "_") + std::to_string(id);
    return key;
}

}  // namespace

LineCycleComponent::LineCycleComponent(MachineBase& machine, const LineCycleComponentSettings& settings,
                                       const LineCycleXMLSettingsHelper& helper)
    : _machine(machine),
      _settings(settings),
      _helper(helper),
      _toggleLines(*zel::debug::Debugger::instance().getRegister("toggleLines")) {}

void LineCycleComponent::loadResources(MachineResources& resources) {
    _winGenericSfx = resources.loadSound(*Core::sfxEngine, "machine/WinGeneric.somesfx");
    _comboWild.load(resources, _machine.getMachineSettings());
}

void LineCycleComponent::showNoWin() {
    if (_machine.getMachineSettings().reelCount == 3 && _machine.getSpinResultComponent().getTotalWin() == 0) {
        _machine.getBackgroundComponent().setOverlayVisible(true);
    }
}

void LineCycleComponent::showAll() {
    if (_machine.getMachineSettings().reelCount == 5 || _machine.getSpinResultComponent().getTotalWin() == 0) {
        _machine.getBackgroundComponent().setOverlayVisible(true);
    } else {
        _machine.getReelsComponent().applyDarken(true);
    }
    highlight().clearResult();

    // Stacks come before zoom, and zoom before plain lines. If the first cycle is skipped, none of
    // the branches draws, and the lines first appear with startLineCycle().
    if (showStacks()) {
        _showsStacks = true;
    } else if (_helper.isZoom()) {
        showAllZoomed();
        _isPlaying = false;
    } else if (!doesSkipFirstCycle()) {
        highlight().renderLines(lineResults());
        if (_winGenericSfx) _winGenericSfx->play();
        _isPlaying = false;
    }
}

void LineCycleComponent::checkForEarlyLinesAnimation(int freeSpinCount) {
    if (!_settings.animateLinesEarly) return;
    if (doesSkipFirstCycle()) {
        // There is no announcement to wait for, so the lines follow almost at once, but still from
        // tick() and not from within this call.
        _earlyStart.emplace(SKIPPED_DISPLAY_SECONDS);
    } else if (freeSpinCount == 0 || _machine.getSpinResultComponent().isLargeWin()) {
        // During free spins only a large win starts its lines early; other wins wait for
        // startLineCycle() to be called.
        _earlyStart.emplace(_settings.animateLinesEarlyDelay);
    }
}

void LineCycleComponent::startLineCycle() {
    // The early start may have built the cycle already. A second call then only lets it go on,
    // without going back to the first line.
    if (!_cycle.empty()) {
        _isPlaying = true;
        return;
    }
    if (_showsStacks) {
        // A repeated call must not restart the delay, or the end would be put off.
        if (_stacksShown) return;
        showStacks();
        _stacksShown.emplace(_settings.cycleTimeStacks);
        return;
    }
    if (lineResults().empty()) {
        highlight().clearResult();
        // Without lines the end comes at once, so that listeners are not left waiting for a cycle
        // that never runs.
        return endCycle();
    }
    buildCycle();
    _isPlaying = true;
    _isComplete = false;
    nextCycleResult();
}

void LineCycleComponent::endCycle() {
    _earlyStart.reset();
    if (!std::exchange(_isComplete, true)) signalCycleComplete.dispatch();
}

void LineCycleComponent::clearResult() {
    _showsStacks = false;
    _stacksShown.reset();
    _earlyStart.reset();
    _cycle.clear();  // the next spin has begun: nobody waits for its end
    clearUI();
    _isComplete = false;
}

void LineCycleComponent::clearUI() {
    // The list is taken away before anything else, and the end is signalled last, so a listener
    // finds the cycle empty and the screen already reset. After clearResult() the list is empty
    // here, and nothing is signalled.
    const bool wasCycling = !std::exchange(_cycle, {}).empty();
    highlight().clearResult();
    _machine.getBackgroundComponent().setOverlayVisible(false);
    _machine.getReelsComponent().applyDarken(false);
    _isPlaying = false;
    if (wasCycling) endCycle();
}

void LineCycleComponent::pause(bool paused) {
    highlight().pause(paused);
    _isPaused = paused;
}

void LineCycleComponent::tick(double dt) {
    if (_isPaused) return;
    const Hold hold(*this);
    if (_earlyStart) _earlyStart->tick(dt);
    if (_earlyStart && _earlyStart->isComplete()) {
        _earlyStart.reset();
        showlinesOverride = true;
        startLineCycle();
    }
    if (_stacksShown) _stacksShown->tick(dt);
    // The finished delay stays set, so this is reached on each later tick too; the flag in
    // endCycle() keeps it to one signal.
    if (_stacksShown && _stacksShown->isComplete()) endCycle();
    if (!_isPlaying || !_secondsLeft) return;
    *_secondsLeft -= dt;
    if (*_secondsLeft < 0) nextCycleResult();
}

void LineCycleComponent::buildCycle() {
    // Two lines give the entries 0, 1 and, unless the settings leave it out, ALL_LINES. The index
    // starts at -1, so the first step lands on 0.
    for (int line = 0; line < std::ssize(lineResults()); ++line) _cycle.push_back({line});
    // It counts as played, since the announcement has shown it.
    if (!doesSkipFirstCycle() && !_settings.skipRemainingShowAllLinesCycles) {
        _cycle.push_back({CycleResult::ALL_LINES, true});
    }
    _index = -1;
}

void LineCycleComponent::nextCycleResult() {
    const Hold hold(*this);
    _index = (_index + 1) % static_cast<int>(_cycle.size());
    // A copy, taken before the entry is marked, so it still tells whether this is a repeat. It
    // also stays valid if a listener of endCycle() empties the list.
    const CycleResult entry = _cycle[_index];
    _cycle[_index].played = true;
    highlight().clearResult();
    _secondsLeft = getCycleTime(entry);

    if (entry.played) endCycle();
    if (_isPlaying) show(entry);  // a listener may have started the next spin
}

double LineCycleComponent::getCycleTime(CycleResult entry) const {
    if (entry.type == CycleResult::ALL_LINES) return _settings.cycleTimeAllLines;
    return entry.played ? _settings.cycleTimeStatic : _settings.cycleTimeAnimated;
}

void LineCycleComponent::show(CycleResult entry) {
    if (entry.type == CycleResult::ALL_LINES) {
        highlight().renderLines(lineResults());
    } else if (entry.type < std::ssize(lineResults())) {
        showLine(lineResults()[entry.type], !entry.played);
    }
}

void LineCycleComponent::showLine(const LineResult& result, bool withSounds) {
    // Only a line's first showing is heard; repeats pass null for both sounds.
    SoundItem* voice = withSounds ? _machine.getSymbolSfxComponent().getWinSfx(result.getItemId()) : nullptr;
    highlight().showLineResult(result, false, voice, withSounds ? _comboWild.forLine(result) : nullptr);

    if (!_toggleLines.get().toBool()) return;
    const std::string tip =
        "payline : " + std::to_string(result.getLineId()) + " : Win amount : " + std::to_string(result.getWinAmount());
    Gui::touchTip->openTip(tip, DEBUG_TIP_SECONDS);
}

void LineCycleComponent::showAllZoomed() {
    SoundItem* voice = nullptr;
    SoundItem* combo = nullptr;
    for (const LineResult& result : lineResults()) {
        voice = _machine.getSymbolSfxComponent().getWinSfx(result.getItemId());
        if (!combo) combo = _comboWild.forLine(result);
    }
    highlight().showAllLineResultAnimated(voice, combo);
}

// Stacks stand in for the lines when every reel shows the same one.
bool LineCycleComponent::showStacks() {
    if (_settings.showReelStackIds.empty()) return false;
    const ReelState& grid = _machine.getSpinResultComponent().getReelState(SpinResultComponent::STATE_MYSTERY_REPLACED);
    const int reelCount = _machine.getMachineSettings().reelCount;
    // Every reel is compared with the first, symbol by symbol from the grid with its mysteries
    // replaced, so one differing row is enough to fall back to the lines.
    for (int reel = 1; reel < reelCount; ++reel) {
        if (grid.getReelSymbolIdList(reel) != grid.getReelSymbolIdList(0)) return false;
    }
    const std::string key = stackKey(grid.getReelSymbolIdList(0));
    if (key.empty() || std::ranges::count(_settings.showReelStackIds, key) == 0) return false;

    for (int reel = 0; reel < reelCount; ++reel) highlight().drawStack("stack_" + key, reel);
    _isPlaying = false;
    return true;
}

bool LineCycleComponent::doesSkipFirstCycle() const {
    return _settings.skipFirstShowAllLineCycleAlways ||
           (_settings.skipFirstShowAllLineCycleOnSingleLineWins && lineResults().size() == 1);
}

const std::vector<LineResult>& LineCycleComponent::lineResults() const {
    return _machine.getSpinResultComponent().getLineResultList();
}

ISymbolHighlightComponent& LineCycleComponent::highlight() const {
    return _machine.getSymbolHighlightComponent();
}

}  // namespace machine::component::linecycle
