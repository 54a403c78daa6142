#pragma once
#include "Vocabulary.h"

namespace client::stats {

// What this device has seen since the game was installed. Callers increment the counters themselves.
class LocalStats {
public:
    using Counter = const std::shared_ptr<CookieData>;

    explicit LocalStats(Cookie& store);

    void debugTrace() const;

private:
    Counter open(const char* name, bool autoFlush);

    const std::shared_ptr<CookieGroup> _group;
    std::vector<const char*> _names;

public:
    Counter fatalErrorCount = open("fatalErrorCount", true);  // each is a forced restart too
    Counter spinCount = open("spinCount", false);
    Counter levelUpCount = open("levelUpCount", false);
    Counter runCount = open("runCount", false);  // also picks the music
    Counter forceRestartCount = open("forceRestartCount", true);
    Counter runtimeErrorCount = open("runtimeErrorCount", true);
    Counter runtimeErrorSessionCount = open("runtimeErrorSessionCount", true);  // runs that had one
};

}  // namespace client::stats
