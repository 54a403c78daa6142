/*
 * Measures the first display's usable area, with SDL's video started for that alone, and derives a
 * 16:9 size from it.
 */
#include "platform/window/Desktop.h"

#include <SDL2/SDL.h>

#include <algorithm>
#include <cstring>

namespace platform::window {

namespace {

constexpr int LARGEST_WIDTH = 1920;

// Four fifths of the desktop, in whole steps of the shape.
int befittingWidth(const SDL_Rect& desktop) {
    // A usable 1366 x 728 gives min(1920, 1092, 1034) = 1034, then 1024, so that the height of 576
    // is exact.
    return std::min({LARGEST_WIDTH, desktop.w * 4 / 5, desktop.h * 4 / 5 * 16 / 9}) / 16 * 16;
}

}  // namespace

WindowSize befittingSize(WindowSize unseen) {
    SDL_SetMainReady();
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) return unseen;
    SDL_Rect desktop{};
    const bool isSeen = std::strcmp(SDL_GetCurrentVideoDriver(), "offscreen") != 0 &&
                        SDL_GetDisplayUsableBounds(0, &desktop) == 0 && befittingWidth(desktop) > 0;
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
    if (!isSeen) return unseen;
    const int width = befittingWidth(desktop);
    return {width, width * 9 / 16};
}

}  // namespace platform::window
