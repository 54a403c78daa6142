#pragma once
#include <memory>
#include <string_view>
#include <vector>

#include "Log.h"

namespace rigwork {

// Where log entries end up: a file, a debugger, a test's list.
class ILogTarget {
public:
    virtual ~ILogTarget() = default;
    virtual void log(const Log::Entry& entry) = 0;
};

// Decides which entries reach the targets.
class ILogFilter {
public:
    virtual ~ILogFilter() = default;
    virtual bool accepts(const Log::Entry& entry) const = 0;
};

// Hands log entries on to its targets: those of a wanted level that the filter lets pass.
class LogManager {
public:
    void addTarget(std::shared_ptr<ILogTarget> target);
    void removeTarget(const ILogTarget& target);
    void setFilter(std::shared_ptr<ILogFilter> filter) { _filter = std::move(filter); }

    // Entries up to this level are wanted (Log::DEBUG wants all).
    void setLevel(int level) { _level = level; }
    bool wants(int level) const { return level <= _level && !_targets.empty(); }

    void log(const Log::Entry& entry);

private:
    std::vector<std::shared_ptr<ILogTarget>> _targets;
    std::shared_ptr<ILogFilter> _filter;
    int _level = Log::DEBUG;
};

}  // namespace rigwork
