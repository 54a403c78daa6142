/*
 * Checks how a vector movie is cut into frames, drawn onto a page and played against a clock.
 * growing() builds the movies, MovieFrameGrabber picks frames out of them, FrameSource draws one
 * frame, and Frames hands a grabber's frames to Movie2d as textures. The vector movie counts its
 * frames from 1 while the grabber and Movie2d count from 0, so expected numbers differ by one
 * between the layers.
 */
#include "zel/gpustage/s2d/Movie2d.h"

#include <gtest/gtest.h>

#include "platform/drawing/Bitmap.h"
#include "platform/drawing/VectorMovie.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/MovieCacheI.h"
#include "zel/gpustage/texture/MovieFrameGrabber.h"
#include "zel/gpustage/texture/source/FrameSource.h"

namespace zel::gpustage {
namespace {

using platform::drawing::Bitmap;
using platform::drawing::VectorDocument;
using platform::drawing::VectorMovie;
using texture::MovieFrameGrabber;
using texture::source::FrameSource;

// Frame n, from 1, has a square of n x n; beside it a dot that blinks every other frame.
std::shared_ptr<VectorMovie> growing(int frames) {
    std::string svg = "<svg xmlns='http://www.w3.org/2000/svg' viewBox='-20 -20 40 40'>";
    for (int i = 1; i <= frames; ++i) {
        const std::string size = std::to_string(i);
        svg += "<g id='f" + size + "'><rect width='" + size + "' height='" + size + "'/></g>";
    }
    // The dot is a movie nested in the outer one, empty on its first frame and red on its second,
    // so it shows on even frames. From x = -2 it leaves one empty column beside the square.
    svg += "<g class='movie' id='dot'><g id='off'/><g id='on'><rect x='-2' width='1' height='1' fill='#f00'/></g></g>";
    return base::create<VectorMovie>(VectorDocument::parse(svg + "</svg>"));
}

TEST(MovieFrameGrabberTest, ShowsEveryNthFrameWithAllThatMovesInIt) {
    const auto grabber = base::create<MovieFrameGrabber>(growing(7), 2);
    // Seven frames in steps of two give 7 / 2 = 3, rounded down: movie frames 1, 3 and 5.
    EXPECT_EQ(grabber->getFrameCount(), 3);
    // Asked out of order, since a frame must not depend on the one shown before it.
    for (const int frame : {2, 0, 1}) {
        const auto movie = grabber->getFrameDisplay(frame);
        EXPECT_EQ(movie->currentFrame(), frame * 2 + 1);
        EXPECT_EQ(dynamic_cast<VectorMovie&>(*movie->childByName("dot")).currentFrame(), 1);
    }
    const auto all = base::create<MovieFrameGrabber>(growing(3));
    // Grabber frame 1 is movie frame 2: the square spans 0 to 2 and the dot starts at -2, hence a
    // width of 4.
    EXPECT_EQ(all->getFrameDisplay(1)->bounds(), (base::geom::Rectangle{-2, 0, 4, 2}));
}

TEST(FrameSourceTest, DrawsItsFrameWhereItsPivotSays) {
    const auto grabber = base::create<MovieFrameGrabber>(growing(4));
    FrameSource source(grabber, 3, {{-10.4, 0, 20.2, 4}});
    EXPECT_EQ(source.getPivotX(), 10);
    EXPECT_EQ(source.getWidth(), 21);
    Bitmap page(64, 16);
    // The area is the frame at scale 2 with a padding of 2 at either side: 21 * 2 + 4 = 46. The
    // origin falls on 10 + 2 + 10 * 2 = 32, so the square of 4 fills columns 32 to 39 and the dot
    // columns 28 and 29.
    source.render(page, {10, 0, 46, 12}, 2, 2, false);
    EXPECT_EQ(page.row(2)[32], 0xFF000000);  // the movie's origin
    EXPECT_EQ(page.row(9)[39], 0xFF000000);
    EXPECT_EQ(page.row(2)[31], 0U);
    EXPECT_EQ(page.row(2)[40], 0U);
    EXPECT_EQ(page.row(2)[29], 0xFFFF0000);
    EXPECT_EQ(FrameSource(grabber, 0).getWidth(), 1);
}

// Textures without pixels.
class Frames : public texture::MovieCacheI {
public:
    explicit Frames(int count, int skip = 1) : _grabber(base::create<MovieFrameGrabber>(growing(count * skip), skip)) {
        for (int i = 0; i < count; ++i) {
            // The left edge at -i gives texture i a pivot of i, by which a test can tell the
            // frames apart.
            auto source = std::make_shared<FrameSource>(_grabber, i, base::geom::Rectangle{-i * 1.0, 0, 10, 10});
            textures.push_back(std::make_shared<texture::CoreTexture>(source, 10, 10, 0));
        }
    }
    int getFrameSkip() const override { return _grabber->getFrameSkip(); }
    std::shared_ptr<platform::drawing::DisplayObject> getFrameDisplay(int) override { return nullptr; }
    std::shared_ptr<texture::CoreTexture> getFrameTexture(int frame) override {
        return textures.at(std::size_t(frame));
    }
    int getFrameCount() const override { return int(textures.size()); }
    base::geom::Rectangle getBounds() const override { return {0, 0, 10, 10}; }

