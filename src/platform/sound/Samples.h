#pragma once
#include <cstdint>
#include <span>
#include <vector>

#include "platform/sound/Decoder.h"

namespace platform::sound {

// The decoded frames of a sound, as the mixer reads them. A long sound is decoded while it is heard, each of its voices
// on its own; a short one is kept whole, for all that play it, and never decoded twice.
class Samples {
public:
    enum Kind { STREAMED, KEPT };

    Samples(std::shared_ptr<const SoundBytes> bytes, Kind kind, Milliseconds buffer = 0ms);

    bool isSound() const { return _decoder.isOpen() && _decoder.frames() > 0; }
    Milliseconds length() const { return timeOf(static_cast<double>(_decoder.frames())); }
    Milliseconds timeOf(double frame) const { return frame * Milliseconds(1s) / _decoder.rate(); }
    int channels() const { return _decoder.channels(); }
    int rate() const { return _decoder.rate(); }

    // The frames from `first` on that are at hand: at least two, unless the sound has no more. The answer is good until
    // the next call.
    std::span<const std::int16_t> from(std::int64_t first);

    // There is nothing to hear now, but perhaps later: the file is still arriving.
    bool isWaiting() const { return _decoder.isWaiting(); }

private:
    bool decode();

    Decoder _decoder;
    const Kind _kind;
    std::int64_t _start = 0;  // the frame that _frames begins with
    std::vector<std::int16_t> _frames;
};

}  // namespace platform::sound
