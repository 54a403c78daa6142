/*
 * Runs an item through its two phases, in which either the body or the flight moves the display,
 * but not both. The tick copies the body's place until its time is up or the item is sent, then
 * advances the flight until that completes. Ending goes through abandon, and finish adds the
 * arrival.
 */
#include "machine/fountain/MachineFountainItem.h"

#include <box2d/box2d.h>

namespace machine::fountain {

void MachineFountainItem::throwInto(FountainWorld& world, const b2PolygonShape& shape,
                                    const FountainWorld::Throw& start) {
    _body = world.addBody(*this, shape, start);
    // Places the picture at once, so that it isn't seen elsewhere before the first tick.
    followBody();
}

void MachineFountainItem::followBody() {
    const b2Vec2& metres = _body->GetPosition();
    _display->setPosition(metres.x * FountainWorld::UNITS_PER_METRE, metres.y * FountainWorld::UNITS_PER_METRE);
    _display->setAngle(_body->GetAngle());
}

void MachineFountainItem::dropBody() {
    // Cleared before the body is destroyed, so a repeated call does nothing. Box2D forbids this
    // during a world step.
    if (b2Body* body = std::exchange(_body, nullptr)) body->GetWorld()->DestroyBody(body);
}

void MachineFountainItem::startFlight() {
    // Otherwise the next tick would overwrite the flight's position with the body's.
    dropBody();
    tweenDestination(_flight.emplace(_display));
}

void MachineFountainItem::tick(double dt) {
    if (_body) {
        followBody();
        _physicsLife -= dt;
        // A resting item goes on bouncing with its time below zero until it is sent.
        if (_physicsLife < 0 && _state == State::NORMAL) startFlight();
    }
    if (!_flight) return;
    _flight->tick(dt);
    if (_flight->isComplete()) finish();
}

void MachineFountainItem::sendToDestination() {
    if (_complete || _state == State::RETURNING) return;
    _state = State::RETURNING;
    sentH();
}

void MachineFountainItem::finish() {
    if (_complete) return;
    const Hold hold(*this);
    // Marks the item complete before arrive runs, so a call to finish from there returns at once.
    abandon();
    arrive();
}

void MachineFountainItem::abandon() {
    _complete = true;
    _flight.reset();
    dropBody();
    _display->removeSelf();
}

}  // namespace machine::fountain
