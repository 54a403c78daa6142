#pragma once
#include "base/Value.h"
#include "rigwork/Event.h"

namespace client::app::events {

// The start-up configuration has arrived: each feature takes its own keys out of it.
class BootvarsEvent : public rigwork::Event {
public:
    using Type = rigwork::EventType<BootvarsEvent>;

    static constexpr Type PRE_PROCESS{"BootvarsEvent_PRE_PROCESS"};
    static constexpr Type PROCESS{"BootvarsEvent_PROCESS"};
    static constexpr Type POST_BOOTVARS_INIT{"BootvarsEvent_POST_BOOTVARS_INIT"};  // this version may go on

    BootvarsEvent(Type type, base::Value configuration) : Event(type), vars(std::move(configuration)) {}

    const base::Value vars;
};

}  // namespace client::app::events
