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

// Drops entries before any target sees them.
class ILogFilter {
public:
    virtual ~ILogFilter() = default;
    virtual bool isFiltered(const Log::Source& source, std::string_view message) = 0;
};

// Hands log entries on to its targets, in the order in which these were added: those of a wanted level that the filter
// lets pass, without the secrets that they carry.
class LogManager {
public:
    void addTarget(std::shared_ptr<ILogTarget> target);
    void setFilter(std::shared_ptr<ILogFilter> filter) { _filter = std::move(filter); }

    // Entries up to this level are wanted (Log::DEBUG wants all).
    void setLevel(int level) { _level = level; }
    // Whoever has to work for an entry asks first.
    bool wants(int level, const Log::Source& source, std::string_view message) const;

    void log(Log::Entry entry);
    void write(Log::Entry entry);  // one that is known to be wanted

private:
    std::vector<std::shared_ptr<ILogTarget>> _targets;
    std::shared_ptr<ILogFilter> _filter;
    int _level = Log::DEBUG;
};

}  // namespace rigwork
