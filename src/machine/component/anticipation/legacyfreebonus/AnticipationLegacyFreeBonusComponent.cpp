/*
 * Plans the sounds, tracers and flash of two features from the spin's result, and plays the plan
 * back as the reels land. calculate fills _symbols and derives the tracers from that list, so
 * calculateSymbols must run before calculateStacks. At a landing, reelLanded plays that reel's
 * entries, ducks the music and ends the build-up at a stop mark. The end of the sequence runs
 * through finishComponentSequence, reached from the last tracer, the flash, or the last reel when
 * nothing is won; _isFlashArmed tells it whether a flash is still owed.
 */
#include "machine/component/anticipation/legacyfreebonus/AnticipationLegacyFreeBonusComponent.h"

#include "machine/MachineResources.h"
#include "machine/component/anticipation/reelview/ReelViewFactory.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/respin/RespinComponent.h"
#include "machine/component/spinmusic/ISpinMusicComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/models/FreeSpinsModel.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"

namespace machine::component::anticipation::legacyfreebonus {

namespace {

constexpr double SYMBOL_DELAY = 0.5;  // seconds
constexpr int BONUS_STACK_COUNT = 3;  // whatever its trigger

}  // namespace

AnticipationLegacyFreeBonusComponent::AnticipationLegacyFreeBonusComponent(const XmlMachineSettings& xml,
                                                                           const FreeSpinsModel& freeSpinsModel,
                                                                           const RespinComponent& respin,
                                                                           MachineInjector& machineInjector)
    : CountingComponent(xml, machineInjector),
      _settings(xml.anticipationManager()),
      _freeSpinsModel(freeSpinsModel),
      _respin(respin) {
    _pace = {.bumpDelay = SYMBOL_DELAY, .longReelSlowDown = _settings.longReelSlowDown};
    addPopView(machineInjector, _settings.symbolPopViewSettings);
    const reelview::ReelViewFactory factory(machineInjector);
    for (Feature* feature : {&_bonus, &_freeSpins}) {
        feature->stacks.view = factory.make(feature->settings.viewType, feature->settings.viewSettings);
        // The signals of a BULLET view are not connected, so its last tracer does not start the
        // end sequence.
        addTrack(feature->stacks, feature->settings.viewType != "BULLET");
    }
}

void AnticipationLegacyFreeBonusComponent::loadResources(MachineResources& resources) {
    loadWindUps(resources, _bonus, "BonusAnticipation");
    loadWindUps(resources, _freeSpins, "FreeSpinAnticipation");
    _buildUp = resources.loadSound(*Core::sfxEngine, "machine/Anticipation.somesfx");
    // Must follow loadWindUps, since the third wind-up may be one carried over from an earlier
    // file.
    _bonus.furtherSound = _bonus.windUps.back();
    _freeSpins.furtherSound =
        resources.loadSound(*Core::sfxEngine, "machine/ScatterAnticipation.somesfx", _settings.freeSpins.volume);
}

// One that is missing is the one before it.
void AnticipationLegacyFreeBonusComponent::loadWindUps(MachineResources& resources, Feature& feature,
                                                       const std::string& stem) {
    for (std::size_t i = 0; i < feature.windUps.size(); ++i) {
        const std::string path = "machine/" + stem + std::to_string(i + 1) + ".somesfx";
        feature.windUps[i] = resources.loadSound(*Core::sfxEngine, path, feature.settings.volume);
        // The fallback chains: with only the first file present, the second takes the first and
        // the third takes the second. A missing first stays null.
        if (!feature.windUps[i] && i > 0) feature.windUps[i] = feature.windUps[i - 1];
    }
}

void AnticipationLegacyFreeBonusComponent::calculate() {
    _isFlashArmed = _hasLastTracerEnded = _isDucking = false;
    _symbols.clear();
    if (_settings.bonus.isEnabled) {
        calculateSymbols(_bonus, _settings.bonus.reelTrigger);
        calculateStacks(_bonus, BONUS_STACK_COUNT);
    }
    if (_settings.freeSpins.isEnabled) {
        const bool isRetrigger = _freeSpinsModel.turnFreeSpinCount > 0 && _settings.freeSpinsReelReTrigger > -1;
        const double trigger = isRetrigger ? _settings.freeSpinsReelReTrigger : _settings.freeSpins.reelTrigger;
        // With respins supported and a trigger of 3, two symbols are already enough to leave out
        // the stop mark, while the tracers below still work towards 3.
        calculateSymbols(_freeSpins, _respin.supportsReSpin() ? trigger - 1 : trigger);  // a respin may bring the last
        calculateStacks(_freeSpins, trigger);
    }
}

bool AnticipationLegacyFreeBonusComponent::canShow(int reelId, const std::set<int>& ids) const {
    return std::ranges::any_of(ids, [&](int id) { return _reels.getReel(reelId).doesReelContainSymbolID(id); });
}

void AnticipationLegacyFreeBonusComponent::calculateSymbols(const Feature& feature, double trigger) {
    const auto& settings = feature.settings;
    int count = 0;
    int lastSearched = 0;
    for (int reel = 0; reel < reelCount(); ++reel) {
        const std::set<int> ids = settings.idsOn(reel);
        // A reel that cannot show the symbol neither breaks a run nor becomes the reel on which
        // hope ends.
        if (!canShow(reel, ids)) continue;
        lastSearched = reel;
        const std::vector<int>& column = symbolsOn(reel);
        // Searching from the bottom up, this takes the lowest match and no other, so two symbols
        // on a reel count once.
        int row = static_cast<int>(column.size()) - 1;
        while (row >= 0 && !ids.contains(column[row])) --row;
        // For a run, the first reel without the symbol ends the search. lastSearched already names
        // it, so the stop mark falls there.
        if (row < 0 && !settings.isScattered) break;

        // This reel and those after it could each add one symbol: with 5 reels, a trigger of 3 and
        // none found, reel 2 is within reach (0 + 5 - 2 = 3) but reel 3 is not (2).
        const bool isWithinReach = count + reelCount() - reel >= _settings.bonus.reelTrigger;
        if (row < 0 || (_settings.bonusOnlyPlaySymbolIfTriggerPossible && !isWithinReach)) continue;
        const bool hasWindUp = count < std::ssize(feature.windUps) && feature.windUps[count];
        // The build-up goes with the symbol that leaves one to go: with a trigger of 3 that is the
        // second, where count is 1 and 1 + 1 equals 3 - 1.
        addSymbol({.symbolId = column[row],
                   .sound = hasWindUp ? feature.windUps[count] : feature.furtherSound,
                   .reelId = reel,
                   .row = row,
                   .playBuildupSound = settings.buildsUp && count + 1 == trigger - 1,
                   .duckSpinMusic = settings.buildsUp && _settings.duckSpinMusic});
        ++count;
    }
    if (count >= trigger) return;

    // Hope ends on the last reel that was searched: a symbol there comes too late to be greeted.
    std::erase_if(_symbols, [&](const AnticipationSymbol& symbol) {
        // Only the main symbol is dropped; an alternative id on that reel is still greeted.
        // calculateStacks reads the same list, so it no longer finds a dropped symbol either.
        return symbol.reelId == lastSearched && symbol.symbolId == settings.symbolId;
    });
    addSymbol({.reelId = lastSearched, .stopSound = true});
}

void AnticipationLegacyFreeBonusComponent::addSymbol(const AnticipationSymbol& symbol) {
    const double seconds = _settings.delayFinishOffsetTimeIfSymbolOnLastReel;
    const bool landsLast = symbol.symbolId >= 0 && symbol.reelId == reelCount() - 1;
    if (_spinResult.hasBonus() || (_spinResult.getFreeSpins() > 0 && seconds > 0 && landsLast)) holdFor(seconds);
    _symbols.push_back(symbol);
}

void AnticipationLegacyFreeBonusComponent::calculateStacks(Feature& feature, double required) {
    if (!feature.stacks.view) return;
    const bool isScattered = feature.settings.isScattered;
    int found = 0;
    std::set<int> foundIds;
    for (int reel = 0; reel < reelCount(); ++reel) {
        const std::set<int> ids = feature.settings.idsOn(reel);
        if (!canShow(reel, ids)) continue;
        const auto symbol = std::ranges::find_if(_symbols, [&](const AnticipationSymbol& each) {
            return each.reelId == reel && ids.contains(each.symbolId);
        });
        const bool hasSymbol = symbol != _symbols.end();
        // found covers the reels before this one. With 3 required, 5 reels that can all show the
        // symbol, and symbols on reels 0 and 1, a scattered feature gets tracers on reels 2, 3 and
        // 4, even if reel 2 brings the third; a run gets one on reel 2 only.
        if (reel > 0 && (isScattered ? found >= required - 1 : found == required - 1)) {
            feature.stacks.add(reel, hasSymbol);
        }
        if (!hasSymbol && !isScattered) break;
        if (!hasSymbol) continue;
        ++found;
        foundIds.insert(symbol->symbolId);
    }
    feature.stacks.markLast();

    _hasWindUps = found >= required;
    const bool flashes = _hasWindUps && _settings.bonus.viewType != "BULLET";
    feature.stacks.view->setActivateReelSymbolIDs(flashes ? foundIds : std::set<int>{});
    // Raised here but not lowered, so free spins that fall short leave the flash of a won bonus
    // armed.
    if (flashes) _isFlashArmed = _isHolding = true;
}

void AnticipationLegacyFreeBonusComponent::reelLanded(MachineReel& reel) {
    const int id = reel.getId();
    // Without a win there is no flash to wait for, so the last reel ends the sequence. If the
    // other feature has armed one, finishComponentSequence still turns back until the last tracer
    // has ended.
    if (hasTracks() && !_hasWindUps && id == reelCount() - 1) finishComponentSequence();
    if (!playsSymbolsOn(reel)) return;

    bool hopeEnds = false;
    for (const AnticipationSymbol& symbol : _symbols) {
        if (symbol.reelId != id) continue;
        hopeEnds = symbol.stopSound && (isBuildingUp() || _isDucking);
        if (symbol.stopSound) continue;
        land(symbol);
        symbol.playSound();
        if (!symbol.duckSpinMusic || id < _settings.firstDuckSoundReel) continue;
        _isDucking = true;
        _spinMusic.duckAnticipation();
    }
    if (!hopeEnds) return;
    stopBuildUp();
    _spinMusic.cancelAnticipationDuck(_settings.cancelDuckSoundNow);
}

void AnticipationLegacyFreeBonusComponent::lastTracerCompleteH() {
    _hasLastTracerEnded = true;
    finishComponentSequence();
}

void AnticipationLegacyFreeBonusComponent::groupAnimationCompletedH() {
    _hasLastTracerEnded = false;
    finishComponentSequence();
}

// A feature that is won comes here twice: to start the flash, and when that is over.
void AnticipationLegacyFreeBonusComponent::finishComponentSequence() {
    if (_isFlashArmed && !_hasLastTracerEnded && !isQuickStopped()) return;
    // Taking the flag down tells the two passes apart: the first starts the flash and keeps
    // holding, the second comes from groupAnimationCompletedH, finds the flag down and may
    // release.
    const bool flashes = std::exchange(_isFlashArmed, false);
    for (const Feature* feature : {&_bonus, &_freeSpins}) {
        if (!feature->stacks.view) continue;
        reportEnd(feature->settings.symbolId);
        if (flashes) feature->stacks.view->reelGroupAnimationOnComponentFinish();
    }
    if (!flashes) releaseUnlessTimed();
}

void AnticipationLegacyFreeBonusComponent::quickStop() {
    if (isQuickStopped()) return;
    CountingComponent::quickStop();
    allReelsCompleted();
}

void AnticipationLegacyFreeBonusComponent::allReelsCompleted() {
    stopBuildUp();
    // quickStop comes through here too, so stopping a spin that has a respin ends the build-up but
    // does not clear the result.
    if (!_spinResult.hasRespin()) clearResult();
}

}  // namespace machine::component::anticipation::legacyfreebonus
