#pragma once
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/net/ServerDataEvent.h"

namespace client::unlocking {

// The start-up configuration holds something in the form of a reply, the locks among it: all hear it as one.
class UnlockingProcessBootVarsCommand : public Command {
public:
    UnlockingProcessBootVarsCommand(const common::bootvars::BootvarsEvent& event, EventDispatcher& eventBus)
        : _event(event), _eventBus(eventBus) {}

    void execute() override {
        const Value reply = _event.setting("finalSmu");
        if (reply.toBool()) _eventBus.dispatchEvent(net::ServerDataEvent(net::ServerDataEvent::RETURNED, reply));
    }

private:
    const common::bootvars::BootvarsEvent& _event;
    EventDispatcher& _eventBus;
};

}  // namespace client::unlocking
