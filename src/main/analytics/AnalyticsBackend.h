#pragma once
#include "Vocabulary.h"

namespace client::analytics {

// The device's game-analytics service. As it stands here there is none: it writes to the log, and never a key.
class AnalyticsBackend {
public:
    virtual ~AnalyticsBackend() = default;

    virtual void configure(std::string_view platform, const std::string& build, const std::string& /*gameKey*/,
                           const std::string& /*secretKey*/) {
        Log::debug(this, "configure", "platform", platform, "build", build);
    }
    virtual bool start() { return true; }  // false: it refuses its configuration
    virtual void startSession() {}
    virtual void endSession() {}
    virtual void addEvent(std::string_view kind, const Value& fields) { Log::debug(this, kind, fields); }
};

}  // namespace client::analytics
