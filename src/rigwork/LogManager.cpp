#include "rigwork/LogManager.h"

#include <algorithm>

namespace rigwork {

void LogManager::addTarget(std::shared_ptr<ILogTarget> target) {
    _targets.push_back(std::move(target));
}

void LogManager::removeTarget(const ILogTarget& target) {
    std::erase_if(_targets, [&](const auto& held) { return held.get() == &target; });
}

void LogManager::log(const Log::Entry& entry) {
    if (entry.level > _level || (_filter && !_filter->accepts(entry))) return;
    // A target may leave while it writes.
    const auto targets = _targets;
    for (const auto& target : targets) target->log(entry);
}

}  // namespace rigwork
