#pragma once
#include <functional>
#include <map>
#include <span>
#include <vector>

#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/VectorDocument.h"

namespace platform::drawing {

// A vector drawing with a timeline: frames numbered from 1, some with a label or an action. Its children are what the
// current frame shows. A drawing without frames is a movie of one.
class VectorMovie : public DisplayContainer {
public:
    struct Label {
        std::string name;
        int frame = 1;
    };

    explicit VectorMovie(const std::shared_ptr<const VectorDocument>& document);
    VectorMovie(std::shared_ptr<const VectorDocument> document, const VectorDocument::Node& node);

    int currentFrame() const { return _currentFrame; }
    int framesLoaded() const { return _frameCount; }
    const std::vector<Label>& labels() const { return _labels; }
    bool isPlaying() const { return _isPlaying; }

    void play() { _isPlaying = true; }
    void stop() { _isPlaying = false; }
    void nextFrame() { gotoAndStop(_currentFrame + 1); }
    void gotoAndPlay(int frame);  // a frame beyond either end is the one at the end
    void gotoAndStop(int frame);

    // Runs whenever the frame comes up; none takes the action away.
    void setFrameAction(int frame, std::function<void()> action);

private:
    void show(int frame);
    void build();

    std::shared_ptr<const VectorDocument> _document;
    const VectorDocument::Node& _node;  // the document's
    std::vector<Label> _labels;
    std::map<int, std::function<void()>> _actions;
    std::vector<std::shared_ptr<DisplayObject>> _frameParts;
    std::vector<std::shared_ptr<DisplayObject>> _lastingParts;  // one for each node beside the frames
    int _frameCount = 0;
    int _currentFrame = 1;
    int _jumps = 0;  // actions that run within each other
    bool _isPlaying = true;
};

// One frame of time for the playing movies of a tree: after the last frame comes the first.
void advanceMovies(DisplayObject& tree);

}  // namespace platform::drawing
