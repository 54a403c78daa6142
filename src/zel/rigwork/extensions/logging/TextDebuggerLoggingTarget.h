#pragma once
#include <memory>

#include "rigwork/LogManager.h"

namespace zel::debug {
class TextDebugger;
}

namespace zel::rigwork::extensions::logging {

// Hands log entries to the text debugger, which makes the session's log of them.
class TextDebuggerLoggingTarget : public ::rigwork::ILogTarget {
public:
    explicit TextDebuggerLoggingTarget(std::shared_ptr<debug::TextDebugger> debugger)
        : _debugger(std::move(debugger)) {}

    void log(const Log::Entry& entry) override;

private:
    std::shared_ptr<debug::TextDebugger> _debugger;
};

}  // namespace zel::rigwork::extensions::logging
