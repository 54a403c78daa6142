#pragma once
#include "Vocabulary.h"

namespace client::app::settings {

// What this program was built from, for the log and for players' reports. The build fills it in.
struct BuildInfo {
    static const char* const time;  // day/month/year hours:minutes:seconds
    static const char* const branch;
    static const char* const revision;

    static constexpr const char* configuration = "RELEASE";
    static constexpr const char* number = "502";
    static constexpr const char* jobPath = "Ziravo%20Zaza%20-%20Vavoviv%20Evezavor/";  // on the build server
    static constexpr bool isProduction = true;
};

}  // namespace client::app::settings
