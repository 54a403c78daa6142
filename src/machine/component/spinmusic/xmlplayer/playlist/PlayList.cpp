/*
 * Keeps a library of tracks and decides which of them is active, what follows when it ends, and
 * how its volume moves. load() fills the library and a list of candidates; select() and the
 * completion of a track both lead to selectNext(), which picks from that list. The library owns
 * the tracks, while the list and the active track are plain pointers into it. tick() moves the
 * active track first, then the fades.
 */
#include "machine/component/spinmusic/xmlplayer/playlist/PlayList.h"

#include "machine/MachineResources.h"
#include "machine/component/spinmusic/Draw.h"
#include "machine/component/spinmusic/xmlplayer/playlist/MonophonicCompositeTrack.h"
#include "machine/component/spinmusic/xmlplayer/playlist/PolyphonicCompositeTrack.h"
#include "machine/component/spinmusic/xmlplayer/playlist/StandardTrack.h"
#include "main/Core.h"
#include "main/managers/sound/MusicEngine.h"

namespace machine::component::spinmusic::xmlplayer::playlist {

namespace {

// The first composite track of that id, else the last standard one; null if there is none, or no file of it.
std::shared_ptr<ISpinMusicTrack> makeTrack(const std::string& id, const XmlSection& tracks,
                                           MachineResources& resources) {
    const XmlSection composite = tracks["composite"];
    for (const XmlSection& xml : composite["tracks"].children("compositeTrack")) {
        if (xml.attribute("id").text() != id) continue;
        if (xml.attribute("type").text() == "CompositeTrackTypes_POLYPHONIC") {
            return create<PolyphonicCompositeTrack>(xml, composite["dictionary"], resources);
        }
        // Any type other than polyphonic ends up here.
        return create<MonophonicCompositeTrack>(xml, composite["dictionary"], resources);
    }

    XmlSection standard;
    for (const XmlSection& xml : tracks["standard"]["dictionary"].children("track")) {
        if (xml.attribute("id").text() == id) standard = xml;
    }
    const int playCount = standard.attribute("loops").flag() ? 0 : 1;
    auto sound = resources.loadSound(*Core::musicEngine, standard.attribute("location").text(), 1, playCount);
    return sound ? create<StandardTrack>(std::move(sound)) : nullptr;
}

}  // namespace

// A playlist seen for the first time starts at -1, so that a sequence begins with index 0. The
// reference stays valid while other playlists add their entries to the map.
PlayList::PlayList(const XmlSection& xml, Memory& memory)
    : _id(xml.attribute("id").text()), _lastIndex(memory.try_emplace(_id, -1).first->second) {}

void PlayList::load(const XmlSection& xml, const XmlSection& tracks, MachineResources& resources) {
    for (const std::string& id : xml["trackIDS"].texts()) {
        // An id that is listed again is not loaded twice, and its completion is connected once.
        const auto track = _library.contains(id) ? nullptr : makeTrack(id, tracks, resources);
        if (!track) continue;
        track->signalComplete.add(this, &PlayList::trackCompleteH, {}, track.get());
        _library[id] = track;
    }
    for (const std::string& id : readSelection(xml)) {
        // A candidate that is not in the library keeps its place as null, so it still takes its
        // turn or its share of the chances.
        _trackList.push_back(_library.contains(id) ? _library.at(id).get() : nullptr);
    }

    const std::string completion = xml["trackComplete"].attribute("type").text();
    if (completion == "PlayListTrackCompleteTypes_LOOP_BACK") _completion = Completion::LOOP_BACK;
    if (completion == "PlayListTrackCompleteTypes_SELECT") _completion = Completion::SELECT;
}

// Sets the selection and returns the candidates. A missing type means random; an unknown one keeps
// the default sequence, over trackIDS.
std::vector<std::string> PlayList::readSelection(const XmlSection& xml) {
    constexpr const char* RANDOM = "PlayListTrackSelectionTypes_RANDOM";
    const XmlSection selection = xml["trackSelectionType"];
    const std::string type = selection.attribute("type").text(RANDOM);
    if (type == "PlayListTrackSelectionTypes_SEQUENCE") return selection["order"].texts();
    if (type == "PlayListTrackSelectionTypes_WEIGHTED") {
        _selection = Selection::WEIGHTED;
        return selection["weightings"].texts();
    }

    if (type == RANDOM) _selection = Selection::RANDOM;
    if (type == "PlayListTrackSelectionTypes_RANDOM_START_POINT") {
        _selection = Selection::RANDOM_START_POINT;
        _jumpPoints = selection["jumpPoints"].numbers();
        std::erase_if(_jumpPoints, [](double point) { return !std::isfinite(point); });
        _segments = std::max(selection["segments"].integer(), 0);
        selection["segmentLength"].readFinite(_segmentLength);
    }
    return xml["trackIDS"].texts();
}

void PlayList::select(bool forceNextTrack) {
    if (forceNextTrack || !_active || !_active->isSoundPlaying()) selectNext();
}

// The track before is let go, not stopped.
void PlayList::selectNext() {
    if (_trackList.empty()) return;
    const bool jumps = _selection == Selection::RANDOM_START_POINT;
    _active = _trackList[jumps ? 0 : nextIndex()];
    // Nothing plays for a null entry, and with no active track the next select() chooses again
    // even if unforced.
    if (!_active) return;
    if (jumps) {
        _active->jumpto(nextStartPoint());
    } else {
        _active->play();
    }
}

int PlayList::nextIndex() {
    const std::size_t count = _trackList.size();
    if (_selection == Selection::RANDOM) return _lastIndex = drawOtherIndex(count, _lastIndex);
    if (_selection == Selection::WEIGHTED) return _lastIndex = base::randomBelow(count);
    // Wraps to 0 after the last entry, and also when the remembered index lies beyond the list.
    return _lastIndex = _lastIndex + 1 < std::ssize(_trackList) ? _lastIndex + 1 : 0;
}

// Jump points take precedence over segments. Segments count from the end of the first: with a
// length of 2000, index 0 gives 2000 ms and index 3 gives 8000.
Milliseconds PlayList::nextStartPoint() {
    _lastIndex = drawOtherIndex(_jumpPoints.empty() ? _segments : _jumpPoints.size(), _lastIndex);
    return Milliseconds(_jumpPoints.empty() ? (_lastIndex + 1) * _segmentLength : _jumpPoints[_lastIndex]);
}

void PlayList::trackCompleteH(const ISpinMusicTrack* track) {
    // A track that was let go may still come to its end; it must not restart or replace the one
    // now active.
    if (track != _active) return;
    switch (_completion) {
        case Completion::LOOP_BACK:
            return _active->restart();
        case Completion::SELECT:
            return selectNext();
        case Completion::STOP:
            return stop();
    }
}

void PlayList::stop() {
    if (_active) _active->stop();
}

// A new duck replaces the fade and the delay of the one before. The delay runs from this call, not
// from the end of the fade: with a fade of 5 seconds and a delay of 20, the volume holds for 15.
void PlayList::duck(const Duck& duck) {
    if (_active) _fade = GameTween::fromTo(_active->getVolume(), duck.fadeVolume, duck.fadeDurationSeconds);
    _stopsAfterFade = duck.stopOnDuckComplete;
    _fadeOutDelay.emplace(duck.fadeOutDelaySeconds);
    _fadeOutSeconds = duck.fadeOutDurationSeconds;
}

void PlayList::tick(double dt, bool isBeat) {
    if (_active && isBeat) _active->musicSyncStart();
    if (_active) _active->tick(dt);

    if (_fadeOutDelay) _fadeOutDelay->tick(dt);
    if (_fadeOutDelay && _fadeOutDelay->isComplete()) {
        // Cleared so that the fade to silence starts just once. It sets out from the current
        // volume, even in the middle of a fade.
        _fadeOutDelay.reset();
        if (_active) _fade = GameTween::fromTo(_active->getVolume(), 0, _fadeOutSeconds);
    }

    if (!_fade) return;
    _fade->tick(dt);
    // Comes after the track's tick, so a track that has just taken over gets the volume in the
    // same tick.
    if (_active) _active->setVolume(_fade->getValue());
    // The flag is used up here: the finished fade stays, and would otherwise stop later tracks
    // too.
    if (_fade->isComplete() && std::exchange(_stopsAfterFade, false)) stop();
}

void PlayList::setTempo(double secondsPerBeat) {
    // Reaches the whole library, so that a track chosen later already has the tempo.
    for (const auto& [id, track] : _library) track->setTempo(secondsPerBeat);
}

void PlayList::destroy() {
    // Cleared first, so that a completion signalled while the tracks are destroyed starts nothing.
    _active = nullptr;
    for (const auto& [id, track] : _library) track->destroy();
}

}  // namespace machine::component::spinmusic::xmlplayer::playlist
