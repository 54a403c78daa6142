#pragma once
#include "base/Value.h"
#include "rigwork/Event.h"

namespace client::common::bootvars {

// The start-up configuration has arrived, and every feature takes its own keys from it.
class BootvarsEvent : public rigwork::Event {
public:
    using Type = rigwork::EventType<BootvarsEvent>;

    static constexpr Type PRE_PROCESS{"BootvarsEvent_PRE_PROCESS"};  // for what the others rely on
    static constexpr Type PROCESS{"BootvarsEvent_PROCESS"};
    static constexpr Type POST_BOOTVARS_INIT{"BootvarsEvent_POST_BOOTVARS_INIT"};  // the version is known to be good

    BootvarsEvent(Type type, base::Value configuration) : Event(type), vars(std::move(configuration)) {}

    base::Value fields() const override { return base::Value::object({{"vars", vars}}); }

    const base::Value vars;
};

}  // namespace client::common::bootvars
