#pragma once
#include "Vocabulary.h"

namespace client::app::settings {

// The player's own choices on this device, in the settings store.
struct LocalSettings {
    using Setting = std::shared_ptr<CookieData>;

    static inline Setting sfxCookie;
    static inline Setting musicCookie;
    static inline Setting voiceCookie;
    static inline Setting emailCookie;           // given with the last report of a problem
    static inline Setting autoLogCookie;         // "1": the next start reports by itself
    static inline Setting autoLogbugDescCookie;  // what it reports

    static void init();
};

}  // namespace client::app::settings
