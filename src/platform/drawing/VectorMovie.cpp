/*
 * Builds display objects from the nodes of a drawing and exchanges them as its timeline moves. The
 * constructor counts the frames and calls build, which calls make for each node to show; for an
 * inner movie, make constructs another VectorMovie, which builds itself in the same way. Jumps go
 * through show, which sets the frame, rebuilds the children and then runs the frame's action.
 * advanceMovies moves a whole tree on by one step.
 */
#include "platform/drawing/VectorMovie.h"

#include "platform/drawing/VectorPart.h"

namespace platform::drawing {
namespace {

using Document = std::shared_ptr<const VectorDocument>;
using Kind = VectorDocument::Kind;

// Frames don't come here: build takes their children instead.
std::shared_ptr<DisplayObject> make(const Document& document, const VectorDocument::Node& node) {
    std::shared_ptr<DisplayObject> made;
    if (node.kind == Kind::MOVIE) {
        made = base::create<VectorMovie>(document, node);
    } else if (node.kind == Kind::GROUP) {
        auto group = base::create<DisplayContainer>();
        for (const VectorDocument::Node& child : node.children) group->addChild(make(document, child));
        made = std::move(group);
    } else {
        made = base::create<VectorPart>(document, node);
    }
    made->name = node.id;
    return made;
}

}  // namespace

VectorMovie::VectorMovie(const Document& document) : VectorMovie(document, document->root()) {}

// The shared document is kept because _node refers into it. _lastingParts has a slot for every
// child, so both share an index; the slots of frames stay null.
VectorMovie::VectorMovie(Document document, const VectorDocument::Node& node)
    : _document(std::move(document)), _node(node), _lastingParts(node.children.size()) {
    for (const VectorDocument::Node& child : node.children) {
        if (child.kind != Kind::FRAME) continue;
        ++_frameCount;
        if (!child.label.empty()) _labels.push_back({child.label, _frameCount});
    }
    _frameCount = std::max(_frameCount, 1);
    build();
}

void VectorMovie::gotoAndPlay(int frame) {
    _isPlaying = true;  // first, since the frame's action may stop it
    show(frame);
}

void VectorMovie::gotoAndStop(int frame) {
    _isPlaying = false;
    show(frame);
}

void VectorMovie::setFrameAction(int frame, std::function<void()> action) {
    if (action) {
        _actions[frame] = std::move(action);
    } else {
        _actions.erase(frame);
    }
}

void VectorMovie::show(int frame) {
    // In a movie of 5 frames, nextFrame on the last asks for 6 and gets 5, the current one, so
    // nothing is rebuilt and no action runs again.
    frame = std::clamp(frame, 1, _frameCount);
    if (frame == _currentFrame) return;
    _currentFrame = frame;
    build();

    const auto found = _actions.find(frame);
    // With 3 frames, actions nest three deep; a fourth jump still shows its frame but runs no
    // action.
    if (found == _actions.end() || _jumps >= _frameCount) return;  // frames may send each other round in a circle
    const base::Hold hold(*this);
    // A copy, since the action may replace or remove itself through setFrameAction while it runs.
    const auto action = found->second;
    struct Jump {
        explicit Jump(int& jumps) : count(jumps) { ++count; }
        ~Jump() { --count; }
        int& count;
    } const jump(_jumps);
    action();
}

// What stands beside the frames stays while they change; after everything was taken out it is made afresh too.
void VectorMovie::build() {
    // Read before the frame's parts go; otherwise a movie whose lasting parts were taken out would
    // look fresh and get them back.
    const bool isFresh = numChildren() == 0;
    for (const auto& part : _frameParts) removeChild(*part);
    _frameParts.clear();
    std::size_t place = 0;
    int frame = 0;
    for (std::size_t i = 0; i < _node.children.size(); ++i) {
        const VectorDocument::Node& node = _node.children[i];
        if (node.kind == Kind::FRAME) {
            if (++frame != _currentFrame) continue;
            for (const VectorDocument::Node& child : node.children) {
                _frameParts.push_back(make(_document, child));
                addChildAt(_frameParts.back(), place++);
            }
            continue;
        }
        if (isFresh) {
            _lastingParts[i] = make(_document, node);
            addChildAt(_lastingParts[i], place);
        }
        // place is the index for the next part. With a background, a frame of two parts and a
        // foreground, these get 0, 1 and 2, and 3. A lasting part that was taken out is not
        // counted.
        if (_lastingParts[i]->parent() == this) ++place;
    }
}

void advanceMovies(DisplayObject& tree) {
    auto* container = dynamic_cast<DisplayContainer*>(&tree);
    if (!container) return;
    // Children go first, so those that a movie's new frame brings in wait for the next step. The
    // count is read anew each round because actions may change it.
    for (std::size_t i = 0; i < container->numChildren(); ++i) {
        const std::shared_ptr<DisplayObject> child = container->childAt(i);
        advanceMovies(*child);
    }
    auto* movie = dynamic_cast<VectorMovie*>(container);
    if (movie && movie->isPlaying()) {
        movie->gotoAndPlay(movie->currentFrame() == movie->framesLoaded() ? 1 : movie->currentFrame() + 1);
    }
}

}  // namespace platform::drawing
