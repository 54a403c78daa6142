/*
 * Plays a stream of notes by timer. play() merely arms the track; the next beat, through
 * musicSyncStart(), strikes the first note, and from then on tick() strikes one whenever the timer
 * runs out. The timer exists just while the stream runs, so resetting it is what stops the track.
 * Notes are loaded once and chosen through pointers into the map that owns them.
 */
#include "machine/component/spinmusic/xmlplayer/playlist/AbstractCompositeTrack.h"

#include "base/ClassName.h"
#include "machine/MachineResources.h"
#include "machine/component/spinmusic/Draw.h"
#include "machine/settings/XmlSection.h"
#include "main/Core.h"
#include "main/managers/sound/MusicEngine.h"

namespace machine::component::spinmusic::xmlplayer::playlist {

namespace {

constexpr int DEFAULT_NOTE_PLAY_COUNT = 4000;

}  // namespace

AbstractCompositeTrack::AbstractCompositeTrack(const XmlSection& xml, const XmlSection& dictionary, int copies,
                                               MachineResources& resources)
    : _notePlayCount(xml["notePlayCount"].integer(DEFAULT_NOTE_PLAY_COUNT)) {
    xml["notesInterval"].readFinite(_notesInterval);
    for (const std::string& id : xml["noteIDS"].texts()) {
        if (!_notes.contains(id)) loadNote(id, dictionary, copies, resources);
    }
    readChoices(xml);
}

// If several dictionary entries have the id, the last one counts. One copy that fails to load
// drops the whole note, which readChoices() then turns into a rest.
void AbstractCompositeTrack::loadNote(const std::string& id, const XmlSection& dictionary, int copies,
                                      MachineResources& resources) {
    std::string location;
    for (const XmlSection& note : dictionary.children("note")) {
        if (note.attribute("id").text() == id) location = note.attribute("location").text();
    }
    CompositeNote::Copies sounds;
    while (std::ssize(sounds) < copies) {
        sounds.push_back(resources.loadSound(*Core::musicEngine, location));
        if (!sounds.back()) return;
    }
    if (!sounds.empty()) _notes.emplace(id, std::move(sounds));
}

// A type that is none of these leaves no choices: the track then keeps time in silence and still
// completes.
void AbstractCompositeTrack::readChoices(const XmlSection& xml) {
    const XmlSection selection = xml["noteSelectionType"];
    const std::string type = selection.attribute("type").text();
    XmlSection ids;
    if (type == "CompositeNoteSelectionTypes_SEQUENCE") {
        ids = selection["order"];
    } else if (type == "CompositeNoteSelectionTypes_WEIGHTED") {
        _selection = Selection::WEIGHTED;
        ids = selection["weightings"];
    } else if (type == "CompositeNoteSelectionTypes_RANDOM") {
        _selection = Selection::RANDOM;
        ids = xml["noteIDS"];
    }
    // Ids may repeat, which makes a note likelier when weighted. The pointers hold because a map
    // does not move its elements.
    for (const std::string& id : ids.texts()) _choices.push_back(_notes.contains(id) ? &_notes.at(id) : nullptr);
}

void AbstractCompositeTrack::musicSyncStart() {
    if (!std::exchange(_isAwaitingStart, false)) return;
    _repeatCount = 0;
    playNote(0);
}

void AbstractCompositeTrack::tick(double dt) {
    if (!_noteTimer) return;
    // The first note is not counted: with a count of 3, four notes are struck, and completion
    // follows on the tick after the fourth. The timer goes first, so that a listener may start the
    // track again.
    if (_repeatCount == _notePlayCount) {
        _noteTimer.reset();
        return signalComplete.dispatch();
    }
    const double secondsLate = _noteTimer->tick(dt);
    if (!_noteTimer->isComplete()) return;
    ++_repeatCount;
    playNote(secondsLate);
}

// The last note struck rings on, and _noteIndex is kept, so a sequence resumes with its next note.
void AbstractCompositeTrack::stop() {
    _noteTimer.reset();
    _isAwaitingStart = false;
}

void AbstractCompositeTrack::restart() {
    stop();
    play();
}

void AbstractCompositeTrack::destroy() {
    stop();
    for (auto& [id, note] : _notes) note.stop();
}

// A playlist with random start points therefore does not start a composite track.
void AbstractCompositeTrack::jumpto(Milliseconds /*position*/) {
    Log::debug(this, "cannot jump " + base::shortClassName(typeid(*this)));
}

// Needs at least one choice, which playNote() checks. A sequence returns the index before moving
// it on: of three, 0, 1, 2, 0.
int AbstractCompositeTrack::nextChoice() {
    const std::size_t count = _choices.size();
    if (_selection == Selection::SEQUENCE) return std::exchange(_noteIndex, (_noteIndex + 1) % static_cast<int>(count));
    _noteIndex = _selection == Selection::WEIGHTED ? base::randomBelow(count) : drawOtherIndex(count, _noteIndex);
    return _noteIndex;
}

// The wait for the next is shortened by what this one is late, so that the rhythm does not drift.
void AbstractCompositeTrack::playNote(double secondsLate) {
    // With an interval of 0.5 beats at 0.8 seconds a beat the wait is 0.4; a note 0.05 late leaves
    // 0.35. It is set before the choice, so a rest takes its full step.
    _noteTimer.emplace(_notesInterval * _tempo - secondsLate);
    CompositeNote* note = _choices.empty() ? nullptr : _choices[nextChoice()];
    if (!note) return;
    _activeNote = note;
    note->play();
}

}  // namespace machine::component::spinmusic::xmlplayer::playlist
