#include "Log.h"

#include "platform/Clock.h"
#include "rigwork/LogManager.h"

namespace {
rigwork::LogManager* manager = nullptr;
}

void Log::attach(rigwork::LogManager* attached) {
    manager = attached;
}

bool Log::wants(Level level) {
    return !manager || manager->wants(level);
}

void Log::write(Level level, Source source, std::string_view message, std::vector<base::Value> params) {
    Entry entry{level, source, std::string(message), std::move(params), platform::Clock::epoch()};
    if (manager) {
        manager->log(entry);
    } else {
        cachedEntries.push_back(std::move(entry));
    }
}
