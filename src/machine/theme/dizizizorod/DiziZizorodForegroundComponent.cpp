/*
 * Runs the curtain as one movie that is halted halfway. A close action creates the movie and lets
 * it play to the shut frame, where it stops and, at the end of a round, reports back. An open
 * action resumes it past that frame, and the open frame removes it. An open action without a
 * curtain does nothing.
 */
#include "machine/theme/dizizizorod/DiziZizorodForegroundComponent.h"

#include "machine/MachineBase.h"
#include "machine/MachineTextureGroup.h"

namespace machine::theme::dizizizorod {

namespace {

constexpr int CURTAIN_FPS = 15;
constexpr int SHUT_FRAME = 13;
constexpr int OPEN_FRAME = 19;
constexpr Point CURTAIN_CENTRE{-14, 21};

}  // namespace

void DiziZizorodForegroundComponent::performAction(const std::string& actionId) {
    if (actionId == ACTION_START_CLOSE_CURTAIN || actionId == ACTION_FINISH_CLOSE_CURTAIN) {
        closeCurtain(actionId == ACTION_FINISH_CLOSE_CURTAIN);
    } else if (_curtain && (actionId == ACTION_START_OPEN_CURTAIN || actionId == ACTION_FINISH_OPEN_CURTAIN)) {
        // Resumes one frame after the stop, at 14, and so runs 5 frames to 19, a third of a second
        // at 15 fps.
        _curtain->gotoAndPlay(SHUT_FRAME + 1);
    }
}

void DiziZizorodForegroundComponent::closeCurtain(bool reports) {
    const auto movie = _machine.getMachineTextureGroup().getFrameMovie("Curtain");
    if (!movie) throw base::Error("Atlas missing movie: Curtain");
    removeCurtain();
    _curtain = create<FrameMovie2d>(movie, true);
    _curtain->setFps(CURTAIN_FPS);
    _curtain->setFrameCallback(SHUT_FRAME, this, [this, reports] {
        _curtain->stop();
        if (reports) performCallback(CALLBACK_FINISH_CLOSED);
    });
    _curtain->setFrameCallback(OPEN_FRAME, this, &DiziZizorodForegroundComponent::removeCurtain);
    _curtain->setPosition(CURTAIN_CENTRE.x - _curtain->getWidth() / 2, CURTAIN_CENTRE.y - _curtain->getHeight() / 2);
    _fgContainer->addChild(_curtain);
}

void DiziZizorodForegroundComponent::removeCurtain() {
    if (!_curtain) return;
    _curtain->stop();
    _fgContainer->removeChild(*std::exchange(_curtain, nullptr));
}

void DiziZizorodForegroundComponent::tick(double dt) {
    // The local copy keeps the movie alive through its own tick, since the callback on the open
    // frame empties _curtain.
    if (const auto curtain = _curtain) curtain->tick(dt);
}

}  // namespace machine::theme::dizizizorod
