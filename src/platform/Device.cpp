/*
 * Answers each question about the system afresh from SDL, POSIX calls or /proc, and keeps nothing
 * between calls.
 */
#include "platform/Device.h"

#include <SDL2/SDL.h>
#include <sys/utsname.h>
#include <unistd.h>

#include <ctime>
#include <fstream>
#include <memory>

#include "base/Text.h"
#include "platform/Clock.h"

namespace platform {

std::vector<std::string> Device::preferredLanguages() {
    std::vector<std::string> languages;
    // SDL allocates the list and the caller must free it, which the pointer does; without a list
    // it is null and the result empty.
    const std::unique_ptr<SDL_Locale, void (*)(void*)> locales(SDL_GetPreferredLocales(), SDL_free);
    // An entry with a null language ends the list.
    for (const SDL_Locale* locale = locales.get(); locale && locale->language; ++locale) {
        languages.push_back(locale->language);
        if (locale->country) languages.back() += std::string("-") + locale->country;
    }
    return languages;
}

std::int64_t Device::timeZone() {
    const auto now = static_cast<std::time_t>(Seconds(Clock::epoch()).count());
    std::tm local{};
    localtime_r(&now, &local);
    // tm_gmtoff counts seconds east of UTC, so the sign is turned: UTC+2 gives -7200, summer time
    // included.
    return -local.tm_gmtoff;
}

std::string Device::operatingSystem() {
    utsname system{};
    if (uname(&system) != 0) return "unknown";
    return std::string(system.sysname) + " " + system.release;
}

std::string Device::runtime() {
    SDL_version version;
    SDL_GetVersion(&version);
#ifdef NDEBUG
    constexpr const char* BUILD = " (Release)";
#else
    constexpr const char* BUILD = " (Debug)";
#endif
    const std::string numbers[] = {std::to_string(version.major), std::to_string(version.minor),
                                   std::to_string(version.patch)};
    return "SDL " + base::text::join({std::begin(numbers), std::end(numbers)}, ".") + BUILD;
}

std::uint64_t Device::memoryInUse() {
    std::uint64_t reservedPages = 0;
    std::uint64_t residentPages = 0;
    // Both are counts of pages: 1000 resident pages of 4096 bytes make 4096000. If the file can't
    // be read, the result is 0.
    std::ifstream("/proc/self/statm") >> reservedPages >> residentPages;
    return residentPages * static_cast<std::uint64_t>(sysconf(_SC_PAGESIZE));
}

}  // namespace platform
