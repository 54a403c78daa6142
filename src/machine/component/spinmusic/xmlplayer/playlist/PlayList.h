#pragma once
#include "machine/component/spinmusic/xmlplayer/playlist/ISpinMusicTrack.h"

namespace machine::component::spinmusic::xmlplayer::playlist {

// Tracks of which one is active: how the next is chosen, what follows its end, and how loud it is. Whatever a
// configuration gets wrong plays nothing.
class PlayList : public Object {
public:
    // A change of volume, which leaves a fade to silence behind, in case nothing else happens.
    struct Duck {
        double fadeDurationSeconds = 0;
        double fadeVolume = 1;
        double fadeOutDelaySeconds = 20;
        double fadeOutDurationSeconds = 2;
        bool stopOnDuckComplete = false;
    };
    using Memory = std::map<std::string, int>;  // the last choice of each playlist; it outlives them

    PlayList(const XmlSection& xml, Memory& memory);

    void load(const XmlSection& xml, const XmlSection& tracks, MachineResources& resources);
    void select(bool forceNextTrack = false);  // unforced, only if nothing sounds
    void stop();
    void duck(const Duck& duck);
    void tick(double dt, bool isBeat);
    void setTempo(double secondsPerBeat);
    void destroy();

    const std::string& id() const { return _id; }

private:
    enum class Selection { SEQUENCE, RANDOM, WEIGHTED, RANDOM_START_POINT };
    enum class Completion { STOP, LOOP_BACK, SELECT };

    std::vector<std::string> readSelection(const XmlSection& xml);  // the ids to choose from
    void selectNext();
    int nextIndex();
    Milliseconds nextStartPoint();
    void trackCompleteH(const ISpinMusicTrack* track);

    const std::string _id;
    int& _lastIndex;
    std::map<std::string, std::shared_ptr<ISpinMusicTrack>> _library;
    std::vector<ISpinMusicTrack*> _trackList;  // null: an id without a track
    Selection _selection = Selection::SEQUENCE;
    Completion _completion = Completion::STOP;

    // Start points, in milliseconds
    std::vector<double> _jumpPoints;
    int _segments = 0;
    double _segmentLength = 0;

    ISpinMusicTrack* _active = nullptr;
    std::optional<GameTween> _fade;  // stays when it is over: later tracks take its volume
    bool _stopsAfterFade = false;
    std::optional<TickDelay> _fadeOutDelay;
    double _fadeOutSeconds = 0;
};

}  // namespace machine::component::spinmusic::xmlplayer::playlist
