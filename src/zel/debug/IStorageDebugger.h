#pragma once
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "base/Value.h"

namespace zel::debug {

// Keeps the log of this run and of the last ones, and hands them to whoever reports a problem.
class IStorageDebugger {
public:
    virtual ~IStorageDebugger() = default;

    virtual void appendText(std::string_view bytes) = 0;

    // The last `maxBytes` bytes of this run's log; 0: all of it.
    virtual std::string getCurrentLog(std::uint64_t maxBytes = 0) = 0;

    // This run's log, then earlier ones, the newest first, as long as they fit into `maxSize` bytes (-1: as
    // configured). A count of 0 sets no limit.
    virtual std::vector<std::string> getLogList(std::size_t maxCount = 6, std::int64_t maxSize = -1) = 0;

    // Leaves a readable copy of the log list for developers.
    virtual void writeBackgendLogForDebug() = 0;

    // Takes its limits from the start-up configuration.
    virtual void setVars(const base::Value& vars) = 0;
};

}  // namespace zel::debug
