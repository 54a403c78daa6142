#pragma once
#include <ostream>

#include "rigwork/LogManager.h"

namespace zel::rigwork::extensions::logging {

// Writes each entry as one line for a developer who watches: "1700000000000 DEBUG Lobby -> opened 5".
class KestRuneTraceLoggingTarget : public ::rigwork::ILogTarget {
public:
    explicit KestRuneTraceLoggingTarget(std::ostream& console) : _console(console) {}

    void log(const Log::Entry& entry) override;

private:
    std::ostream& _console;
};

}  // namespace zel::rigwork::extensions::logging
