#pragma once
#include "machine/component/audio/JumpPoints.h"

namespace machine::component::audio {

// Skips a tune forward to its jump point, where its ending begins. One that is past it plays on.
class AudioJumper {
public:
    AudioJumper(const JumpPoints& points, SoundItem& sound) : _points(points), _sound(sound) {}

    void jumpPosition() const {
        if (!_sound.isPlaying() || !_points.contains(_sound.id)) return;
        const Seconds point = _points.getPoint(_sound.id);
        if (_sound.getPosition() < point) _sound.setPosition(point);
    }

private:
    const JumpPoints& _points;
    SoundItem& _sound;
};

}  // namespace machine::component::audio
