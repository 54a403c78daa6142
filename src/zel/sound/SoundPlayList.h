#pragma once
#include <deque>
#include <memory>
#include <set>
#include <string>
#include <vector>

#include "base/Object.h"

namespace zel::cache::request {
class SoundCacheRequest;
}

namespace zel::sound {

class SoundEngine;
class SoundItem;

// The lobby's music, track after track. The tracks are fetched one at a time, on Wi-Fi and behind the downloads of
// machines; until the first is there, the default track plays. Lives as long as the game.
class SoundPlayList : public base::Object {
public:
    // `initialiser` chooses the first track: the number of the program's starts, so that each begins with another.
    SoundPlayList(SoundEngine& musicEngine, const std::vector<std::string>& play_list_urls,
                  std::shared_ptr<SoundItem> default_snd, int initialiser);

    const std::shared_ptr<SoundItem>& getNextSound();
    const std::shared_ptr<SoundItem>& current_snd() const { return _current_snd; }

protected:
    void setUp() override;

private:
    void addRequest(const std::string& url);
    void executeNext();
    void sfxRequestLoaderCompleteH(cache::request::SoundCacheRequest& request);
    void sfxRequestLoaderErrorH(cache::request::SoundCacheRequest& request);

    SoundEngine& _musicEngine;
    const std::vector<std::string> _play_list_urls;
    const std::shared_ptr<SoundItem> _default_snd;
    const int _initialiser;
    std::shared_ptr<SoundItem> _current_snd;
    int _play_cnt = -1;  // the fetched track that was handed out last
    std::vector<std::shared_ptr<SoundItem>> _cached_play_list_snds;
    std::deque<std::shared_ptr<cache::request::SoundCacheRequest>> _sfxRequestList;  // the first is being fetched
    std::set<std::string> _damaged;
};

}  // namespace zel::sound
