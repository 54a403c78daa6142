/*
 * A reel whose strip is the prize list, with sounds and a landing of its own. spin() either starts
 * a whir, stopped when the reel signals completion, or leaves it to tick() to click as symbols
 * pass. applyPrizeResult() builds the landing column around the prize and gives it to the base
 * class with a later stop time.
 */
#include "machine/component/prize/PrizeMachineReel.h"

#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"

namespace machine::component::prize {

namespace {

namespace sfx = vq::sfx;

constexpr std::array TICKS{sfx::PrizeReelSpinTick1S, sfx::PrizeReelSpinTick2S, sfx::PrizeReelSpinTick3S,
                           sfx::PrizeReelSpinTick4S, sfx::PrizeReelSpinTick5S, sfx::PrizeReelSpinTick6S,
                           sfx::PrizeReelSpinTick7S, sfx::PrizeReelSpinTick8S, sfx::PrizeReelSpinTick9S,
                           sfx::PrizeReelSpinTick10S};
constexpr std::array GEARS{sfx::PrizeReelSpinGears1S, sfx::PrizeReelSpinGears2S, sfx::PrizeReelSpinGears3S,
                           sfx::PrizeReelSpinGears4S, sfx::PrizeReelSpinGears5S, sfx::PrizeReelSpinGears6S,
                           sfx::PrizeReelSpinGears7S};
constexpr double TICK_VOLUME = 0.3;
constexpr double WHIR_VOLUME = 3;
constexpr double FREE_RUN_TIME = 1;  // seconds, which the player may cut short

}  // namespace

PrizeMachineReel::PrizeMachineReel(const MachineSettings& settings, Symbols prizes, bool useStandardSpinSnd)
    : MachineReel(settings, std::move(prizes), -1), _useStandardSpinSnd(useStandardSpinSnd) {
    _sideHackActive = false;
}

void PrizeMachineReel::init() {
    setState(STATE_FLIP);
    MachineReel::init();
    // Read after the base init, so that the ticks count from the position it leaves.
    _nextTickPosition = _position;
    signalSpinComplete.add(this, &PrizeMachineReel::stopWhir);
}

void PrizeMachineReel::spin(const ReelDynamics& dynamics) {
    MachineReel::spin(dynamics);
    _nextTickPosition = _position;
    if (_useStandardSpinSnd) _whir = Core::sfxEngine->playQuickSfx(sfx::NoMusicReelLoopS, WHIR_VOLUME, 0);
}

void PrizeMachineReel::stopWhir() {
    // The member is emptied first, so a second call does nothing.
    if (const auto whir = std::exchange(_whir, nullptr)) whir->stop();
}

void PrizeMachineReel::applyPrizeResult(const MachineSymbol& prize, int row) {
    const auto length = std::ssize(_reelSymbolList);
    // The prize is found by address, so it must be the very object on the strip. The result is
    // negative when the prize stands nearer the strip's start than `row`.
    const auto top = std::ranges::find(_reelSymbolList, &prize) - _reelSymbolList.begin() - row;
    Symbols landing;
    for (int each = 0; each < _machineSettings.rowCount; ++each) {
        // The remainder keeps its sign in C++, hence the added length. On a strip of 5 with the
        // prize at index 0 and row 1, top is -1 and three rows get indices 4, 0 and 1. The strip
        // must not be empty.
        landing.push_back(_reelSymbolList[((top + each) % length + length) % length]);
    }
    applyResult(std::move(landing), getMinStopTime() + FREE_RUN_TIME);
}

void PrizeMachineReel::tick(double dt) {
    MachineReel::tick(dt);
    if (_useStandardSpinSnd || _position <= _nextTickPosition) return;
    // Moves the mark beyond the current position in one go: from 3 with the position at 5.4 it
    // goes to 6. A fast frame so plays one pair of sounds, not one for each symbol passed.
    _nextTickPosition += std::floor(_position - _nextTickPosition) + 1;
    Core::sfxEngine->playQuickRandomSfx(TICKS, TICK_VOLUME);
    Core::sfxEngine->playQuickRandomSfx(GEARS, TICK_VOLUME);
}

}  // namespace machine::component::prize
