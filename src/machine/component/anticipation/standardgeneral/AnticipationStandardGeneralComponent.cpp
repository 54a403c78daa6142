/*
 * Picks the settings of the machine's current mode, has that mode's calculator search the spin's
 * result, and turns the finds into symbols to play and tracers to show. The modes are read once in
 * the constructor and loadResources() gives them their build-up sounds. calculate() then sets
 * _mode, _symbols and _track, which reelLanded() works from as the reels stop. The sequence closes
 * through finishSequence(), called by the last reel or by the view's callbacks, depending on
 * _hasWindUps.
 */
#include "machine/component/anticipation/standardgeneral/AnticipationStandardGeneralComponent.h"

#include "machine/MachineReel.h"
#include "machine/MachineResources.h"
#include "machine/component/anticipation/reelview/ReelViewFactory.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/spinmusic/ISpinMusicComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/component/symbolsfx/SymbolSfxComponent.h"
#include "machine/models/MachineModel.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"

namespace machine::component::anticipation::standardgeneral {

using calculator::AbstractCalulator;
using calculator::AnticipationReelState;

namespace {

// Without a default mode, that one searches for nothing.
std::vector<AnticipationSetting> readModes(const XmlSection& settings, const MachineLineList& lines) {
    const auto isDefault = [](const XmlSection& mode) {
        return mode.attribute("name").text() == MachineModel::MODE_DEFAULT;
    };
    const std::vector<XmlSection> elements = settings.children("mode");
    const auto found = std::ranges::find_if(elements, isDefault);
    const XmlSection defaultMode = found == elements.end() ? XmlSection() : *found;

    std::vector<AnticipationSetting> modes;
    // The default mode goes in first and exists even without an element of its own, so the list is
    // never empty and the constructor may point _mode at its front. The name is set by hand
    // because an empty section brings none.
    modes.emplace_back(defaultMode, defaultMode, lines).name = MachineModel::MODE_DEFAULT;
    for (const XmlSection& element : elements) {
        if (!isDefault(element)) modes.emplace_back(element, defaultMode, lines);
    }
    return modes;
}

}  // namespace

// _mode points into _modes, so _modes must be declared before it and must not grow or be reordered
// after construction.
AnticipationStandardGeneralComponent::AnticipationStandardGeneralComponent(
    const XmlMachineSettings& xml, const XmlAnticipationSettings& group, const MachineLineList& lines,
    const MachineModel& model, SymbolSfxComponent& symbolSfx, MachineInjector& machineInjector)
    : CountingComponent(xml, machineInjector),
      _model(model),
      _symbolSfx(symbolSfx),
      _modes(readModes(group.settings(), lines)),
      _mode(&_modes.front()) {
    const XmlSection symbols = group.settings()["SymbolDisplay"];
    if (symbols["type"].text() == "pop") addPopView(machineInjector, symbols["settings"]);
    const XmlSection reels = group.settings()["ReelAnticipationDisplay"];
    _track.view = reelview::ReelViewFactory(machineInjector).make(reels["type"].text(), reels["settings"]);
    addTrack(_track);
}

void AnticipationStandardGeneralComponent::loadResources(MachineResources& resources) {
    for (AnticipationSetting& mode : _modes) {
        if (!mode.buildsUp() || mode.buildUpSound.empty()) continue;
        // Modes that build up with the same sound share one loadSound() call: the first in the
        // list loads it, and a later one copies the result. This relies on walking the list from
        // front to back.
        const auto& first = *std::ranges::find(_modes, mode.buildUpSound, &AnticipationSetting::buildUpSound);
        mode.anticipationBuildupStandard = &first == &mode ? resources.loadSound(*Core::sfxEngine, mode.buildUpSound)
                                                           : first.anticipationBuildupStandard;
    }
}

void AnticipationStandardGeneralComponent::calculate() {
    const auto named = std::ranges::find(_modes, _model.mode(), &AnticipationSetting::name);
    // A mode without settings of its own leaves _mode as it was, which is the default one at
    // first.
    if (named != _modes.end()) _mode = &*named;
    _buildUp = _mode->anticipationBuildupStandard;
    _pace = _mode->pace;

    std::vector<AbstractCalulator::Reel> reels;
    // The calculators take the position in this vector as the reel id, so getReels() has to go in
    // the order of the ids.
    for (const auto& reel : _reels.getReels()) reels.push_back({symbolsOn(reel->getId()), reel->symbolIDDict()});
    _mode->calculator->calculate(reels);
    collectSymbols();
    if (_track.view) planTracers();
}

void AnticipationStandardGeneralComponent::collectSymbols() {
    // Several lines can find the same cell; the map keeps one entry for each, so a symbol lands
    // once. It also sorts by reel and then row, which the look at _symbols.back() below depends
    // on.
    std::map<std::pair<int, int>, AnticipationSymbol> byCell;
    for (const auto& group : _mode->calculator->getAnticipationLocationGroups()) {
        for (int count = 0; const auto& [reel, row, symbolId] : group.anticipationLocations) {
            // The symbol that completes the minimum within its group starts the build-up, unless
            // no later reel can add to it. With a minimum of 2 and finds on reels 0 and 2, the one
            // on reel 2 does, provided that reel 3 is not beyond hope.
            const bool activates = ++count == _mode->calculator->getMinActivatingSymbols() && _mode->buildsUp() &&
                                   !_mode->calculator->isBeyondHope(reel + 1);
            byCell[{reel, row}] = {.symbolId = symbolId,
                                   .reelId = reel,
                                   .row = row,
                                   .playBuildupSound = activates,
                                   .duckSpinMusic = activates};
        }
    }
    _symbols.clear();
    for (const auto& [cell, symbol] : byCell) _symbols.push_back(symbol);

    const double seconds = _mode->delayFinishOffsetTimeIfSymbolOnLastReel;
    // Sorted by reel, the last entry tells whether anything was found on the last reel, for
    // example reel 4 of 5.
    if (seconds > 0 && !_symbols.empty() && _symbols.back().reelId == reelCount() - 1) holdFor(seconds);
}

void AnticipationStandardGeneralComponent::planTracers() {
    int weight = 0;
    // Reel 0 is left out because no reel before it could have reached the minimum.
    for (int reel = 1; reel < reelCount(); ++reel) {
        const AnticipationReelState state = _mode->calculator->getReelAnticipationStateByReelID(reel);
        if (state == AnticipationReelState::INVALID) continue;
        const bool isLast = state == AnticipationReelState::LAST_ACTIVE;
        _track.add(reel, true, isLast);
        weight += isLast ? 2 : 1;
    }
    // An active reel weighs 1 and the last active one 2. With a minimum of 3, tracers on reels 3
    // and 4 give 1 + 2 and count as wind-ups, while a lone one on reel 4 gives 2 and leaves the
    // ending to reelLanded().
    _hasWindUps = weight >= _mode->calculator->getMinActivatingSymbols();
}

void AnticipationStandardGeneralComponent::reelLanded(MachineReel& reel) {
    const int id = reel.getId();
    // This stands before the check below, so the sequence also ends when the last reel has no
    // symbols to play.
    if (_track.view && !_hasWindUps && id == reelCount() - 1) finishSequence();
    if (!playsSymbolsOn(reel)) return;
    for (const AnticipationSymbol& symbol : _symbols) {
        if (symbol.reelId != id) continue;
        // An unset restriction lets every symbol be heard. A set one only silences the others,
        // which still land.
        const auto& heard = _mode->restrictLandingSoundIds;
        if (!heard || heard->contains(symbol.symbolId)) _symbolSfx.playAnticipationSfx(symbol.symbolId, id);
        land(symbol);
        if (symbol.duckSpinMusic && id >= _mode->firstDuckSoundReel) _spinMusic.duckAnticipation();
    }
}

void AnticipationStandardGeneralComponent::finishSequence() {
    const std::vector<int>& searched = _mode->calculator->getActivatedSearchSymbolIDs();
    // The front is the first primary id if there is one, else a wild; -1 stands for a search
    // without ids.
    reportEnd(searched.empty() ? -1 : searched.front());
    releaseUnlessTimed();
}

void AnticipationStandardGeneralComponent::quickStop() {
    if (isQuickStopped()) return;
    // The timer has to go before allReelsCompleted(), which keeps the result for as long as a hold
    // timer is set.
    _holdTimer.reset();
    _isHolding = false;
    CountingComponent::quickStop();
    allReelsCompleted();
}

void AnticipationStandardGeneralComponent::allReelsCompleted() {
    // A hold or a coming respin keeps the result on show, but the build-up sound stops in either
    // case.
    if (!_holdTimer && !_spinResult.hasRespin()) clearResult();
    stopBuildUp();
}

}  // namespace machine::component::anticipation::standardgeneral
