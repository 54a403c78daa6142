/*
 * Couples a grid list to a finger and brings it back to its resting place. A press hands the
 * current position to the gesture, whose moves come back through setScroll(). tick() runs the snap
 * if there is one, and the glide otherwise. For a refresh, releasedH() snaps to one line before
 * the initial position, tickSnap() holds the list there, and retreatRefresh() sends it back.
 */
#include "zel/ui/control/TouchGridScrollControl.h"

#include "zel/ui/control/GridScrollRefreshItem.h"
#include "zel/ui/control/ScrollGesture.h"

namespace zel::ui::control {

namespace {

constexpr double SNAP_SPEED = 4;  // lines a second
constexpr double RETREAT_DELAY = 0.5;

}  // namespace

TouchGridScrollControl::TouchGridScrollControl() : _gesture(base::create<ScrollGesture>()) {
    _gesture->ignoresSwipes = true;
}

void TouchGridScrollControl::setUp() {
    _gesture->signalPressed.add(this, &TouchGridScrollControl::pressedH);
    _gesture->signalMoved.add(this, [this](double position) { setScroll(position); });
    _gesture->signalSwiped.add(this, [this] { updateScroll(); });
    _gesture->signalReleased.add(this, &TouchGridScrollControl::releasedH);
}

void TouchGridScrollControl::setEnabled(bool enabled) {
    _touchEnabled = enabled;
    // The new flag reaches the gesture only through updateSize().
    updateSize();
}

void TouchGridScrollControl::updateSize() {
    GridScrollControl::updateSize();
    // The touch area is read from the box, so the base class has its turn first.
    _gesture->listenTo(*getBox(), _touchEnabled);
}

void TouchGridScrollControl::scrollEnabled(bool enabled) {
    _gesture->isEnabled = enabled;
}
bool TouchGridScrollControl::scrollEnabled() const {
    return _gesture->isEnabled;
}
bool TouchGridScrollControl::isStopped() const {
    return !_gesture->isHeld();
}
void TouchGridScrollControl::resetStartPoint() {
    _gesture->letGo();
}

void TouchGridScrollControl::pressedH(const gpustage::touch::SwipeEvent& event) {
    if (!std::exchange(_hadInteraction, true)) signalStartInteraction.dispatch();
    _gesture->press(event, getScroll(), pitch());
}

void TouchGridScrollControl::releasedH() {
    if (_refreshItem && _snapBackEnabled) {
        _gesture->stop();
        const bool waits = _refreshEnabled || _refreshItem->state() == GridScrollRefreshItem::STATE_REFRESHING;
        // With an initial position of 0, the list rests at -1 while it refreshes, and at 0
        // otherwise.
        snapTo(waits ? _initialPosition - 1 : _initialPosition);
    }
    if (_refreshItem && _refreshEnabled) _refreshItem->state(GridScrollRefreshItem::STATE_REFRESHING);
    signalInteractionFinished.dispatch();
}

void TouchGridScrollControl::snapTo(double target) {
    _snap = anim::GameTween::fromTo(getScroll(), target, (target - getScroll()) / SNAP_SPEED);
}

void TouchGridScrollControl::tickSnap(double dt) {
    // The snap takes the list out of the finger's hands, or both would set the position.
    _gesture->letGo();
    _snap->tick(dt);
    setScroll(_snap->getValue());
    // A listener may have called clearTween() during setScroll(), so the snap is tested again.
    if (!_snap || !_snap->isComplete()) return;
    _gesture->stop();
    if (_snap->getValue() == _initialPosition - 1 && isNearTop()) {
        // Held here until the refresh is done.
        _awaitsRetreat = true;
        // The owner was done before the list arrived here, and its call was remembered.
        if (_retreatsWhenReady) retreatRefresh();
        // The finished snap stays in place, so tick() keeps coming here and nothing glides until
        // retreatRefresh() replaces it.
        return;
    }
    _snap.reset();
    _refreshItem->state(GridScrollRefreshItem::STATE_SHOW);
    signalInteractionFinished.dispatch();
}

void TouchGridScrollControl::tick(double dt) {
    if (_snap) return tickSnap(dt);
    const auto next = _gesture->glide(getScroll(), dt);
    if (!next) return;
    setScroll(*next);
    if (_refreshItem && getScroll() < _initialPosition) {
        // Only a finger brings the refresh item into sight.
        _gesture->stop();
        setScroll(_initialPosition);
    }
}

void TouchGridScrollControl::retreatRefresh() {
    // Retreats only if the list is already held and near the top. A call that comes during the
    // snap sets the flag instead, and tickSnap() calls again on arrival.
    _retreatsWhenReady = !(std::exchange(_awaitsRetreat, false) && isNearTop());
    if (_retreatsWhenReady) return;
    _refreshItem->state(GridScrollRefreshItem::STATE_RETREAT_AFTER_LOAD);
    snapTo(_initialPosition);
    // snapTo() makes a new tween, so the delay has to be set after it.
    _snap->setDelay(RETREAT_DELAY);
}

}  // namespace zel::ui::control
