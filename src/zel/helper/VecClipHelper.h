#pragma once
#include <functional>
#include <optional>
#include <span>
#include <string>
#include <vector>

namespace platform::drawing {
class DisplayObject;
class VectorMovie;
}  // namespace platform::drawing

namespace zel::helper {

// Walks a drawing and all that is in it: steps its movies frame by frame, finds frames by label, and removes or hides
// parts. A location is the way down the tree, as indices of children; one that leads nowhere is an error.
class VecClipHelper {
public:
    using DisplayObject = platform::drawing::DisplayObject;
    using VectorMovie = platform::drawing::VectorMovie;
    using Location = std::span<const std::size_t>;

    // Labels that begin with "stop", "play", "gotoAndPlay(n" or "gotoAndStop(n" do what they say on their frames.
    static void deepReplaceLabelActions(DisplayObject& display);
    static void replaceLabelActions(VectorMovie& movie);
    static void addLabelScript(VectorMovie& movie, const std::string& label, std::function<void()> callback);

    static int findLabelFrame(const VectorMovie& movie, const std::string& label);  // 1 without such a label
    // The frame of the label that stands earliest in the list; 1 if none does.
    static int getBestLabelFrame(const VectorMovie& movie, const std::vector<std::string>& frameList);

    static void deepReset(DisplayObject& display);
    static void deepStop(DisplayObject& display);
    static void deepNextFrame(DisplayObject& display);
    static void deepSkipToFrame(DisplayObject& display, int frame);

    static void deepRemoveName(DisplayObject& display, const std::vector<std::string>& keepList);
    static void removeLocation(DisplayObject& display, Location location);
    static void setAlphaPath(DisplayObject& display, Location location, double alpha = 1);
    static DisplayObject& getDisplayAtLocation(DisplayObject& display, Location location);
    // Of the deepest object on the way that was given a name.
    static std::optional<std::string> getName(DisplayObject& display, Location location);

    static void deepHideAll(DisplayObject& display);
    static void deepRemoveTimelineMasks(DisplayObject& display);
    // For whoever takes a drawing over for good. Nothing in it runs by itself, so all stays as it is.
    static void deepKill(DisplayObject&) {}
};

}  // namespace zel::helper
