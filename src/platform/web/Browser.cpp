/*
 * Hands addresses to the system if their scheme is on a short list, and drops the others without a
 * word. What passes goes through handOver, which also tells the signal.
 */
#include "platform/web/Browser.h"

#include <SDL2/SDL.h>

#include <algorithm>
#include <initializer_list>
#include <string_view>

#include "base/Text.h"
#include "platform/files/Files.h"

namespace platform::web {

namespace {

void handOver(const std::string& url) {
    const char* screen = SDL_GetCurrentVideoDriver();
    // Without a screen nothing is opened, but the signal below is still sent.
    if (screen && std::string_view(screen) != "offscreen") SDL_OpenURL(url.c_str());
    Browser::signalOpened.dispatch(url);
}

bool startsWithOneOf(const std::string& url, std::initializer_list<const char*> schemes) {
    const std::string lowered = base::text::toLower(url);
    return std::ranges::any_of(schemes, [&](const char* scheme) { return lowered.starts_with(scheme); });
}

}  // namespace

void Browser::open(const std::string& url) {
    constexpr std::string_view MARKET = "market://";
    if (url.starts_with(MARKET) && !storePages.empty()) return handOver(storePages + url.substr(MARKET.size()));
    if (startsWithOneOf(url, {"http://", "https://", "mailto:", "market://"})) handOver(url);
}

void Browser::openPage(const std::string& url) {
    if (startsWithOneOf(url, {"http://", "https://"})) handOver(url);
}

void Browser::showInFolder(const std::string& file) {
    const files::Path folder = files::Path(file).parent_path();
    // A relative path would depend on the working directory; it is ignored, as is a folder that
    // does not exist.
    if (folder.is_absolute() && files::isFolder(folder)) handOver(files::toUrl(folder));
}

}  // namespace platform::web
