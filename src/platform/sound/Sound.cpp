#include "platform/sound/Sound.h"

#include "platform/net/HttpStream.h"
#include "platform/sound/Samples.h"
#include "platform/sound/SoundBytes.h"

namespace platform::sound {

namespace {

constexpr auto KEPT = 5s;                                  // longer sounds are decoded while they are heard
constexpr std::size_t MOST_BYTES = std::size_t{64} << 20;  // an hour of music

}  // namespace

// What sounds made of the same file share.
struct Sound::File {
    explicit File(std::shared_ptr<SoundBytes> content, Milliseconds bufferTime = 0ms)
        : bytes(std::move(content)), buffer(bufferTime) {}

    // Once everything is there: false if this is no sound.
    bool open() {
        auto samples = std::make_shared<Samples>(bytes, Samples::KEPT);
        if (!samples->isSound()) return false;
        length = samples->length();
        if (length <= KEPT) kept = std::move(samples);
        return true;
    }

    const std::shared_ptr<SoundBytes> bytes;
    const Milliseconds buffer;
    Milliseconds length = 0ms;
    std::shared_ptr<Samples> kept;
};

Sound::Sound() = default;

Sound::~Sound() {
    abandon();
}

// Nobody fetches the rest; what has come may be heard out.
void Sound::abandon() {
    if (_loader) _file->bytes->finish();
    _loader.reset();
}

void Sound::load(const std::string& url, Milliseconds buffer) {
    abandon();
    _url = url;
    _status = 0;
    _file = std::make_shared<File>(std::make_shared<SoundBytes>(), buffer);
    _loader = std::make_unique<net::HttpStream>(
        net::HttpCall{.url = url},
        net::HttpStream::Handlers{.status = [this](const net::HttpStatus& status) { _status = status.code; },
                                  .progress = [this](std::int64_t, std::int64_t) { arrive(); },
                                  .completed = [this] { finish(); },
                                  .failed = [this](const net::Failure& failure) { fail(failure.text); }});
}

bool Sound::loadBytes(std::string file) {
    abandon();
    _file = std::make_shared<File>(std::make_shared<SoundBytes>(std::move(file)));
    if (!_file->open()) _file.reset();
    return isLoaded();
}

std::shared_ptr<Sound> Sound::copy() const {
    auto made = base::create<Sound>();
    if (isLoaded()) made->_file = _file;
    return made;
}

void Sound::arrive() {
    if (_status >= 400) return;
    _file->bytes->append(_loader->read());
    if (_file->bytes->size() > MOST_BYTES) fail("The file is too large.");
}

void Sound::finish() {
    if (_status >= 400) return fail("HTTP status " + std::to_string(_status));
    const auto self = shared_from_this();  // whoever hears of a failure may let go of it
    arrive();
    if (!_loader) return;
    _file->bytes->finish();
    if (!_file->open()) return fail("This is no sound.");
    _loader.reset();
    signalComplete.dispatch();
}

// Without an end of its bytes: who plays it hears of an error, not that the sound is over.
void Sound::fail(const std::string& reason) {
    _loader.reset();
    signalError.dispatch(reason);
}

bool Sound::isLoaded() const {
    return length() > 0ms;
}

Milliseconds Sound::length() const {
    return _file ? _file->length : 0ms;
}

std::shared_ptr<Channel> Sound::play(Milliseconds start, int repeats, const Transform& transform) {
    if (!_file || (!isLoaded() && !_loader)) return {};
    auto samples = _file->kept;
    if (!samples) samples = std::make_shared<Samples>(_file->bytes, Samples::STREAMED, _file->buffer);
    return Mixer::play(std::move(samples), start, repeats, transform);
}

}  // namespace platform::sound
