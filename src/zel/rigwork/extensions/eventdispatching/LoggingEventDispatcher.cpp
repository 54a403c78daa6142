/*
 * Logs an event at debug level and then hands it to the base dispatcher, whose result it returns.
 * Muting, by the bus or by the event, skips only the log entry and never the dispatch.
 */
#include "zel/rigwork/extensions/eventdispatching/LoggingEventDispatcher.h"

#include "Log.h"
#include "base/ClassName.h"
#include "base/Json.h"
#include "zel/rigwork/extensions/eventdispatching/IMuteableEvent.h"

namespace zel::rigwork::extensions::eventdispatching {

namespace {

constexpr std::string_view PATTERN = "{0} '{1}' {2}";

std::string payloadOf(const ::rigwork::Event& event) {
    const base::Value fields = event.fields();
    // Fields that lead back to themselves can't be written as JSON, so each one is flattened to
    // its own text first and the object of texts is written instead.
    if (!base::json::isCircular(fields)) return base::json::write(fields);
    base::Value plain = base::Value::object();
    for (const auto& [name, value] : fields.members()) plain.set(name, value.toText());
    return base::json::write(plain);
}

bool isMutedItself(const ::rigwork::Event& event) {
    // An event that doesn't implement the interface gives null here and counts as not muted.
    const auto* muteable = dynamic_cast<const IMuteableEvent*>(&event);
    return muteable && muteable->isMuted();
}

}  // namespace

bool LoggingEventDispatcher::dispatchEvent(const ::rigwork::Event& event) {
    // The payload is written only for a log that takes it.
    if (!_isMuted && Log::wants(Log::DEBUG, this, PATTERN) && !isMutedItself(event)) {
        Log::debug(this, PATTERN, base::shortClassName(typeid(event)), event.type(), payloadOf(event));
    }
    return EventDispatcher::dispatchEvent(event);
}

}  // namespace zel::rigwork::extensions::eventdispatching
