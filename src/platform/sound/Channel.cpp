#include "platform/sound/Channel.h"

#include <algorithm>

#include "platform/sound/Voice.h"

namespace platform::sound {

Channel::Channel(std::shared_ptr<Voice> voice, const Transform& transform) : _voice(std::move(voice)) {
    setTransform(transform);
}

void Channel::setTransform(const Transform& transform) {
    _transform = transform;
    // The side that a sound is moved to stays as loud as it was.
    const double volume = std::max(transform.volume, 0.0);
    _voice->setGains(static_cast<float>(volume * std::clamp(1 - transform.pan, 0.0, 1.0)),
                     static_cast<float>(volume * std::clamp(1 + transform.pan, 0.0, 1.0)));
}

Milliseconds Channel::position() const {
    return _voice->position();
}

void Channel::stop() {
    _voice->stop();
}

}  // namespace platform::sound
