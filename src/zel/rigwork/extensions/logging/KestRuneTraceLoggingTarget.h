#pragma once
#include <ostream>

#include "rigwork/LogManager.h"

namespace zel::rigwork::extensions::logging {

// Writes entries up to a level, each as one line for whoever watches: "1700000000000 DEBUG Lobby -> opened id 5".
class KestRuneTraceLoggingTarget : public ::rigwork::ILogTarget {
public:
    explicit KestRuneTraceLoggingTarget(std::ostream& console, Log::Level level = Log::DEBUG)
        : _console(console), _level(level) {}

    void log(const Log::Entry& entry) override;

private:
    std::ostream& _console;
    const Log::Level _level;
};

}  // namespace zel::rigwork::extensions::logging
