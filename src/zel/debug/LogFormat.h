#pragma once

namespace zel::debug {

// What a log line begins with. Log files, uploads and the desktop debugger all read these.
struct LogFormat {
    static constexpr int LOG = 0;
    static constexpr int LOG_EXTRAS = 2;
    static constexpr int LOG_META = 3;
};

}  // namespace zel::debug
