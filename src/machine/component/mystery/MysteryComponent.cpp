/*
 * Plays opening movies over the reels for the cells that the spin result marks as mystery, reel
 * after reel or all at once. showMystery() queues the reels and sets a countdown; tick() runs the
 * queue and the movies until it ends, then clears them and dispatches signalMysteryShown. The
 * symbols in the reels change through replaceMystery(), which the caller has to invoke. Cells are
 * read from the spin result anew at each step, so the result must stay the same until the show is
 * over.
 */
#include "machine/component/mystery/MysteryComponent.h"

#include "machine/MachineResources.h"
#include "machine/MachineSymbolList.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"

namespace machine::component::mystery {

MysteryComponent::MysteryComponent(const MachineSettings& settings, DisplayComponent& display, ReelsComponent& reels,
                                   SpinResultComponent& spinResult, MachineSymbolList& symbolList,
                                   const XmlMachineSettings& xml)
    : _settings(settings),
      _display(display),
      _reels(reels),
      _spinResult(spinResult),
      _symbolList(symbolList),
      _xml(xml),
      _overlay(create<SymbolOverlay>(settings)) {}

void MysteryComponent::loadResources(MachineResources& resources) {
    for (int reel = 0; reel < _settings.reelCount; ++reel) {
        // An entry is added for each reel even if the sound is null, so that the index stays the
        // reel's number; playSound() and destroy() check for null.
        _revealSounds.push_back(
            resources.loadSound(*Core::sfxEngine, "machine/Mystery.somesfx", _settings.mysterySymbolRevealSoundVolume));
    }
}

void MysteryComponent::initialise() {
    const std::string name = MachineSymbolData::getSymbolNameById(MachineSymbolData::SRV_ID_MYS);
    for (const XmlSection& symbol : _xml.symbols().children("Symbol")) {
        if (symbol["Id"].text() != name) continue;
        // If several sections match, the last one counts; if none does, the movie data keeps its
        // defaults.
        _movieData = {symbol["BackgroundFadeTime"].number(), symbol["BackgroundFadeDelay"].integer()};
    }
    const double swipeTime = _xml.mystery()["reelSwipeTime"].number(_reelSwipeTime);
    // A value that is not finite is dropped in favour of the one already set, since the countdown
    // is computed from it and might never end.
    if (std::isfinite(swipeTime)) _reelSwipeTime = swipeTime;
    _overlay->addLowerLayer(_reels);
    _display.setMysteryDisplay(_overlay->getDisplay());
}

void MysteryComponent::destroy() {
    for (const auto& sound : _revealSounds) {
        if (sound) sound->stop();
    }
}

const MachineSymbol* MysteryComponent::revealedSymbol(int reel, int row) const {
    return _symbolList.getMachineSymbolById(
        _spinResult.getSymbolId(reel, row, SpinResultComponent::STATE_MYSTERY_REPLACED));
}

// Those that can be shown: the machine has both symbols.
std::vector<int> MysteryComponent::mysteryRows(int reel) const {
    std::vector<int> rows;
    if (!mysterySymbol()) return rows;
    for (int row = 0; row < _settings.rowCount; ++row) {
        // Cells without a revealed symbol are left out here, which lets reveal() and
        // replaceMystery() dereference both symbols unchecked.
        if (_spinResult.isMysterySymbol(reel, row) && revealedSymbol(reel, row)) rows.push_back(row);
    }
    return rows;
}

const MachineSymbol* MysteryComponent::mysterySymbol() const {
    return _symbolList.getMachineSymbolById(MachineSymbolData::SRV_ID_MYS);
}

void MysteryComponent::showMystery() {
    // A show still under way is dropped, and its signal is not dispatched.
    clear();
    const bool allAtOnce = _reels.getReelStaggerStartDelay() == 0;  // as the reels start
    int groups = 0;
    double panSum = 0;
    for (int reel = 0; reel < _settings.reelCount; ++reel) {
        if (mysteryRows(reel).empty()) continue;
        if (allAtOnce) {
            reveal(reel);
        } else {
            // Reels without mystery cells take no slot: with cells on reels 1 and 4 and a swipe
            // time of 0.15, the delays are 0 and 0.15.
            _timeouts.add(groups * _reelSwipeTime, this, &MysteryComponent::revealWithSound, reel);
        }
        // Reel 2 counts as the middle, so reels 0 to 4 give -0.5 to 0.5. The one sound for all is
        // panned to the average: reels 1 and 4 give (-0.25 + 0.5) / 2 = 0.125.
        panSum += (reel - 2) / 4.0;
        ++groups;
    }
    // Three groups at 0.15 take 0.3 plus the buffer. With no groups the countdown is set all the
    // same, so the signal still comes, through tick().
    _transitionTimeLeft = _reelSwipeTime * (groups - 1) + _settings.mysterySymbolFinishBuffer;
    if (allAtOnce && groups > 0) playSound(0, panSum / groups);
}

void MysteryComponent::revealWithSound(int reel) {
    playSound(reel, static_cast<double>(reel) / _settings.reelCount - 0.5);
    reveal(reel);
}

void MysteryComponent::reveal(int reel) {
    for (const int row : mysteryRows(reel)) {
        _overlay->showAnimated(
            reel, row,
            create<MysterySymbolMovie>(reel, row, *revealedSymbol(reel, row), *mysterySymbol(), true, _movieData));
    }
}

void MysteryComponent::playSound(int index, double pan) {
    const auto& sound = _revealSounds.at(index);
    if (!sound) return;
    sound->setPan(pan);
    sound->play();
}

void MysteryComponent::tick(double dt) {
    if (!_transitionTimeLeft) return;
    _timeouts.tick(dt);
    _overlay->tick(dt);
    if ((*_transitionTimeLeft -= dt) > 0) return;
    // Cleared before the dispatch, so that a listener may call showMystery() again without losing
    // the new show.
    clear();
    signalMysteryShown.dispatch();
}

void MysteryComponent::clear() {
    _transitionTimeLeft.reset();
    _timeouts.clearTimeOuts();
    _overlay->clear();
}

void MysteryComponent::replaceMystery() {
    for (int reel = 0; reel < _settings.reelCount; ++reel) {
        for (const int row : mysteryRows(reel)) {
            _reels.replaceDisplay(reel, row,
                                  MysterySymbolMovie::getReelDisplay(*revealedSymbol(reel, row), *mysterySymbol()));
        }
    }
}

std::shared_ptr<SymbolAnimation> MysteryComponent::createTransitionedMysterySymbolMovie(int rowId, int reelId) const {
    // The row comes first in this signature, but the reel does in the calls. The revealed symbol
    // is passed for both sides, as the cell is open by now.
    const MachineSymbol* const revealed = revealedSymbol(reelId, rowId);
    return revealed ? create<MysterySymbolMovie>(reelId, rowId, *revealed, *revealed, false) : nullptr;
}

}  // namespace machine::component::mystery
