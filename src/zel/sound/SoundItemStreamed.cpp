/*
 * Lets an item play from an address while its data still loads: the base class gets an empty
 * sound, which setUp() then starts to fill.
 */
#include "zel/sound/SoundItemStreamed.h"

#include "Log.h"

namespace zel::sound {

namespace {

constexpr auto BUFFER = 5s;

}  // namespace

SoundItemStreamed::SoundItemStreamed(SoundEngine& engine, std::string url, double volume, int playCount, double pan)
    : SoundItem(engine, base::create<platform::sound::Sound>(), volume, playCount, pan), _url(std::move(url)) {}

void SoundItemStreamed::setUp() {
    // A second setUp() must neither add the listeners again nor load again.
    if (std::exchange(_loadingStarted, true)) return;
    getSound()->signalComplete.add(this, &SoundItemStreamed::loadCompleteH);
    getSound()->signalError.add(this, &SoundItemStreamed::loadErrorH);
    getSound()->load(_url, BUFFER);
}

// Also stops listening to the loading, so a stopped item reports no load error. A pause goes
// through dropChannel() and keeps listening.
void SoundItemStreamed::destroy() {
    SoundItem::destroy();
    getSound()->signalComplete.removeOwner(*this);
    getSound()->signalError.removeOwner(*this);
}

void SoundItemStreamed::loadCompleteH() {
    Log::debug(this, "Loading complete for " + _url);
}

void SoundItemStreamed::loadErrorH(const std::string& reason) {
    Log::error(this, "IOERROR: Failed to load: " + _url + " error:" + reason);
    signalError.dispatch(*this);
}

}  // namespace zel::sound
