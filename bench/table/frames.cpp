// What frames cost in the lobby, and on every machine in a spin and in a big win. The scenes are played twice: without
// pixels for the game's own work, and with them for the whole frame.
#include <GLES2/gl2.h>

#include "Machines.h"
#include "Table.h"
#include "Visitor.h"
#include "support/Allocations.h"
#include "support/OtherThreads.h"
#include "zel/gpustage/GpuStage.h"

namespace {

using namespace table;

constexpr int LOBBY_FRAMES = 300;
constexpr int BIG_WIN_FRAMES = 420;
constexpr const char* BIG_WIN = R"({"bw": 1, "mbw": 0, "fsw": 0, "cp": 0})";

struct Scene {
    Samples wall;
    Samples ownThread;
    Samples allThreads;
    Samples drawCalls;
    Samples allocations;

    void recordFrame() {
        support::waitForOtherThreads();
        const std::size_t allocated = ::allocations;
        const double began[] = {timeOf(CLOCK_MONOTONIC), timeOf(CLOCK_THREAD_CPUTIME_ID),
                                timeOf(CLOCK_PROCESS_CPUTIME_ID)};
        platform::Loop::step(MainBase::FIXED_DT * 1000);
        platform::Loop::frame();
        glFinish();
        const std::size_t made = ::allocations - allocated;
        wall.push_back(timeOf(CLOCK_MONOTONIC) - began[0]);
        ownThread.push_back(timeOf(CLOCK_THREAD_CPUTIME_ID) - began[1]);
        allThreads.push_back(timeOf(CLOCK_PROCESS_CPUTIME_ID) - began[2]);
        allocations.push_back(static_cast<double>(made));
        drawCalls.push_back(Core::gpuStage->getDebugInfo()["renderProcess"]["renderer"]["drawCallCount"].number());
    }
};

struct Scenes {
    Scene lobby;
    Scene spin;
    Scene bigWin;

    explicit Scenes(Visitor::Pixels pixels) {
        Visitor visitor(pixels);
        visitor.run(1);
        for (int i = 0; i < LOBBY_FRAMES; ++i) lobby.recordFrame();
        for (const auto& machine : machines()) {
            visitor.enter(machine->getId());
            visitor.spin(Visitor::LOSS);  // the first spin fills the pools
            visitor.waitForReels();
            visitor.run(1);

            visitor.spin(Visitor::LOSS);
            while (visitor.machine().isSpinning()) spin.recordFrame();
            visitor.run(1);

            visitor.spin(BIG_WIN);
            visitor.waitForReels();
            for (int i = 0; i < BIG_WIN_FRAMES; ++i) bigWin.recordFrame();
            visitor.leave();
            visitor.comeToRest();
        }
    }

    auto named() const {
        using Named = std::pair<std::string, const Scene&>;
        return std::array{Named{"the lobby", lobby}, Named{"a spin", spin}, Named{"a big win", bigWin}};
    }
};

TEST(Table, OwnWork) {
    const Scenes scenes(Visitor::Pixels::NONE);
    for (const auto& [name, scene] : scenes.named()) {
        row("a frame's own work in " + name + ", median", scene.ownThread.median(), 1, MILLISECONDS);
        row("a frame's own work in " + name + ", 99th percentile", scene.ownThread.at(0.99), 4, MILLISECONDS,
            "longest " + MILLISECONDS(scene.ownThread.most()));
    }
    const Scene& spin = scenes.spin;
    row("draw calls of a spin's frame, the most", spin.drawCalls.most(), 30, COUNT,
        "median " + COUNT(spin.drawCalls.median()));
    const auto allocating = std::ranges::count_if(spin.allocations, [](double count) { return count > 0; });
    row("frames that allocate while the reels run",
        100.0 * static_cast<double>(allocating) / static_cast<double>(spin.allocations.size()), 0, PERCENT,
        "the most allocations in one " + COUNT(spin.allocations.most()));
}

TEST(Table, WholeFrames) {
    const Scenes scenes(Visitor::Pixels::FILLED);
    for (const auto& [name, scene] : scenes.named()) {
        row("a whole frame in " + name + ", 95th percentile", scene.wall.at(0.95), 16.7, MILLISECONDS,
            "median " + MILLISECONDS(scene.wall.median()) + ", of all processors " +
                MILLISECONDS(scene.allThreads.median()));
    }
}

}  // namespace
