#pragma once
#include "machine/component/spinmusic/xmlplayer/playlist/AbstractCompositeTrack.h"

namespace machine::component::spinmusic::xmlplayer::playlist {

// A composite track in which a note that is struck again starts over.
class MonophonicCompositeTrack : public AbstractCompositeTrack {
public:
    MonophonicCompositeTrack(const XmlSection& xml, const XmlSection& dictionary, MachineResources& resources)
        : AbstractCompositeTrack(xml, dictionary, 1, resources) {}

    void setVolume(double volume) override {
        if (_activeNote) _activeNote->setVolume(volume);
    }
};

}  // namespace machine::component::spinmusic::xmlplayer::playlist
