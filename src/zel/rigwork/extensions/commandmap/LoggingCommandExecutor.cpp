/*
 * Puts a debug log entry in front of the work of an inner executor. Both entry points log first
 * and then pass their arguments on unchanged, so logging has no say in which commands run. An
 * entry holds the command's short name and the event's fields, written as JSON under the event's
 * short class name.
 */
#include "zel/rigwork/extensions/commandmap/LoggingCommandExecutor.h"

#include "Log.h"
#include "base/ClassName.h"
#include "rigwork/Event.h"
#include "zel/string/JSONx.h"

namespace zel::rigwork::extensions::commandmap {

namespace {

constexpr std::string_view PATTERN = "{0} {1}";

std::string payloadOf(const ::rigwork::Event& event) {
    const std::string name = base::shortClassName(typeid(event));
    return string::JSONx::stringifyDepth(base::Value::object({{name, event.fields()}}), 2);
}

}  // namespace

void LoggingCommandExecutor::executeCommand(const ::rigwork::CommandMapping& mapping, const ::rigwork::Event& event) {
    log(mapping, event);
    _inner.executeCommand(mapping, event);
}

void LoggingCommandExecutor::executeCommands(const ::rigwork::CommandMappings& mappings,
                                             const ::rigwork::Event& event) {
    for (const auto& mapping : mappings) log(*mapping, event);
    _inner.executeCommands(mappings, event);
}

void LoggingCommandExecutor::log(const ::rigwork::CommandMapping& mapping, const ::rigwork::Event& event) const {
    // Asked before the payload is built, since turning an event's fields into text is wasted work
    // when the log doesn't take this level.
    if (!Log::wants(Log::DEBUG, this, PATTERN)) return;
    Log::debug(this, PATTERN, mapping.command->shortName(), payloadOf(event));
}

}  // namespace zel::rigwork::extensions::commandmap
