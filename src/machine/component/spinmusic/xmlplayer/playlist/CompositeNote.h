#pragma once
#include "machine/Forward.h"

namespace machine::component::spinmusic::xmlplayer::playlist {

// A note of a composite track: copies of one sound, which take turns, so that as many can ring together.
class CompositeNote {
public:
    using Copies = std::vector<std::shared_ptr<SoundItem>>;

    explicit CompositeNote(Copies copies) : _copies(std::move(copies)) {}  // at least one

    void play() {
        _copies[_next]->play();
        _next = (_next + 1) % _copies.size();
    }
    void stop() {
        for (const auto& copy : _copies) copy->stop();
    }

    // Of the copy that sounds next.
    double getVolume() const { return _copies[_next]->getVolume(); }
    void setVolume(double volume) { _copies[_next]->setVolume(volume); }

    void setVolumeOfSounding(double volume) {
        for (const auto& copy : _copies) {
            if (copy->isPlaying()) copy->setVolume(volume);
        }
    }

private:
    Copies _copies;
    std::size_t _next = 0;
};

}  // namespace machine::component::spinmusic::xmlplayer::playlist
