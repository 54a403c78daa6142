#include "platform/web/Browser.h"

#include <SDL2/SDL.h>

#include <algorithm>
#include <array>
#include <string_view>

#include "base/Text.h"

namespace platform::web {

void Browser::open(const std::string& url) {
    constexpr std::array SCHEMES{"http://", "https://", "mailto:", "market://"};
    const std::string lowered = base::text::toLower(url);
    if (std::ranges::none_of(SCHEMES, [&](const char* scheme) { return lowered.starts_with(scheme); })) return;
    const char* screen = SDL_GetCurrentVideoDriver();
    if (screen && std::string_view(screen) != "offscreen") SDL_OpenURL(url.c_str());
    signalOpened.dispatch(url);
}

}  // namespace platform::web
