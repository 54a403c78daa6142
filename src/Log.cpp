/*
 * Passes entries on to the attached manager, or collects them in cachedEntries while there is
 * none.
 */
#include "Log.h"

#include "rigwork/LogManager.h"

namespace {
rigwork::LogManager* manager = nullptr;
}

void Log::attach(rigwork::LogManager* attached) {
    // Not owned, and the cached entries stay where they are.
    manager = attached;
}

bool Log::wants(Level level, const Source& source, std::string_view message) {
    // Without a manager every level is wanted, as nobody can judge yet.
    return !manager || manager->wants(level, source, message);
}

void Log::write(Level level, Source source, std::string_view message, std::vector<base::Value> params) {
    Entry entry{level, source, std::string(message), std::move(params), platform::Clock::epoch()};
    // The witness comes first, since the entry is moved away below.
    if (witness) witness(entry);
    if (manager) {
        manager->write(std::move(entry));
    } else {
        cachedEntries.push_back(std::move(entry));
    }
}
