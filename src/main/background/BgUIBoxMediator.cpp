/*
 * Turns events into calls on the background view and keeps the animation model in step with them.
 * The model holds both the permission to move and whether it moves now.
 */
#include "main/background/BgUIBoxMediator.h"

#include "main/app/events/PreloadInitEvent.h"
#include "main/background/BgAnimationEvent.h"
#include "main/background/BgAnimationModel.h"
#include "main/background/IBgUIBox.h"

namespace client::background {

void BgUIBoxMediator::initialize() {
    _eventBus.add(app::events::PreloadInitEvent::POST, this, &BgUIBoxMediator::preloadedH);
    _eventBus.add(BgAnimationEvent::PLAY, this, &BgUIBoxMediator::playH);
    _eventBus.add(BgAnimationEvent::PAUSE, this, &BgUIBoxMediator::pauseH);
    _eventBus.add(BgAnimationEvent::FORCE_PLAY, this, &BgUIBoxMediator::forcePlayH);
}

void BgUIBoxMediator::preloadedH() {
    _view.changeBackground();
}

void BgUIBoxMediator::playH() {
    // A second PLAY doesn't start the view again. A PLAY refused for want of permission isn't
    // remembered; another must follow once it is granted.
    if (!_model.enableBackgroundAnimation() || _model.isPlaying()) return;
    _view.play();
    _model.isPlaying(true);
}

void BgUIBoxMediator::pauseH() {
    _view.pause();
    _model.isPlaying(false);
}

void BgUIBoxMediator::forcePlayH() {
    // The permission outlasts this event: later PLAY events pass too, until the boot variables set
    // it again.
    _model.enableBackgroundAnimation(true);
    _model.isPlaying(true);
    _view.play();
}

}  // namespace client::background
