// What frames cost in the lobby, in the shop, on a scrolling board, and on every machine in a spin and in a big win.
// The scenes are played twice: without pixels for the game's own work, and with them for the whole frame.
#include <GLES2/gl2.h>

#include "Machines.h"
#include "Table.h"
#include "Visitor.h"
#include "main/benefit/BenefitDialog.h"
#include "main/leaderboard/views/LeaderDialog.h"
#include "main/shop/views/ShopDialog.h"
#include "support/Allocations.h"
#include "support/OtherThreads.h"
#include "zel/gpustage/GpuStage.h"

namespace {

using namespace table;

using client::benefit::BenefitDialog;
using client::leaderboard::views::LeaderDialog;
using client::shop::views::ShopDialog;
using platform::window::PointerEvent;

constexpr int LOBBY_FRAMES = 300;
constexpr int DRAG_FRAMES = 60;
constexpr int BIG_WIN_FRAMES = 420;
constexpr const char* BIG_WIN = R"({"bw": 1, "mbw": 0, "fsw": 0, "cp": 0})";

// The lists run in parallel: each recorded frame adds one sample to every one of them.
struct Scene {
    Samples wall;
    Samples ownThread;
    Samples allThreads;
    Samples drawCalls;
    Samples allocations;

    void recordFrame() {
        // Work that other threads still have from before would otherwise fall into this frame's
        // times.
        support::waitForOtherThreads();
        const std::size_t allocated = ::allocations;
        const double began[] = {timeOf(CLOCK_MONOTONIC), timeOf(CLOCK_THREAD_CPUTIME_ID),
                                timeOf(CLOCK_PROCESS_CPUTIME_ID)};
        platform::Loop::step(Seconds(MainBase::FIXED_DT));
        platform::Loop::frame();
        // Waits until the picture is drawn; without it the wall time would hold little more than
        // the ordering.
        glFinish();
        // Read before the samples are stored, since a growing vector allocates as well. The debug
        // info below is fetched after the clocks for the same reason.
        const std::size_t made = ::allocations - allocated;
        wall.push_back(timeOf(CLOCK_MONOTONIC) - began[0]);
        ownThread.push_back(timeOf(CLOCK_THREAD_CPUTIME_ID) - began[1]);
        allThreads.push_back(timeOf(CLOCK_PROCESS_CPUTIME_ID) - began[2]);
        allocations.push_back(static_cast<double>(made));
        drawCalls.push_back(Core::gpuStage->getDebugInfo()["renderProcess"]["renderer"]["drawCallCount"].number());
    }
};

void closeDialog(Visitor& visitor) {
    visitor.dialog()->close();
    visitor.waitForNoDialog();
}

// Plays all scenes in one visit, in the constructor. The frames of all machines flow into the same
// two scenes, spin and bigWin, so their figures describe the machines together.
struct Scenes {
    Scene lobby;
    Scene shop;
    Scene board;
    Scene spin;
    Scene bigWin;

    explicit Scenes(Visitor::Pixels pixels) {
        Visitor visitor(pixels);
        visitor.run(1);
        for (int i = 0; i < LOBBY_FRAMES; ++i) lobby.recordFrame();
        visitor.tap("BUY");
        visitor.waitForDialog<ShopDialog>();
        for (int i = 0; i < LOBBY_FRAMES; ++i) shop.recordFrame();
        closeDialog(visitor);
        visitor.tap("LEADERBOARDS");
        visitor.waitForDialog<LeaderDialog>();
        visitor.run(1);
        // Up, down, up, down: each pair of passes brings the finger's way back to where it began.
        for (int pass = 0; pass < 4; ++pass) dragBoard(visitor, pass % 2 == 0 ? -1 : 1);
        closeDialog(visitor);
        for (const auto& machine : machines()) {
            visitor.enter(machine->getId());
            visitor.spin(Visitor::LOSS);  // the first spin fills the pools
            visitor.waitForReels();
            visitor.run(1);

            // Records for as long as the reels turn, so a machine with longer spins adds more
            // samples.
            visitor.spin(Visitor::LOSS);
            while (visitor.machine().isSpinning()) spin.recordFrame();
            visitor.run(1);

            visitor.spin(BIG_WIN);
            // The big win is recorded from the moment the reels stand; their turning belongs to
            // the scene before.
            visitor.waitForReels();
            for (int i = 0; i < BIG_WIN_FRAMES; ++i) bigWin.recordFrame();
            visitor.leave();
            // What is left of this machine has to settle first, or it would weigh on the frames of
            // the next.
            visitor.comeToRest();
        }
    }

