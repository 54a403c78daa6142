#pragma once
#include <cmath>
#include <limits>
#include <memory>
#include <optional>
#include <string>

#include "platform/sound/Sound.h"
#include "zel/anim/GameTween.h"
#include "zel/signals/Signal.h"

namespace zel::sound {

class SoundEngine;

// One sound to play, over and over if need be, on a sound engine: with its own volume and pan under the engine's,
// fades, and a call at its end. The engine holds it while it is listed there: from play() to its end, a pause included.
class SoundItem : public base::Object {
public:
    // Without a sound it plays nothing.
    SoundItem(SoundEngine& engine, std::shared_ptr<platform::sound::Sound> sound, double volume = 1, int playCount = 1,
              double pan = 0);
    ~SoundItem() override;

    std::string id;       // the callers' own
    std::string soundID;  // the sound's class: "vq.sfx::LobbyButtonClick"

    // Ended by itself or by stop(). A listener may start the item again.
    signals::Signal<SoundItem&> signalComplete;

    void play();
    void playWhileOtherSoundsFadeOut(double fadeDuration = 0.3);
    // Once, beside anything else: it can't be changed or stopped, and completes nothing.
    void playSoundDirect();
    void stop();
    void fadeStop(double fadeTime = 0);
    void removeFromSoundEngine();

    double getVolume() const { return _volume; }
    void setVolume(double newVolume, double fadeTime = 0);
    double getLastVolume() const { return _lastVolume; }  // to which the engine fades back in; NaN: none
    void setLastVolume(double volume) { _lastVolume = volume; }
    double getPan() const { return _pan; }
    void setPan(double pan);
    void setPlayCount(int playCount);  // 0: for ever

    // Positions in the sound.
    void setStartPosition(platform::Milliseconds position) { _startPosition = position; }
    void setPosition(platform::Milliseconds position);  // plays from there at once
    platform::Milliseconds getPosition() const;         // 0 unless it is playing
    platform::Milliseconds getSoundLength() const { return _sound->length(); }

    bool isPlaying() const { return _channel != nullptr; }
    bool isComplete() const { return _isComplete; }
    bool isFadeStopping() const { return _tweenStop; }
    const std::shared_ptr<platform::sound::Sound>& getSound() const { return _sound; }
    const std::string& getUrl() const { return _sound->url(); }
    void setSoundEngine(SoundEngine& engine) { _soundEngine = &engine; }

protected:
    virtual void destroy() { dropChannel(); }  // quiet, and nothing is told

private:
    friend class SoundEngine;

    void begin();  // not complete any more, nor on its way to a stop
    void createChannel(double globalVolume, bool resume = false, bool unPausing = false);
    void openChannel(platform::Milliseconds start, int repeats, const platform::sound::Transform& transform);
    void dropChannel();
    void applyTransform();
    void setGlobalVolume(double globalVolume);
    void pause();
    void tick(double dt);
    void complete();
    void channelCompleteH();

    const std::shared_ptr<platform::sound::Sound> _sound;
    std::shared_ptr<platform::sound::Channel> _channel;
    double _volume;
    double _lastVolume = std::numeric_limits<double>::quiet_NaN();
    double _globalVolume = 1;
    int _playCount = 1;
    double _pan;
    std::optional<anim::GameTween> _tween;  // of the volume
    bool _tweenStop = false;
    SoundEngine* _soundEngine;
    platform::Milliseconds _startPosition = 0ms;
    platform::Milliseconds _resumePosition = 0ms;
    bool _isComplete = false;
    bool _paused = false;
};

}  // namespace zel::sound
