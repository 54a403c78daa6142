#pragma once
#include "Vocabulary.h"
#include "main/Locator.h"

namespace client::app::settings {

// The player's own choices on this device, in the settings store.
struct LocalSettings : Locator {
    using Setting = std::shared_ptr<CookieData>;

    static inline auto& sfxCookie = field<Setting>();
    static inline auto& musicCookie = field<Setting>();
    static inline auto& voiceCookie = field<Setting>();
    static inline auto& emailCookie = field<Setting>();           // given with the last report of a problem
    static inline auto& autoLogCookie = field<Setting>();         // "1": the next start reports by itself
    static inline auto& autoLogbugDescCookie = field<Setting>();  // what it reports

    static void init();
    static void applySound();  // switches the engines as the player has chosen
    static void silence();     // all of them, at once, until then
};

}  // namespace client::app::settings
