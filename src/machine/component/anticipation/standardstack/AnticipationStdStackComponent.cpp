/*
 * Checks whether the first two reels show a single symbol besides wilds, and marks the reels after
 * them that may carry the run on. findRun() fills _track, which then steers the rest: reelLanded()
 * keeps a build-up sound going while the next reel is in it, and getReelStopDelay() spaces the
 * stops by the tracers so far.
 */
#include "machine/component/anticipation/standardstack/AnticipationStdStackComponent.h"

#include "machine/MachineLineList.h"
#include "machine/MachineReel.h"
#include "machine/MachineSymbolData.h"
#include "machine/component/anticipation/reelview/ReelViewFactory.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"
#include "zel/debug/Debugger.h"

namespace machine::component::anticipation::standardstack {

namespace {

constexpr int STACKED_REELS = 2;
constexpr double BUILD_UP_VOLUME = 1;  // it starts at half of that
constexpr double BUILD_UP_SECONDS = 6;

}  // namespace

AnticipationStdStackComponent::AnticipationStdStackComponent(const MachineLineList& lines,
                                                             MachineInjector& machineInjector)
    : RunComponent(machineInjector, reelview::ReelViewFactory(machineInjector).make("STAR", {})), _lines(lines) {}

RunComponent::Ending AnticipationStdStackComponent::findRun() {
    if (reelCount() <= STACKED_REELS) return Ending::AT_ONCE;
    std::set<int> stacked;
    for (int reel = 0; reel < STACKED_REELS; ++reel) stacked.insert(symbolsOn(reel).begin(), symbolsOn(reel).end());
    stacked.erase(MachineSymbolData::SRV_ID_WILD);
    // Wilds are already taken out, so {wild, 7} leaves one symbol and goes on, while {5, 7} ends
    // here. Two reels of nothing but wilds leave the set empty, and then no reel becomes active.
    if (stacked.size() > 1) return Ending::AT_ONCE;

    // The first reel that misses is added as inactive and ends the track. If reel 2 has the symbol
    // on a line and reel 3 has not, the track holds 2 and 3 but not 4. It is never empty, thanks
    // to the check of reelCount() above.
    for (int reel = STACKED_REELS; reel < reelCount(); ++reel) {
        _track.add(reel, !stacked.empty() && isOnLine(reel, *stacked.begin()));
        if (!_track.reels.back().isActive) break;
    }
    _track.markLast();
    if (!_track.reels.front().isActive) return Ending::AT_ONCE;
    _track.view->setActivateReelSymbolIDs(stacked);
    return Ending::WITH_FLASH;
}

bool AnticipationStdStackComponent::isOnLine(int reelId, int symbolId) const {
    return std::ranges::any_of(_lines.lines(), [&](const MachineLine& line) {
        return symbolsOn(reelId)[line.getRowList()[reelId]] == symbolId;
    });
}

void AnticipationStdStackComponent::reelLanded(MachineReel& reel) {
    RunComponent::reelLanded(reel);
    if (isQuickStopped()) return;
    if (!_track.find(reel.getId() + 1)) return stopBuildUp();

    if (!_buildUp) _buildUp = Core::sfxEngine->createItemFromClass(vq::sfx::StackedAnticipationProlongedS);
    _buildUp->setPan(panOfReel(reel.getId()));
    // A sound under way only gets its new pan; starting over would drop it back to half volume.
    if (_buildUp->isPlaying()) return;
    _buildUp->setVolume(BUILD_UP_VOLUME / 2);
    _buildUp->play();
    _buildUp->setVolume(BUILD_UP_VOLUME, BUILD_UP_SECONDS);
}

double AnticipationStdStackComponent::getReelStopDelay(MachineReel& reel) {
    const double delay = zel::debug::Debugger::instance().getRegister("tracer_bump")->get().toNumber();
    // A register that holds no finite number means no delay. A value of 0.5 with two tracers up to
    // this reel gives 1.
    return std::isfinite(delay) ? delay * tracersUpTo(reel.getId()) : 0;
}

void AnticipationStdStackComponent::stopBuildUp() {
    if (_buildUp && _buildUp->isPlaying()) _buildUp->stop();
}

}  // namespace machine::component::anticipation::standardstack
