/*
 * Adds one run of a sound to the mixer's buffer, portion by portion. Each mix asks the samples for
 * what follows the current frame, lets add convert it to the mixer's rate and stereo, and lets
 * startPass go back when a pass is over. Volume and stop come from the other thread through
 * atomics and are read once per portion. Position and end go back the same way.
 */
#include "platform/sound/Voice.h"

#include <algorithm>
#include <cmath>

#include "platform/sound/Mixer.h"
#include "platform/sound/Samples.h"

namespace platform::sound {

void Voice::setGains(float left, float right) {
    _left = left;
    _right = right;
}

bool Voice::mix(std::span<float> out) {
    // A stop is a fade to zero over this portion, so the voice is still mixed once more after it.
    const Gains wanted = _isStopped ? Gains{0, 0} : Gains{_left, _right};
    // Whatever starts or stops within a sound would click without a short fade; a sound's own beginning stays crisp.
    if (_heard.left < 0) _heard = _start > 0ms ? Gains{0, 0} : wanted;
    const auto length = static_cast<float>(out.size() / 2);
    const Gains change{(wanted.left - _heard.left) / length, (wanted.right - _heard.right) / length};

    bool goesOn = true;
    while (goesOn && !out.empty()) {
        // Before the opening _at is -1, and frame 0 is asked for instead. The real start can be
        // reckoned only with the sound's rate.
        const auto samples = _samples->from(static_cast<std::int64_t>(std::max(_at, 0.0)));
        if (samples.empty()) {
            // The sound has not come far enough. The rest of the buffer stays as it was, and the
            // next portion tries again from the same frame.
            if (_samples->isWaiting()) break;
            goesOn = startPass();
        } else if (_at < 0) {
            _at = startFrame();
        } else {
            const std::size_t frames = add(samples, out, _heard, change);
            _heard.left += change.left * static_cast<float>(frames);
            _heard.right += change.right * static_cast<float>(frames);
            out = out.subspan(frames * 2);
        }
    }
    // Exactly the target, so that rounding in the many small steps is not carried into the next
    // portion.
    _heard = wanted;
    if (_at >= 0) _position = _samples->timeOf(_at);
    if (!goesOn) _hasEnded = true;
    return goesOn && !_isStopped;
}

// After a pass that had nothing to play, the next would have nothing either.
bool Voice::startPass() {
    const double first = _repeats < 0 ? 0 : startFrame();
    if (_repeats == 0 || _at < first + 1) return false;
    if (_repeats > 0) --_repeats;
    // The fraction is kept so that the pace does not stumble at the seam: 1000.25 goes on at 0.25
    // if the pass begins at 0.
    _at = first + (_at - std::floor(_at));
    return true;
}

double Voice::startFrame() const {
    return Seconds(_start).count() * _samples->rate();
}

std::size_t Voice::add(std::span<const std::int16_t> samples, std::span<float> out, Gains from, Gains change) {
    const auto channels = static_cast<std::size_t>(_samples->channels());
    // For mono this is 0, and both sides take the same sample.
    const std::size_t right = channels - 1;
    const std::size_t count = samples.size() / channels;
    const std::size_t room = out.size() / 2;
    const double pace = static_cast<double>(_samples->rate()) / Mixer::RATE;
    constexpr float UNIT = 1 / 32768.f;
    const auto put = [&](std::size_t i, float l, float r) {
        out[2 * i] += l * UNIT * (from.left + change.left * static_cast<float>(i));
        out[2 * i + 1] += r * UNIT * (from.right + change.right * static_cast<float>(i));
    };

    if (pace == 1) {
        const std::size_t frames = std::min(count, room);
        for (std::size_t i = 0; i < frames; ++i) put(i, samples[i * channels], samples[i * channels + right]);
        _at += static_cast<double>(frames);
        return frames;
    }

    // Another rate than the mixer's: between two frames lies a straight line.
    const std::size_t ends = std::max<std::size_t>(count - 1, 1);
    // Counted from the first of these samples. At half the mixer's rate the pace is 0.5, and 10
    // frames give 18: x runs from 0 to 8.5, as the tenth serves only as the end of a line. It
    // opens the next batch, or is held if it comes alone.
    double x = _at - std::floor(_at);
    std::size_t frames = 0;
    for (; frames < room && x < static_cast<double>(ends); ++frames, x += pace) {
        const auto whole = static_cast<std::size_t>(x);
        const auto part = static_cast<float>(x - static_cast<double>(whole));
        const auto* here = &samples[whole * channels];
        const auto* next = &samples[std::min(whole + 1, count - 1) * channels];
        const auto between = [&](std::size_t side) {
            return static_cast<float>(here[side]) + part * static_cast<float>(next[side] - here[side]);
        };
        put(frames, between(0), between(right));
    }
    _at = std::floor(_at) + x;
    return frames;
}

}  // namespace platform::sound
