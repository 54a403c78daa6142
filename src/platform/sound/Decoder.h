#pragma once
#include <sndfile.h>

#include <cstdint>
#include <memory>
#include <span>

#include "platform/Clock.h"

namespace platform::sound {

class SoundBytes;

// Reads a sound file frame by frame (one sample for each channel), also while the file is still arriving: what has
// come is opened as if it were all, and opened again at the same place when more is there.
class Decoder {
public:
    // `buffer`: how much sound must be at hand before an arriving file is read on.
    explicit Decoder(std::shared_ptr<const SoundBytes> bytes, Milliseconds buffer = 0ms);
    Decoder(const Decoder&) = delete;
    Decoder& operator=(const Decoder&) = delete;
    ~Decoder() { close(); }

    bool isOpen() const { return _file != nullptr; }
    bool isWaiting() const;  // nothing to read now, but perhaps later

    int channels() const { return _info.channels; }  // 1 or 2
    int rate() const { return _info.samplerate; }
    std::int64_t frames() const { return _info.frames; }

    void seek(std::int64_t frame) { _wanted = frame; }
    // Answers how many frames it read; `to` has room for whole frames.
    std::size_t read(std::span<float> to);

private:
    bool open();
    void close();
    bool hasMore() const;

    const std::shared_ptr<const SoundBytes> _bytes;
    const Milliseconds _buffer;
    SNDFILE* _file = nullptr;
    SF_INFO _info{};
    std::int64_t _wanted = 0;    // the frame to read next
    std::int64_t _position = 0;  // the one that the file stands at
    std::size_t _opened = 0;     // bytes that were there when it was opened
    bool _openedWhole = false;   // nothing came after them
    std::size_t _cursor = 0;     // in the bytes
};

}  // namespace platform::sound
