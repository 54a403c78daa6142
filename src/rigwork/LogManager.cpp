#include "rigwork/LogManager.h"

#include "rigwork/LogSecrets.h"

namespace rigwork {

void LogManager::addTarget(std::shared_ptr<ILogTarget> target) {
    _targets.push_back(std::move(target));
}

bool LogManager::wants(int level, const Log::Source& source, std::string_view message) const {
    return level <= _level && !_targets.empty() && !(_filter && _filter->isFiltered(source, message));
}

void LogManager::log(Log::Entry entry) {
    if (wants(entry.level, entry.source, entry.message)) write(std::move(entry));
}

void LogManager::write(Log::Entry entry) {
    hideSecrets(entry);
    // A target may add another while it writes.
    const auto targets = _targets;
    for (const auto& target : targets) target->log(entry);
}

}  // namespace rigwork