    // The pairs refer to the scenes and do not copy them, so the result must not outlive this
    // object.
    auto named() const {
        using Named = std::pair<std::string, const Scene&>;
        return std::array{Named{"the lobby", lobby}, Named{"the shop", shop}, Named{"a scrolling board", board},
                          Named{"a spin", spin}, Named{"a big win", bigWin}};
    }

private:
    void dragBoard(Visitor& visitor, double direction) {
        Point finger{Core::screenWidth / 2, Core::screenHeight / 2};
        visitor.fingerDown(finger);
        for (int i = 0; i < DRAG_FRAMES; ++i) {
            // A pass covers a third of the screen's height: at a height of 450, 60 steps of 2.5
            // pixels make 150.
            finger.y += direction * Core::screenHeight / 3 / DRAG_FRAMES;
            visitor.touch(PointerEvent::MOVE, finger);
            board.recordFrame();
        }
        visitor.fingerUp();
    }
};

// From the finger that leaves the button to the dialog's first picture, with the work of all threads and at the
// screen's pace; and the longest frame until it has come to rest.
template <class D>
void measureOpening(Visitor& visitor, const char* button, const std::string& name) {
    constexpr int FRAMES_TO_REST = 60;
    const Point place = visitor.boundsOf(button).middle();
    visitor.fingerDown(place);
    visitor.run(0.05);
    visitor.touch(PointerEvent::UP, place);
    double waited = 0;
    double longest = 0;
    int shown = 0;
    while (shown < FRAMES_TO_REST) {
        const double began = timeOf(CLOCK_MONOTONIC);
        support::waitForOtherThreads();
        // Two starts for two figures: waited counts from began and so includes the other threads'
        // work, while longest counts from here and holds only the frame itself.
        const double awake = timeOf(CLOCK_MONOTONIC);
        platform::Loop::step(Seconds(MainBase::FIXED_DT));
        platform::Loop::frame();
        glFinish();
        const double done = timeOf(CLOCK_MONOTONIC);
        longest = std::max(longest, done - awake);
        // A frame lasts at least one step of the game: if that is 16.7 ms, a frame of 5 ms counts
        // as 16.7, and one of 30 ms as 30. As shown rises only afterwards, the first frame with
        // the open dialog is still included.
        if (shown == 0) waited += std::max(done - began, MainBase::FIXED_DT * 1000);
        const auto dialog = visitor.dialog<D>();
        if (dialog && dialog->isOpen()) ++shown;
    }
    row("tap to " + name, waited / 1000, 0.15, SECONDS);
    row("the longest frame while it opens", longest, 33, MILLISECONDS);
    closeDialog(visitor);
}

TEST(Table, Openings) {
    Visitor visitor(Visitor::Pixels::FILLED);
    visitor.run(1);
    measureOpening<ShopDialog>(visitor, "BUY", "the open shop");
    measureOpening<BenefitDialog>(visitor, "GOALS", "the open list of cards");
    measureOpening<LeaderDialog>(visitor, "LEADERBOARDS", "the open board");
}

TEST(Table, OwnWork) {
    const Scenes scenes(Visitor::Pixels::NONE);
    for (const auto& [name, scene] : scenes.named()) {
        row("a frame's own work in " + name + ", median", scene.ownThread.median(), 0.5, MILLISECONDS);
        // Of 300 samples this is number 296 counted from 0 (0.99 * 299 + 0.5, cut off), so three
        // longer frames may lie above it.
        row("a frame's own work in " + name + ", 99th percentile", scene.ownThread.at(0.99), 2, MILLISECONDS,
            "longest " + MILLISECONDS(scene.ownThread.most()));
    }
    const Scene& spin = scenes.spin;
    row("draw calls of a spin's frame, median", spin.drawCalls.median(), 30, COUNT);
    // The aim of 0 is met only if at least about three quarters of the frames allocate nothing.
    row("draw calls of a spin's frame, the most", spin.drawCalls.most(), 40, COUNT);
    // More only where something happens: a sound begins, a number changes, a reel stops.
    row("allocations in a spin's frame, three of four", spin.allocations.at(0.75), 0, COUNT,
        "in one of the others at most " + COUNT(spin.allocations.most()));
}

// Judged by wall time, as the player sees it, and with pixels, so that the drawing counts as well.
TEST(Table, WholeFrames) {
    const Scenes scenes(Visitor::Pixels::FILLED);
    for (const auto& [name, scene] : scenes.named()) {
        row("a whole frame in " + name + ", 95th percentile", scene.wall.at(0.95), 12, MILLISECONDS,
            "median " + MILLISECONDS(scene.wall.median()) + ", of all processors " +
                MILLISECONDS(scene.allThreads.median()));
    }
}

}  // namespace
