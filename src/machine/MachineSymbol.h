#pragma once
#include "machine/Forward.h"

namespace machine {

// One picture on the reels, with its movies and what the configuration says about playing them.
class MachineSymbol {
public:
    using Texture = std::shared_ptr<CoreTexture>;
    using Movie = FrameMovie2d::Record;

    struct Playback {
        bool loops = false;
        double lastFramePauseSeconds = 0;
        double fpsOverride = -1;  // -1: the movie's own
        bool loopSkipFirstFrame = true;
        bool resetNonLoopingAnimationBackToFirstFrame = false;
        bool skipFirstFrame = false;
    };
    struct Pictures {
        Texture still;
        Movie movie;
        Movie anticipation;
        Texture shadow;
        Texture gray;
        Texture white;
    };

    MachineSymbol(int id, std::string xmlId, std::string name, const Playback& playback)
        : _id(id), _xmlId(std::move(xmlId)), _name(std::move(name)), _playback(playback) {}

    void setTextures(Pictures pictures) { _pictures = std::move(pictures); }

    int getId() const { return _id; }  // the server's
    const std::string& getXmlId() const { return _xmlId; }
    const std::string& getName() const { return _name; }  // the stem of its pictures' names

    // Only the still picture is sure to be there: the prize symbol has neither a grey one nor, at times, a shadow.
    const Texture& getStatic() const { return _pictures.still; }
    const Texture& getShadow() const { return _pictures.shadow; }
    const Texture& getGray() const { return _pictures.gray; }
    const Texture& getWhite() const { return _pictures.white; }
    const Movie& getMovie() const { return _pictures.movie; }  // of a win
    const Movie& getAntMovie() const { return _pictures.anticipation; }

    // A new quad at every call.
    std::shared_ptr<Quad2d> getStaticQuad() const { return GpuHelper::quad2dFromTexture(getStatic()); }
    std::shared_ptr<Quad2d> getLastFrameQuad() const;  // of the win movie; without one, the still picture

    bool doesLoop() const { return _playback.loops; }
    double lastFramePauseSeconds() const { return _playback.lastFramePauseSeconds; }
    double fpsOverride() const { return _playback.fpsOverride; }
    bool loopSkipFirstFrame() const { return _playback.loopSkipFirstFrame; }
    bool skipFirstFrame() const { return _playback.skipFirstFrame; }
    bool resetNonLoopingAnimationBackToFirstFrame() const { return _playback.resetNonLoopingAnimationBackToFirstFrame; }

private:
    int _id;
    std::string _xmlId;
    std::string _name;
    Playback _playback;
    Pictures _pictures;
};

// A strip or a column. An id that the machine has no symbol for is a null entry.
using Symbols = std::vector<const MachineSymbol*>;

}  // namespace machine