    std::vector<std::shared_ptr<texture::CoreTexture>> textures;

private:
    std::shared_ptr<MovieFrameGrabber> _grabber;
};

TEST(Movie2dTest, AdvancesOnlyPastTheFrameTime) {
    const auto frames = std::make_shared<Frames>(3, 2);
    const auto movie = base::create<s2d::Movie2d>(frames, 8);  // a quarter of a second a cached frame
    movie->tick(0.25);
    EXPECT_EQ(movie->getFrame(), 0);
    // The first tick only reached the frame time. Now 0.5 is past one frame time but merely equal
    // to two, so there is a single step.
    movie->tick(0.25);
    EXPECT_EQ(movie->getFrame(), 1);
    EXPECT_EQ(movie->getTexture(), frames->textures[1]);
    EXPECT_EQ(movie->getPivotX(), 1);
    movie->tick(5);
    EXPECT_EQ(movie->getFrame(), 2);
    EXPECT_FALSE(movie->isPlaying());

    const auto loop = base::create<s2d::Movie2d>(frames, 8, true);
    // 1.1 seconds are past four frame times of 0.25, and four steps through three frames end on
    // frame 1.
    loop->tick(1.1);
    EXPECT_EQ(loop->getFrame(), 1);
    for (const double fps : {0.0, -1.0}) {
        const auto still = base::create<s2d::Movie2d>(frames, fps, true);
        still->tick(1000);
        EXPECT_EQ(still->getFrame(), 0);
    }
    // A single frame has nowhere to step to, so the movie does not count as ended even without
    // looping.
    const auto single = base::create<s2d::Movie2d>(std::make_shared<Frames>(1), 8);
    single->tick(1);
    EXPECT_TRUE(single->isPlaying());
}

TEST(Movie2dTest, CallbacksMayLeadElsewhereOrEndTheMovie) {
    const auto frames = std::make_shared<Frames>(4);
    auto movie = base::create<s2d::Movie2d>(frames, 1);
    movie->setFrameCallback(2, movie.get(), [&m = *movie] { m.gotoAndStop(0); });
    movie->tick(1.5);
    // With the 0.5 left over this reaches frame 2, whose callback jumps to 0; the step under way
    // must not overwrite that jump.
    movie->tick(2);
    EXPECT_EQ(movie->getFrame(), 0);
    EXPECT_EQ(movie->getTexture(), frames->textures[0]);
    EXPECT_FALSE(movie->isPlaying());

    // Captures the variable itself, so that the callback drops the test's pointer while tick()
    // still has time for more steps.
    movie->setFrameCallback(1, movie.get(), [&movie] { movie.reset(); });
    movie->gotoAndPlay(0);
    movie->tick(3.5);
    EXPECT_FALSE(movie);
}

}  // namespace
}  // namespace zel::gpustage
