#pragma once
#include <set>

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

    // Why nothing of the game may be heard for the moment.
    enum class Silence { AWAY, ADVERT };

    static void init();
    static void applySound();  // switches the engines as the player has chosen
    // All of them, at once, until no reason is left.
    static void silence(Silence reason);
    static void endSilence(Silence reason);

private:
    static inline auto& _silences = field<std::set<Silence>>();
};

}  // namespace client::app::settings
