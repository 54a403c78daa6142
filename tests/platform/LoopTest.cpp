/*
 * Checks the loop that runs timers, frame listeners and work handed over from other threads. The
 * fixture holds the clock, so time moves only when a test steps it and the order of events is
 * exact. The last test lets the clock go again, because a worker runs in real time.
 */
#include "platform/Loop.h"

#include <gtest/gtest.h>

#include <thread>

#include "base/Error.h"
#include "platform/Clock.h"
#include "platform/Worker.h"
#include "support/Allocations.h"

namespace {

using platform::Clock;
using platform::Loop;
using platform::Timer;

struct LoopTest : testing::Test {
    LoopTest() { Clock::hold(); }
    ~LoopTest() override { Clock::release(); }
};

// Within 100 ms the calls come at 10, 20, 30 and 40 ms. The repeating timer stops itself at 40,
// when the list has four entries, so 60, 80 and 100 stay silent. The dropped timer is gone before
// its 5 ms are up.
TEST_F(LoopTest, TimersFireInOrderOfTheirTimeAndEndWithTheirHolder) {
    std::vector<std::string> fired;
    Timer late, early, repeating;
    late.once(30ms, [&] { fired.push_back("late at " + std::to_string(static_cast<int>(Clock::now().count()))); });
    early.once(10ms, [&] { fired.push_back("early"); });
    repeating.every(20ms, [&] {
        fired.push_back("again");
        if (fired.size() > 3) repeating.stop();
    });
    {
        Timer dropped;
        dropped.once(5ms, [&] { fired.push_back("dropped"); });
    }
    Loop::step(100ms);
    EXPECT_EQ(fired, (std::vector<std::string>{"early", "again", "late at 30", "again"}));
}

TEST_F(LoopTest, ATimerThatStartsItselfAgainWaitsForTheNextRound) {
    int turns = 0;
    Timer timer;
    // The function captures itself by reference, so it must outlive the timer's calls. A new start
    // with 0 ms must not run in the same round, or runDue would never return.
    const std::function<void()> turn = [&] { ++turns, timer.once(0ms, turn); };
    timer.once(0ms, turn);
    Loop::runDue();
    EXPECT_EQ(turns, 1);
    Loop::runDue();
    EXPECT_EQ(turns, 2);
}

TEST_F(LoopTest, FramesAllocateNothing) {
    int turns = 0;
    Timer timer;
    timer.every(10ms, [&] { ++turns; });
    const auto frame = Loop::onFrame([&] { ++turns; });
    // Counting begins after the timer and the listener are set up, since only the frames must not
    // allocate. Ten frames with one call of each make 20 turns.
    const std::size_t before = allocations;
    for (int i = 0; i < 10; ++i) {
        Clock::step(10ms);
        Loop::frame();
    }
    EXPECT_EQ(allocations, before);
    EXPECT_EQ(turns, 20);
}

TEST_F(LoopTest, OtherThreadsHandOverToTheLoop) {
    int got = 0;
    // The thread is joined before the first check, so the 0 shows that the posted work waits for
    // the loop, not that the thread was slow.
    std::thread([&] { Loop::post([&] { got = 7; }); }).join();
    EXPECT_EQ(got, 0);
    Loop::runDue();
    EXPECT_EQ(got, 7);
}

TEST_F(LoopTest, ErrorsOfTheWorkerEnterThroughTheGate) {
    Clock::release();
    platform::Worker::get().run([] { throw base::Error("damaged"); });
    // The error is thrown in the worker's task but comes out of the loop on this thread. The 20
    // seconds are only the limit of the wait.
    EXPECT_THROW(Loop::runUntil(Clock::now() + 20s), base::Error);
}

}  // namespace
