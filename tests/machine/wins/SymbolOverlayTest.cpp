// The symbols' animations, and the two layers that show them.
#include "machine/resultdisplay/SymbolOverlay.h"

#include <gmock/gmock.h>

#include "machine/MachineSymbol.h"
#include "machine/component/symbolhighlight/manager/zoom/ZoomOverylay.h"
#include "machine/resultdisplay/BlinkAbleSymbolMovie.h"
#include "machine/resultdisplay/ExpandingSymbolMovie.h"
#include "machine/resultdisplay/MysterySymbolMovie.h"
#include "machine/resultdisplay/RotatingSymbolMovie.h"
#include "machine/resultdisplay/SymbolMovie.h"
#include "machine/settings/MachineSettings.h"
#include "zel/gpustage/texture/allocator/atlas/animation/FrameMovie.h"
#include "zel/gpustage/texture/source/FileSource.h"

namespace {

using machine::component::symbolhighlight::manager::zoom::ZoomOverylay;
using testing::ElementsAre;
using zel::gpustage::texture::allocator::atlas::animation::FrameMovie;

std::shared_ptr<CoreTexture> picture() {
    using zel::gpustage::texture::source::FileSource;
    return std::make_shared<CoreTexture>(std::make_shared<FileSource>("f", Rectangle{-5, -5, 10, 10}, 1), 10, 10, 0);
}

// Ten frames a second.
MachineSymbol::Movie movie(std::size_t frames) {
    // The frames share one picture, so the tests tell them apart by number only. At this rate a
    // movie of five frames lasts half a second.
    return std::make_shared<FrameMovie>(FrameMovie{"movie", 10, 1, {}, std::vector(frames, picture())});
}

MachineSymbol symbol(std::size_t frames, const MachineSymbol::Playback& playback = {}) {
    MachineSymbol made(3, "rose", "rose", playback);
    // With no frames the symbol has only its still picture and a null movie, which the animations
    // have to cope with.
    made.setTextures({.still = picture(), .movie = frames > 0 ? movie(frames) : nullptr});
    return made;
}

template <class Ticked>
void run(Ticked& ticked, double seconds) {
    // Time passes in steps of 10 ms, so an animation that completes several times is seen to do so
    // each time. Rounding keeps a product such as 0.3 * 100 from losing its last step.
    for (int step = 0; step < std::lround(seconds * 100); ++step) ticked.tick(0.01);
}

// Stands in for the reels beneath an overlay and remembers which cells are hidden. Overlays work
// on this very object, so the tests can read the set after each call.
struct Reels : ISymbolLayer {
    void showAt(int reel, int row) override { hidden.erase({reel, row}); }
    void hideAt(int reel, int row, bool, const std::shared_ptr<Display2d>&) override { hidden.insert({reel, row}); }
    void showAll() override { hidden.clear(); }

    std::set<std::pair<int, int>> hidden;
};

struct SymbolOverlayTest : testing::Test {
    template <class Source>
    void count(Source& signal) {
        // Whatever is counted adds to the same number, so a test that watches several signals in
        // turn has to reset it.
        signal.add(listener.get(), [this] { ++signals; });
    }

