/*
 * Works on a display tree through two private walkers: forAll() visits an object and its whole
 * subtree, forPath() follows child indices down from it. Casts tell containers and movies from
 * plain objects, so a mixed tree can be passed in as it is. Labels are turned into frame numbers
 * or into actions on their frames. Stepping goes through the children first, then the movie
 * itself, and ends by stopping the whole subtree. Nothing is stored here; all changes land in the
 * objects passed in.
 */
#include "zel/helper/VecClipHelper.h"

#include <algorithm>

#include "base/Error.h"
#include "base/Number.h"
#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/VectorMovie.h"

namespace zel::helper {
namespace {

using platform::drawing::DisplayContainer;
using platform::drawing::DisplayObject;
using platform::drawing::VectorMovie;

DisplayContainer* containerOf(DisplayObject& display) {
    return dynamic_cast<DisplayContainer*>(&display);
}

VectorMovie* movieOf(DisplayObject& display) {
    return dynamic_cast<VectorMovie*>(&display);
}

// The object, then what is in it.
template <class F>
void forAll(DisplayObject& display, const F& visit) {
    // The visitor runs before the children are counted, so what it adds or removes inside the
    // object counts for the walk.
    visit(display);
    const DisplayContainer* container = containerOf(display);
    for (std::size_t i = 0; container && i < container->numChildren(); ++i) forAll(*container->childAt(i), visit);
}

// Each object on the way, without the first.
template <class F>
void forPath(DisplayObject& display, VecClipHelper::Location location, const F& visit) {
    DisplayObject* at = &display;
    for (const std::size_t index : location) {
        const DisplayContainer* container = containerOf(*at);
        // Checked at each step, because an index is only meaningful once its container is reached.
        // Objects above the bad index have been visited by then, so setAlphaPath() has already
        // changed them when this throws.
        if (!container || index >= container->numChildren()) throw base::Error("No display at this location");
        at = container->childAt(index).get();
        visit(*at);
    }
}

// "gotoAndPlay(12)" has its brackets at 11 and 14, so two characters from 12 on are read: 12.
// Without an opening bracket the result is 0. Without a closing one, the rest of the label is
// read; a closing one that stands before the opening one leaves an empty text to parse.
int numberInBrackets(const std::string& label) {
    const std::size_t open = label.find('(');
    if (open == std::string::npos) return 0;
    const std::size_t close = std::max(label.find(')'), open + 1);
    return base::number::toInt32(base::number::parseInt(label.substr(open + 1, close - open - 1)));
}

}  // namespace

void VecClipHelper::deepReplaceLabelActions(DisplayObject& display) {
    forAll(display, [](DisplayObject& object) {
        if (VectorMovie* movie = movieOf(object)) replaceLabelActions(*movie);
    });
}

void VecClipHelper::replaceLabelActions(VectorMovie& movie) {
    // Only the beginning of a name counts, so "stop2" stops as well. The target of a jump is read
    // from the label now, not when the frame runs. Frames of other labels keep their actions.
    for (const auto& [name, frame] : movie.labels()) {
        // The movie holds its actions, so it is there when they run.
        if (name.starts_with("stop")) {
            movie.setFrameAction(frame, [&movie] { movie.stop(); });
        } else if (name.starts_with("play")) {
            movie.setFrameAction(frame, [&movie] { movie.play(); });
        } else if (name.starts_with("gotoAndPlay")) {
            movie.setFrameAction(frame, [&movie, to = numberInBrackets(name)] { movie.gotoAndPlay(to); });
        } else if (name.starts_with("gotoAndStop")) {
            movie.setFrameAction(frame, [&movie, to = numberInBrackets(name)] { movie.gotoAndStop(to); });
        }
    }
}

// With an unknown label the callback goes to frame 1, the fallback of findLabelFrame().
void VecClipHelper::addLabelScript(VectorMovie& movie, const std::string& label, std::function<void()> callback) {
    movie.setFrameAction(findLabelFrame(movie, label), std::move(callback));
}

int VecClipHelper::findLabelFrame(const VectorMovie& movie, const std::string& label) {
    return getBestLabelFrame(movie, {label});
}

int VecClipHelper::getBestLabelFrame(const VectorMovie& movie, const std::vector<std::string>& frameList) {
    std::ptrdiff_t best = 999;
    int result = 1;
    for (const auto& [name, frame] : movie.labels()) {
        const auto position = std::find(frameList.begin(), frameList.end(), name) - frameList.begin();
        // A name that is not in the list gets the list's size as its position and is skipped. For
        // the list {"over", "up"}, "up" on frame 5 is taken first at position 1, then "over" on
        // frame 9 replaces it at position 0. An equal position does not, so the first of two
        // labels with one name wins. Positions from 999 on are ignored.
        if (position >= std::min(best, std::ssize(frameList))) continue;
        best = position;
        result = frame;
    }
    return result;
}

void VecClipHelper::deepReset(DisplayObject& display) {
    DisplayContainer* container = containerOf(display);
    if (!container) return;
    VectorMovie* movie = movieOf(display);
    if (movie && movie->currentFrame() != 1) {
        movie->removeChildren();  // so that the first frame is built afresh
        movie->gotoAndStop(1);
    }
    // Read after the jump, so these are the children of frame 1. A movie that already stood there
    // keeps its children, but they are reset too.
    for (std::size_t i = 0; i < container->numChildren(); ++i) deepReset(*container->childAt(i));
}

void VecClipHelper::deepStop(DisplayObject& display) {
    forAll(display, [](DisplayObject& object) {
        if (VectorMovie* movie = movieOf(object)) movie->stop();
    });
}

void VecClipHelper::deepNextFrame(DisplayObject& display) {
    DisplayContainer* container = containerOf(display);
    if (!container) return;
    // Children step before their parent. The other way round, a child that the parent's new frame
    // brings in would lose its first frame at once.
    for (std::size_t i = 0; i < container->numChildren(); ++i) deepNextFrame(*container->childAt(i));
    if (VectorMovie* movie = movieOf(display)) {
        // A movie of three frames goes 1, 2, 3 and back to 1; one with a single frame stays put.
        if (movie->currentFrame() < movie->framesLoaded()) {
            movie->nextFrame();
        } else if (movie->framesLoaded() > 1) {
            deepReset(*movie);
            movie->gotoAndStop(1);
        }
    }
    deepStop(display);
}

// The number counts steps from the present state: 2 takes a movie from frame 1 to frame 3. Zero or
// less does nothing.
void VecClipHelper::deepSkipToFrame(DisplayObject& display, int frame) {
    for (int i = 0; i < frame; ++i) deepNextFrame(display);
}

void VecClipHelper::deepRemoveName(DisplayObject& display, const std::vector<std::string>& keepList) {
    DisplayContainer* container = containerOf(display);
    if (!container) return;
    // Backwards, because a removal shifts the children behind it. Containers are searched but
    // stay, even when emptied; only other objects go if their name is not listed.
    for (std::size_t i = container->numChildren(); i-- > 0;) {
        DisplayObject& child = *container->childAt(i);
        if (containerOf(child)) {
            deepRemoveName(child, keepList);
        } else if (std::find(keepList.begin(), keepList.end(), child.name) == keepList.end()) {
            container->removeChild(child);
        }
    }
}

// An empty location means the object itself, which is then taken from its own parent.
void VecClipHelper::removeLocation(DisplayObject& display, Location location) {
    DisplayObject& found = getDisplayAtLocation(display, location);
    if (found.parent()) found.parent()->removeChild(found);
}

void VecClipHelper::setAlphaPath(DisplayObject& display, Location location, double alpha) {
    // Set here because forPath() leaves out the object it starts from.
    display.alpha = alpha;
    forPath(display, location, [&](DisplayObject& object) { object.alpha = alpha; });
}

DisplayObject& VecClipHelper::getDisplayAtLocation(DisplayObject& display, Location location) {
    DisplayObject* found = &display;
    forPath(display, location, [&](DisplayObject& object) { found = &object; });
    return *found;
}

std::optional<std::string> VecClipHelper::getName(DisplayObject& display, Location location) {
    std::optional<std::string> name;
    // Each later name replaces the earlier one, so the deepest wins. The starting object's own
    // name is not considered.
    forPath(display, location, [&](DisplayObject& object) {
        // The platform names what has no name of its own "instance" and a number.
        if (!object.name.empty() && object.name.find("instance") == std::string::npos) name = object.name;
    });
    return name;
}

void VecClipHelper::deepHideAll(DisplayObject& display) {
    forAll(display, [](DisplayObject& object) {
        // Containers stay visible, so a single part can be shown again without touching those
        // above it.
        if (!containerOf(object)) object.visible = false;
    });
}

void VecClipHelper::deepRemoveTimelineMasks(DisplayObject& display) {
    forAll(display, [](DisplayObject& object) { object.setMask(nullptr); });
}

}  // namespace zel::helper
