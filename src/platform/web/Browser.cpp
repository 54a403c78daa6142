#include "platform/web/Browser.h"

#include <SDL2/SDL.h>

#include <algorithm>
#include <array>
#include <string_view>

#include "base/Text.h"
#include "platform/files/Files.h"

namespace platform::web {

namespace {

void handOver(const std::string& url) {
    const char* screen = SDL_GetCurrentVideoDriver();
    if (screen && std::string_view(screen) != "offscreen") SDL_OpenURL(url.c_str());
    Browser::signalOpened.dispatch(url);
}

}  // namespace

void Browser::open(const std::string& url) {
    constexpr std::array SCHEMES{"http://", "https://", "mailto:", "market://"};
    const std::string lowered = base::text::toLower(url);
    if (std::ranges::none_of(SCHEMES, [&](const char* scheme) { return lowered.starts_with(scheme); })) return;
    handOver(url);
}

void Browser::showInFolder(const std::string& file) {
    const files::Path folder = files::Path(file).parent_path();
    if (folder.is_absolute() && files::isFolder(folder)) handOver(files::toUrl(folder));
}

}  // namespace platform::web
