#pragma once
#include "machine/component/spinmusic/xmlplayer/playlist/CompositeNote.h"
#include "machine/component/spinmusic/xmlplayer/playlist/ISpinMusicTrack.h"

namespace machine::component::spinmusic::xmlplayer::playlist {

// A stream of short notes at even steps, the first of them on a beat.
class AbstractCompositeTrack : public ISpinMusicTrack {
public:
    void play() override { _isAwaitingStart = true; }
    void musicSyncStart() override;
    void tick(double dt) override;
    bool isSoundPlaying() const override { return getVolume() > 0; }  // also when stopped: only a fade ends it
    void stop() override;
    void restart() override;
    double getVolume() const override { return _activeNote ? _activeNote->getVolume() : 1; }
    void destroy() override;
    void setTempo(double secondsPerBeat) override { _tempo = secondsPerBeat; }
    void jumpto(Milliseconds position) override;

protected:
    // `dictionary` says where the notes are; each is loaded `copies` times.
    AbstractCompositeTrack(const XmlSection& xml, const XmlSection& dictionary, int copies,
                           MachineResources& resources);

    std::map<std::string, CompositeNote> _notes;  // by id
    CompositeNote* _activeNote = nullptr;         // the last one played

private:
    enum class Selection { SEQUENCE, RANDOM, WEIGHTED };

    void loadNote(const std::string& id, const XmlSection& dictionary, int copies, MachineResources& resources);
    void readChoices(const XmlSection& xml);
    int nextChoice();
    void playNote(double secondsLate);

    Selection _selection = Selection::SEQUENCE;
    std::vector<CompositeNote*> _choices;  // null: a rest
    double _notesInterval = 1;             // beats
    const int _notePlayCount;              // after the first
    double _tempo = 1;

    int _noteIndex = 0;
    int _repeatCount = 0;
    std::optional<TickDelay> _noteTimer;  // while it plays
    bool _isAwaitingStart = false;
};

}  // namespace machine::component::spinmusic::xmlplayer::playlist
