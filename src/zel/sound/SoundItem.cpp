/*
 * Plays a sound through a channel, which the item has only while it is playing, at its own volume
 * times the engine's. play() hands the item to the engine, createChannel() opens the channel, and
 * pause() drops it but keeps the position. At an end, whether the channel's own or by stop(), the
 * channel goes first and then the listeners are told. Fades move only as tick() is called.
 */
#include "zel/sound/SoundItem.h"

#include "Log.h"
#include "zel/sound/SoundEngine.h"

namespace zel::sound {

namespace {

constexpr int FOREVER = std::numeric_limits<int>::max();
constexpr int FROM_ITS_BEGINNING = -1;  // repeats for ever without a seam

}  // namespace

// A missing sound becomes an empty one, so _sound can be used without a check.
SoundItem::SoundItem(SoundEngine& engine, std::shared_ptr<platform::sound::Sound> sound, double volume, int playCount,
                     double pan)
    : _sound(sound ? std::move(sound) : base::create<platform::sound::Sound>()),
      _volume(volume),
      _pan(pan),
      _soundEngine(&engine) {
    setPlayCount(playCount);
}

SoundItem::~SoundItem() {
    if (_channel) _channel->stop();
}

void SoundItem::play() {
    _soundEngine->playItem(sharedFrom(this));
}

void SoundItem::playWhileOtherSoundsFadeOut(double fadeDuration) {
    _soundEngine->playItemWhileFadingOutOther(sharedFrom(this), fadeDuration);
}

void SoundItem::playSoundDirect() {
    _sound->play(0ms, 0, {_volume * _soundEngine->getVolume(), _pan});
}

void SoundItem::stop() {
    // Keeps the item alive to the end of the call, even if a listener lets go of it.
    const auto self = shared_from_this();
    if (_channel) {
        // Before complete(): createChannel() does nothing while there is a channel, so a restart
        // from a listener would be lost.
        destroy();
        complete();
    } else if (_paused) {
        _paused = false;  // first: a listener may start it again
        complete();
    }
}

void SoundItem::fadeStop(double fadeTime) {
    if (fadeTime == 0) return stop();
    // tick() looks at this when the fade has run out, and then calls stop().
    _tweenStop = true;
    setVolume(0, fadeTime);
}

void SoundItem::removeFromSoundEngine() {
    _soundEngine->removeItem(*this);
}

void SoundItem::setVolume(double newVolume, double fadeTime) {
    if (fadeTime != 0) {
        _tween = anim::GameTween::fromTo(_volume, newVolume, fadeTime);
        return;
    }
    // A fade still running would overwrite the new volume at the next tick().
    _tween.reset();
    _volume = newVolume;
    applyTransform();
}

void SoundItem::setPan(double pan) {
    _pan = pan;
    applyTransform();
}

void SoundItem::setPlayCount(int playCount) {
    _playCount = playCount == 0 ? FOREVER : playCount;
}

void SoundItem::setPosition(platform::Milliseconds position) {
    destroy();
    _resumePosition = position;
    createChannel(_soundEngine->getVolume(), true);
}

platform::Milliseconds SoundItem::getPosition() const {
    return _channel ? _channel->position() : 0ms;
}

void SoundItem::begin() {
    _isComplete = false;
    _tweenStop = false;
}

void SoundItem::createChannel(double globalVolume, bool resume, bool unPausing) {
    if (_channel) return;
    _globalVolume = globalVolume;
    if (unPausing) _paused = false;
    const platform::Milliseconds start = resume ? _resumePosition : _startPosition;
    // The first pass is not a repeat: a play count of 3 gives 2.
    int repeats = _resumePosition != 0ms ? 0 : _playCount - 1;  // what was paused once plays one pass each time
    if (_playCount == FOREVER && (resume || start == 0ms)) repeats = FROM_ITS_BEGINNING;
    openChannel(start, repeats, {_volume * _globalVolume, _pan});
}

void SoundItem::openChannel(platform::Milliseconds start, int repeats, const platform::sound::Transform& transform) {
    _channel = _sound->play(start, repeats, transform);
    if (_channel) _channel->signalComplete.add(this, &SoundItem::channelCompleteH);
}

void SoundItem::dropChannel() {
    if (!_channel) return;
    // Off the signal first, so that stopping the channel can't come back as channelCompleteH().
    _channel->signalComplete.removeOwner(*this);
    _channel->stop();
    _channel.reset();
}

void SoundItem::applyTransform() {
    if (_channel) _channel->setTransform({_volume * _globalVolume, _pan});
}

void SoundItem::setGlobalVolume(double globalVolume) {
    _globalVolume = globalVolume;
    applyTransform();
}

void SoundItem::pause() {
    if (!_channel) return;
    Log::debug(this, "pause ", getPosition().count(), getSoundLength().count());
    // Read before the channel is dropped, as getPosition() answers 0 without one.
    _resumePosition = getPosition();
    dropChannel();
    _paused = true;
}

void SoundItem::tick(double dt) {
    if (!_tween) return;
    _tween->tick(dt);
    _volume = _tween->getValue();
    applyTransform();
    if (!_tween->isComplete()) return;
    // Before stop(): a listener may begin a new fade, which a later reset would wipe out.
    _tween.reset();
    if (_tweenStop) stop();
}

void SoundItem::complete() {
    _isComplete = true;
    signalComplete.dispatch(*this);
}

void SoundItem::channelCompleteH() {
    const auto self = shared_from_this();
    if (_playCount == FOREVER) {
        // Copied while the channel is there, so that the next one sounds at the same volume and
        // pan.
        const auto transform = _channel->transform();
        dropChannel();
        openChannel(0ms, FROM_ITS_BEGINNING, transform);
    } else {
        destroy();
        complete();
    }
}

}  // namespace zel::sound
