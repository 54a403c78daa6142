/*
 * Runs a load and tells its outcome through one pair of signals. For a URL the outcome comes
 * through the sound's own signals, for bytes from the result of loadBytes(); both ways end in
 * completeH or errorH.
 */
#include "zel/file/SoundLoader.h"

#include "Log.h"

namespace zel::file {

std::shared_ptr<SoundLoader> SoundLoader::fromUrl(std::string url) {
    const auto loader = base::create<SoundLoader>();
    loader->setSourceUrl(std::move(url));
    return loader;
}

std::shared_ptr<SoundLoader> SoundLoader::fromBytes(std::string bytes) {
    const auto loader = base::create<SoundLoader>();
    loader->setSourceBytes(std::move(bytes));
    return loader;
}

void SoundLoader::setUp() {
    _sound->signalComplete.add(this, &SoundLoader::completeH);
    _sound->signalError.add(this, &SoundLoader::errorH);
}

void SoundLoader::load() {
    // With no source nothing happens and neither signal is sent. Bytes that were set count as a
    // source even when empty.
    if (!_bytes && _url.empty()) return;
    // This must come first, since bytes reach a handler, which clears it, inside this call.
    _untilLoaded = shared_from_this();
    if (!_bytes) {
        _sound->load(_url);
    } else if (_sound->loadBytes(*_bytes)) {
        completeH();
    } else {
        errorH("This is no sound.");
    }
}

void SoundLoader::completeH() {
    // The local keeps the loader alive through the dispatch, even if a listener drops the last
    // other reference.
    const auto self = std::exchange(_untilLoaded, nullptr);
    signalComplete.dispatch(*this);
}

void SoundLoader::errorH(const std::string& reason) {
    const auto self = std::exchange(_untilLoaded, nullptr);
    Log::error(this, "local file load error: " + reason);
    signalError.dispatch(*this);
}

}  // namespace zel::file
