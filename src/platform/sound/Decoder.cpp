/*
 * Lets libsndfile read bytes that may still be arriving, through callbacks that show it a length
 * fixed at each opening. read() takes frames from the open file and, when these run out, asks
 * hasMore() whether another open() is worth it. _wanted outlives each reopening, so reading goes
 * on at the same frame; seek() only sets it, and the file itself moves at the next read().
 */
#include "platform/sound/Decoder.h"

#include <algorithm>

#include "platform/sound/SoundBytes.h"

namespace platform::sound {

namespace {

// An arriving file is not opened again for less.
constexpr std::size_t WORTH_OPENING = std::size_t{32} << 10;

}  // namespace

Decoder::Decoder(std::shared_ptr<const SoundBytes> bytes, Milliseconds buffer)
    : _bytes(std::move(bytes)), _buffer(buffer) {
    open();
}

// Once all bytes are there, one more opening is due if the last one came before the end. Until
// then a file opened at 100 KiB is tried again at 132 KiB.
bool Decoder::hasMore() const {
    return _bytes->isComplete() ? !_openedWhole : _bytes->size() >= _opened + WORTH_OPENING;
}

bool Decoder::isWaiting() const {
    return !_bytes->isComplete() || hasMore();
}

bool Decoder::open() {
    close();
    _openedWhole = _bytes->isComplete();  // asked first: the last bytes come before the end is told
    _opened = _bytes->size();
    _cursor = 0;
    // libsndfile copies this table but keeps `this` until the file is closed, so the decoder must
    // stay at its address.
    SF_VIRTUAL_IO access{
        .get_filelen = [](void* self) { return static_cast<sf_count_t>(static_cast<Decoder*>(self)->_opened); },
        .seek =
            [](sf_count_t offset, int from, void* self) {
                auto& decoder = *static_cast<Decoder*>(self);
                const auto size = static_cast<sf_count_t>(decoder._opened);
                const auto base = from == SEEK_SET ? 0 : from == SEEK_END ? size : sf_count_t(decoder._cursor);
                // Keeps the cursor within 0 and size: at 100 of 1000 bytes, the offset may run
                // from -100 to 900.
                offset = std::clamp<sf_count_t>(offset, -base, size - base);
                decoder._cursor = static_cast<std::size_t>(base + offset);
                return base + offset;
            },
        .read =
            [](void* to, sf_count_t most, void* self) {
                auto& decoder = *static_cast<Decoder*>(self);
                // Bytes that came after the opening stay hidden, to agree with the length told
                // above.
                const std::size_t left = decoder._opened - decoder._cursor;
                const auto wanted = std::min(left, static_cast<std::size_t>(std::max<sf_count_t>(most, 0)));
                const std::size_t count = decoder._bytes->read(decoder._cursor, static_cast<char*>(to), wanted);
                decoder._cursor += count;
                return static_cast<sf_count_t>(count);
            },
        .write = [](const void*, sf_count_t, void*) { return sf_count_t{0}; },
        .tell = [](void* self) { return static_cast<sf_count_t>(static_cast<Decoder*>(self)->_cursor); },
    };
    _info = {};
    _position = 0;
    _file = sf_open_virtual(&access, SFM_READ, &_info, this);
    const bool isPlayable =
        _file && _info.channels >= 1 && _info.channels <= 2 && _info.samplerate >= 4000 && _info.samplerate <= 192'000;
    // With a buffer of 2 s at 44100 Hz, 88200 frames must lie beyond _wanted. A whole file is
    // taken however little is left.
    const bool isEnough =
        _openedWhole || static_cast<double>(_info.frames - _wanted) >= Seconds(_buffer).count() * _info.samplerate;
    if (!isPlayable || !isEnough) close();
    return isOpen();
}

void Decoder::close() {
    if (_file) sf_close(_file);
    _file = nullptr;
}

std::size_t Decoder::read(std::span<float> to) {
    for (;;) {
        if (_file) {
            // A failed seek gives -1, which differs from _wanted, so nothing is read from the
            // wrong place.
            if (_position != _wanted) _position = sf_seek(_file, _wanted, SEEK_SET);
            const auto most = static_cast<sf_count_t>(to.size()) / _info.channels;
            const sf_count_t count = _position == _wanted ? sf_readf_float(_file, to.data(), most) : 0;
            if (count > 0) {
                _wanted = _position += count;
                return static_cast<std::size_t>(count);
            }
        }
        // This ends: each open() notes the new size or the end, so hasMore() turns false until
        // more arrives.
        if (!hasMore() || !open()) return 0;
    }
}

}  // namespace platform::sound
