#pragma once
#include <memory>

#include "base/Object.h"
#include "base/Signal.h"
#include "platform/Clock.h"

namespace platform::sound {

class Voice;

// How loud a sound plays, and on which side: -1 is left, 1 is right.
struct Transform {
    double volume = 1;
    double pan = 0;
};

// One run of a sound. It plays on when nobody holds this any longer.
class Channel : public base::Object {
public:
    Channel(std::shared_ptr<Voice> voice, const Transform& transform);

    base::Signal<> signalComplete;  // at the end of the last pass, not after stop()

    const Transform& transform() const { return _transform; }
    void setTransform(const Transform& transform);
    Milliseconds position() const;  // into the sound
    void stop();

private:
    const std::shared_ptr<Voice> _voice;
    Transform _transform;
};

}  // namespace platform::sound
