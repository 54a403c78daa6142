#include "platform/Device.h"

#include <SDL2/SDL.h>
#include <sys/utsname.h>

#include <memory>

namespace platform {

std::vector<std::string> Device::preferredLanguages() {
    std::vector<std::string> languages;
    const std::unique_ptr<SDL_Locale, void (*)(void*)> locales(SDL_GetPreferredLocales(), SDL_free);
    for (const SDL_Locale* locale = locales.get(); locale && locale->language; ++locale) {
        languages.push_back(locale->language);
        if (locale->country) languages.back() += std::string("-") + locale->country;
    }
    return languages;
}

std::string Device::operatingSystem() {
    utsname system{};
    if (uname(&system) != 0) return "unknown";
    return std::string(system.sysname) + " " + system.release;
}

}  // namespace platform