    const MachineSettings settings;
    Reels reels;
    const std::shared_ptr<Object> listener = create<Object>();
    int signals = 0;
};

TEST_F(SymbolOverlayTest, EachAnimationCompletesInItsOwnWay) {
    const struct {
        const char* name;
        std::shared_ptr<SymbolAnimation> animation;
        // A movie of five frames ends after 0.5 seconds and signals once, not again. A loop gives
        // no signal, nor does a looping symbol without a movie. The wobble completes every half
        // second, hence 6.
        int inThreeSeconds;
    } cases[] = {
        {"movie", create<SymbolMovie>(0, 0, symbol(5)), 1},
        {"loop", create<SymbolMovie>(0, 0, symbol(5, {.loops = true})), 0},
        {"no movie", create<SymbolMovie>(0, 0, symbol(0, {.loops = true, .skipFirstFrame = true})), 0},
        {"blink", create<BlinkAbleSymbolMovie>(0, 0, symbol(1)), 1},
        {"no blink", create<BlinkAbleSymbolMovie>(0, 0, symbol(5, {.loops = true})), 0},
        {"wobble", create<RotatingSymbolMovie>(0, 0, symbol(0)), 6},
        {"stack", create<ExpandingSymbolMovie>(0, 0, create<FrameMovie2d>(movie(3)), create<FrameMovie2d>(movie(3))),
         1},
        {"reveal", create<MysterySymbolMovie>(0, 0, symbol(5), symbol(5), true), 0},
        {"revealed", create<MysterySymbolMovie>(0, 0, symbol(5), symbol(5), false), 1},
    };
    for (const auto& [name, animation, inThreeSeconds] : cases) {
        signals = 0;
        count(animation->signalComplete);
        run(*animation, 3);
        EXPECT_EQ(signals, inThreeSeconds) << name;
    }
}

TEST_F(SymbolOverlayTest, ALoopShowsItsFirstFrameAsItsSymbolSays) {
    const auto frames = [](MachineSymbol::Playback playback) {
        playback.loops = true;
        const auto film = SymbolMovie::createMovie(symbol(3), symbol(3, playback));
        std::vector<int> shown;
        // The frame is read before the movie moves on, so the first number is the one it starts
        // with.
        for (; shown.size() < 5; film->nextFrame()) shown.push_back(film->getFrame());
        return shown;
    };
    // By default frame 0 is shown once and each loop returns to frame 1. skipFirstFrame leaves it
    // out from the start. With loopSkipFirstFrame off the loop returns to 0, though the first pass
    // begins at 1.
    EXPECT_THAT(frames({}), ElementsAre(0, 1, 2, 1, 2));
    EXPECT_THAT(frames({.skipFirstFrame = true}), ElementsAre(1, 2, 1, 2, 1));
    EXPECT_THAT(frames({.loopSkipFirstFrame = false}), ElementsAre(1, 2, 0, 1, 2));
}

TEST_F(SymbolOverlayTest, AStillSymbolBlinksFourTimesAndStays) {
    const auto blink = create<BlinkAbleSymbolMovie>(0, 0, symbol(0));
    std::string seen;
    for (int quarter = 0; quarter < 11; ++quarter, run(*blink, 0.25)) {
        seen += blink->getDisplay()->getVisible() ? 'x' : '.';
    }
    // Sampled every quarter of a second, the symbol is hidden at 0.25, 0.75, 1.25 and 1.75
    // seconds, and from 2 seconds on it stays visible.
    EXPECT_EQ(seen, "x.x.x.x.xxx");
}

TEST_F(SymbolOverlayTest, WaitsOnlyForTheAnimationsThatItStillShows) {
    const auto overlay = create<SymbolOverlay>(settings);
    count(overlay->signalAllComplete);
    // The overlay is cleared from within its own signal, so it must bear losing its animations
    // while it is still telling its listeners.
    overlay->signalAllComplete.add(listener.get(), [&] { overlay->clear(); });
    const auto show = [&](int reel, std::size_t frames) {
        overlay->showAnimated(reel, 0, create<SymbolMovie>(reel, 0, symbol(frames)));
    };
    // Only the one-second movie on reel 1 decides the end. The 5-second movies are cleared,
    // replaced in the same cell or put on a reel that doesn't exist; if one still counted, no
    // signal would come by 1.1 seconds.
    show(4, 50);
    overlay->clear();
    show(0, 50);
    show(0, 5);
    show(1, 10);
    show(9, 50);  // no such reel
    run(*overlay, 0.9);
    EXPECT_EQ(signals, 0);
    run(*overlay, 0.2);
    EXPECT_EQ(signals, 1);
}

TEST_F(SymbolOverlayTest, StacksByRowAndHidesWhatLiesBeneath) {
    const auto overlay = create<SymbolOverlay>(settings);
    overlay->addLowerLayer(reels);
    const auto low = create<Container2d>(), high = create<Container2d>();
    overlay->showDisplay(0, 2, low);
    overlay->showDisplay(4, 0, create<Container2d>());
    overlay->showDisplay(4, 0, high);
    // Children are ordered by row, not by when they were added, so the bottom row is drawn last
    // and lies on top. The second display at (4, 0) has replaced the first.
    EXPECT_THAT(overlay->getDisplay()->getChildren(), ElementsAre(high, low));

    overlay->showAnimated(0, 2, create<SymbolMovie>(0, 2, symbol(2)), false);
    overlay->showAnimatedSet(1, 0, create<SymbolMovie>(1, 0, symbol(2)));
    // The set covers all three rows of reel 1. Cell (0, 2) is missing because its animation was
    // shown with false, which leaves the symbol beneath in sight.
    EXPECT_EQ(reels.hidden, (std::set<std::pair<int, int>>{{1, 0}, {1, 1}, {1, 2}, {4, 0}}));
    overlay->clear();
    EXPECT_TRUE(reels.hidden.empty());
}

TEST_F(SymbolOverlayTest, AZoomKeepsTheBottomRowOnTheWindowsEdge) {
    const auto zoom = create<ZoomOverylay>(settings);
    zoom->addLowerLayer(reels);
    count(zoom->signalAnimationsFinished);
    const auto top = create<Container2d>();
    const auto bottom = create<SymbolMovie>(0, 2, symbol(5));
    zoom->showDisplay(2, 0, top);
    zoom->showAnimated(0, 2, bottom);
    zoom->zoomIn();
    run(*zoom, 0.6);
    // The rows end up 264 apart, which is 240 * 1.1. Grown about the centre alone they would stand
    // at -132 and 132, but both are 18 higher. With cells of 120 the bottom edge thus stays at 114
    // + 66 = 180.
    EXPECT_NEAR(top->y(), -150, 1e-9);
    EXPECT_NEAR(bottom->getDisplay()->y(), 114, 1e-9);
    EXPECT_NEAR(bottom->getDisplay()->x(), -252 * 1.1, 1e-9);
    // The movie takes 0.5 seconds, so it would have ended by now had it started together with the
    // zoom.
    EXPECT_EQ(signals, 0) << "its movie began only at full zoom";
    run(*zoom, 1);
    EXPECT_EQ(signals, 1);

    zoom->zoomOut();
    run(*zoom, 0.3);
    // Zooming out also clears the overlay and gives the hidden cells back to the reels, with no
    // call to clear().
    EXPECT_EQ(zoom->getDisplay()->getChildCount(), 0);
    EXPECT_TRUE(reels.hidden.empty());
}

}  // namespace
