#include "main/stats/LocalStats.h"

#include "zel/data/Cookie.h"

namespace client::stats {

LocalStats::LocalStats(Cookie& store) : _group(store.getGroup("localStats")) {}

LocalStats::Counter LocalStats::open(const char* name, bool autoFlush) {
    _names.push_back(name);
    auto counter = _group->getData(name, autoFlush);
    counter->setDefault(0);
    return counter;
}

void LocalStats::debugTrace() const {
    for (const std::string name : _names) Log::debug(this, name + ": " + _group->getRawData()[name].toText());
}

}  // namespace client::stats
