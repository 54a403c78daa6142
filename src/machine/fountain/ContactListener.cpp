/*
 * Turns the contacts of a physics step into queued clinks, which are played once the step is over.
 * A prize clinks at each hit that is hard enough, while coins share a counter that lets only some
 * of theirs through.
 */
#include "machine/fountain/ContactListener.h"

#include <box2d/box2d.h>

#include "base/Random.h"
#include "machine/fountain/MachineFountainPrize.h"
#include "vq/sfx/Sounds.h"

namespace machine::fountain {

namespace {

constexpr double QUIETEST_HIT = 1;  // metres a second
constexpr double LOUDEST_HIT = 6;
constexpr double CLINK_VOLUME = 0.5;

}  // namespace

ContactListener::ContactListener(double maxX)
    : _maxX(maxX),
      _thudSounds{vq::sfx::CoinWallClink1S, vq::sfx::CoinWallClink2S, vq::sfx::CoinWallClink3S,
                  vq::sfx::CoinWallClink4S} {}

void ContactListener::BeginContact(b2Contact* contact) {
    b2Body* body = contact->GetFixtureA()->GetBody();
    // Either fixture may be the wall. The filters let items touch nothing else, so the other body
    // is the item.
    if (body->GetType() == b2_staticBody) body = contact->GetFixtureB()->GetBody();
    auto* item = reinterpret_cast<MachineFountainItem*>(body->GetUserData().pointer);
    auto* prize = dynamic_cast<MachineFountainPrize*>(item);
    if (prize) prize->processHit();

    b2WorldManifold touch;
    contact->GetWorldManifold(&touch);
    const double speed = body->GetLinearVelocityFromWorldPoint(touch.points[0]).Length();
    // Tested in this order, so that neither soft hits nor prizes advance the coins' counter.
    if (speed <= QUIETEST_HIT || (!prize && !isCoinsTurn())) return;
    const double pan = std::clamp((body->GetPosition().x - _maxX) / _maxX, -1.0, 1.0);
    // A hit at 3 m/s gets volume 0.25, and from 6 m/s on it stays at 0.5.
    _clinks.push_back({std::min(1.0, speed / LOUDEST_HIT) * CLINK_VOLUME, pan});
}

bool ContactListener::isCoinsTurn() {
    // At first five coins stay silent and the sixth clinks. Afterwards the count restarts at 1, so
    // a threshold of 3 keeps two silent.
    if (_soundSpacer++ < _soundThreshold) return false;
    _soundSpacer = 1;
    _soundThreshold = 2 + base::randomBelow(3);
    return true;
}

void ContactListener::playClinks() {
    for (const Clink& clink : _clinks) _thudSounds.playNext(clink.volume, clink.pan);
    _clinks.clear();
}

}  // namespace machine::fountain
