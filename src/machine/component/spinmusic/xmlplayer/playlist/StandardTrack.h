#pragma once
#include "machine/component/spinmusic/xmlplayer/playlist/ISpinMusicTrack.h"

namespace machine::component::spinmusic::xmlplayer::playlist {

// One sound file, played once or endlessly. It starts at once, not on a beat.
class StandardTrack : public ISpinMusicTrack {
public:
    explicit StandardTrack(std::shared_ptr<SoundItem> sound) : _sound(std::move(sound)) {}

    void play() override;
    bool isSoundPlaying() const override { return _sound->isPlaying(); }
    void stop() override;
    void restart() override { play(); }
    void setVolume(double volume) override { _sound->setVolume(volume); }
    double getVolume() const override { return _sound->getVolume(); }
    void destroy() override { stop(); }
    void jumpto(Milliseconds position) override;

private:
    void soundCompleteH();

    const std::shared_ptr<SoundItem> _sound;
};

}  // namespace machine::component::spinmusic::xmlplayer::playlist
