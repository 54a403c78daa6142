/*
 * Sweeps an animation of leaves over the machine and away again. A close action starts the leaves,
 * which halt once they cover the screen; at the end of a round this moment also triggers the
 * callback, the closing sound and a music event. An open action sends them on to their last frame,
 * where they are removed. The two transition sounds are optional, but a missing animation throws
 * an error.
 */
#include "machine/theme/dorezudazadov/DorezudAzadovForegroundComponent.h"

#include "machine/MachineBase.h"
#include "machine/MachineResources.h"
#include "machine/MachineTextureGroup.h"
#include "machine/component/spinmusic/xmlplayer/SpinMusicTriggerEvent.h"
#include "machine/theme/dorezudazadov/DorezudAzadovSpinMusicComponent.h"
#include "main/Core.h"
#include "main/managers/sound/MusicEngine.h"

namespace machine::theme::dorezudazadov {

namespace {

constexpr double LEAVES_SCALE = 2.6;
constexpr int COVERED_FRAME = 40;
// Opening jumps from frame 40 straight to 56, so 41 to 55 aren't played, and 28 frames remain
// until the leaves are removed at 84.
constexpr int PARTING_FRAME = 56;
constexpr int GONE_FRAME = 84;

}  // namespace

void DorezudAzadovForegroundComponent::loadResources(MachineResources& resources) {
    _transitionIn = resources.loadSound(*Core::musicEngine, "machine/ScreenTransitionIn.somesfx");
    _transitionOut = resources.loadSound(*Core::musicEngine, "machine/ScreenTransitionOut.somesfx");
}

void DorezudAzadovForegroundComponent::performAction(const std::string& actionId) {
    if (actionId == ACTION_START_CLOSE_CURTAIN || actionId == ACTION_FINISH_CLOSE_CURTAIN) {
        sweepIn(actionId == ACTION_FINISH_CLOSE_CURTAIN);
    } else if (actionId == ACTION_START_OPEN_CURTAIN || actionId == ACTION_FINISH_OPEN_CURTAIN) {
        sweepOut();
    }
}

void DorezudAzadovForegroundComponent::sweepIn(bool endsFreeSpins) {
    const AtlasAnimation2d::Record record = _machine.getMachineTextureGroup().getAnimation("Leaves");
    if (!record) throw base::Error("Atlas missing animation: Leaves");
    // A second close action replaces leaves that are still there, so two sets can't pile up.
    removeLeaves();
    _leaves = create<AtlasAnimation2d>(record, false);
    _leaves->setScale(LEAVES_SCALE, LEAVES_SCALE);
    _leaves->setFrameCallback(COVERED_FRAME, this, [this, endsFreeSpins] {
        _leaves->stop();
        if (endsFreeSpins) endFreeSpins();
    });
    _leaves->setFrameCallback(GONE_FRAME, this, &DorezudAzadovForegroundComponent::removeLeaves);
    _fgContainer->addChild(_leaves);
    if (_transitionIn) _transitionIn->play();
}

void DorezudAzadovForegroundComponent::sweepOut() {
    // Without leaves there is nothing to part, and the sound stays silent too.
    if (!_leaves) return;
    _leaves->gotoAndPlay(PARTING_FRAME);
    if (_transitionOut) _transitionOut->play();
}

void DorezudAzadovForegroundComponent::endFreeSpins() {
    performCallback(CALLBACK_FINISH_CLOSED);
    // The cast gives null if the machine runs another music component; the end sound is then
    // skipped, but the event below still goes out.
    if (auto* const stems = dynamic_cast<DorezudAzadovSpinMusicComponent*>(&_machine.getSpinMusicComponent())) {
        stems->playEndSpinDialogSound();
    }
    _eventBus.dispatchEvent(SpinMusicTriggerEvent(SpinMusicTriggerEvent::GENERAL, "UNTAMED_END_FREE_SPINS"));
}

void DorezudAzadovForegroundComponent::removeLeaves() {
    if (!_leaves) return;
    _leaves->stop();
    _fgContainer->removeChild(*std::exchange(_leaves, nullptr));
}

void DorezudAzadovForegroundComponent::tick(double dt) {
    // The local copy keeps the animation alive during its tick, since the callback on the last
    // frame empties _leaves.
    if (const auto leaves = _leaves) leaves->tick(dt);
}

void DorezudAzadovForegroundComponent::destroy() {
    removeLeaves();  // or a dialog that closes later would make them rustle in the lobby
}

}  // namespace machine::theme::dorezudazadov
