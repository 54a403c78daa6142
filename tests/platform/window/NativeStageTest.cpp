#include "platform/window/NativeStage.h"

#include <SDL2/SDL.h>
#include <gmock/gmock.h>

namespace platform::window {
namespace {

TEST(NativeStageTest, OfTheMovesWithinAFrameOnlyTheLastCounts) {
    const auto stage = base::create<NativeStage>(NativeStage::Options{.title = "test", .width = 64, .height = 48});
    std::vector<PointerEvent::Kind> heard;
    stage->signalEveryPointer.add(stage.get(), [&](const PointerEvent& event) { heard.push_back(event.kind); });
    stage->pump();
    heard.clear();
    for (const Uint32 type :
         {SDL_MOUSEMOTION, SDL_MOUSEMOTION, SDL_MOUSEBUTTONDOWN, SDL_MOUSEMOTION, SDL_MOUSEMOTION, SDL_MOUSEBUTTONUP}) {
        SDL_Event event{};
        event.type = type;
        if (type != SDL_MOUSEMOTION) event.button.button = SDL_BUTTON_LEFT;
        SDL_PushEvent(&event);
    }
    stage->pump();
    EXPECT_THAT(heard,
                testing::ElementsAre(PointerEvent::MOVE, PointerEvent::DOWN, PointerEvent::MOVE, PointerEvent::UP));
}

}  // namespace
}  // namespace platform::window
