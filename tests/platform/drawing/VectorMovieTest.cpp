/*
 * Parses small SVG drawings into movies and checks their frames, their actions and the pixels they
 * paint. Groups become frames, of which one shows at a time, while other shapes last through them,
 * and a group of the class movie plays by itself. Input that is broken or oversized must give no
 * document, whereas texts and links to files are left out of a drawing that otherwise loads.
 */
#include "platform/drawing/VectorMovie.h"

#include <gtest/gtest.h>

#include <fstream>

#include "platform/drawing/Bitmap.h"

namespace platform::drawing {
namespace {

using base::geom::Rectangle;

// Three frames over a ground with a wheel that has two frames of its own.
constexpr const char* WHEEL = R"X(<svg xmlns="http://www.w3.org/2000/svg" viewBox="-20 -20 40 40">
  <defs><linearGradient id="sky"><stop stop-color="#00f"/><stop offset="1" stop-color="#00f"/></linearGradient></defs>
  <rect id="ground" x="-20" y="-20" width="40" height="40" fill="url(#sky)"/>
  <g id="up"><rect id="red" x="-20" y="-20" width="10" height="10" fill="#f00"/></g>
  <g id="second" data-label="gotoAndPlay(3)" style="display:none"><rect x="-10" y="-20" width="10" height="10"/></g>
  <g id="third" data-label=""/>
  <g class="movie" id="wheel"><g id="w1"><rect x="0" y="0" width="5" height="5" fill="#0f0"/></g>
    <g id="w2"><rect x="0" y="0" width="5" height="5" fill="#fff"/></g></g>
</svg>)X";

// Null when the parser refuses the text, so tests assert the result before they use it.
std::shared_ptr<VectorMovie> movieOf(const std::string& svg) {
    const auto document = VectorDocument::parse(svg);
    return document ? base::create<VectorMovie>(document) : nullptr;
}

// Moves the object so that the point falls on the only pixel of a bitmap. The result has alpha in
// its highest byte, then red, green and blue; 0 means that nothing was painted there.
std::uint32_t pixelAt(DisplayObject& object, double x, double y) {
    Bitmap bitmap(1, 1);
    bitmap.draw(object, {.matrix = {1, 0, 0, 1, -x, -y}});
    return *bitmap.pixels();
}

TEST(VectorMovieTest, ShowsItsFramesAboveWhatLasts) {
    const auto movie = movieOf(WHEEL);
    ASSERT_TRUE(movie);
    EXPECT_EQ(movie->framesLoaded(), 3);
    // Three frames give two labels, as an empty data-label names nothing; the second frame goes by
    // its data-label and not by its id.
    ASSERT_EQ(movie->labels().size(), 2U);
    EXPECT_EQ(movie->labels()[1].name, "gotoAndPlay(3)");
    EXPECT_EQ(movie->bounds(), (Rectangle{-20, -20, 40, 40}));
    EXPECT_EQ(movie->childByName("red")->bounds(), (Rectangle{-20, -20, 10, 10}));
    EXPECT_EQ(pixelAt(*movie, -15, -15), 0xFFFF0000);
    EXPECT_EQ(pixelAt(*movie, 2, 2), 0xFF00FF00);

    auto* wheel = dynamic_cast<VectorMovie*>(movie->childByName("wheel"));
    ASSERT_TRUE(wheel);
    wheel->gotoAndStop(2);
    movie->gotoAndStop(2);
    // What belongs to a frame can be found by name only while that frame shows.
    EXPECT_EQ(movie->childByName("red"), nullptr);
    // With the red gone the ground is seen; both stops of its gradient are the same blue, so the
    // colour doesn't depend on the point.
    EXPECT_EQ(pixelAt(*movie, -15, -15), 0xFF0000FF);
    EXPECT_EQ(pixelAt(*movie, -5, -15), 0xFF000000) << "frames hidden in an editor are shown";
    EXPECT_EQ(pixelAt(*movie, 2, 2), 0xFFFFFFFF) << "a movie beside the frames keeps its own";
}

TEST(VectorMovieTest, PlaysRoundAndRunsActions) {
    const auto movie = movieOf(WHEEL);
    std::vector<int> shown;
    for (int frame = 1; frame <= 3; ++frame) {
        // The action takes the movie by reference: a shared pointer inside an action that the
        // movie holds would keep the movie alive for ever.
        movie->setFrameAction(frame, [&shown, &m = *movie] { shown.push_back(m.currentFrame()); });
    }
    for (int i = 0; i < 4; ++i) advanceMovies(*movie);
    // The movie starts in frame 1, whose action has not run when the first advance leaves it, so 2
    // is told first and 1 only after the round.
    EXPECT_EQ(shown, (std::vector<int>{2, 3, 1, 2}));
    movie->setFrameAction(3, [&m = *movie] { m.stop(); });
    for (int i = 0; i < 4; ++i) advanceMovies(*movie);
    // From frame 2 the first advance reaches 3, which stops, and the other three advances change
    // nothing.
    EXPECT_EQ(movie->currentFrame(), 3);

    // Frames that send each other on for ever end nowhere else than in a frame.
    movie->setFrameAction(1, [&m = *movie] { m.gotoAndPlay(2); });
    movie->setFrameAction(2, [&m = *movie] { m.gotoAndPlay(1); });
    movie->gotoAndPlay(1);
    // Where the chain is cut is left open; what counts is that the call returns.
    EXPECT_LE(movie->currentFrame(), 2);
}

TEST(VectorMovieTest, RefusesWhatIsNoDrawing) {
    std::string deep = "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9'>";
    // Groups nested this deep would exhaust the stack of a parser that calls itself for each
    // level.
    for (int i = 0; i < 100000; ++i) deep += "<g class='movie'>";
    for (int i = 0; i < 100000; ++i) deep += "</g>";
    deep += "</svg>";
    const std::string start = "<svg xmlns='http://www.w3.org/2000/svg' ";
    // Besides damaged text there are numbers that do harm later: an empty viewBox, 1e999, which no
    // double can hold, and a huge outline cut into dashes of length 1. The pair of bytes needs its
    // length, or the string would end at its zero.
    for (const std::string& svg :
         {std::string(), std::string("<svg"), std::string("<html/>"), std::string("\0\xFF", 2),
          start + "viewBox='0 0 0 0'/>", start + "viewBox='0 0 1e999 1'/>",
          start + "viewBox='0 0 9 9'><rect width='99999999999' stroke-dasharray='1'/></svg>", deep}) {
        EXPECT_FALSE(VectorDocument::parse(svg)) << svg.substr(0, 80);
    }
}

TEST(VectorMovieTest, LeavesTextsOut) {
    const auto movie = movieOf(
        "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9'><text font-size='99999em'>A"
        "<text>B</text></text><g id='f' style='fill:#12345678'><text y='9'>C</text></g></svg>");
    ASSERT_TRUE(movie);
    // Bounds come from what is drawn and not from the viewBox, which is 9 by 9 here.
    EXPECT_TRUE(movie->bounds().isEmpty());
}

TEST(VectorMovieTest, ReachesNoFiles) {
    const std::string path = testing::TempDir() + "secret.png";
    Bitmap secret(8, 8);
    secret.fillRect(secret.rectangle(), 0xFFFF0000);
    // The picture must really be there, or the empty pixel below would prove nothing.
    ASSERT_TRUE(secret.writePng(path));
    const auto movie = movieOf(
        "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 8 8'><image width='8' height='8' "
        "href='file://" +
        path + "'/><image width='8' height='8' href='" + path + "'/></svg>");
    ASSERT_TRUE(movie);
    EXPECT_EQ(pixelAt(*movie, 4, 4), 0U);
}

}  // namespace
}  // namespace platform::drawing
