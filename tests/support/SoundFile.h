/*
 * Makes small sound files in memory for tests. soundFile() samples a wave function, has libsndfile
 * encode the samples into a temporary file, and returns that file's bytes after removing it;
 * tone() does so with a plain sine.
 */
#pragma once
#include <sndfile.h>

#include <cmath>
#include <functional>
#include <numbers>
#include <string>
#include <vector>

#include "platform/files/Files.h"

namespace support {

constexpr int WAV = SF_FORMAT_WAV | SF_FORMAT_PCM_16;
constexpr int OGG = SF_FORMAT_OGG | SF_FORMAT_VORBIS;
constexpr int MP3 = SF_FORMAT_MPEG | SF_FORMAT_MPEG_LAYER_III;

struct SoundShape {
    int format = WAV;
    double milliseconds = 100;
    int channels = 1;
    int rate = 44'100;
};

// The bytes of a sound file whose samples are `wave(seconds, channel)`.
inline std::string soundFile(const SoundShape& shape, const std::function<double(double, int)>& wave) {
    const auto path = platform::files::temporary();
    SF_INFO info{};
    info.format = shape.format;
    info.channels = shape.channels;
    info.samplerate = shape.rate;
    // For writing, the format, channels and rate must be in info before the file is opened.
    SNDFILE* file = sf_open(path.c_str(), SFM_WRITE, &info);
    std::vector<float> samples;
    // 100 ms at 44100 Hz are 4410 frames; a frame holds one sample for each channel, side by side.
    const auto frames = static_cast<int>(std::lround(shape.milliseconds * shape.rate / 1000));
    for (int i = 0; i < frames; ++i) {
        for (int c = 0; c < shape.channels; ++c) samples.push_back(static_cast<float>(wave(double(i) / shape.rate, c)));
    }
    // In portions: the OGG encoder puts all that it gets at once on its stack.
    const std::size_t portion = 4096 * static_cast<std::size_t>(shape.channels);
    // A portion is a whole number of frames, as libsndfile demands. 4410 mono samples go out as
    // 4096 and 314.
    for (std::size_t i = 0; i < samples.size(); i += portion) {
        sf_write_float(file, &samples[i], static_cast<sf_count_t>(std::min(portion, samples.size() - i)));
    }
    // Closing writes out what is still buffered, so it must come before the reading.
    sf_close(file);
    const std::string bytes = platform::files::read(path).value_or("");
    platform::files::remove(path);
    return bytes;
}

// At 44100 Hz the default pitch takes exactly 100 samples a period.
inline double sine(double seconds, double hertz = 441, double volume = 0.5) {
    return volume * std::sin(2 * std::numbers::pi * hertz * seconds);
}

inline std::string tone(const SoundShape& shape = {}) {
    return soundFile(shape, [](double seconds, int) { return sine(seconds); });
}

}  // namespace support
