#include "machine/component/spinmusic/xmlplayer/playlist/StandardTrack.h"

#include "main/Core.h"
#include "main/managers/sound/MusicEngine.h"

namespace machine::component::spinmusic::xmlplayer::playlist {

void StandardTrack::play() {
    stop();  // or the end of a run that is cut short would count as its completion
    _sound->play();
    _sound->signalComplete.add(this, &StandardTrack::soundCompleteH, {.delayAdd = true});
}

void StandardTrack::stop() {
    _sound->signalComplete.removeOwner(*this);
    _sound->stop();
}

void StandardTrack::jumpto(Milliseconds position) {
    _sound->setStartPosition(position);
    play();
}

void StandardTrack::soundCompleteH() {
    if (!Core::musicEngine->isStoppping()) signalComplete.dispatch();
}

}  // namespace machine::component::spinmusic::xmlplayer::playlist
