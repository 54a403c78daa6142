#pragma once
#include "Vocabulary.h"

namespace client::common::bootvars {

// The start-up configuration has arrived, and every feature takes its own keys from it.
class BootvarsEvent : public Event {
public:
    using Type = EventType<BootvarsEvent>;

    static constexpr Type PRE_PROCESS{"BootvarsEvent_PRE_PROCESS"};  // for what the others rely on
    static constexpr Type PROCESS{"BootvarsEvent_PROCESS"};
    static constexpr Type POST_BOOTVARS_INIT{"BootvarsEvent_POST_BOOTVARS_INIT"};  // the version is known to be good

    BootvarsEvent(Type type, Value configuration) : Event(type), vars(std::move(configuration)) {}

    Value fields() const override { return Value::object({{"vars", vars}}); }

    // One key of it; the log tells of one that is missing.
    const Value& setting(std::string_view key) const {
        if (vars[key].isMissing()) {
            Log::debug(this, "Property: [" + std::string(key) + "] was not sent by BE, using default value");
        }
        return vars[key];
    }

    const Value vars;
};

}  // namespace client::common::bootvars
