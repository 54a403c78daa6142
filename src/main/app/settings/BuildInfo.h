#pragma once
#include "Vocabulary.h"

namespace client::app::settings {

// What this program was built from, for the log and for players' reports. The build fills it in.
struct BuildInfo {
    static const char* const time;  // day/month/year hours:minutes:seconds
    static const char* const branch;
    static const char* const revision;
};

}  // namespace client::app::settings
