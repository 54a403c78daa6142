#pragma once
#include <atomic>
#include <cstdint>
#include <memory>
#include <span>

#include "platform/Clock.h"

namespace platform::sound {

class Samples;

// One run of a sound in the mixer. The game's thread sets its volume and may stop it, the mixer's plays it.
class Voice {
public:
    // Plays 1 + `repeats` passes, each from `start` to the end of the sound. Below 0 it repeats for ever, and comes
    // back to the beginning.
    Voice(std::shared_ptr<Samples> samples, Milliseconds start, int repeats)
        : _position(start), _samples(std::move(samples)), _start(start), _repeats(repeats) {}

    // The game's side.
    void setGains(float left, float right);
    void stop() { _isStopped = true; }
    bool isStopped() const { return _isStopped; }
    bool hasEnded() const { return _hasEnded; }
    Milliseconds position() const { return _position; }  // into the sound

    // The mixer's side: adds what is to be heard next to interleaved stereo; false once that was the last.
    bool mix(std::span<float> out);

private:
    struct Gains {
        float left;
        float right;
    };

    bool startPass();
    double startFrame() const;
    std::size_t add(std::span<const std::int16_t> samples, std::span<float> out, Gains from, Gains change);

    std::atomic<float> _left = 0;
    std::atomic<float> _right = 0;
    std::atomic<bool> _isStopped = false;
    std::atomic<bool> _hasEnded = false;
    std::atomic<Milliseconds> _position;

    const std::shared_ptr<Samples> _samples;
    const Milliseconds _start;
    int _repeats;
    double _at = -1;       // the frame to be heard next; -1 until the sound has been opened
    Gains _heard{-1, -1};  // at the end of the last portion; -1 until there was one
};

}  // namespace platform::sound
