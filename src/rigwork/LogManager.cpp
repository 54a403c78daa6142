#include "rigwork/LogManager.h"

#include <algorithm>

#include "rigwork/LogSecrets.h"

namespace rigwork {

void LogManager::addTarget(std::shared_ptr<ILogTarget> target) {
    _targets.push_back(std::move(target));
}

void LogManager::removeTarget(const ILogTarget& target) {
    std::erase_if(_targets, [&](const auto& held) { return held.get() == &target; });
}

bool LogManager::wants(int level, const Log::Source& source, std::string_view message) const {
    return level <= _level && !_targets.empty() && !(_filter && _filter->isFiltered(source, message));
}

void LogManager::log(Log::Entry entry) {
    if (wants(entry.level, entry.source, entry.message)) write(std::move(entry));
}

void LogManager::write(Log::Entry entry) {
    hideSecrets(entry);
    // A target may leave while it writes.
    const auto targets = _targets;
    for (const auto& target : targets) target->log(entry);
}

}  // namespace rigwork
