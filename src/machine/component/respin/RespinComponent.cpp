/*
 * Runs the second spin of a turn, in which the reels named by the spin result turn again while the
 * others stay held. announceRespin() marks the reels, starts them and gives them their new
 * symbols; playRespinResult() follows when they stand, tidies the foreground and signals that the
 * turn can go on. Sounds and reel dynamics are optional, so loadResources() and initialise() may
 * leave them null.
 */
#include "machine/component/respin/RespinComponent.h"

#include "machine/MachineReel.h"
#include "machine/MachineResources.h"
#include "machine/ReelDynamics.h"
#include "machine/component/reelforeground/ReelForegroundComponent.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"

namespace machine::component::respin {

RespinComponent::RespinComponent(SpinResultComponent& spinResult, ReelsComponent& reels,
                                 ReelForegroundComponent& reelForeground, const XmlMachineSettings& xml,
                                 const MachineSettings& settings)
    : _spinResult(spinResult), _reels(reels), _reelForeground(reelForeground), _xml(xml), _settings(settings) {}

void RespinComponent::loadResources(MachineResources& resources) {
    _respinSound = resources.loadSound(*Core::sfxEngine, "machine/Respin.somesfx");
    _triggerSound = resources.loadSound(*Core::sfxEngine, "machine/RespinTrigger.somesfx");
}

void RespinComponent::initialise() {
    if (const XmlSection dynamics = _xml.respin()["ReelDynamics"]) {
        _reelDynamics = std::make_shared<ReelDynamics>(ReelDynamics::turningFromXml(dynamics));
    }
    const double seconds = _xml.respin()["RespinTime"].number();
    // A time that is not a finite number becomes 0, so applyResult() gets no NaN or infinity.
    _respinTime = std::isfinite(seconds) ? seconds : 0;
}

void RespinComponent::destroy() {
    for (const auto& sound : {_respinSound, _triggerSound}) {
        if (sound) sound->stop();
    }
}

const ReelDynamics& RespinComponent::getReelDynamics() const {
    return _reelDynamics ? *_reelDynamics : _reels.getStandardReelDynamics();
}

void RespinComponent::announceRespin() {
    const std::vector<int>& respun = _spinResult.getRespinReels();
    _reelForeground.clear();
    // With 5 reels and {1, 3} to respin, reels 1 and 3 blink while 0, 2 and 4 get the held
    // animation.
    for (int reel = 0; reel < _settings.reelCount; ++reel) {
        if (std::ranges::find(respun, reel) != respun.end()) {
            _reelForeground.addBlinkingReelAnimation(reel);
        } else {
            _reelForeground.addReSpinReelAnimation(reel, MachineSymbolData::SRV_ID_SCATTER);
        }
    }
    if (_triggerSound) _triggerSound->play();
    for (const int id : respun) {
        MachineReel& reel = _reels.getReel(id);
        reel.spin(getReelDynamics());
        reel.applyResult(_reels.idListToSymbolList(_spinResult.getReelSymbolIdList(id)), _respinTime,
                         _spinResult.getReelIndexPostBump(id), true);
    }
    if (_respinSound) _respinSound->play();
    _isRespinComplete = false;
}

void RespinComponent::playRespinResult() {
    // If the result brought free spins, the held look spreads to all reels instead of being
    // cleared.
    if (_spinResult.getFreeSpins() != 0) {
        holdAllReels();
    } else {
        _reelForeground.clear();
    }
    // Set before the dispatch, so that a listener asking isRespinComplete() already gets true.
    _isRespinComplete = true;
    signalReSpinAnnounceComplete.dispatch();
}

void RespinComponent::holdAllReels() {
    _reelForeground.clear();
    for (int reel = 0; reel < _settings.reelCount; ++reel) {
        _reelForeground.addReSpinReelAnimation(reel, MachineSymbolData::SRV_ID_SCATTER);
    }
}

}  // namespace machine::component::respin
