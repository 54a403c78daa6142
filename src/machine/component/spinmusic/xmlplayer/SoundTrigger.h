#pragma once
#include "machine/component/spinmusic/xmlplayer/playlist/PlayList.h"

namespace machine::component::spinmusic::xmlplayer {

using PlayListLookup = std::map<std::string, playlist::PlayList*>;

// What one cue does to the playlists: it stops some, then lets some select, then ducks some.
class SoundTrigger {
public:
    SoundTrigger(const XmlSection& xml, const PlayListLookup& playLists);  // names of no playlist are skipped

    const std::string& mask() const { return _mask; }  // of the results for which it runs; empty: always
    void run() const;

private:
    std::string _mask;
    std::vector<playlist::PlayList*> _stops;
    std::vector<std::pair<playlist::PlayList*, bool>> _selects;  // and whether the next track is forced
    std::vector<std::pair<playlist::PlayList*, playlist::PlayList::Duck>> _ducks;
};

}  // namespace machine::component::spinmusic::xmlplayer
