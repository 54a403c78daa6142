#pragma once
#include "machine/Forward.h"

namespace machine::component::spinmusic::xmlplayer::playlist {

// One piece of a playlist. What it needs of the machine's package, it asks for when it is made.
class ISpinMusicTrack : public Object {
public:
    Signal<> signalComplete;  // never for what its playlist did to it

    virtual void play() = 0;
    virtual void musicSyncStart() {}  // a beat
    virtual void tick(double /*dt*/) {}
    virtual bool isSoundPlaying() const = 0;
    virtual void stop() = 0;
    virtual void restart() = 0;
    virtual void setVolume(double volume) = 0;
    virtual double getVolume() const = 0;
    virtual void destroy() = 0;
    virtual void setTempo(double /*secondsPerBeat*/) {}
    virtual void jumpto(Milliseconds position) = 0;
};

}  // namespace machine::component::spinmusic::xmlplayer::playlist
