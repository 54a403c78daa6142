/*
 * Steers a flight towards a point that the screen in front names through the derived class. The
 * destination is stored when the flight is aimed and compared with a fresh answer on each tick. If
 * it has changed, only the position tweens are replaced, while scale, angle and alpha run on.
 */
#include "machine/fountain/HomingItem.h"

#include "machine/fountain/MachineFountainOverlay.h"

namespace machine::fountain {

void HomingItem::addPicture(std::shared_ptr<CoreTexture> texture, double scale) {
    const auto quad = GpuHelper::quad2dFromTexture(std::move(texture));
    quad->setPivot(quad->getWidth() / 2, quad->getHeight() / 2);
    quad->setScale(scale, scale);
    static_cast<Container2d&>(*_display).addChild(quad);
}

Point HomingItem::findDestination() const {
    const auto screen = _overlay.prizeScreen();
    // Without a screen or an answer the last destination stands, so tick sees no change and the
    // flight goes on.
    return screen ? destinationOn(*screen).value_or(_destination) : _destination;
}

void HomingItem::aim(zel::anim::DisplayTween& flight, double seconds) {
    _destination = findDestination();
    // Starts from where the picture is now, so a new aim in mid-flight causes no jump.
    const Point from = _display->getPosition();
    flight.setXTween(GameTween::fromTo(from.x, _destination.x, seconds));
    flight.setYTween(GameTween::fromTo(from.y, _destination.y, seconds));
}

void HomingItem::tweenDestination(zel::anim::DisplayTween& flight) {
    const auto shrinking = GameTween::fromTo(_display->getScaleX(), 0.1, _flightSeconds);
    aim(flight, _flightSeconds);
    flight.setScaleXTween(shrinking);
    flight.setScaleYTween(shrinking);
    flight.setAngleTween(GameTween::fromTo(_display->getAngle(), 0, _flightSeconds));
    flight.setAlphaTween(GameTween::fromTo(1, 0, _flightSeconds, TweenFcn::inExpo));
}

void HomingItem::tick(double dt) {
    // The remaining time is passed on, so a moved target doesn't delay the arrival. This runs
    // before the base tick, so that the same tick already heads for the new place.
    if (_flight && findDestination() != _destination) aim(*_flight, _flight->getXTween()->getRemainingTime());
    MachineFountainItem::tick(dt);
}

}  // namespace machine::fountain
