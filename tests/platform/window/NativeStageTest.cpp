/*
 * Feeds a real SDL window and checks what the stage makes of it. Events are pushed into SDL's
 * queue, pump() takes them out, and the pointer signal or the width of the stage shows the result.
 * Both depend on pump() being called: nothing is seen before it.
 */
#include "platform/window/NativeStage.h"

#include <SDL2/SDL.h>
#include <gmock/gmock.h>

#include "platform/Clock.h"
#include "platform/Loop.h"

namespace platform::window {
namespace {

using testing::ElementsAre;

// What is heard of the mouse when the system sends these events within a frame.
std::vector<PointerEvent::Kind> after(std::initializer_list<Uint32> events) {
    const auto stage = base::create<NativeStage>(NativeStage::Options{.title = "test", .width = 64, .height = 48});
    std::vector<PointerEvent::Kind> heard;
    stage->signalEveryPointer.add(stage.get(), [&](const PointerEvent& event) { heard.push_back(event.kind); });
    // Takes away whatever the opening of the window left in the queue, so that only the events
    // pushed below are counted.
    stage->pump();
    heard.clear();
    for (const Uint32 type : events) {
        SDL_Event event{};
        event.type = type;
        if (type == SDL_MOUSEBUTTONDOWN || type == SDL_MOUSEBUTTONUP) event.button.button = SDL_BUTTON_LEFT;
        if (type == SDL_WINDOWEVENT) event.window.event = SDL_WINDOWEVENT_FOCUS_LOST;
        // SDL copies the event into its queue, so the local may go.
        SDL_PushEvent(&event);
    }
    stage->pump();
    return heard;
}

TEST(NativeStageTest, OfTheMovesWithinAFrameOnlyTheLastCounts) {
    EXPECT_THAT(after({SDL_MOUSEMOTION, SDL_MOUSEMOTION, SDL_MOUSEBUTTONDOWN, SDL_MOUSEMOTION, SDL_MOUSEMOTION,
                       SDL_MOUSEBUTTONUP}),
                ElementsAre(PointerEvent::MOVE, PointerEvent::DOWN, PointerEvent::MOVE, PointerEvent::UP));
}

TEST(NativeStageTest, APressEndsWithoutAClickWhenAnotherWindowTakesTheFocus) {
    // The release after the loss of focus has no press left to end and is not heard; the next
    // press begins afresh.
    EXPECT_THAT(after({SDL_MOUSEBUTTONDOWN, SDL_WINDOWEVENT, SDL_MOUSEBUTTONUP, SDL_MOUSEBUTTONDOWN}),
                ElementsAre(PointerEvent::DOWN, PointerEvent::CANCEL, PointerEvent::DOWN));
}

// It would lay the game out anew for each step of the edge, and under a finger.
TEST(NativeStageTest, FollowsTheWindowOnceThatRestsAndNothingIsPressed) {
    Clock::hold();
    const auto stage = base::create<NativeStage>(NativeStage::Options{.title = "test", .width = 64, .height = 48});
    const auto widthAfter = [&](Milliseconds time) {
        Loop::step(time);
        stage->pump();
        return stage->width();
    };
    // The stage is asked for no id, so the window is found by trying the numbers from 1, where SDL
    // begins.
    Uint32 id = 1;
    while (!SDL_GetWindowFromID(id)) ++id;
    SDL_SetWindowSize(SDL_GetWindowFromID(id), 640, 360);
    EXPECT_EQ(widthAfter(0ms), 64);
    EXPECT_EQ(widthAfter(100ms), 64);
    stage->sendPointer({PointerEvent::DOWN, {10, 10}, 1});
    // The window has rested long enough, but the press holds the change back; once it ends, no
    // further time is needed.
    EXPECT_EQ(widthAfter(1s), 64);
    stage->sendPointer({PointerEvent::UP, {10, 10}, 1});
    EXPECT_EQ(widthAfter(0ms), 640);
    EXPECT_EQ(stage->height(), 360);
    Clock::release();
}

}  // namespace
}  // namespace platform::window
