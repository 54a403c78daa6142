/*
 * Attaches the Log facade to the context's log manager, gives the manager its two targets and its
 * filter, and then replays what the facade had cached. The debugger and the filterer are also
 * mapped in the injector, so others can reach the same instances. Before the context is destroyed
 * the facade is detached, or it would keep a pointer to a manager that is gone.
 */
#include "zel/rigwork/extensions/logging/KestRuneLoggingExtension.h"

#include <cstdlib>
#include <iostream>
#include <utility>

#include "Log.h"
#include "zel/debug/TextDebugger.h"
#include "zel/rigwork/extensions/logging/KestRuneTraceLoggingTarget.h"
#include "zel/rigwork/extensions/logging/KestruneLogFilterer.h"
#include "zel/rigwork/extensions/logging/TextDebuggerLoggingTarget.h"

namespace zel::rigwork::extensions::logging {

namespace {

// Who plays needs to read of trouble only. The session's log has everything.
Log::Level consoleLevel() {
    // Only the presence of the variable counts: set to 0, it still turns debug output on.
    return std::getenv("VQ_LOG") ? Log::DEBUG : Log::WARN;
}

}  // namespace

void KestRuneLoggingExtension::extend(::rigwork::Context& context) {
    ::rigwork::LogManager& manager = context.logManager();
    Log::attach(&manager);
    context.beforeDestroying([] { Log::attach(nullptr); });

    const auto debugger = base::create<debug::TextDebugger>();
    context.injector().mapValue(debugger);
    manager.addTarget(std::make_shared<KestRuneTraceLoggingTarget>(std::clog, consoleLevel()));
    manager.addTarget(std::make_shared<TextDebuggerLoggingTarget>(debugger));

    const auto filterer = std::make_shared<KestruneLogFilterer>();
    context.injector().mapValue(filterer);
    manager.setFilter(filterer);

    // This comes after the targets and the filter are set, so early entries are treated like later
    // ones. The exchange empties the cache before the loop begins.
    for (Log::Entry& entry : std::exchange(Log::cachedEntries, {})) manager.log(std::move(entry));
    Log::debug(this, "flushing");
}

}  // namespace zel::rigwork::extensions::logging
