/*
 * Fetches the tracks of a list one by one and hands them out in a circle. setUp() queues a request
 * for each address and executes the first; each answer, good or bad, takes the front request off
 * and executes the next. Fetched tracks become items of the music engine, from which
 * getNextSound() picks.
 */
#include "zel/sound/SoundPlayList.h"

#include "Log.h"
#include "zel/Host.h"
#include "zel/cache/request/SoundCacheRequest.h"
#include "zel/net/NetworkStatus.h"
#include "zel/sound/SoundEngine.h"

namespace zel::sound {

using cache::request::SoundCacheRequest;

SoundPlayList::SoundPlayList(SoundEngine& musicEngine, const std::vector<std::string>& play_list_urls,
                             std::shared_ptr<SoundItem> default_snd, int initialiser)
    : _musicEngine(musicEngine),
      _play_list_urls(play_list_urls),
      _default_snd(std::move(default_snd)),
      _initialiser(initialiser < 0 ? 1 : initialiser) {}

void SoundPlayList::setUp() {
    for (const auto& url : _play_list_urls) addRequest(url);
    executeNext();
}

void SoundPlayList::addRequest(const std::string& url) {
    const auto request = base::create<SoundCacheRequest>(url);
    request->setDownloadParameters("lobby_music", net::NetworkStatus::WIFI, {"machine_preload", "machine_load"});
    request->signalLoaderComplete.add(this, &SoundPlayList::sfxRequestLoaderCompleteH);
    request->signalLoaderError.add(this, &SoundPlayList::sfxRequestLoaderErrorH);
    _sfxRequestList.push_back(request);
}

void SoundPlayList::executeNext() {
    if (!_sfxRequestList.empty()) Host::fileManager().execute(_sfxRequestList.front());
}

void SoundPlayList::sfxRequestLoaderCompleteH(SoundCacheRequest& request) {
    Log::debug(this, "sfxRequestLoaderCompleteH");
    // The queue may be the request's last owner, so the sound is taken before the pop.
    _cached_play_list_snds.push_back(_musicEngine.createItem(request.getSound()));
    _sfxRequestList.pop_front();
    executeNext();
}

// Its file has gone from the cache. It is fetched again after the others, but only once: it may be damaged at its
// source.
void SoundPlayList::sfxRequestLoaderErrorH(SoundCacheRequest& request) {
    Log::error(this, "sfxRequestLoaderErrorH");
    // insert() tells whether the address is new to the set: a first failure queues it at the end,
    // a second one drops it.
    if (_damaged.insert(request.getUrl()).second) addRequest(request.getUrl());
    _sfxRequestList.pop_front();
    executeNext();
}

const std::shared_ptr<SoundItem>& SoundPlayList::getNextSound() {
    _current_snd = _default_snd;
    if (const int count = static_cast<int>(_cached_play_list_snds.size()); count > 0) {
        // With 3 tracks ready and an _initialiser of 7, the first is 7 % 3 = 1, then come 2 and 0.
        // The count is taken anew at each call, so tracks that arrive later join the circle.
        _play_cnt = _play_cnt == -1 ? _initialiser % count : (_play_cnt + 1) % count;
        _current_snd = _cached_play_list_snds[static_cast<std::size_t>(_play_cnt)];
    }
    return _current_snd;
}

}  // namespace zel::sound
