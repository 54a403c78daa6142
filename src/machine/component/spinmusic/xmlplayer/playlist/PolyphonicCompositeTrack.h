#pragma once
#include "machine/component/spinmusic/xmlplayer/playlist/AbstractCompositeTrack.h"
#include "machine/settings/XmlSection.h"

namespace machine::component::spinmusic::xmlplayer::playlist {

// A composite track in which a note rings on when it is struck again.
class PolyphonicCompositeTrack : public AbstractCompositeTrack {
public:
    PolyphonicCompositeTrack(const XmlSection& xml, const XmlSection& dictionary, MachineResources& resources)
        : AbstractCompositeTrack(xml, dictionary, std::min(xml["channelLimit"].integer(DEFAULT_CHANNELS), MAX_CHANNELS),
                                 resources) {}

    void setVolume(double volume) override {
        for (auto& [id, note] : _notes) note.setVolumeOfSounding(volume);
    }

private:
    static constexpr int DEFAULT_CHANNELS = 4;
    static constexpr int MAX_CHANNELS = 32;  // the mixer has no more voices
};

}  // namespace machine::component::spinmusic::xmlplayer::playlist
