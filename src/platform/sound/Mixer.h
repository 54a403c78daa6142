#pragma once
#include <memory>
#include <span>

#include "platform/sound/Channel.h"

namespace platform::sound {

class Samples;

// All that sounds, mixed into one stream of interleaved stereo. The device's thread pulls it; without a device (in a
// test, or where there is none) the clock does, so that every sound still takes its time. What has ended is told on the
// game's thread.
class Mixer {
public:
    static constexpr int RATE = 44'100;
    static constexpr std::size_t VOICES = 32;

    static bool openDevice();
    static void closeDevice();

    // None if all voices are taken.
    static std::shared_ptr<Channel> play(std::shared_ptr<Samples> samples, Milliseconds start, int repeats,
                                         const Transform& transform);

    static void mix(std::span<float> out);
};

}  // namespace platform::sound
