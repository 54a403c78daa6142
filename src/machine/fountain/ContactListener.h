#pragma once
#include <box2d/b2_world_callbacks.h>

#include "machine/fountain/SoundRound.h"

namespace machine::fountain {

// Tells items that they have hit a wall, and lets them clink: as loud as the blow, and from where it fell.
class ContactListener : public Object, public b2ContactListener {
public:
    explicit ContactListener(double maxX);  // half the width of the screen, in metres

    void BeginContact(b2Contact* contact) override;
    // After the step, so that nothing that may throw runs while the world is locked.
    void playClinks();

private:
    struct Clink {
        double volume;
        double pan;
    };

    bool isCoinsTurn();

    const double _maxX;
    SoundRound _thudSounds;
    std::vector<Clink> _clinks;
    int _soundSpacer = 0;  // coins that have hit since the last that clinked
    int _soundThreshold = 5;
};

}  // namespace machine::fountain
