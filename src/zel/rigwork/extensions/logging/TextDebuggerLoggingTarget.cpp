#include "zel/rigwork/extensions/logging/TextDebuggerLoggingTarget.h"

#include "zel/debug/TextDebugger.h"

namespace zel::rigwork::extensions::logging {

// Passes on the message with its places unfilled and the parameters as one list; level and time
// are left out.
void TextDebuggerLoggingTarget::log(const Log::Entry& entry) {
    _debugger->logExtra(*entry.source.type, entry.message, base::Value::list(entry.params));
}

}  // namespace zel::rigwork::extensions::logging
