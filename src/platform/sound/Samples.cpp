/*
 * Turns the decoder's floats into 16-bit frames and holds them in `_frames`, whose first frame is
 * number `_start` of the sound. from() answers out of that store and calls decode() for more when
 * fewer than two frames are at hand. A streamed sound drops what lies before the frame asked for;
 * a kept one only grows, with `_start` at 0.
 */
#include "platform/sound/Samples.h"

#include <algorithm>
#include <array>

namespace platform::sound {

namespace {

constexpr std::size_t DECODED_AT_ONCE = 2048;  // samples

// Both ends are clamped to 32767 in size, so the cast can't overflow: 0.5 gives 16383, and NaN
// gives -32767.
std::int16_t toInteger(float sample) {
    // Written so that what is not a number becomes one.
    return static_cast<std::int16_t>((sample > -1 ? (sample < 1 ? sample : 1.f) : -1.f) * 32767.f);
}

}  // namespace

Samples::Samples(std::shared_ptr<const SoundBytes> bytes, Kind kind, Milliseconds buffer)
    : _decoder(std::move(bytes), buffer), _kind(kind) {
    // The mixer's thread should find room. A damaged file may announce any number of frames.
    const bool isKept = kind == KEPT && _decoder.isOpen();
    const auto frames = isKept ? std::clamp<std::int64_t>(_decoder.frames(), 0, 10 * _decoder.rate()) : 0;
    // A streamed sound never outgrows this: at most one frame is left over when up to 2048 samples
    // are added.
    _frames.reserve(static_cast<std::size_t>(frames * _decoder.channels()) + 2 * DECODED_AT_ONCE);
}

std::span<const std::int16_t> Samples::from(std::int64_t first) {
    for (;;) {
        const auto channels = static_cast<std::int64_t>(std::max(_decoder.channels(), 1));
        const auto count = static_cast<std::int64_t>(_frames.size()) / channels;
        const std::int64_t skipped = first - _start;
        // A frame just past the store (skipped == count) needs no seek, as the decoder goes on
        // there.
        if (_kind == STREAMED && (skipped < 0 || skipped > count)) {
            _frames.clear();
            _start = first;
            _decoder.seek(first);
        } else if (skipped + 1 < count) {
            return std::span(_frames).subspan(static_cast<std::size_t>(skipped * channels));
        } else if (_kind == STREAMED) {
            // With 1024 frames from 1000 on, asking for 2023 drops 1023, keeps the last and
            // decodes more behind it.
            _frames.erase(_frames.begin(), _frames.begin() + skipped * channels);
            _start = first;
        }
        if (!decode()) {
            const auto left = static_cast<std::size_t>(std::max<std::int64_t>(first - _start, 0) * channels);
            // A single last frame is given out only when no more can come; until then it is held
            // back.
            if (left >= _frames.size() || isWaiting()) return {};
            return std::span(_frames).subspan(left);
        }
    }
}

bool Samples::decode() {
    std::array<float, DECODED_AT_ONCE> portion;
    const std::size_t frames = _decoder.read(portion);
    const auto samples = frames * static_cast<std::size_t>(_decoder.channels());
    std::transform(portion.begin(), portion.begin() + samples, std::back_inserter(_frames), toInteger);
    return frames > 0;
}

}  // namespace platform::sound
