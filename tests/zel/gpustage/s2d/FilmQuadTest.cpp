/*
 * Plays movies by handing tick() the seconds that pass and reads the picture shown back from the
 * width of the quad. The pictures differ in width for that purpose, so getFrame() and what is
 * really shown can be checked apart from each other. The tests cover frame rates and skips, the
 * pause between loops, the signal at the end, and callbacks that move, stop or drop the movie
 * while it is still advancing.
 */
#include <gtest/gtest.h>

#include "base/Error.h"
#include "zel/gpustage/s2d/AtlasMovie2d.h"
#include "zel/gpustage/s2d/FrameMovie2d.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/allocator/atlas/animation/FrameMovie.h"
#include "zel/gpustage/texture/source/FileSource.h"

namespace {

using zel::gpustage::s2d::AtlasMovie2d;
using zel::gpustage::s2d::FrameMovie2d;
using zel::gpustage::texture::CoreTexture;
using zel::gpustage::texture::allocator::atlas::animation::FrameMovie;
using zel::gpustage::texture::source::FileSource;

// Frame n is 10 + n wide.
AtlasMovie2d::Frames pictures(int count) {
    AtlasMovie2d::Frames frames;
    for (int i = 0; i < count; ++i) {
        // The rectangle starts at -5, and that is where the pivot of 5 checked further down comes
        // from.
        const auto source = std::make_shared<FileSource>("f", base::geom::Rectangle{-5, -6, 10.0 + i, 10}, 1);
        frames.push_back(std::make_shared<CoreTexture>(source, 10 + i, 10, 0));
    }
    return frames;
}

std::shared_ptr<FrameMovie> record(int count, int fps, int frameSkip = 1) {
    return std::make_shared<FrameMovie>(FrameMovie{"movie", fps, frameSkip, {}, pictures(count)});
}

// Turns the width back into the number of the picture: 12 wide is picture 2.
int shown(const zel::gpustage::s2d::Quad2d& quad) {
    return int(quad.getWidth()) - 10;
}

TEST(FrameMovie2dTest, CountsTheFramesOfItsSource) {
    const auto movie = base::create<FrameMovie2d>(record(10, 30, 2), true);
    // A skip of 2 halves the 30 frames per second, so 10 pictures run at 15 a second.
    EXPECT_NEAR(movie->getDuration(), 10 / 15.0, 1e-9);
    // gotoAndPlay() counts in frames of the source, two to a picture here, so 5 falls in picture
    // 2. gotoFrame() below counts pictures and takes the 5 as it is.
    movie->gotoAndPlay(5);
    EXPECT_EQ(movie->getFrame(), 2);
    EXPECT_EQ(shown(*movie), 2);
    EXPECT_EQ(movie->getPivotX(), 5);
    movie->gotoFrame(5);
    EXPECT_EQ(movie->getFrame(), 5);
    // A rate of 12.5 works as 12: the 12 pictures last one second and not 0.96.
    EXPECT_NEAR(base::create<FrameMovie2d>(record(12, 30), true, 0, 12.5)->getDuration(), 1, 1e-9);
}

TEST(FrameMovie2dTest, HoldsTheLastFrameOfALoop) {
    // Three frames of 0.125 seconds, then a pause of one second. The ticks are exact binary
    // fractions, so no rounding decides which frame is reached.
    const auto movie = base::create<FrameMovie2d>(record(3, 8), true, 1);
    const auto framesAfter = [&](std::initializer_list<double> ticks) {
        for (double dt : ticks) movie->tick(dt);
        return shown(*movie);
    };
    // 0.3125 seconds in all, within the last frame, which runs from 0.25 to 0.375.
    EXPECT_EQ(framesAfter({0.1875, 0.125}), 2);
    EXPECT_EQ(framesAfter({0.125}), 2);  // its own time is over, and the pause begins
    // 0.875 seconds of the pause are over, and the last frame still stands.
    EXPECT_EQ(framesAfter({0.5, 0.25, 0.125}), 2);
    EXPECT_EQ(framesAfter({0.125}), 1);  // the tick that ends the pause counts for frame 0 as well
    movie->gotoAndPlay(2);
    movie->tick(0.25);
    movie->gotoAndPlay(0);  // a jump ends the pause
    // Half a frame after the jump, so frame 0 is still up.
    movie->tick(0.0625);
    EXPECT_EQ(shown(*movie), 0);
}

TEST(FrameMovie2dTest, ARunEndsOnceAndMayShowItsFirstPictureAgain) {
    const auto movie = base::create<FrameMovie2d>(record(3, 8), false, 0, 0, true);
    int ends = 0;
    movie->signalComplete.add(movie.get(), [&] { ++ends; });
    // Far beyond the 0.375 seconds of the run, yet the end is signalled once.
    movie->tick(100);
    EXPECT_EQ(ends, 1);
    EXPECT_FALSE(movie->isPlaying());
    EXPECT_EQ(movie->getFrame(), 2);
    // The last argument brings the first picture back at the end, while getFrame() still gives the
    // last frame.
    EXPECT_EQ(shown(*movie), 0);
    const auto single = base::create<AtlasMovie2d>(pictures(1), 8);
    single->signalComplete.add(single.get(), [&] { ++ends; });
    // With a single picture there is no run to finish, so the count stays at 1.
    single->tick(100);
    EXPECT_EQ(ends, 1);
}

TEST(AtlasMovie2dTest, CallbacksMoveItOnStopItAndEndIt) {
    auto movie = base::create<AtlasMovie2d>(pictures(12), 8, true);
    EXPECT_EQ(movie->getDuration(), 1.5);
    movie->setFrameCallback(0, movie.get(), &AtlasMovie2d::nextFrame);
    movie->setFrameCallback(3, movie.get(), &AtlasMovie2d::stop);
    // The jump runs the callback of the frame it lands on, and that moves the movie on to frame 1.
    movie->gotoAndPlay(0);
    EXPECT_EQ(shown(*movie), 1);
    // Five seconds are worth 40 frames at this rate. The callbacks of the frames passed on the way
    // still run, so stop() on frame 3 is not jumped over.
    movie->tick(5);
    EXPECT_EQ(shown(*movie), 3);  // however late the tick
    movie->clearFrameCallback(3);
    // Drops the test's own reference while gotoAndPlay() is still running, so the movie has to get
    // through losing its owner in the middle of a call.
    movie->setFrameCallback(4, movie.get(), [&] { movie.reset(); });
    movie->gotoAndPlay(4);
    EXPECT_FALSE(movie);
}

TEST(AtlasMovie2dTest, RefusesWhatCannotBeShown) {
    EXPECT_THROW(base::create<AtlasMovie2d>(AtlasMovie2d::Frames{}), base::Error);
    EXPECT_THROW(base::create<AtlasMovie2d>(AtlasMovie2d::Frames{nullptr}), base::Error);
    const auto still = base::create<AtlasMovie2d>(pictures(2));
    // Made without a frame rate, it does not move by itself.
    still->tick(1000);
    EXPECT_EQ(still->getFrame(), 0);
    // Two pictures have the numbers 0 and 1, so 2 is already out of range.
    EXPECT_THROW(still->gotoFrame(2), base::Error);
}

TEST(AtlasMovie2dTest, ACallbackMayStopOnItsOwnFrame) {
    const auto movie = base::create<AtlasMovie2d>(pictures(5), 8, true);
    // The callback jumps to the very frame that is calling it. This has to end there with the
    // movie stopped, and not call itself over and over.
    movie->setFrameCallback(2, movie.get(), &AtlasMovie2d::gotoAndStop, 2);
    movie->tick(5);
    EXPECT_EQ(shown(*movie), 2);
    EXPECT_FALSE(movie->isPlaying());
}

TEST(AtlasMovie2dTest, OneThatWasDroppedPlaysNoFurther) {
    auto movie = base::create<AtlasMovie2d>(pictures(5), 8);
    const auto owner = base::create<base::Object>();
    movie->setFrameCallback(2, owner.get(), [&] { movie.reset(); });
    movie->signalComplete.add(owner.get(), [] { ADD_FAILURE(); });
    // The five frames last 0.625 seconds, so this tick would reach the end and its signal, had
    // frame 2 not dropped the movie on the way.
    movie->tick(5);
    EXPECT_FALSE(movie);
}

}  // namespace
