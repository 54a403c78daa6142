/*
 * Checks helpers that find frames by label, step nested movies together, turn labels into actions
 * and change parts of a display tree. The movies are parsed from small SVG texts built here, with
 * a nested wheel whose three frames show what the deep calls do below the top. Frames count from
 * 1, whereas the ways into a tree are lists of child indices that count from 0.
 */
#include "zel/helper/VecClipHelper.h"

#include <gtest/gtest.h>

#include "base/Error.h"
#include "platform/drawing/Shape.h"
#include "platform/drawing/VectorMovie.h"

namespace zel::helper {
namespace {

using platform::drawing::DisplayContainer;
using platform::drawing::Shape;
using platform::drawing::VectorDocument;
using platform::drawing::VectorMovie;

// A movie with one frame a label, and beside them a wheel of three frames.
std::shared_ptr<VectorMovie> movieWith(const std::vector<std::string>& labels) {
    std::string svg = "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9'>";
    for (const std::string& label : labels) {
        // The label goes into the markup as it stands, so it must not contain quotes, & or <.
        svg += "<g id='f" + label + "' data-label='" + label + "'><rect width='9' height='9'/></g>";
    }
    svg += "<g class='movie' id='wheel'><g id='a'/><g id='b'/><g id='c'/></g></svg>";
    return base::create<VectorMovie>(VectorDocument::parse(svg));
}

// The movie owns the wheel, so the reference is good only as long as the movie lives.
VectorMovie& wheelOf(const VectorMovie& movie) {
    return dynamic_cast<VectorMovie&>(*movie.childByName("wheel"));
}

TEST(VecClipHelperTest, FindsFramesByLabel) {
    const auto movie = movieWith({"up", "over", "up"});
    EXPECT_EQ(VecClipHelper::findLabelFrame(*movie, "over"), 2);
    EXPECT_EQ(VecClipHelper::findLabelFrame(*movie, "down"), 1);
    // The order of the wanted labels decides, not that of the frames: over wins at frame 2
    // although up stands at frame 1. With no match the answer is frame 1.
    EXPECT_EQ(VecClipHelper::getBestLabelFrame(*movie, {"down", "over", "up"}), 2);
    EXPECT_EQ(VecClipHelper::getBestLabelFrame(*movie, {"up", "over"}), 1);
    EXPECT_EQ(VecClipHelper::getBestLabelFrame(*movie, {"disabled"}), 1);
    // The match is the thousandth label here, too far down the list to count, so the answer falls
    // back to frame 1.
    std::vector<std::string> many(999, "other");
    many.push_back("over");
    EXPECT_EQ(VecClipHelper::getBestLabelFrame(*movie, many), 1);
}

TEST(VecClipHelperTest, StepsNestedMoviesTogether) {
    const auto movie = movieWith({"one", "two"});
    std::vector<std::pair<int, int>> frames;
    for (int i = 0; i < 5; ++i) {
        // Noted before the step, so the first pair is the state in which the movies start.
        frames.emplace_back(movie->currentFrame(), wheelOf(*movie).currentFrame());
        VecClipHelper::deepNextFrame(*movie);
        EXPECT_FALSE(movie->isPlaying() || wheelOf(*movie).isPlaying());
    }
    // The end of the outer movie takes the inner one back to its start.
    EXPECT_EQ(frames, (std::vector<std::pair<int, int>>{{1, 1}, {2, 2}, {1, 1}, {2, 2}, {1, 1}}));

    const auto still = movieWith({});
    // The wheel ends where four steps from its start would take it: 2, 3, 1, 2. The outer movie
    // has a single frame and does not pull the wheel back.
    VecClipHelper::deepSkipToFrame(*still, 4);
    EXPECT_EQ(still->currentFrame(), 1);
    EXPECT_EQ(wheelOf(*still).currentFrame(), 2);
    VecClipHelper::deepReset(*still);
    EXPECT_EQ(wheelOf(*still).currentFrame(), 1);
}

TEST(VecClipHelperTest, LabelsActOnTheirFrames) {
    const auto movie = movieWith({"first", "gotoAndPlay(4)", "never", "stop here", "gotoAndStop(1)", "play"});
    VecClipHelper::deepReplaceLabelActions(*movie);
    // The first step reaches frame 2, which jumps to 4 and so passes over 3. There "stop here"
    // halts the movie, and the other four steps change nothing.
    for (int i = 0; i < 5; ++i) platform::drawing::advanceMovies(*movie);
    EXPECT_EQ(movie->currentFrame(), 4);
    movie->gotoAndPlay(5);
    EXPECT_EQ(movie->currentFrame(), 1);
    EXPECT_FALSE(movie->isPlaying());
    // The frame's own label has the last word: play starts the movie again although the call asked
    // it to stop.
    movie->gotoAndStop(6);
    EXPECT_TRUE(movie->isPlaying());
    int calls = 0;
    VecClipHelper::addLabelScript(*movie, "never", [&calls] { ++calls; });
    movie->gotoAndStop(3);
    EXPECT_EQ(calls, 1);
}

TEST(VecClipHelperTest, ChangesPartsOfATree) {
    const auto leaf = [](const std::string& name) {
        auto shape = base::create<Shape>();
        shape->name = name;
        return shape;
    };
    auto tree = base::create<DisplayContainer>();
    auto inner = base::create<DisplayContainer>();
    inner->name = "inner";
    tree->addChild(leaf("a"));
    tree->addChild(leaf("a"));
    tree->addChild(inner);
    inner->addChild(leaf("instance7"));
    inner->addChild(leaf("b"));
    inner->setMask(leaf("mask"));

    using Way = std::vector<std::size_t>;
    // instance7 is passed over as a name, and the nearest named parent answers instead. The root
    // has no name, so the empty way gives nothing.
    EXPECT_EQ(VecClipHelper::getName(*tree, Way{2, 0}), "inner");
    EXPECT_EQ(VecClipHelper::getName(*tree, Way{2, 1}), "b");
    EXPECT_EQ(VecClipHelper::getName(*tree, Way{}), std::nullopt);
    EXPECT_THROW(VecClipHelper::getDisplayAtLocation(*tree, Way{0, 0}), base::Error);
    // inner has two children, as its mask is not one of them, so index 2 is out of range.
    EXPECT_THROW(VecClipHelper::removeLocation(*tree, Way{2, 2}), base::Error);

    VecClipHelper::setAlphaPath(*tree, Way{2, 1}, 0.5);
    // The root, inner and b each get 0.5, which makes 1.5; the sibling beside the way keeps its 1.
    EXPECT_EQ(tree->alpha + inner->alpha + inner->childAt(1)->alpha, 1.5);
    EXPECT_EQ(inner->childAt(0)->alpha, 1);
    VecClipHelper::deepHideAll(*tree);
    // Containers stay visible and the leaves in them are hidden.
    EXPECT_TRUE(inner->visible);
    EXPECT_FALSE(inner->childAt(0)->visible);
    VecClipHelper::deepRemoveTimelineMasks(*tree);
    EXPECT_FALSE(inner->mask());

    VecClipHelper::removeLocation(*tree, Way{2, 0});
    EXPECT_EQ(inner->numChildren(), 1U);
    // The names given are those to keep. Nothing here is called c, so both a and b go, while the
    // container inner stays even when empty.
    VecClipHelper::deepRemoveName(*tree, {"c"});
    ASSERT_EQ(tree->numChildren(), 1U);
    EXPECT_EQ(inner->numChildren(), 0U);
}

}  // namespace
}  // namespace zel::helper
